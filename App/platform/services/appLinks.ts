import { Linking } from 'react-native';

/** The link with which the system started the app. */
export const launchLink = async (): Promise<string | undefined> =>
  (await Linking.getInitialURL()) ?? undefined;

/** Tells of links that the system hands over while the app runs. Gives the step that ends it. */
export const onAppLink = (open: (url: string) => void): (() => void) => {
  const subscription = Linking.addEventListener('url', ({ url }) => open(url));
  return () => subscription.remove();
};

/** Only a browser shows the link that it opened. */
export const hideLaunchLink = (): void => {};

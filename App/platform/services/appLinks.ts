import { Linking } from 'react-native';
import { isIos } from '../device/deviceInfo';

let isFirstStart = true;

/**
 * The link with which the system started the app. In a process that it had left, iOS still names that
 * of the first start, and hands over the new one like those that come while the app runs.
 */
export const launchLink = async (): Promise<string | undefined> => {
  if (isIos() && !isFirstStart) return undefined;
  isFirstStart = false;
  return (await Linking.getInitialURL()) ?? undefined;
};

/** Tells of links that the system hands over while the app runs. */
export const onAppLink = (open: (url: string) => void): void => {
  Linking.addEventListener('url', ({ url }) => open(url));
};

/** Only a browser shows the link that it opened. */
export const hideLaunchLink = (): void => {};

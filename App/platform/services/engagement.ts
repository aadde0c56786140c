import { buildSetting } from '../device/buildSettings';

type EngagementValue = string | number | boolean | null;
export type EngagementValues = { readonly [name: string]: EngagementValue };

type Service = typeof import('clevertap-react-native');

/** Loaded when there is something to send, since loading it takes a part of the launch. */
let service: Promise<Service> | undefined;

const withService = (use: (service: Service) => void): void => {
  // The native project holds the account's token and region; without an account nothing is sent.
  if (!buildSetting('CLEVERTAP_ACCOUNT_ID')) return;
  service ??= import('clevertap-react-native').then((loaded) => loaded.default);
  service.then(use).catch((error) => {
    if (__DEV__) console.warn(error);
  });
};

export const recordEngagementEvent = (name: string, properties: EngagementValues): void =>
  withService((engagement) => engagement.recordEvent(name, properties));

export const loginEngagementUser = (profile: EngagementValues): void =>
  withService((engagement) => engagement.onUserLogin(profile));

export const updateEngagementProfile = (profile: EngagementValues): void =>
  withService((engagement) => engagement.profileSet(profile));

export const setEngagementList = (key: string, values: readonly string[]): void =>
  withService((engagement) => engagement.profileSetMultiValuesForKey([...values], key));

/**
 * While the app is away, Android leaves the service's messages to the service alone, which follows
 * their links; the app hears only here of a tap on one without a link of that kind.
 */
export const listenToEngagementTaps = (onTap: (data: EngagementValues) => void): (() => void) => {
  withService((engagement) =>
    engagement.addListener(
      engagement.CleverTapPushNotificationClicked,
      (data?: EngagementValues) => {
        if (data && !data.wzrk_dl) onTap(data);
      },
    ),
  );
  return () =>
    withService((engagement) =>
      engagement.removeListener(engagement.CleverTapPushNotificationClicked),
    );
};

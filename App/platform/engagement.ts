import CleverTap from 'clevertap-react-native';

export type EngagementValue = string | number | boolean | null;
export type EngagementValues = { readonly [name: string]: EngagementValue };

// The service reads its account from the native project; a build without one sends nothing.
export const recordEngagementEvent = (name: string, properties: EngagementValues): void =>
  CleverTap.recordEvent(name, properties);

export const loginEngagementUser = (profile: EngagementValues): void =>
  CleverTap.onUserLogin(profile);

export const updateEngagementProfile = (profile: EngagementValues): void =>
  CleverTap.profileSet(profile);

export const setEngagementList = (key: string, values: readonly string[]): void =>
  CleverTap.profileSetMultiValuesForKey([...values], key);

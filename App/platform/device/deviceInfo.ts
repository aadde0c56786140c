import * as Application from 'expo-application';
import { randomUUID } from 'expo-crypto';
import * as Device from 'expo-device';
import * as SecureStore from 'expo-secure-store';
import { NativeModules, Platform } from 'react-native';

/** The one place that asks the platform for its name. */
export const isIos = (): boolean => Platform.OS === 'ios';

export const versionName = (): string => Application.nativeApplicationVersion ?? '';
export const buildNumber = (): string => Application.nativeBuildVersion ?? '';

const IOS_ID = 'deviceId';

// iOS changes the vendor's id with each installation; one kept in the keychain outlives them.
const iosId = (): string => {
  const kept = SecureStore.getItem(IOS_ID);
  if (kept) return kept;
  const id = randomUUID().toUpperCase();
  SecureStore.setItem(IOS_ID, id, {
    keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
  });
  return id;
};

export const uniqueId = (): string => (isIos() ? iosId() : Application.getAndroidId());

export const systemName = (): string => (isIos() ? 'iOS' : 'Android');
export const systemVersion = (): string => Device.osVersion ?? '';
export const model = (): string => Device.modelName ?? '';

/** The maker's id of the model, such as "iPhone14,5". */
export const modelId = (): string => {
  const id: unknown = Device.modelId;
  return typeof id === 'string' ? id : '';
};

/** The Android API level; absent on iOS. */
export const apiLevel = async (): Promise<number | undefined> =>
  Device.platformApiLevel ?? undefined;

/** What the app's own identity module reports; a build may come without it. */
export const nativeIdentity = (): string => {
  const identity: unknown = NativeModules.DeviceIdentity?.primaryImei;
  return typeof identity === 'string' ? identity : '';
};

import { randomUUID } from 'expo-crypto';
import * as SecureStore from 'expo-secure-store';
import { createMMKV, type MMKV } from 'react-native-mmkv';

const KEY_NAME = 'keyValueStoreKey';

/** The store holds the session, so it is encrypted with a key that only this phone knows. */
const encryptionKey = (): string => {
  const kept = SecureStore.getItem(KEY_NAME);
  if (kept) return kept;
  const key = randomUUID().replaceAll('-', '');
  SecureStore.setItem(KEY_NAME, key, {
    // A push message may start the app while the phone is locked.
    keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
  });
  return key;
};

let opened: MMKV | undefined;

const store = (): MMKV => {
  opened ??= createMMKV({
    id: 'main',
    encryptionKey: encryptionKey(),
    encryptionType: 'AES-256',
  });
  return opened;
};

export const getText = (key: string): string | undefined => store().getString(key);
export const setText = (key: string, value: string): void => store().set(key, value);
export const getFlag = (key: string): boolean => store().getBoolean(key) ?? false;
export const setFlag = (key: string, value: boolean): void => store().set(key, value);
export const remove = (key: string): void => {
  store().remove(key);
};

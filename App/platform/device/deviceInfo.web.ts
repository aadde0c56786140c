/*
 * Answers questions about the device with fixed Android values, except for the version and build
 * number, which come from the Expo config, and the id, which is kept in localStorage.
 */
import Constants from 'expo-constants';

/** The browser build is the Android app on another toolkit, and answers as one. */
export const isIos = (): boolean => false;

export const versionName = (): string => Constants.expoConfig?.version ?? '';
export const buildNumber = (): string => String(Constants.expoConfig?.android?.versionCode ?? 1);

const ID = 'deviceId';

export const uniqueId = (): string => {
  const kept = localStorage.getItem(ID);
  if (kept) return kept;
  const bytes = crypto.getRandomValues(new Uint8Array(8));
  // Eight bytes give 16 hex digits; the padding keeps a small byte two digits long, so 10 becomes
  // '0a'.
  const id = Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0')).join('');
  localStorage.setItem(ID, id);
  return id;
};

export const systemName = (): string => 'Android';
export const systemVersion = (): string => '15';
export const model = (): string => 'Browser';
export const modelId = (): string => '';
export const apiLevel = async (): Promise<number | undefined> => 35;
export const nativeIdentity = (): string => '';

import { Linking, PermissionsAndroid } from 'react-native';
import type { PermissionAnswer } from './storagePermission';

const { PERMISSIONS, RESULTS } = PermissionsAndroid;

/** Asks, where it isn't granted yet, whether the app may write to the phone's shared folders. */
export const requestStoragePermission = async (): Promise<PermissionAnswer> => {
  const permission = PERMISSIONS.WRITE_EXTERNAL_STORAGE;
  if (await PermissionsAndroid.check(permission)) return 'GRANTED';
  const answer = await PermissionsAndroid.request(permission);
  if (answer === RESULTS.NEVER_ASK_AGAIN) return 'DENIED_FOR_GOOD';
  return answer === RESULTS.GRANTED ? 'GRANTED' : 'DENIED';
};

export const openAppSettings = (): Promise<void> => Linking.openSettings();

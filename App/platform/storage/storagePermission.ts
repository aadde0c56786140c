export type PermissionAnswer = 'GRANTED' | 'DENIED' | 'DENIED_FOR_GOOD';

/** Only Android's older versions have a permission for shared folders. */
export const requestStoragePermission = async (): Promise<PermissionAnswer> => 'GRANTED';

/** Opens the page of this app in the system's settings. */
export const openAppSettings = async (): Promise<void> => {};

/*
 * Finds out whether a download may write to the phone's storage, and asks the user where that is
 * needed. iPhones and Android levels above 29 pass without a question; elsewhere the answer to the
 * request decides. After a refusal for good an alert offers the settings, but the caller gets
 * false at once, without waiting for what the user chooses there.
 */
import { appStore } from '../../core/store/processSlots';
import SnackBarActions from '../../core/store/SnackBarSlice';
import { apiLevel, isIos } from '../../platform/device/deviceInfo';
import {
  openAppSettings,
  requestStoragePermission,
} from '../../platform/storage/storagePermission';
import { showAlert } from '../../platform/views/alert';

/**
 * Android 10. Each download makes its folder, which later versions let every app do among the
 * downloads.
 */
const LAST_LEVEL_THAT_ASKS = 29;

export const downloadPermissionTexts = {
  ACCESS_PERMISSION: 'Access media permission required',
  DOWNLOAD_PERMISSION_DESCRIPTION:
    'We require this permission to be able to access the file storage',
  LETS_DO: "Let's do this!",
  LATER: 'Later',
  DOWNLOAD_PERMISSION_ERROR: "Can't download documents, storage permission is denied",
} as const;

const offerSettings = (): void => {
  const texts = downloadPermissionTexts;
  showAlert(texts.ACCESS_PERMISSION, texts.DOWNLOAD_PERMISSION_DESCRIPTION, [
    {
      text: texts.LATER,
      onPress: () => {
        appStore().dispatch(SnackBarActions.showErrorShort(texts.DOWNLOAD_PERMISSION_ERROR));
      },
    },
    { text: texts.LETS_DO, onPress: () => void openAppSettings() },
  ]);
};

/** Whether files may be stored, where the phone's version asks the user about that. */
export const checkAndRequestDownloadPermission = async (): Promise<boolean> => {
  // A level that is null or undefined counts as infinite, so nothing is asked then.
  if (isIos() || ((await apiLevel()) ?? Number.POSITIVE_INFINITY) > LAST_LEVEL_THAT_ASKS) {
    return true;
  }
  try {
    const answer = await requestStoragePermission();
    if (answer === 'DENIED_FOR_GOOD') offerSettings();
    return answer === 'GRANTED';
  } catch {
    // A request that fails counts as a refusal.
    return false;
  }
};

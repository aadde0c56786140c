/*
 * Opens the app's page in the App Store or on Google Play, depending on the platform, with
 * identifiers from the build settings.
 */
import { appStore } from '../core/store/processSlots';
import SnackBarActions from '../core/store/SnackBarSlice';
import { buildSetting } from '../platform/device/buildSettings';
import { isIos } from '../platform/device/deviceInfo';
import { openLink } from '../platform/services/linkOpener';

const getAppStoreLinkId = (): string => buildSetting('IOS_STORE_ID');
/**
 * The itms-apps scheme opens the App Store app directly instead of a web page.
 */
const getAppStoreUrl = (): string => `itms-apps://apps.apple.com/app/id${getAppStoreLinkId()}`;

const playStoreUrl = (): string =>
  `https://play.google.com/store/apps/details?id=${buildSetting('ANDROID_PACKAGE')}`;

/** Opens the app's own page in the store; false, and said on screen, when nothing can open it. */
export const goToAppStore = async (): Promise<boolean> => {
  try {
    // The await keeps a rejection inside the try; without it the catch would miss it and true
    // would be returned.
    await openLink(isIos() ? getAppStoreUrl() : playStoreUrl());
    return true;
  } catch {
    const message = 'Something went wrong, cannot redirect to store!';
    appStore().dispatch(SnackBarActions.showErrorShort(message));
    return false;
  }
};

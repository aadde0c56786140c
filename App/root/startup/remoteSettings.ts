import { executeInNextRunloop } from '../../core/CommonUtils';
import { keyValueStorage } from '../../core/keyValueStorage';
import MiscActions from '../../core/MiscSlice';
import { metaRecord, shareConfig } from '../../core/misc/remoteRecords';
import { flag, recordOf, type Shaped } from '../../core/shapes';
import { appStore } from '../../core/store/processSlots';
import { isEmptyRecord, isRecord, type TextMap } from '../../core/textMap';
import { buildSetting } from '../../platform/device/buildSettings';
import { apiLevel, isIos, systemVersion, versionName } from '../../platform/device/deviceInfo';
import { afterInteractions } from '../../platform/input/afterInteractions';
import { reportError } from '../../platform/services/crashReporting';
import { subscribe } from '../../platform/services/live/realtimeDatabase';
import { decideUpdate, versionInfo } from '../appUpdate/appUpdateGate';
import AppUpdateActions from '../appUpdate/appUpdateSlice';

/** What the maker of the app can change without a release. */
const settingsRecord = recordOf({
  versionInfoRnAndroid: versionInfo,
  versionInfoRnIOS: versionInfo,
  shareConfig,
  meta: metaRecord,
  festivePromotionStatusIos: flag,
});
type Settings = Shaped<typeof settingsRecord>;

/** The update is announced once the app has opened and its first list stands. */
const DECISION_MS = 3000;
const SHARE_CONFIG_MS = 300;
const IOS_PROMOTION_MS = 100;

const dispatch = (action: { type: string }): void => {
  appStore().dispatch(action);
};

const listenAppVersionInfo = async (settings: Settings): Promise<void> => {
  const info = isIos() ? settings.versionInfoRnIOS : settings.versionInfoRnAndroid;
  if (!info) return;
  const update = decideUpdate(info, {
    appVersion: versionName(),
    systemVersion: isIos() ? systemVersion() : await apiLevel(),
  });
  if (update) setTimeout(() => dispatch(AppUpdateActions.setPendingUpdate(update)), DECISION_MS);
};

const listenShareConfig = ({ shareConfig: sent = {} }: Settings): void => {
  const { disabled, ...figures } = sent;
  if (disabled !== 0) return;
  setTimeout(() => dispatch(MiscActions.setShareConfig(figures)), SHARE_CONFIG_MS);
};

const listenMeta = ({ meta }: Settings): void => dispatch(MiscActions.setMeta(meta));

const onSettings = (value: unknown): void => {
  const settings = settingsRecord(value);
  if (!settings || isEmptyRecord(settings)) return;
  listenAppVersionInfo(settings).catch(reportError);
  executeInNextRunloop(() => {
    listenShareConfig(settings);
    executeInNextRunloop(() => listenMeta(settings));
  });
  if (isIos())
    setTimeout(
      () =>
        dispatch(
          MiscActions.setIosFestivePromotionStatus(settings.festivePromotionStatusIos ?? false),
        ),
      IOS_PROMOTION_MS,
    );
};

const promotionOf = ({ status, data }: TextMap<unknown>): TextMap<unknown> | null =>
  status && status !== 'false' && isRecord(data) && !isEmptyRecord(data) ? data : null;

const onPromotion = (value: unknown): void => {
  if (!isRecord(value) || isEmptyRecord(value)) return;
  const promotion = promotionOf(value);
  keyValueStorage.setValue('hasFirebaseElementsData', promotion ? '1' : '0').catch(reportError);
  dispatch(MiscActions.setFestiveElements(promotion));
};

/**
 * Follows a path; without it, or without a database, the app keeps its defaults. The first list goes
 * first. Gives the step that ends it.
 */
const follow = (path: string, onValue: (value: unknown) => void): (() => void) => {
  if (!buildSetting('REALTIME_DATABASE_URL')) return () => {};
  let stop = afterInteractions(() => {
    try {
      stop = subscribe(path, onValue);
    } catch (error) {
      reportError(error);
    }
  });
  return () => stop();
};

/** For as long as the process lives. */
export const listenFirebaseConfig = (): void => {
  follow(buildSetting('FIREBASE_DATA_CONFIG_RN_PATH'), onSettings);
};

/** For as long as the app is on the screen: Android may leave the process when it ends that. */
export const listenFestivePromotionStatus = (): (() => void) =>
  follow(buildSetting('FIREBASE_DATA_FESTIVE_ELEMENTS_PATH'), onPromotion);

/*
 * Carries out sharing: it takes texts from the builders, opens the share sheet or a single app,
 * and records the steps for analytics. Tenders and contracts record 'Initiated' first and 'Shared'
 * only once the sheet reports success. Failures of the sheet or the other app are caught here, so
 * callers needn't handle them. The WhatsApp path checks for the app first and falls back to its
 * store page, then to an alert.
 */
import { EVENT_TYPES } from '../../analytics/analyticsEvents';
import type { EventProperties } from '../../analytics/eventValues';
import { getItemInfo, getTenderInfo } from '../../analytics/itemInfo';
import { recordEvent } from '../../analytics/recordEvent';
import { appStore } from '../../core/store/processSlots';
import { isIos } from '../../platform/device/deviceInfo';
import { canOpenLink, openLink } from '../../platform/services/linkOpener';
import {
  isPackageInstalled,
  openShareSheet,
  type SharedText,
  type ShareTarget,
  shareInto,
} from '../../platform/services/share';
import { showAlert } from '../../platform/views/alert';
import type { ListRecord } from '../records/listRecords';
import type { TenderMode } from '../tenderModes';
import {
  appShareText,
  contractShareText,
  ownContractShareText,
  type ShareSettings,
  tenderShareText,
} from './shareTexts';

const settings = (): ShareSettings => {
  // Read at the moment of sharing, so settings and sign-in changes since the start are taken into
  // account.
  const { misc, login } = appStore().getState();
  return { config: misc.shareConfig, isIndianUser: login.isIndianUser, isIos: isIos() };
};

/**
 * The subject is left out because share fills it in from the title.
 */
type Text = Omit<SharedText, 'subject'>;

/** True when the user shared. What goes wrong, the sheet says itself. */
export const share = async (text: Text): Promise<boolean> => {
  try {
    // The await matters: without it, a rejected promise would be returned as it is and the catch
    // would never run.
    return await openShareSheet({ ...text, subject: text.title });
  } catch {
    // A failure counts as not shared, so callers record no 'Shared' step.
    return false;
  }
};

export const shareSingle = async ({
  social,
  ...text
}: Text & { readonly social: ShareTarget }): Promise<void> => {
  try {
    await shareInto(social, text);
  } catch {
    // The other app says what it can't take.
  }
};

const recordShare = (action: 'Initiated' | 'Shared', properties: EventProperties): void => {
  // The action is spread last, so no given property can replace it. Nobody waits for the
  // recording.
  void recordEvent(EVENT_TYPES.TENDER_SHARED, { ...properties, 'Flow action': action });
};

/** Shares a tender or a result; `position` is its place in the list, from 0. */
export const shareTender = async (
  item: ListRecord,
  tenderMode: TenderMode,
  position = -1,
): Promise<void> => {
  recordShare('Initiated', getTenderInfo(item, tenderMode));
  const text = tenderShareText(item, tenderMode, settings());
  // A record without an id gives no text, so no sheet opens and only 'Initiated' is recorded.
  if (text && (await share(text))) {
    // Reported from 1: the third row, position 2, is sent as 3. The default of -1 gives 0, which
    // stands for no known place.
    recordShare('Shared', { ...getItemInfo(item, tenderMode), Position: position + 1 });
  }
};

export const shareContract = async (item: ListRecord, tenderMode: TenderMode): Promise<void> => {
  recordShare('Initiated', getTenderInfo(item, tenderMode));
  const text = contractShareText(item, tenderMode, settings());
  if (text && (await share(text))) {
    recordShare('Shared', getTenderInfo(item, tenderMode));
  }
};

export const shareUs = async (): Promise<void> => {
  await share(appShareText(settings()));
};

interface OtherApp {
  readonly name: string;
  readonly target: ShareTarget;
  /**
   * Used for the check on iOS, while packageName serves both the check and the store page
   * elsewhere.
   */
  readonly scheme: string;
  readonly packageName: string;
  readonly appStoreId: string;
}

const WHATSAPP: OtherApp = {
  name: 'WhatsApp',
  target: 'WHATSAPP',
  scheme: 'whatsapp://',
  packageName: 'com.whatsapp',
  appStoreId: '310633997',
};

const isInstalled = async ({ scheme, packageName }: OtherApp): Promise<boolean> => {
  try {
    return await (isIos() ? canOpenLink(scheme) : isPackageInstalled(packageName));
  } catch {
    // A check that fails counts as not installed, which leads the user to the store page.
    return false;
  }
};

/** Shares into one app, or leads to its store page where the phone lacks it. */
const shareWith = async (app: OtherApp, text: Text): Promise<void> => {
  if (await isInstalled(app)) {
    // Errors are swallowed in shareSingle, so an app that is present but refuses the text doesn't
    // send the user to the store.
    await shareSingle({ ...text, social: app.target });
    return;
  }
  const page = isIos()
    ? `https://apps.apple.com/app/id${app.appStoreId}`
    : `market://details?id=${app.packageName}`;
  try {
    await openLink(page);
  } catch {
    // Reached only when the store page can't be opened either, as on a phone without a store app.
    showAlert('Corvanite', `${app.name} app required for this action.`, [{ text: 'Ok' }]);
  }
};

export const shareOnWhatsApp = (text: Text): Promise<void> => shareWith(WHATSAPP, text);
/** Whatever comes of it, the owner has asked for it. */
export const shareOwnContract = (item: ListRecord): void => {
  const text = ownContractShareText(item, { isIos: isIos() });
  // A contract without an id is neither shared nor recorded.
  if (!text) return;
  // Not awaited, so the event below is recorded whether or not WhatsApp takes the text.
  void shareOnWhatsApp(text);
  void recordEvent(EVENT_TYPES.TENDER_SHARED, getItemInfo(item, 'MANAGE_CONTRACTS'));
};

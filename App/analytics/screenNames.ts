import { SCREEN_NAMES } from '../core/Constants';
import type { AppState } from '../core/store/AppState';
import { appStore, processSlots } from '../core/store/processSlots';
import { currentSelectedTenderTypeSelector } from '../tenders/slice/tendersSelectors';
import { isContractMode, TENDER_ENTITY, type TenderMode } from '../tenders/tenderModes';
import type { EventType } from './analyticsEvents';

export const listingScreen = (tenderMode: TenderMode): string =>
  TENDER_ENTITY()[tenderMode].screenPrefix + SCREEN_NAMES.TENDER_LIST;

/** The screen of a record's card, as the events of its buttons name it: contracts have no prefix. */
export const cardScreen = (
  tenderMode: TenderMode,
  screen: typeof SCREEN_NAMES.TENDER_LIST | typeof SCREEN_NAMES.TENDER_DETAIL,
): string =>
  isContractMode(tenderMode) ? screen : TENDER_ENTITY()[tenderMode].screenPrefix + screen;

/** The record that the user reads or, with none open, the list. */
export const currentVisibleScreenSelector = ({ misc, tenders }: AppState): string =>
  misc.openPages.at(-1) || listingScreen(tenders.tenderMode);

/** The screen on which an event happens. */
export const getScreenName = (eventType?: EventType, state = appStore().getState()): string => {
  const screen = currentVisibleScreenSelector(state).toLowerCase();
  switch (eventType) {
    // A sign-in belongs to the screen that asked for it.
    case 'REGISTRATION_POPUP':
    case 'REGISTRATION_INITIATED':
    case 'REGISTRATION_OTP':
    case 'REGISTRATION_COMPLETED':
      return processSlots.loginInitiatedScreen || screen;
    // Searching always concerns the list.
    case 'TENDER_SEARCHED':
    case 'TENDER_FILTERED':
    case 'TENDER_SORTED':
      return listingScreen(state.tenders.tenderMode);
    default:
      return screen;
  }
};

/** The list on screen; that of the archive names its year when one is given. */
export const getSubScreenName = (
  archivedYear?: number | null,
  { tenders } = appStore().getState(),
): string => {
  const kind = currentSelectedTenderTypeSelector(tenders);
  return archivedYear && kind === 'archived' ? `${kind} - ${archivedYear}` : kind;
};

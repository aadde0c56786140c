import { SCREEN_NAMES } from '../core/Constants';
import { currentVisibleScreenSelector } from '../core/MiscSlice';
import type { AppState } from '../core/processSlots';
import { TENDER_ENTITY } from '../search/tenderModes';
import { currentSelectedTenderTypeSelector } from '../search/tendersSelectors';
import type { EventType } from './analyticsEvents';

const LIST_EVENTS: readonly (EventType | undefined)[] = [
  'TENDER_SEARCHED',
  'TENDER_FILTERED',
  'TENDER_SORTED',
];

/** The screen on which an event happens. Searching always concerns the list. */
export const getScreenName = (state: AppState, eventType?: EventType): string =>
  LIST_EVENTS.includes(eventType)
    ? TENDER_ENTITY()[state.tenders.tenderMode].screenPrefix + SCREEN_NAMES.TENDER_LIST
    : currentVisibleScreenSelector(state).toLowerCase();

/** The list on screen; that of the archive names its year when one is given. */
export const getSubScreenName = ({ tenders }: AppState, archivedYear?: number): string => {
  const kind = currentSelectedTenderTypeSelector(tenders);
  return archivedYear && kind === 'archived' ? `${kind} - ${archivedYear}` : kind;
};

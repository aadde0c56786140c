import { isSameDay } from '../../core/CommonUtils';
import type { AppState } from '../../core/store/AppState';
import {
  tenderCountListLastFetchTimeSelector,
  tenderCountListSelector,
} from '../slice/tendersSelectors';
import type { TenderMode } from '../tenderModes';

/** The server counts anew every night and is done by then. */
const COUNTED_AT_HOUR = 8;

/** Whether a list that was fetched then has been counted anew since. */
export const isCountOutdated = (fetchedAt: number, now: number): boolean =>
  !isSameDay(fetchedAt, now) || new Date(fetchedAt).getHours() < COUNTED_AT_HOUR;

/** Whether a count list has to be asked for: at the start, and when somebody opens its index. */
export const isCountListDue =
  (criterion: string, tenderMode: TenderMode) =>
  (state: Pick<AppState, 'tenders'>): boolean => {
    const fetchedAt = tenderCountListLastFetchTimeSelector(criterion, tenderMode)(state);
    return (
      tenderCountListSelector(criterion, tenderMode)(state).length === 0 ||
      !fetchedAt ||
      isCountOutdated(fetchedAt, Date.now())
    );
  };

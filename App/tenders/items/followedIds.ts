import type { AppState } from '../../core/store/AppState';
import { getFollowId, isBidAward, isTender } from '../records/recordHelpers';
import type { TendersState } from '../slice/tendersState';
import { isResultsMode, RESULT_MODES, TENDER_MODES, type TenderMode } from '../tenderModes';
import { followMarks } from './accountMarks';

/**
 * The tenders, or in a results mode the results, that the app shows as followed, or will when the
 * user goes back.
 */
export const followedIds = (state: AppState, mode: TenderMode): readonly string[] => {
  const { tenders } = state;
  const isResults = isResultsMode(mode);
  const modes = isResults ? RESULT_MODES : TENDER_MODES;
  const rowsOf = (lists: TendersState) =>
    modes.flatMap((of) => Object.values(lists.tenders[of] ?? {}).flat());
  const shown = [
    ...rowsOf(tenders),
    ...tenders.coveredLists.flatMap(({ before }) => rowsOf(before)),
    ...Object.values(tenders.detail).filter(isResults ? isBidAward : isTender),
  ].flatMap((record) => (record.saved && getFollowId(record, mode)) || []);
  return [...new Set([...Object.keys(followMarks(state, isResults)), ...shown])];
};

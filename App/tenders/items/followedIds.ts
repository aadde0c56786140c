import type { AppState } from '../../core/store/AppState';
import { getFollowId } from '../records/recordHelpers';
import { isResultsMode, RESULT_MODES, TENDER_MODES, type TenderMode } from '../tenderModes';
import { followMarks } from './followMarks';

/** The tenders, or in a results mode the results, that the app shows as followed. */
export const followedIds = (state: AppState, mode: TenderMode): readonly string[] => {
  const isResults = isResultsMode(mode);
  const modes = isResults ? RESULT_MODES : TENDER_MODES;
  const rows = modes.flatMap((of) => Object.values(state.tenders.tenders[of] ?? {}).flat());
  const inLists = rows.flatMap((row) => (row.saved && getFollowId(row, mode)) || []);
  return [...new Set([...Object.keys(followMarks(state, isResults)), ...inLists])];
};

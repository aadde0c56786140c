import type { AppState } from '../../core/AppState';
import { getFollowId } from '../records/recordHelpers';
import { isResultsMode, RESULT_MODES, TENDER_MODES, type TenderMode } from '../tenderModes';

/** The tenders, or in a results mode the results, that the app shows as followed. */
export const followedIds = ({ login, tenders }: AppState, mode: TenderMode): readonly string[] => {
  const isResults = isResultsMode(mode);
  const marks = isResults ? login.followedBidAwards : login.savedTenders;
  const modes = isResults ? RESULT_MODES : TENDER_MODES;
  const rows = modes.flatMap((of) => Object.values(tenders.tenders[of] ?? {}).flat());
  const inLists = rows.flatMap((row) => (row.saved && getFollowId(row, mode)) || []);
  return [...new Set([...Object.keys(marks), ...inLists])];
};

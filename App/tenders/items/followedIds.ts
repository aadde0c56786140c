import type { AppState } from '../../core/store/AppState';
import type { DetailRecord } from '../records/detailRecords';
import type { ListRecord } from '../records/listRecords';
import { getFollowId, isBidAward, isContract, isTender } from '../records/recordHelpers';
import type { TendersState } from '../slice/tendersState';
import { isResultsMode, RESULT_MODES, TENDER_MODES, type TenderMode } from '../tenderModes';
import { followMarks } from './accountMarks';

/** The records of some modes that the app holds: in its lists, covered ones too, and on their pages. */
export const heldRecords = (
  { tenders, coveredLists, detail }: TendersState,
  modes: readonly TenderMode[],
  isOfModes: (record: DetailRecord) => boolean,
): readonly ListRecord[] => [
  ...[tenders, ...coveredLists.map(({ before }) => before.tenders)].flatMap((lists) =>
    modes.flatMap((mode) => Object.values(lists[mode] ?? {}).flat()),
  ),
  ...Object.values(detail).filter(isOfModes),
];

/**
 * The tenders, or in a results mode the results, that the app shows as followed, or will when the
 * user goes back. Contracts are marked among the tenders.
 */
export const followedIds = (state: AppState, mode: TenderMode): readonly string[] => {
  const isResults = isResultsMode(mode);
  const modes = isResults ? RESULT_MODES : TENDER_MODES;
  const shown = heldRecords(state.tenders, modes, isResults ? isBidAward : isTender).flatMap(
    (record) => (record.saved && getFollowId(record, mode)) || [],
  );
  const contracts = heldRecords(state.tenders, ['CONTRACTS'], isContract).map((record) =>
    getFollowId(record, 'CONTRACTS'),
  );
  const marked = Object.keys(followMarks(state, isResults)).filter((id) => !contracts.includes(id));
  return [...new Set([...marked, ...shown])];
};

import { put, select } from 'typed-redux-saga';
import LoginActions from '../../accounts/loginSlice';
import type { AppState } from '../../core/store/AppState';
import { ownValue } from '../../core/textMap';
import type { ListRecord } from '../records/listRecords';
import { getFollowId } from '../records/recordHelpers';
import { isResultsMode, type TenderMode } from '../tenderModes';

/** Counts what happens, in its order; two things can share a millisecond. */
let moments = 0;
export const thisMoment = (): number => ++moments;

/** When the app last changed whether an item is followed; no moment is late enough while it does. */
const changedAt = new Map<string, number>();

/** Results and tenders are numbered apart. */
export const followKey = (id: string, isBidAward: boolean): string => `${isBidAward} ${id}`;
export const startChange = (key: string): unknown => changedAt.set(key, Number.POSITIVE_INFINITY);
export const endChange = (key: string): unknown => changedAt.set(key, thisMoment());

export const followMarks = ({ login }: AppState, isBidAward: boolean) =>
  isBidAward ? login.followedBidAwards : login.savedTenders;

/**
 * The app's own marks outweigh the records, so that every list shows a change at once. A reply that
 * was asked for after the change knows better: a lost answer leaves the app with a mere guess.
 */
export function* correctFollowMarks(
  records: readonly ListRecord[],
  mode: TenderMode,
  askedAt: number,
) {
  const isBidAward = isResultsMode(mode);
  const marks = yield* select(followMarks, isBidAward);
  for (const record of records) {
    const { saved } = record;
    const id = getFollowId(record, mode) ?? '';
    const mark = ownValue(marks, id);
    if (mark === undefined || typeof saved !== 'boolean' || saved === mark) continue;
    if ((changedAt.get(followKey(id, isBidAward)) ?? 0) < askedAt) {
      yield* put(LoginActions.markTenderAsFollowed(id, isBidAward, saved));
    }
  }
}

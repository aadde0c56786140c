import type { Action } from 'redux';
import { put, select } from 'typed-redux-saga';
import LoginActions from '../../accounts/loginSlice';
import type { AppState } from '../../core/store/AppState';
import { ownValue } from '../../core/textMap';
import type { ListRecord } from '../records/listRecords';
import { getFollowId, isTender } from '../records/recordHelpers';
import { tendersActions } from '../slice/tendersActions';
import { isResultsMode, type TenderMode } from '../tenderModes';

/** Counts what happens, in its order; two things can share a millisecond. */
let moments = 0;
export const thisMoment = (): number => ++moments;

/** When a mark was last changed; no moment is late enough while the app does it. */
const changedAt = new Map<string, number>();

/** Results and tenders are numbered apart. */
export const followKey = (id: string, isBidAward: boolean): string => `${isBidAward} ${id}`;
export const noteKey = (tenderId: string): string => `note ${tenderId}`;

let lastAct = 0;
/** Called when the user follows, notes, answers or publishes something. */
export const noteAct = (): void => {
  lastAct = Date.now();
};
/** Whether the lists of what the user did may be others than at a time. */
export const hasActedSince = (time: number): boolean => lastAct >= time;

export const startChange = (key: string): void => {
  changedAt.set(key, Number.POSITIVE_INFINITY);
  noteAct();
};
/** What the server has granted stands: its lists may not know of it for a while. */
export const endChange = (key: string, isGranted = false): void => {
  changedAt.set(key, isGranted ? Number.POSITIVE_INFINITY : thisMoment());
  noteAct();
};

export const followMarks = ({ login }: AppState, isBidAward: boolean) =>
  isBidAward ? login.followedBidAwards : login.savedTenders;

/** Whether the user has notes on a record. Only tenders take any. */
export const isNoted = ({ tenders }: AppState, record: ListRecord): boolean =>
  isTender(record) &&
  (ownValue(tenders.notedTenders, record.tenderId ?? '') ?? Boolean(record.userNotePresent));

interface Mark {
  readonly key: string;
  /** What the app shows; nothing where it goes by the record. */
  readonly shown?: boolean;
  readonly told?: boolean;
  readonly correct: (told: boolean) => Action;
}

const marksOf = (state: AppState, record: ListRecord, mode: TenderMode): readonly Mark[] => {
  const isBidAward = isResultsMode(mode);
  const followId = getFollowId(record, mode) ?? '';
  const { tenderId = '' } = record;
  return [
    {
      key: followKey(followId, isBidAward),
      shown: ownValue(followMarks(state, isBidAward), followId),
      told: record.saved,
      correct: (told) => LoginActions.markTenderAsFollowed(followId, isBidAward, told),
    },
    {
      key: noteKey(tenderId),
      shown: ownValue(state.tenders.notedTenders, tenderId),
      told: isTender(record) ? record.userNotePresent : undefined,
      correct: (told) => tendersActions.markAsNoted(tenderId, told),
    },
  ];
};

/**
 * The app's own marks outweigh the records, so that every list shows a change at once, also one that
 * was left before. Where a lost answer left the app with a mere guess, a reply that was asked for
 * after it knows better. A record that was fetched for its page may be newer than its rows, and
 * marks them where the app had no mark yet.
 */
export function* correctMarks(
  records: readonly ListRecord[],
  mode: TenderMode,
  askedAt: number,
  isForPage = false,
) {
  const state = yield* select((current: AppState) => current);
  for (const { key, shown, told, correct } of records.flatMap((one) => marksOf(state, one, mode))) {
    const isMarked = shown !== undefined;
    if (told === undefined || told === shown || !(isMarked || isForPage)) continue;
    // Without a mark, what is known of it was another user's.
    if (isMarked && (changedAt.get(key) ?? 0) >= askedAt) continue;
    changedAt.set(key, askedAt);
    yield* put(correct(told));
  }
}

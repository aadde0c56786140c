import type { Action } from 'redux';
import { put, select } from 'typed-redux-saga';
import LoginActions from '../../accounts/loginSlice';
import type { AppState } from '../../core/store/AppState';
import { ownValue } from '../../core/textMap';
import type { ListRecord } from '../records/listRecords';
import { getFollowId, isTender } from '../records/recordHelpers';
import { tendersActions } from '../slice/tendersActions';
import { isResultsMode, type TenderMode } from '../tenderModes';

/** How long the server's lists may lag behind what it has granted. */
const LAG_MS = 60_000;

/** An answer that was asked for by this moment doesn't change the mark. */
const heldUntil = new Map<string, number>();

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

/** While the app changes a mark, nothing else does. */
export const startChange = (key: string): void => {
  heldUntil.set(key, Number.POSITIVE_INFINITY);
  noteAct();
};
/** Without the server's consent the mark is a guess, and the next answer knows better. */
export const endChange = (key: string, isGranted = false): void => {
  heldUntil.set(key, Date.now() + (isGranted ? LAG_MS : 0));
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
 * was left before. They hold as long as lists may lag behind; after that the server's word counts. A
 * record that was fetched for its page may be newer than its rows, and marks them where the app had
 * no mark yet.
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
    if (isMarked && (heldUntil.get(key) ?? 0) >= askedAt) continue;
    heldUntil.set(key, askedAt);
    yield* put(correct(told));
  }
}

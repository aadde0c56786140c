import type { Action } from 'redux';
import { call, delay, put, race, take } from 'typed-redux-saga';
import LoginActions from '../../accounts/loginSlice';
import { EVENT_TYPES } from '../../analytics/analyticsEvents';
import { getTenderInfo } from '../../analytics/itemInfo';
import { recordEvent } from '../../analytics/recordEvent';
import { apiCall } from '../../core/api/apiCall';
import { isCompanyMissing, isRefusal } from '../../core/api/reply';
import SnackBarActions from '../../core/store/SnackBarSlice';
import { getFollowId } from '../records/recordHelpers';
import type { SearchEndpoints } from '../searchEndpoints';
import { TendersTypes, tendersActions } from '../slice/tendersActions';
import { isContractMode, isResultsMode } from '../tenderModes';
import { endChange, followKey, startChange } from './accountMarks';
import { clearedWith } from './clearable';

type Wish = ReturnType<typeof tendersActions.tendersToggleSaved>;

const isWish = (action: Action): action is Wish =>
  action.type === TendersTypes.TENDERS_TOGGLE_SAVED;

/** The last wish for each item that the server is being asked about. */
export type Wishes = Map<string, Wish>;

/** An unfollowing that is taken back at once is no event. */
const UNFOLLOWED_AFTER_MS = 1000;

const NO_ANSWER = 'No answer came. Please check the connection and try again.';

const itemOf = ({ tender, tenderMode }: Wish) => {
  const id = getFollowId(tender, tenderMode) ?? '';
  const isBidAward = isResultsMode(tenderMode);
  return { id, isBidAward, key: followKey(id, isBidAward) };
};

/**
 * Tells the server the last wish for an item, one request at a time, so that none overtakes
 * another. One whose answer was lost is told once more. Gives the last wish that was granted.
 */
function* fulfil(api: SearchEndpoints, wishes: Wishes, first: Wish) {
  const { id, isBidAward, key } = itemOf(first);
  /** Nobody knows it after an answer was lost. */
  let isFollowed: boolean | undefined = !first.add;
  let granted: Wish | undefined;
  let wish = first;
  let isRepeated = false;
  while (wish.add !== isFollowed) {
    const reply = yield* apiCall(api.toggleTenderSave, id, wish.add, wish.tenderMode);
    const latest: Wish = wishes.get(key) ?? wish;
    const isLost = !reply.ok && !isRefusal(reply);
    if (reply.ok) {
      isFollowed = wish.add;
      granted = wish;
    } else if (latest.add === wish.add && (isRepeated || !isLost)) {
      yield* put(LoginActions.markTenderAsFollowed(id, isBidAward, !wish.add));
      const refusal = wish.add ? 'Not able to save.' : 'Not able to unsave.';
      const message = isLost ? NO_ANSWER : refusal;
      // The dialog that asks for the company says why.
      if (!isCompanyMissing(reply)) yield* put(SnackBarActions.showErrorShort(message));
      return granted;
    } else if (isLost) isFollowed = undefined;
    isRepeated = isLost && latest.add === wish.add;
    wish = latest;
  }
  return granted;
}

function* recordFollowing(wish: Wish) {
  const { key } = itemOf(wish);
  const isChanged = (action: Action) => isWish(action) && itemOf(action).key === key;
  if (!wish.add) {
    const { changed } = yield* race({
      waited: delay(UNFOLLOWED_AFTER_MS),
      changed: take(isChanged),
    });
    if (changed) return;
  }
  yield* call(recordEvent, wish.add ? EVENT_TYPES.TENDER_SAVED : EVENT_TYPES.TENDER_UNSAVED, {
    ...getTenderInfo(wish.tender, wish.tenderMode),
    Screen: wish.screenName,
    Position: wish.index + 1,
  });
}

/** Follows or unfollows an item. It shows at once, and goes back when the server refuses. */
export function* toggleSaved(api: SearchEndpoints, wishes: Wishes, wish: Wish) {
  const { id, isBidAward, key } = itemOf(wish);
  if (!id || (isContractMode(wish.tenderMode) && !wish.tender.contractId)) return;
  startChange(key);
  yield* put(LoginActions.markTenderAsFollowed(id, isBidAward, wish.add));
  const other = clearedWith(wish.tenderMode);
  if (wish.add && other) yield* put(tendersActions.setIsClearable(other, false));
  const isBeingAsked = wishes.has(key);
  wishes.set(key, wish);
  if (isBeingAsked) return;
  let granted: Wish | undefined;
  try {
    granted = yield* call(fulfil, api, wishes, wish);
  } finally {
    const isGranted = granted?.add === wishes.get(key)?.add;
    wishes.delete(key);
    endChange(key, isGranted);
  }
  if (granted) yield* call(recordFollowing, granted);
}

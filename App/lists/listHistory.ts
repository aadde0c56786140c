import { getIsLoggedIn } from '../accounts/session/sessionSelectors';
import type { AppState } from '../core/store/AppState';
import { makeCompleteFilterUrl } from '../tenders/addresses/webListAddresses';
import { withRowsOf } from '../tenders/lists/listReducers';
import { withFieldsOf } from '../tenders/slice/fieldOwners';
import { currentList, getSafeIsFetching } from '../tenders/slice/tendersSelectors';
import type { LeftList, TendersState } from '../tenders/slice/tendersState';
import { isAnyContractMode } from '../tenders/tenderModes';

/** Contracts have one way out, whichever of them are on screen. */
const nameOf = (tenders: TendersState): string =>
  isAnyContractMode(tenders.tenderMode)
    ? tenders.tenderMode
    : makeCompleteFilterUrl(false, { tenders });

/** The list that "back" leads to. Who has gone on to another list by themselves has left that way. */
export const listBefore = (tenders: TendersState): LeftList | undefined => {
  const left = tenders.leftLists.at(-1);
  return left?.ledTo === nameOf(tenders) ? left : undefined;
};

/** Each holds its rows. Nobody goes further back step by step. */
const MOST_LEFT = 20;

/** The way back once `next` has taken the place of the list on screen. */
export const wayBackFrom = (
  next: TendersState,
  state: AppState,
  { place, screens }: Partial<Pick<LeftList, 'place' | 'screens'>> = {},
): TendersState['leftLists'] => {
  const { tenders: before } = state;
  const isSignedIn = getIsLoggedIn(state);
  const left = {
    // Those that it had left would hold all others before them.
    before: { ...before, leftLists: [] },
    ledTo: nameOf(next),
    isSignedIn,
    place,
    screens,
  };
  return [...(listBefore(before) ? before.leftLists : []), left].slice(-MOST_LEFT);
};

/** The home screen with that list again. One that was waiting for its rows asks for them anew. */
export const withListBefore = (state: AppState, { before, isSignedIn }: LeftList): TendersState => {
  const { tenders } = state;
  const leftLists = tenders.leftLists.slice(0, -1);
  const back = { ...withFieldsOf('list', before, tenders), leftLists };
  const isWhole =
    !getSafeIsFetching(before, currentList(before)) && isSignedIn === getIsLoggedIn(state);
  return isWhole ? withRowsOf(back, before) : back;
};

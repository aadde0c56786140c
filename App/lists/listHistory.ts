import { getIsLoggedIn } from '../accounts/session/sessionSelectors';
import type { AppState } from '../core/store/AppState';
import { isSuperseded, withRowsOf } from '../tenders/lists/listReducers';
import { withFieldsOf } from '../tenders/slice/fieldOwners';
import { currentList, getSafeIsFetching } from '../tenders/slice/tendersSelectors';
import type { CoveredList, TendersState } from '../tenders/slice/tendersState';
import { isAnyContractMode, type TenderMode } from '../tenders/tenderModes';

/** Each keeps its rows, and the screens that led on from it. Nobody goes further back step by step. */
const MOST_LEFT = 10;

/** The way back once another home screen covers the one that shows the list of this state. */
export const wayBackFrom = (state: AppState, home: string): readonly CoveredList[] => {
  const { coveredLists } = state.tenders;
  const left = {
    home,
    // Those left before would hold all others before them.
    before: { ...state.tenders, coveredLists: [] },
    isSignedIn: getIsLoggedIn(state),
  };
  return [...coveredLists, left].slice(-MOST_LEFT);
};

/** A user who goes to another mode has left the list that they came to, not narrowed it. */
export const isWayLeft = (before: TenderMode, next: TenderMode): boolean =>
  before !== next && !(isAnyContractMode(before) && isAnyContractMode(next));

/** The lists with that one on screen again. One that was waiting for its rows may have them by now. */
export const withListBefore = (state: AppState, left: CoveredList): TendersState => {
  const { tenders } = state;
  const { before, isSignedIn } = left;
  const coveredLists = tenders.coveredLists.slice(0, tenders.coveredLists.indexOf(left));
  const back = { ...withFieldsOf('list', before, tenders), coveredLists };
  const list = currentList(before);
  const awaited = before.asked[list.tenderMode]?.[list.tenderType]?.first;
  const isLoading = getSafeIsFetching(before, list);
  if (isLoading && awaited && !isSuperseded(tenders, list, awaited)) return back;
  return withRowsOf(back, before, !isLoading && isSignedIn === getIsLoggedIn(state));
};

import MiscActions from '../core/MiscSlice';
import { appStore } from '../core/store/processSlots';
import { readAnswer } from '../tenders/lists/listReducers';
import { showAskedFilters } from '../tenders/lists/searchTransformers';
import TendersActions from '../tenders/slice/tendersSlice';
import type { TendersState } from '../tenders/slice/tendersState';
import { fetchFirstPage, isAnswered, renewOnOpening } from './listFetching';
import { isWayLeft } from './listHistory';

/** A user who opens a list above others, or goes back to one, has set the way already. */
const withWayBack = (next: TendersState, before: TendersState): TendersState =>
  next.coveredLists === before.coveredLists && isWayLeft(before.tenderMode, next.tenderMode)
    ? { ...next, coveredLists: [] }
    : next;

/**
 * Puts a list on the home screen, whatever leads there: its state, the header and its rows.
 * Those that still answer its question stay, unless they are wanted anew or, where the user goes to
 * the list, are of another day. A caller that goes on to search in the list asks for them itself.
 */
export const showList = (
  tenders: TendersState,
  wanted: 'ifDue' | 'anew' | 'byCaller' = 'ifDue',
): void => {
  const { getState, dispatch } = appStore();
  const state = getState();
  const next = withWayBack(tenders, state.tenders);
  const read = isAnswered({ ...state, tenders: next }) ? readAnswer : showAskedFilters;
  dispatch(TendersActions.setStateExplicitly(read(next), true));
  dispatch(MiscActions.setHeaderVisibility(true));
  if (wanted === 'anew') fetchFirstPage();
  else if (wanted === 'ifDue') renewOnOpening();
};

import { useEffect, useRef } from 'react';
import { Keyboard } from 'react-native';
import { useSelector, useStore } from 'react-redux';
import type { AppState } from '../core/store/AppState';
import SnackBarActions from '../core/store/SnackBarSlice';
import { isEmptyRecord } from '../core/textMap';
import { renewOldRows } from '../lists/listFetching';
import { closedLayersGone } from '../platform/layers/layers';
import { isSameChoice, wrongFilter } from '../tenders/filters/compareFilters';
import { searchedFilters } from '../tenders/lists/searchWords';
import { tenderModeSelector } from '../tenders/slice/tendersSelectors';
import TendersActions from '../tenders/slice/tendersSlice';
import { useRefusals } from '../ui/form/scroll/wrongFields';
import { takeTyped, useTypedFields } from '../ui/form/typedFields';

/**
 * What a sheet does with the filters. They are edited in place; the list follows when the sheet
 * is left, and only if it would show anything else.
 */
export const useFilterEdits = (isOpen: boolean, close: () => void) => {
  const { dispatch, getState } = useStore<AppState>();
  // The next press may come before the sheet begins to go.
  const isLeaving = useRef(false);
  const tenderMode = useSelector(tenderModeSelector);
  const typed = useTypedFields();
  const { refuse } = useRefusals();

  useEffect(() => {
    // Another mode has other filters, which nobody has changed yet.
    if (!isOpen || !tenderMode) return;
    isLeaving.current = false;
    const isEmpty = isEmptyRecord(getState().tenders.filters);
    // The app's own filters stand in until the server's come.
    dispatch(TendersActions.warmFilters());
    if (isEmpty) dispatch(TendersActions.fetchFilters(tenderMode));
    dispatch(TendersActions.takeFilterSnapshot());
  }, [isOpen, tenderMode, dispatch, getState]);

  const apply = () => {
    // Another list may have come on the screen, which ends the edit.
    const { filterSnapshot } = getState().tenders;
    if (filterSnapshot.filters) dispatch(TendersActions.applyFiltersWithoutFormation());
  };
  const stay = () => {
    dispatch(TendersActions.applyFilterSnapshot());
    renewOldRows();
  };

  return {
    typed,
    leave: () => {
      if (isLeaving.current) return;
      const problem = takeTyped(typed);
      const { tenders } = getState();
      const { filterSnapshot } = tenders;
      const filters = searchedFilters(tenders);
      const label = wrongFilter(filters);
      if (problem || label) {
        Keyboard.dismiss();
        // The field that has the problem says so itself, unless its editor is closed.
        if (problem) refuse();
        else dispatch(SnackBarActions.showErrorShort(`Error in filter: ${label}`));
        return;
      }
      isLeaving.current = true;
      close();
      // What the sheet opened with may have failed to reach the list.
      const follow = isSameChoice(filters, searchedFilters({ ...tenders, ...filterSnapshot }))
        ? stay
        : apply;
      void closedLayersGone().then(follow);
    },
    resetAll: () => dispatch(TendersActions.clearFilters()),
    /** Puts back what was chosen when the sheet opened. */
    forgetEdits: () => {
      dispatch(TendersActions.applyFilterSnapshot());
      dispatch(TendersActions.takeFilterSnapshot());
    },
  };
};

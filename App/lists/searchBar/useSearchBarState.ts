import { useMemo } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import LoginActions from '../../accounts/loginSlice';
import type { AppState } from '../../core/store/AppState';
import type { SearchItem } from '../../tenders/lists/searchTypes';
import { tenderModeSelector } from '../../tenders/slice/tendersSelectors';
import type { TenderMode } from '../../tenders/tenderModes';
import { commitSearch } from './commitSearch';

const searchItemOf = ({ tenders }: AppState) => tenders.searchItem;
const isIndianUserOf = ({ login }: AppState) => login.isIndianUser;

/** What a search field knows of the store, and what it does to it. */
export const useSearchBarState = () => {
  const dispatch = useDispatch();
  const { getState } = useStore<AppState>();
  const steps = useMemo(
    () => ({
      getSuggestions: (text = '') => dispatch(LoginActions.getSuggestions(text)),
      clearSuggestions: () => dispatch(LoginActions.clearSuggestions()),
      /** Searches in the given mode, or in the one on screen. */
      setSearchItem: (item?: SearchItem, mode?: TenderMode) => {
        const { tenders } = getState();
        const action = commitSearch(tenders, item, mode ?? tenders.tenderMode);
        if (action) dispatch(action);
      },
    }),
    [dispatch, getState],
  );
  return {
    searchItem: useSelector(searchItemOf),
    tenderMode: useSelector(tenderModeSelector),
    isIndianUser: useSelector(isIndianUserOf),
    ...steps,
  };
};

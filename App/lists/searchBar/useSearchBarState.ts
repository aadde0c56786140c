import { useMemo } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import LoginActions from '../../accounts/loginSlice';
import type { AppState } from '../../core/store/AppState';
import { searchItemSelector, tenderModeSelector } from '../../tenders/slice/tendersSelectors';
import { commitSearch } from './commitSearch';

const isIndianUserOf = ({ login }: AppState) => login.isIndianUser;

/** What a search field knows of the store, and what it does to it. */
export const useSearchBarState = () => {
  const dispatch = useDispatch();
  const steps = useMemo(
    () => ({
      getSuggestions: (text = '') => dispatch(LoginActions.getSuggestions(text)),
      clearSuggestions: () => dispatch(LoginActions.clearSuggestions()),
      /** Searches in the given mode, or in the one on screen. */
      setSearchItem: commitSearch,
    }),
    [dispatch],
  );
  return {
    searchItem: useSelector(searchItemSelector),
    tenderMode: useSelector(tenderModeSelector),
    isIndianUser: useSelector(isIndianUserOf),
    ...steps,
  };
};

import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { checkAndInitiateLogin } from '../../accounts/loginGate';
import { getIsLoggedIn } from '../../accounts/session/sessionSelectors';
import type { AppState } from '../../core/store/AppState';
import { appStore } from '../../core/store/processSlots';
import SnackBarActions from '../../core/store/SnackBarSlice';
import { SUPERSEDED } from '../../core/store/watchers';
import { ownValue } from '../../core/textMap';
import { checkEmptyFilterLabel } from '../../tenders/filters/chips/filterChips';
import { MY_PREFERNCE_FILTER } from '../../tenders/filters/filterTables';
import { isFiltersApplied } from '../../tenders/slice/tendersSelectors';
import TendersActions from '../../tenders/slice/tendersSlice';
import { changeSavedFilter } from './changeSavedFilter';
import { listValues } from './savedValues';
import SaveFilterActions from './saveFilterSlice';
import { savedFiltersSelector } from './useSavedFilters';

/** Whether the account is known to have no values in the filter that its alerts follow. */
const lacksPreference = (state: AppState): boolean => {
  const saved = savedFiltersSelector(state);
  return (
    saved !== undefined &&
    checkEmptyFilterLabel(ownValue(saved.savedFilters, MY_PREFERNCE_FILTER)?.filter)
  );
};

/** Whether the list has filters that could become the user's preference. */
export const isPreferenceWanted = (state: AppState): boolean =>
  isFiltersApplied(state) && (!getIsLoggedIn(state) || lacksPreference(state));

const save = async (): Promise<void> => {
  const { getState, dispatch } = appStore();
  const { tenders, saveFilter } = getState();
  if (saveFilter.isSavingFilter || !isPreferenceWanted(getState())) return;
  const values = listValues(tenders);
  const { saveFilter: request } = SaveFilterActions;
  try {
    await changeSavedFilter({
      request: request(tenders.tenderMode, MY_PREFERNCE_FILTER, values, true),
      flow: 'Saved-Auto',
      name: MY_PREFERNCE_FILTER,
      values,
      message: `${MY_PREFERNCE_FILTER} details updated successfully`,
    });
  } catch (reason) {
    if (reason !== SUPERSEDED) dispatch(SnackBarActions.showErrorShort(String(reason)));
  }
};

/**
 * Makes what the list is filtered by the user's preference. Who has to sign in for that is
 * remembered until it is known whether the account has a preference, which stays as it is.
 */
export const savePreference = (): void => {
  const { getState, dispatch } = appStore();
  if (getIsLoggedIn(getState())) {
    void save();
  } else {
    checkAndInitiateLogin();
    dispatch(TendersActions.setUserClickedToSavePreference(true));
  }
};

const canKeepWord = (state: AppState): boolean =>
  state.tenders.userClickedToSavePreference &&
  getIsLoggedIn(state) &&
  savedFiltersSelector(state) !== undefined;

/** Saves, once somebody has signed in, what they asked to save before. */
export const usePromisedPreference = (): void => {
  const dispatch = useDispatch();
  const isDue = useSelector(canKeepWord);
  useEffect(() => {
    if (!isDue) return;
    dispatch(TendersActions.setUserClickedToSavePreference(false));
    void save();
  }, [dispatch, isDue]);
};

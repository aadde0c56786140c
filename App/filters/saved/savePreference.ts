import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { checkAndInitiateLogin } from '../../accounts/loginGate';
import { getIsLoggedIn } from '../../accounts/session/sessionSelectors';
import { signInSlots } from '../../accounts/signInSlots';
import type { AppState } from '../../core/store/AppState';
import { appStore } from '../../core/store/processSlots';
import SnackBarActions from '../../core/store/SnackBarSlice';
import { SUPERSEDED } from '../../core/store/watchers';
import { ownValue } from '../../core/textMap';
import { PREFERENCES } from '../../preferences/preferenceKinds';
import { checkEmptyFilterLabel } from '../../tenders/filters/chips/filterChips';
import { MY_PREFERNCE_FILTER } from '../../tenders/filters/filterTables';
import { isFiltersApplied } from '../../tenders/slice/tendersSelectors';
import TendersActions from '../../tenders/slice/tendersSlice';
import { ofPerson, whileSaved } from '../../ui/form/drafts';
import { changeSavedFilter } from './changeSavedFilter';
import { extended, listValues, newValues, type Values, valuesOf } from './savedValues';
import SaveFilterActions from './saveFilterSlice';
import { savedFiltersSelector } from './useSavedFilters';

/** What the filter holds that the account's alerts follow, if it is known to narrow nothing. */
const emptyPreference = (state: AppState): Values | undefined => {
  const saved = savedFiltersSelector(state);
  const held = saved && valuesOf(ownValue(saved.savedFilters, MY_PREFERNCE_FILTER) ?? {});
  return held && checkEmptyFilterLabel(held.filter) ? held : undefined;
};

/** Whether the list has filters that could become the user's preference. */
export const isPreferenceWanted = (state: AppState): boolean =>
  isFiltersApplied(state) && (!getIsLoggedIn(state) || emptyPreference(state) !== undefined);

/** What the list on screen is filtered by. */
const choice = ({ tenders }: AppState) => ({
  tenderMode: tenders.tenderMode,
  values: listValues(tenders),
});

/** What stood there when a signed-out user asked to save it. It may have changed since. */
let promised: ReturnType<typeof choice> | undefined;

const save = async ({ tenderMode, values: chosen }: ReturnType<typeof choice>): Promise<void> => {
  const { getState, dispatch } = appStore();
  const { tenders, saveFilter } = getState();
  // What is known of the account's preference is that of the mode on screen.
  if (saveFilter.isSavingFilter || tenders.tenderMode !== tenderMode) return;
  const seen = emptyPreference(getState());
  if (!seen) return;
  const values = extended(seen, newValues(chosen, seen));
  const { saveFilter: request } = SaveFilterActions;
  try {
    await whileSaved(ofPerson(PREFERENCES), () =>
      changeSavedFilter({
        request: request(tenderMode, MY_PREFERNCE_FILTER, values, true, undefined, seen),
        flow: 'Saved-Auto',
        name: MY_PREFERNCE_FILTER,
        values,
        message: `${MY_PREFERNCE_FILTER} details updated successfully`,
      }),
    );
  } catch (reason) {
    // Without a reason, the user has been told in another way.
    if (reason && reason !== SUPERSEDED) dispatch(SnackBarActions.showErrorShort(String(reason)));
  }
};

/**
 * Makes what the list is filtered by the user's preference. A user who has to sign in for that is
 * remembered until it is known whether the account has a preference, which stays as it is.
 */
export const savePreference = (): void => {
  const { getState, dispatch } = appStore();
  if (getIsLoggedIn(getState())) {
    void save(choice(getState()));
  } else {
    checkAndInitiateLogin();
    signInSlots.staysInMode = true;
    promised = choice(getState());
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
    if (promised) void save(promised);
  }, [dispatch, isDue]);
};

import { useSelector, useStore } from 'react-redux';
import { canUserSetPreferenceSelector } from '../accounts/loginSlice';
import { getIsLoggedIn } from '../accounts/session/sessionSelectors';
import MiscActions from '../core/MiscSlice';
import type { AppState } from '../core/store/AppState';
import SnackBarActions from '../core/store/SnackBarSlice';
import { isFiltersApplied } from '../tenders/slice/tendersSelectors';
import { isAnyContractMode } from '../tenders/tenderModes';
import type { AppliedChips } from './appliedChips';
import { FilterChips } from './FilterChips';
import { OWN_FILTERS_MODE, SAVED_FILTERS_MODE } from './filterSheetModes';
import { usePromisedPreference } from './saved/savePreference';
import { useFetchedSavedFilters } from './saved/useFetchedSavedFilters';

/** Whether what the list is filtered by can be saved; else why it can't. */
const savingRefused = (state: AppState): string => {
  if (!canUserSetPreferenceSelector(state.login)) {
    return 'User does not have permission to save filters';
  }
  return isFiltersApplied(state) ? '' : 'Apply some filters to save';
};

interface Props {
  readonly title?: string;
  readonly chips: readonly AppliedChips[];
}

/** The row under the tender modes that says what the list on screen is filtered by. */
export const SortAndFilter = ({ title, chips }: Props) => {
  const { dispatch, getState } = useStore<AppState>();
  const isSignedIn = useSelector(getIsLoggedIn);
  const isIndianUser = useSelector(({ login }: AppState) => login.isIndianUser);
  const isOfContracts = useSelector(({ tenders }: AppState) =>
    isAnyContractMode(tenders.tenderMode),
  );
  useFetchedSavedFilters();
  usePromisedPreference();
  const save = () => {
    const refusal = savingRefused(getState());
    dispatch(
      refusal
        ? SnackBarActions.showErrorShort(refusal)
        : MiscActions.setFiltersModalOpen(true, SAVED_FILTERS_MODE),
    );
  };
  if (!title && !chips.length) return null;
  const editPreferences = () => dispatch(MiscActions.setFiltersModalOpen(true, OWN_FILTERS_MODE));
  return (
    <FilterChips
      groups={chips}
      // In India they have a screen of their own.
      onEdit={isSignedIn && !isIndianUser ? editPreferences : undefined}
      // Nothing opens those of contracts.
      onSave={isSignedIn && !isOfContracts ? save : undefined}
      title={title}
    />
  );
};

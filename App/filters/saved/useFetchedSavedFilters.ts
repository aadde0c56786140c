import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { getIsLoggedIn } from '../../accounts/session/sessionSelectors';
import type { AppState } from '../../core/store/AppState';
import { useIsScreenInView } from '../../platform/layers/modalLayer';
import {
  preferenceVersionSelector,
  tenderModeSelector,
} from '../../tenders/slice/tendersSelectors';
import SaveFilterActions from './saveFilterSlice';
import { savedFiltersSelector } from './useSavedFilters';

const areMissing = (state: AppState): boolean =>
  getIsLoggedIn(state) && savedFiltersSelector(state) === undefined;
const isSheetOpen = ({ misc }: AppState): boolean => misc.filtersModalOpen;

/**
 * Keeps the saved filters of the mode on screen at hand. Those that could not be had are asked for
 * again when the sheet that counts them opens.
 */
export const useFetchedSavedFilters = (): void => {
  const dispatch = useDispatch();
  const tenderMode = useSelector(tenderModeSelector);
  const areWanted = useSelector(areMissing);
  const isWanted = useIsScreenInView() && areWanted;
  const isOpen = useSelector(isSheetOpen);
  const version = useSelector(preferenceVersionSelector);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the sheet's opening is a new occasion, and so is a change of the preferences
  useEffect(() => {
    if (isWanted) dispatch(SaveFilterActions.fetchSavedFilters(tenderMode));
  }, [dispatch, tenderMode, isWanted, isOpen, version]);
};

import { listingScreen } from '../../analytics/screenNames';
import MiscActions from '../../core/MiscSlice';
import { appStore } from '../../core/processSlots';
import { setFilterId, setIsPreference } from '../../search/filters/filterTransformers';
import { setArchivedYear } from '../../search/lists/searchTransformers';
import { setTenderMode, toggleNonTabModeChange } from '../../search/slice/modeTransformers';
import TendersActions from '../../search/slice/tendersSlice';
import type { TendersState } from '../../search/slice/tendersState';
import type { TenderMode } from '../../search/tenderModes';

/** The list of a mode as nothing but the user's filters narrow it. */
export const fullListOf = (
  tenders: TendersState,
  tenderMode: TenderMode,
  thisYear: number,
): TendersState => {
  const inMode = setTenderMode(tenders, { tenderMode });
  const inYear =
    tenderMode === 'TENDERS_RESULTS' ? inMode : setArchivedYear(inMode, { archivedYear: thisYear });
  const isCurrent = tenders.tenderMode === tenderMode;
  const full = isCurrent
    ? setFilterId(setIsPreference(inYear, { isPreference: false }), { filterId: null })
    : inYear;
  // From now on the mode is the user's choice, which a sign-in doesn't change.
  return toggleNonTabModeChange({ ...full, openedMode: undefined });
};

/** Shows all of a mode on the home screen, asked for anew. */
export const showFullList = (tenderMode: TenderMode, now = Date.now()): void => {
  const { getState, dispatch } = appStore();
  const full = fullListOf(getState().tenders, tenderMode, new Date(now).getFullYear());
  dispatch(TendersActions.setStateExplicitlyWithAllTendersCall(full, true));
  dispatch(MiscActions.setHeaderVisibility(true));
  dispatch(MiscActions.setCurrentScreen(listingScreen(tenderMode)));
};

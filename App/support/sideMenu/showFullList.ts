import { appStore } from '../../core/store/processSlots';
import { showList } from '../../lists/showList';
import { filtersBeyond } from '../../tenders/filters/compareFilters';
import {
  applyFilters,
  clearFiltersAndApply,
  setArchivedYear,
} from '../../tenders/lists/searchTransformers';
import { setTenderMode, toggleNonTabModeChange } from '../../tenders/slice/modeTransformers';
import type { TendersState } from '../../tenders/slice/tendersState';
import type { TenderMode } from '../../tenders/tenderModes';

/** The filters of a preference or of a saved filter go with it; those that the user set stay. */
const withoutSavedFilters = (tenders: TendersState, isCurrent: boolean): TendersState =>
  tenders.isPreference || (isCurrent && tenders.filterId)
    ? clearFiltersAndApply(tenders, {
        isPreference: false,
        filterId: isCurrent ? null : tenders.filterId,
      })
    : applyFilters({
        ...tenders,
        filters: filtersBeyond(tenders, tenders.preferredFilters),
        preferredFilters: {},
      });

/** The list of a mode as nothing but the user's filters narrow it. */
export const fullListOf = (
  tenders: TendersState,
  tenderMode: TenderMode,
  thisYear: number,
): TendersState => {
  const isCurrent = tenders.tenderMode === tenderMode;
  const inMode = setTenderMode(withoutSavedFilters(tenders, isCurrent), { tenderMode });
  const inYear =
    tenderMode === 'TENDERS_RESULTS' ? inMode : setArchivedYear(inMode, { archivedYear: thisYear });
  // From now on the mode is the user's choice, which a sign-in doesn't change.
  return toggleNonTabModeChange({ ...inYear, openedMode: undefined, namedMode: undefined });
};

/** Shows all of a mode on the home screen, asked for anew. */
export const showFullList = (tenderMode: TenderMode, now = Date.now()): void => {
  const { tenders } = appStore().getState();
  showList(fullListOf(tenders, tenderMode, new Date(now).getFullYear()), 'anew');
};

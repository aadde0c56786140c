/*
 * Connects the filter sheet to the store and chooses what it shows: the filters, the saving of
 * them or the saved ones. Whether it is open is read from the store, while the content is local
 * state, set at each opening and switched by showSaved. Closing is a dispatch, and leave of
 * useFilterEdits gets it as its way to close.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { useSelector, useStore } from 'react-redux';
import MiscActions from '../core/MiscSlice';
import type { AppState } from '../core/store/AppState';
import { MORE_FILTERS } from '../tenders/filters/filterTables';
import { FilterSheet } from './FilterSheet';
import { OWN_FILTERS_MODE, SAVED_FILTERS_MODE } from './filterSheetModes';
import { MoreFilters } from './MoreFilters';
import { SavedFilters } from './saved/SavedFilters';
import { useFilterEdits } from './useFilterEdits';

const LABELS = { filters: MORE_FILTERS.labelName, save: 'Save Filters', browse: 'Saved Filters' };
type Content = keyof typeof LABELS;

const OPENED_WITH = new Map<string, Content>([
  [SAVED_FILTERS_MODE, 'save'],
  [OWN_FILTERS_MODE, 'browse'],
]);

const isFiltersOpen = ({ misc }: AppState): boolean => misc.filtersModalOpen;
/**
 * A missing mode and one that the map doesn't know both fall back to the filters.
 */
const contentToOpen = ({ misc }: AppState): Content =>
  (misc.filtersModalMode && OPENED_WITH.get(misc.filtersModalMode)) || 'filters';

/** The sheet over the whole screen in which the list on it is filtered and sorted. */
export const NewFilterView = () => {
  const { dispatch, getState } = useStore<AppState>();
  const isOpen = useSelector(isFiltersOpen);
  const [wasOpen, setWasOpen] = useState(false);
  const [content, setContent] = useState<Content>('filters');
  const close = () => {
    Keyboard.dismiss();
    dispatch(MiscActions.setFiltersModalOpen(false, MORE_FILTERS.labelName));
  };
  const { typed, leave, resetAll, forgetEdits } = useFilterEdits(isOpen, close);
  // State is set during rendering, so React renders again before it draws the children, and the
  // sheet doesn't open with its former content. setWasOpen ends the condition, without which this
  // would loop.
  if (isOpen !== wasOpen) {
    setWasOpen(isOpen);
    // It keeps what it shows while it fades.
    if (isOpen) setContent(contentToOpen(getState()));
  }
  const showSaved = () => {
    setContent('browse');
    forgetEdits();
  };
  return (
    <FilterSheet isOpen={isOpen} label={LABELS[content]} onBack={leave} typed={typed}>
      {content !== 'filters' ? (
        <SavedFilters closeSaveFilter={close} isSaveFilter={content === 'save'} />
      ) : (
        <MoreFilters onLeave={leave} onResetAll={resetAll} onShowSaved={showSaved} />
      )}
    </FilterSheet>
  );
};

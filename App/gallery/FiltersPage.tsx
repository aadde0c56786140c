/*
 * Opens the real filter view on a store of its own, filled by hand so that no server is needed.
 * The descriptors go through the slice first, which makes the filter entries; the zones and cities
 * are then laid into those entries. A press on the button points the shared slot at this store and
 * opens the view.
 */
import { useState } from 'react';
import { Provider } from 'react-redux';
import { createStore } from 'redux';
import { processSlots } from '../core/store/processSlots';
import { FilterView } from '../filters/FilterView';
import { preFetchedFilters } from '../tenders/filters/filterEntries';
import type { FilterDescriptor } from '../tenders/filters/filterTypes';
import TendersActions from '../tenders/slice/tendersSlice';
import { Button } from '../ui/buttons/Button';
import type { PageProps } from './pageProps';

/**
 * Spread first in each descriptor, so that one may replace a part, as the keywords do with
 * hintText and filterDataType. The const assertion keeps the literal types that a descriptor asks
 * for.
 */
const LISTED = {
  hintText: 'Search for State',
  order: 0,
  filterDataType: 'STRING',
  source: ['ALL_TENDERS'],
  fullView: true,
} as const;

/** Kinds of filters that only a server brings. */
const SERVED: readonly FilterDescriptor[] = [
  { ...LISTED, tenderFilterName: 'MFA', labelName: 'Zones', filterInputType: 'NESTED' },
  { ...LISTED, tenderFilterName: 'COUNTRY', labelName: 'Cities', filterInputType: 'FLAT' },
  {
    ...LISTED,
    tenderFilterName: 'GEO_REGION',
    labelName: 'Free Keywords',
    hintText: 'Search Keywords',
    filterDataType: 'STRING_KEYWORDS',
    filterInputType: 'AUTOCOMPLETE',
  },
];

const ZONES = { West: { Goa: {}, Gujarat: {} }, South: { Kerala: {}, 'Tamil Nadu': {} } };
/**
 * Keyed by the state names used in ZONES. Gujarat and Tamil Nadu have no cities here.
 */
const CITIES = { Goa: ['Panaji', 'Margao'], Kerala: ['Kochi', 'Thrissur'] };

const createFilterStore = (reducer: PageProps['reducer']) => {
  const store = createStore(reducer);
  store.dispatch(
    TendersActions.fetchFiltersSuccess([...SERVED, ...preFetchedFilters('ALL_TENDERS')]),
  );
  const { filters } = store.getState().tenders;
  // A copy, since the store's own state must not be changed in place. MFA keeps the rest of its
  // entry, while ZONE_LOCATION is replaced whole.
  const served = {
    ...filters,
    MFA: { ...filters.MFA, unProcessedValue: ZONES },
    ZONE_LOCATION: { data: { stateCitiesMap: CITIES } },
  };
  // Both get the same object, so the filters start out equal to their defaults.
  store.dispatch(TendersActions.setStateExplicitly({ filters: served, defaultFilters: served }));
  return store;
};

export const FiltersPage = ({ reducer }: PageProps) => {
  // Made once in the initializer; a store built on each render would lose every edit.
  const [store] = useState(() => createFilterStore(reducer));
  const [isOpen, setIsOpen] = useState(false);
  const open = () => {
    // Set before the view opens, so that code which takes the store from the slot meets the one
    // the Provider gives.
    processSlots.store = store;
    setIsOpen(true);
  };
  return (
    <Provider store={store}>
      <Button isOutlined onPress={open} text="Filters in two columns" />
      <FilterView isOpen={isOpen} onClose={() => setIsOpen(false)} />
    </Provider>
  );
};

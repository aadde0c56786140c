import { appStore } from '../../core/store/processSlots';
import type { FilterEntry, FilterKey } from '../../tenders/filters/filterTypes';
import { chosenValues } from '../../tenders/filters/filterValues';
import { getFilters } from '../../tenders/slice/tendersSelectors';
import TendersActions from '../../tenders/slice/tendersSlice';
import type { ChoiceChange, Chosen } from '../../ui/choices/tickRules';

/** Filters whose values were chosen among those of another, and no longer fit when that changes. */
const CHOSEN_WITHIN: { readonly [Key in FilterKey]?: FilterKey } = {
  LOCATION_STRING: 'DISTRICT_LOCATION',
  PURCHASER_OWNERSHIP: 'PURCHASER_NAME',
  PURCHASER_GROUP: 'PURCHASER_NAME',
};

export const chosenOf = (filter?: FilterEntry): Chosen => new Set(chosenValues(filter));

/** Changes a list filter by what is chosen in it at this moment. */
export const changeValues = (name: FilterKey, press: (chosen: Chosen) => ChoiceChange): void => {
  const { getState, dispatch } = appStore();
  const { add, remove } = press(chosenOf(getFilters(getState())[name]));
  const within = CHOSEN_WITHIN[name];
  if (within) dispatch(TendersActions.clearFilterValues(within));
  dispatch(TendersActions.updateFilterValues(name, remove, add));
};

export const removeValue = (name: FilterKey, value: string): void =>
  changeValues(name, () => ({ add: [], remove: [value] }));

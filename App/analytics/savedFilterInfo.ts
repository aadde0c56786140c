import { appStore } from '../core/store/processSlots';
import { ownValue, type TextMap } from '../core/textMap';
import type { FilterKey } from '../tenders/filters/filterTypes';
import type { EventProperties, EventValue } from './eventValues';
import { dateOf, wholeAmount } from './eventValues';
import { describeFilters, describeSort, joined } from './filterInfo';

/** What an event tells about the values of a saved filter, which come as the server keeps them. */
export const getSavedFilter = (
  values: TextMap<readonly string[]>,
  state = appStore().getState(),
): EventProperties => {
  const chosen = (key: FilterKey) => ownValue(values, key) ?? [];
  /** A range is saved as its two ends, the open one empty. */
  const ends = (key: FilterKey, read: (end?: string) => EventValue) => {
    const saved = chosen(key);
    return saved.length === 2 ? ([read(saved[0]), read(saved[1])] as const) : (['', ''] as const);
  };
  return {
    ...describeFilters(state, {
      dates: (key) => ends(key, dateOf),
      amounts: (key) => ends(key, (end) => wholeAmount(end)),
      chosen,
    }),
    Mfa: joined(chosen('MFA')),
    Country: joined(chosen('COUNTRY')),
    ...describeSort(state),
  };
};

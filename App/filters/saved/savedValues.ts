import { eachNameOnce, nameFinder } from '../../core/names';
import { mapOf, ownValue, type TextMap } from '../../core/textMap';
import { filterLists } from '../../tenders/filters/chips/filterText';
import type { FilterMap } from '../../tenders/filters/filterTypes';
import type { SavedFilter, SavedFilterPayload } from '../../tenders/filters/savedFilter';
import { DEFAULT_SORT } from '../../tenders/lists/defaultSearch';
import {
  currentSelectedTenderTypeSelector,
  getSafeSeacrh,
} from '../../tenders/slice/tendersSelectors';
import type { TendersState } from '../../tenders/slice/tendersState';

/** What a filter holds or a list is filtered by, in the form in which it is saved. */
export type Values = SavedFilterPayload;

const NONE: readonly string[] = [];

export const valuesOf = ({ filter = {}, sort = DEFAULT_SORT }: SavedFilter): Values => ({
  filter,
  sort,
});

/** What the list on screen is filtered and sorted by. */
export const listValues = (tenders: TendersState): Values => {
  const search = getSafeSeacrh(tenders, { tenderType: currentSelectedTenderTypeSelector(tenders) });
  return { filter: filterLists(search.filter), sort: search.sort ?? DEFAULT_SORT };
};

const isRange = (filters: FilterMap, key: string): boolean =>
  ownValue<FilterMap[keyof FilterMap]>(filters, key)?.filterInputType === 'RANGE';

const isSame = (one: readonly string[], other: readonly string[]): boolean =>
  one.length === other.length && one.every((value, place) => value === other[place]);

const mapLists = (
  lists: Values['filter'],
  change: (values: readonly string[], key: string) => readonly string[],
): Values['filter'] =>
  mapOf(Object.entries(lists).map(([key, values]) => [key, change(values, key)] as const));

/** What a saved filter would gain from the values of a list. A range counts as a whole. */
export const newValues = (applied: Values, saved: Values, filters: FilterMap): Values => ({
  filter: mapLists(applied.filter, (values, key) => {
    const before = ownValue(saved.filter, key) ?? NONE;
    if (isRange(filters, key)) return isSame(values, before) ? NONE : values;
    const find = nameFinder(before);
    return values.filter((value) => find(value) === undefined);
  }),
  sort: applied.sort === saved.sort ? DEFAULT_SORT : applied.sort,
});

/** A saved filter with further values. Another range or sort takes the place of its own. */
export const extended = (saved: Values, added: Values, filters: FilterMap): Values => ({
  filter: mapLists({ ...saved.filter, ...added.filter }, (_, key) => {
    const before = ownValue(saved.filter, key) ?? NONE;
    const more = ownValue(added.filter, key) ?? NONE;
    if (isRange(filters, key)) return more.length ? more : before;
    return eachNameOnce([...more, ...before]);
  }),
  sort: added.sort === DEFAULT_SORT ? saved.sort : added.sort,
});

/** A range and the sort go as a whole. */
export const withoutValue = (
  { filter, sort }: Values,
  key: string,
  value: string,
  filters: FilterMap,
): Values =>
  key === 'sort'
    ? { filter, sort: DEFAULT_SORT }
    : {
        filter: mapLists(filter, (values, name) => {
          if (name !== key) return values;
          return isRange(filters, key) ? NONE : values.filter((other) => other !== value);
        }),
        sort,
      };

/** Counts values: both ends of a range, and a sort that isn't the usual one. */
export const filterCount = ({ filter, sort }: Values): number =>
  Object.values(filter).reduce((sum, { length }) => sum + length, 0) +
  Number(sort !== DEFAULT_SORT);

const asTyped = (name: string): string => name.trim().toLowerCase();

/** What is wrong with a name for a filter; `own` is the one that it has. */
export const nameProblem = (name: string, savedFilters: TextMap<unknown>, own?: string): string => {
  const isTaken = Object.keys(savedFilters).some(
    (other) => other !== own && asTyped(other) === asTyped(name),
  );
  return isTaken ? `Filter with name ${name} already exists. Please choose a different name` : '';
};

import { nameFinder } from '../../core/names';
import { mapOf, ownValue, type TextMap } from '../../core/textMap';
import { filterLists } from '../../tenders/filters/chips/filterText';
import { AMOUNT_KEYS, DATE_KEYS } from '../../tenders/filters/filterTables';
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

/** The two values of a range belong together. */
const isRange = (key: string): boolean =>
  [...DATE_KEYS, ...AMOUNT_KEYS].some((name) => name === key);

const isSame = (one: readonly string[], other: readonly string[]): boolean =>
  one.length === other.length && one.every((value, place) => value === other[place]);

type Lists = Values['filter'];

const listIn = (lists: Lists, key: string): readonly string[] => ownValue(lists, key) ?? NONE;

const mapLists = (
  lists: Lists,
  change: (values: readonly string[], key: string) => readonly string[],
): Lists =>
  mapOf(Object.entries(lists).map(([key, values]) => [key, change(values, key)] as const));

/** What a saved filter would gain from the values of a list. A range counts as a whole. */
export const newValues = (applied: Values, saved: Values): Values => ({
  filter: mapLists(applied.filter, (values, key) => {
    const before = listIn(saved.filter, key);
    if (isRange(key)) return isSame(values, before) ? NONE : values;
    const find = nameFinder(before);
    return values.filter((value) => find(value) === undefined);
  }),
  sort: applied.sort === saved.sort ? DEFAULT_SORT : applied.sort,
});

/** A saved filter with the values that are new to it. Another range or sort takes the place of its own. */
export const extended = (saved: Values, added: Values): Values => ({
  filter: mapLists({ ...saved.filter, ...added.filter }, (_, key) => {
    const before = listIn(saved.filter, key);
    const more = listIn(added.filter, key);
    if (isRange(key)) return more.length ? more : before;
    return [...more, ...before];
  }),
  sort: added.sort === DEFAULT_SORT ? saved.sort : added.sort,
});

/** A range and the sort go as a whole. */
export const withoutValue = ({ filter, sort }: Values, key: string, value: string): Values =>
  key === 'sort'
    ? { filter, sort: DEFAULT_SORT }
    : {
        filter: mapLists(filter, (values, name) => {
          if (name !== key) return values;
          return isRange(key) ? NONE : values.filter((other) => other !== value);
        }),
        sort,
      };

/** What a user has made of something, and how it was when they did. */
export interface Edit<Thing> {
  readonly seen: Thing;
  readonly made: Thing;
}

/**
 * Makes the same change to the lists that a filter holds by now. A range changes as a whole; one that the
 * user took away goes only if it is still the same.
 */
export const withListEdit = (held: Lists, { seen, made }: Edit<Lists>): Lists =>
  mapLists({ ...held, ...made }, (_, key) => {
    const [now, before, after] = [listIn(held, key), listIn(seen, key), listIn(made, key)];
    if (isSame(before, after)) return now;
    if (isRange(key)) return after.length || isSame(now, before) ? after : now;
    const kept = now.filter((value) => after.includes(value) || !before.includes(value));
    const find = nameFinder(kept);
    const added = after.filter((value) => !before.includes(value) && find(value) === undefined);
    return [...added, ...kept];
  });

/** The same for a whole filter, whose sort is like a range. */
export const withEdit = (held: Values, { seen, made }: Edit<Values>): Values => {
  const isKept = made.sort === seen.sort || (made.sort === DEFAULT_SORT && held.sort !== seen.sort);
  return {
    filter: withListEdit(held.filter, { seen: seen.filter, made: made.filter }),
    sort: isKept ? held.sort : made.sort,
  };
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

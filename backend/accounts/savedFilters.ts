/*
 * Keeps an account's saved filters for each kind of record and ties the standing one to the
 * preferences. Saving the standing filter moves the values that preferences can hold into them and
 * stores just the rest; reading it through standingFilter puts the two together again. So a change
 * on either side shows on the other, and the stored standing entry alone is incomplete. A save can
 * also be passed on to the companion kind, tenders to results or the reverse. The maps and the
 * account's preference are changed in place, and bad requests end in refuse.
 */
import type { DefaultFilter } from '../../App/accounts/accountTypes';
import { isRecord, mapOf, ownValue, type TextMap, withoutKeys } from '../../App/core/textMap';
import { preFetchedFilters } from '../../App/tenders/filters/filterEntries';
import { MY_PREFERNCE_FILTER } from '../../App/tenders/filters/filterTables';
import { DEFAULT_SORT } from '../../App/tenders/lists/defaultSearch';
import type { TenderEntityKey } from '../../App/tenders/tenderModes';
import { codeOfState, nameOfState } from '../data/places';
import { readEntity } from '../lists/entities';
import { readSort } from '../lists/listRequest';
import { refuse, textList } from '../replies';
import type { Preference } from './preference';

interface SavedFilter extends DefaultFilter {
  readonly id: number;
  /**
   * The standing filter has 0; a new one gets the size of the map before it is added, so the first
   * has 1.
   */
  readonly order: number;
  readonly filter: TextMap<readonly string[]>;
  readonly sort: string;
}

/** An account's saved filters for one kind of record, by name. */
interface SavedFilters {
  /**
   * The key equals the entry's filterName, so a rename has to change both.
   */
  readonly byName: Map<string, SavedFilter>;
  /** Its standing filter has taken values from that of the companion already. */
  fromCompanion: boolean;
}

export type SavedFilterBook = Map<TenderEntityKey, SavedFilters>;

/** Of an account, what its saved filters are made of. */
interface Owner {
  readonly savedFilters: SavedFilterBook;
  /**
   * Not readonly, as keepShared puts a new object here; a preference read before a save is out of
   * date after it.
   */
  preference: Preference;
}

let filtersSoFar = 0;
/** No two saved filters have the same, whoever saved them. */
const newId = (): number => {
  filtersSoFar += 1;
  return filtersSoFar;
};

const NO_FILTER = { filter: {}, sort: DEFAULT_SORT };

/** Results take over what is saved for tenders, and tenders what is saved for results. */
const COMPANIONS: { readonly [E in TenderEntityKey]?: TenderEntityKey } = {
  TENDER_LISTING: 'TENDER_RESULT',
  TENDER_RESULT: 'TENDER_LISTING',
  GLOBAL_TENDER: 'GLOBAL_TENDER_RESULT',
  GLOBAL_TENDER_RESULT: 'GLOBAL_TENDER',
};

/**
 * Makes the set on first use, even when it is only read, so the standing filter exists for
 * whatever kind is asked for.
 */
const filtersOf = (book: SavedFilterBook, entity: TenderEntityKey): SavedFilters => {
  const known = book.get(entity);
  if (known) return known;
  const standing: SavedFilter = {
    id: newId(),
    order: 0,
    filterName: MY_PREFERNCE_FILTER,
    ...NO_FILTER,
  };
  const created = { byName: new Map([[MY_PREFERNCE_FILTER, standing]]), fromCompanion: false };
  book.set(entity, created);
  return created;
};

const find = (filters: SavedFilters, name: string): SavedFilter =>
  filters.byName.get(name) ?? refuse(404, `There is no saved filter "${name}".`);

/** Only a range with both ends can be followed. */
const rangeOf = ([first = '', second = '']: readonly string[]) =>
  first && second ? { first: Number(first), second: Number(second) } : undefined;

/** An edited record has `null` for a range that was removed. */
const endsOf = (range: Preference['value'] | null) => {
  // 0 to 0 means no range, but 0 to 99999 gives "0" and "99999", since one end is enough.
  const { first = 0, second = 0 } = range ?? {};
  return first || second ? [String(first), String(second)] : [];
};

interface Shared {
  readonly key: string;
  /**
   * Gets an empty list for a key that the filter lacks, and so clears the preference.
   */
  readonly save: (values: readonly string[]) => Partial<Preference>;
  readonly read: (preference: Preference) => readonly string[] | undefined;
}

/** What the preferences keep for a filter, and how that names it. */
const SHARED: readonly Shared[] = [
  { key: 'KEYWORD', save: (keywords) => ({ keywords }), read: (kept) => kept.keywords },
  {
    key: 'LOCATION_STRING',
    // Preferences hold codes and filters hold names, so `read` has to undo exactly what is done
    // here.
    save: (names) => ({ locations: names.map(codeOfState) }),
    read: (kept) => kept.locations?.map(nameOfState),
  },
  {
    key: 'PURCHASER_NAME',
    save: (authorities) => ({ authorities }),
    read: (kept) => kept.authorities,
  },
  { key: 'VALUE', save: (ends) => ({ value: rangeOf(ends) }), read: (kept) => endsOf(kept.value) },
  { key: 'EMD', save: (ends) => ({ emd: rangeOf(ends) }), read: (kept) => endsOf(kept.emd) },
];

/** The first one goes for all lists, the next two for those of India, the amounts for its tenders. */
const sharedBy = (entity: TenderEntityKey): readonly Shared[] => {
  if (entity === 'TENDER_LISTING') return SHARED;
  // Cuts by position, so the order of SHARED matters: results take KEYWORD, LOCATION_STRING and
  // PURCHASER_NAME, other kinds KEYWORD alone.
  return SHARED.slice(0, entity === 'TENDER_RESULT' ? 3 : 1);
};

/** Saves in the preferences what they can hold, and gives the rest of the filter. */
const keepShared = (
  account: Owner,
  entity: TenderEntityKey,
  filter: SavedFilter['filter'],
): SavedFilter['filter'] => {
  const shared = sharedBy(entity);
  const saved = shared.map(({ key, save }) => save(ownValue(filter, key) ?? []));
  // A range that is gone is saved as undefined, and Object.assign copies that over the old
  // amounts. Preferences that this kind doesn't share stay untouched.
  account.preference = Object.assign({ ...account.preference }, ...saved);
  // Reads back what was saved to see what the preferences really hold. EMD from "5" to "" gives no
  // range and reads as empty, so it stays in the filter; "1" to "2" is held and leaves it, as two
  // copies could drift apart.
  const kept = shared.filter(({ read }) => read(account.preference)?.length);
  return withoutKeys(
    filter,
    kept.map(({ key }) => key),
  );
};

/** The filter that a new list starts with, and that the onboarding steps fill. */
export const standingFilter = (
  { savedFilters, preference }: Owner,
  entity: TenderEntityKey,
): SavedFilter => {
  const standing = find(filtersOf(savedFilters, entity), MY_PREFERNCE_FILTER);
  const shared = sharedBy(entity).flatMap(({ key, read }) => {
    const values = read(preference);
    return values?.length ? [[key, values] as const] : [];
  });
  // Values from the preferences win over those stored under the same key.
  return { ...standing, filter: { ...standing.filter, ...mapOf(shared) } };
};

export const savedFilterOfId = (
  account: Owner,
  entity: TenderEntityKey,
  id: unknown,
): SavedFilter | undefined => {
  const { byName } = filtersOf(account.savedFilters, entity);
  // The comparison is strict, so an id sent as the text "7" doesn't find 7.
  const found = [...byName.values()].find((filter) => filter.id === id);
  // The stored standing entry lacks the values that the preferences hold, so it is never handed
  // out as it is.
  return found?.filterName === MY_PREFERNCE_FILTER ? standingFilter(account, entity) : found;
};

/** The form in which every change answers, too. */
export const presentFilters = (account: Owner, entity: TenderEntityKey) => {
  // The standing filter is in `byName` too; the complete one is added after it to take its place
  // under the same name.
  const { byName, fromCompanion } = filtersOf(account.savedFilters, entity);
  return {
    savedFilters: mapOf([
      ...byName,
      [MY_PREFERNCE_FILTER, standingFilter(account, entity)] as const,
    ]),
    defaultFilter: MY_PREFERNCE_FILTER,
    savedTenderResultPreference: fromCompanion,
  };
};

const refuseStanding = (name: string): void => {
  if (name === MY_PREFERNCE_FILTER) refuse(400, `"${name}" keeps its name and its place.`);
};

export const renameFilter = (
  book: SavedFilterBook,
  entity: TenderEntityKey,
  name: string,
  newName: string,
): void => {
  const filters = filtersOf(book, entity);
  // Runs first, so an unknown name answers 404 whatever the new name is. The checks come before
  // the first change, so a refused rename leaves the map as it was.
  const filter = find(filters, name);
  refuseStanding(name);
  if (!newName) refuse(400, 'A saved filter needs a name.');
  if (filters.byName.has(newName)) refuse(400, `You have a saved filter "${newName}" already.`);
  filters.byName.delete(name);
  // Deleting and setting again moves the filter to the end of the map, while its id and order
  // stay.
  filters.byName.set(newName, { ...filter, filterName: newName });
};

/**
 * Drops keys with empty lists, and leaves out the two onboarding answers when they aren't sent, so
 * that merging the result can't overwrite earlier ones with undefined.
 */
const readFilter = (body: TextMap<unknown>) => {
  if (!isRecord(body.filter)) return refuse(400, '"filter" must be an object.');
  return {
    filter: mapOf(
      Object.entries(body.filter)
        .map(([key, values]) => [key, textList(key, values)] as const)
        .filter(([, values]) => values.length > 0),
    ),
    sort: readSort(typeof body.sort === 'string' ? body.sort : DEFAULT_SORT).sort,
    ...(typeof body.hasEnteredKeywords === 'boolean' && {
      hasEnteredKeywords: body.hasEnteredKeywords,
    }),
    ...(typeof body.hasUserSetGeographies === 'boolean' && {
      hasUserSetGeographies: body.hasUserSetGeographies,
    }),
  };
};

/** The keys of the filters by name that lists of one kind of record offer. */
const offeredFilters = (entity: TenderEntityKey): ReadonlySet<string> => {
  const { mode } = readEntity(entity);
  return new Set<string>(
    preFetchedFilters(mode)
      .filter(({ source, filterDataType }) => filterDataType === 'STRING' && source.includes(mode))
      .map(({ tenderFilterName }) => tenderFilterName),
  );
};

interface SaveRequest {
  readonly name: string;
  readonly newName?: string;
  readonly body: TextMap<unknown>;
  /** What the standing filter gets, that of the companion gets, too. */
  readonly share: boolean;
}

export const saveFilter = (
  account: Owner,
  entity: TenderEntityKey,
  { name, newName, body, share }: SaveRequest,
  now: number,
): void => {
  const book = account.savedFilters;
  // Read before anything is changed, so a bad body can't leave a filter renamed but not saved.
  const read = readFilter(body);
  const { byName } = filtersOf(book, entity);
  const filterName = newName || name;
  if (!filterName) refuse(400, 'A saved filter needs a name.');
  // Skipped when the name stays, because renameFilter would refuse it as taken already.
  if (filterName !== name) renameFilter(book, entity, name, filterName);
  const isStanding = filterName === MY_PREFERNCE_FILTER;
  const values = isStanding ? { ...read, filter: keepShared(account, entity, read.filter) } : read;
  // Looked up after the rename, under the new name. Spread over the defaults below, it keeps id,
  // order and dateCreated of a known filter; the new values then replace its contents.
  const before = byName.get(filterName);
  byName.set(filterName, {
    id: newId(),
    order: byName.size,
    dateCreated: now,
    ...before,
    ...values,
    filterName,
    dateModified: now,
  });

  const companion = share && isStanding ? COMPANIONS[entity] : undefined;
  if (!companion) return;
  const others = filtersOf(book, companion);
  const standing = find(others, MY_PREFERNCE_FILTER);
  // `filter` is only what the preferences didn't take; the companion reads the shared values from
  // there itself. The sort isn't passed on.
  const { filter, sort: _, ...answers } = values;
  const offered = offeredFilters(companion);
  // A key that the companion's lists don't offer would narrow them with no way to see or remove it
  // there.
  const shared = Object.entries(filter).filter(([key]) => offered.has(key));
  // Merges, so keys that only the companion's filter has stay.
  others.byName.set(MY_PREFERNCE_FILTER, {
    ...standing,
    ...answers,
    filter: { ...standing.filter, ...mapOf(shared) },
    dateModified: now,
  });
  others.fromCompanion = true;
};

export const deleteFilter = (
  book: SavedFilterBook,
  entity: TenderEntityKey,
  name: string,
): void => {
  const filters = filtersOf(book, entity);
  find(filters, name);
  refuseStanding(name);
  filters.byName.delete(name);
};

export const resetFilter = (account: Owner, entity: TenderEntityKey, name: string): void => {
  const filters = filtersOf(account.savedFilters, entity);
  // Saving an empty filter clears the preferences that this kind shares; without it standingFilter
  // would bring their values back.
  if (name === MY_PREFERNCE_FILTER) keepShared(account, entity, {});
  filters.byName.set(name, { ...find(filters, name), ...NO_FILTER });
};

/*
 * Takes what one chip stands for out of the applied and the edited filters together. The filter's
 * data type picks the rule: ranges go back to their default entry, while lists lose a single
 * value. Both rules write through withEntry, which copies the map.
 */
import { withoutKeys } from '../../../core/textMap';
import { getSortAsFilter } from '../filterDescriptors';
import type { FilterDataType, FilterEntry, FilterKey, FilterMap } from '../filterTypes';
import { withoutChosen } from '../filterValues';

interface FilterMaps {
  readonly appliedFilters: FilterMap;
  readonly filters: FilterMap;
}

type RemovalRule = (
  defaultFilters: FilterMap,
  appliedFilters: FilterMap | undefined,
  filters: FilterMap | undefined,
  name: FilterKey,
  value?: string,
) => FilterMaps;

/** A filter that the mode doesn't offer has no default; it leaves the map. */
export const withEntry = (map: FilterMap, name: FilterKey, entry?: FilterEntry): FilterMap =>
  entry ? { ...map, [name]: entry } : withoutKeys<FilterEntry | undefined>(map, [name]);

/**
 * A missing map counts as empty, so the result may hold just the default entry.
 */
const resetEntry: RemovalRule = (defaults, applied = {}, edited = {}, name) => ({
  appliedFilters: withEntry(applied, name, defaults[name]),
  filters: withEntry(edited, name, defaults[name]),
});

const removeValue: RemovalRule = (_defaults, applied = {}, edited = {}, name, value) => {
  // Sort has type STRING but holds one order instead of a list, so it is reset, to a new
  // descriptor and not to the caller's default.
  if (name === 'sort') return resetEntry({ sort: getSortAsFilter() }, applied, edited, name);
  const appliedEntry = applied[name];
  const editedEntry = edited[name];
  // Both maps must hold the filter; otherwise neither changes.
  if (!appliedEntry || !editedEntry || value === undefined) {
    return { appliedFilters: applied, filters: edited };
  }
  return {
    appliedFilters: withEntry(applied, name, withoutChosen(appliedEntry, [value])),
    filters: withEntry(edited, name, withoutChosen(editedEntry, [value])),
  };
};

/** What removing one chip clears, by the filter's data type, in the applied and edited filters. */
export const removeFilterMap: { readonly [T in Exclude<FilterDataType, ''>]: RemovalRule } = {
  DATE: resetEntry,
  DOUBLE: resetEntry,
  STRING: removeValue,
  STRING_KEYWORDS: removeValue,
};

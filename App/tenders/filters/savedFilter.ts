import {
  choices,
  flag,
  listOf,
  mapTo,
  number,
  numberOrText,
  recordOf,
  type Shape,
  type Shaped,
  text,
  words,
} from '../../core/shapes';
import { mapOf } from '../../core/textMap';
import { LIST_KEYS } from './filterTables';

/** The values of a filter as requests carry them. A range has two; the open one is empty, or null. */
const filterValues: Shape<readonly string[]> = (value) => {
  const isHalfOpen = Array.isArray(value) && value.includes(null) && value.some(text);
  return listOf(text)(isHalfOpen ? value.map((end) => end ?? '') : value);
};

/** What the onboarding steps fill, too. */
export const SAVED_FILTER_FIELDS = {
  filterName: text,
  filter: mapTo(
    filterValues,
    mapOf(LIST_KEYS.map((key) => [key, key === 'KEYWORD' ? words : choices])),
  ),
  sort: text,
} as const;

const savedFilter = recordOf({
  ...SAVED_FILTER_FIELDS,
  /** By it a list asks for what the filter holds. */
  id: numberOrText,
  /** Its place among the others, the lowest first. */
  order: number,
});
/** A saved filter as the server keeps it. */
export type SavedFilter = Shaped<typeof savedFilter>;
export type SavedFilterId = NonNullable<SavedFilter['id']>;

export const savedFilters = recordOf({
  savedFilters: mapTo(savedFilter),
  /** The name of the one that lists start with, and that alerts follow. */
  defaultFilter: text,
  /** The default filter has been shared between tenders and their results already. */
  savedTenderResultPreference: flag,
});
/** All saved filters of one kind of tenders, by name. */
export type SavedFilters = Shaped<typeof savedFilters>;

/** What saving a filter sends. */
export interface SavedFilterPayload {
  readonly sort: string;
  readonly filter: NonNullable<SavedFilter['filter']>;
}

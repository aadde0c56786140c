import { listOf, mapTo, recordOf, type Shaped, text } from '../../core/shapes';

export const SAVED_FILTER_FIELDS = {
  filterId: text,
  filterName: text,
  filter: mapTo(listOf(text)),
  sort: text,
} as const;

const savedFilter = recordOf(SAVED_FILTER_FIELDS);
/** A saved filter as the server keeps it. */
export type SavedFilter = Shaped<typeof savedFilter>;

export const savedFilters = recordOf({ savedFilters: mapTo(savedFilter), defaultFilter: text });
/** All saved filters of one kind of tenders. */
export type SavedFilters = Shaped<typeof savedFilters>;

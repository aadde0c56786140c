import type { TextMap } from '../../core/textMap';

/** A saved filter as the server keeps it. */
export interface SavedFilter {
  readonly filterId?: string;
  readonly filterName?: string;
  readonly filter?: TextMap<readonly string[]>;
  readonly sort?: string;
}

/** All saved filters of one kind of tenders. */
export interface SavedFilters {
  readonly savedFilters?: TextMap<SavedFilter>;
  readonly defaultFilter?: string;
}

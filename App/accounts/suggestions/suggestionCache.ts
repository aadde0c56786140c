import { ownValue, type TextMap, withValue } from '../../core/textMap';
import type { SuggestionCache, Suggestions } from '../accountTypes';

const MOST_ENTRIES = 10;

const isFull = (cache: SuggestionCache | undefined): boolean =>
  Object.keys(cache ?? {}).length >= MOST_ENTRIES;

/** Keeps what was found for a text. A full cache starts over with it. */
export const withSuggestions = (
  cache: SuggestionCache,
  query: string,
  found: Suggestions,
): SuggestionCache => withValue(isFull(cache) ? {} : cache, query, found);

/** The same for one filter type; the other types leave with its full cache. */
export const withFilterSuggestions = (
  caches: TextMap<SuggestionCache>,
  filterType: string,
  query: string,
  found: Suggestions,
): TextMap<SuggestionCache> => {
  const cache = ownValue(caches, filterType);
  return withValue(
    isFull(cache) ? {} : caches,
    filterType,
    withSuggestions(cache ?? {}, query, found),
  );
};

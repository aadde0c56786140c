/*
 * Reads the login state's suggestion fields from the store and turns them into rows for the asked
 * text, with flags for failure and fetching.
 */
import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import type { AppState } from '../../core/store/AppState';
import { hasFailed, searchRows } from './searchRows';

/** What a search field has to offer once it has asked for the suggestions of a text. */
export const useSearchState = (asked: string) => {
  // Four narrow selectors, not one that builds an object: a new object at every store change would
  // render the field again and defeat the memo below.
  const suggestions = useSelector(({ login }: AppState) => login.suggestions);
  const currentSearchQuery = useSelector(({ login }: AppState) => login.currentSearchQuery);
  const preference = useSelector(({ login }: AppState) => login.preference);
  const isFetchingSuggestions = useSelector(({ login }: AppState) => login.isFetchingSuggestions);
  const rows = useMemo(() => {
    const found = { suggestions, currentSearchQuery, preference, isFetchingSuggestions };
    return { ...searchRows(found, asked), hasFailed: hasFailed(found, asked) };
  }, [suggestions, currentSearchQuery, preference, isFetchingSuggestions, asked]);
  return { ...rows, isFetching: isFetchingSuggestions };
};

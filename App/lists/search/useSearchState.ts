import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import type { AppState } from '../../core/processSlots';
import { searchRows } from './searchRows';

/** What a search field has to offer once it has asked for the suggestions of a text. */
export const useSearchState = (asked: string) => {
  const suggestions = useSelector(({ login }: AppState) => login.suggestions);
  const currentSearchQuery = useSelector(({ login }: AppState) => login.currentSearchQuery);
  const preference = useSelector(({ login }: AppState) => login.preference);
  const isFetching = useSelector(({ login }: AppState) => login.isFetchingSuggestions);
  const rows = useMemo(
    () => searchRows({ suggestions, currentSearchQuery, preference }, asked),
    [suggestions, currentSearchQuery, preference, asked],
  );
  return { rows, isFetching, hasFailed: !isFetching && asked !== currentSearchQuery };
};

import { SEARCH_TAG } from '../../core/Constants';
import { withoutRepeats } from '../../core/shapes';
import type { AppState } from '../../core/store/AppState';
import { isRecord, ownValue } from '../../core/textMap';
import type { SearchItem } from '../../tenders/lists/searchTypes';

/** What a search field offers to choose from. */
export interface SearchRows {
  readonly items: readonly SearchItem[];
  readonly title: '' | 'Recent Searches' | 'Suggestions';
  /** The text that the suggestions answer; empty over recent searches. */
  readonly query: string;
}

const isItem = (sent: unknown): sent is SearchItem =>
  isRecord(sent) && typeof sent.searchString === 'string' && sent.searchString !== '';

const meaningOf = ({ searchTag, searchString = '' }: SearchItem): string =>
  `${searchTag} ${searchString.toLowerCase()}`;

const itemsOf = (list: unknown): readonly SearchItem[] =>
  Array.isArray(list) ? withoutRepeats(list.filter(isItem), meaningOf) : [];

/** What the account has searched for, the newest first. */
export const recentSearches = ({ searchWords }: Found['preference']): readonly SearchItem[] =>
  Array.isArray(searchWords) ? itemsOf([...searchWords].reverse()) : [];

type Found = Pick<
  AppState['login'],
  'suggestions' | 'currentSearchQuery' | 'isFetchingSuggestions' | 'preference'
>;

/** The text was asked for, and no answer to it came. */
export const hasFailed = (
  { currentSearchQuery, isFetchingSuggestions }: Omit<Found, 'suggestions' | 'preference'>,
  asked: string,
): boolean => asked !== '' && asked !== currentSearchQuery && !isFetchingSuggestions;

/**
 * The suggestions for the text that was answered last; without any, the account's recent searches,
 * the newest first. What an older text gave stays while an answer is awaited, but not after it failed
 * or the field was emptied.
 */
export const searchRows = (found: Found, asked: string): SearchRows => {
  const { suggestions, currentSearchQuery, preference } = found;
  const query = asked.trim() && currentSearchQuery.trim();
  const suggested = hasFailed(found, asked) ? [] : itemsOf(ownValue(suggestions, query));
  const recent = recentSearches(preference);
  if (suggested.length) {
    return { items: suggested, title: recent.length ? 'Suggestions' : '', query };
  }
  return { items: recent, title: recent.length ? 'Recent Searches' : '', query: '' };
};

/** Where a row searches, for example "in City". */
export const tagText = ({ searchTag = '' }: SearchItem): string =>
  `in ${ownValue<{ readonly displayName: string }>(SEARCH_TAG, searchTag)?.displayName ?? '-'}`;

interface MarkedText {
  readonly before: string;
  readonly typed: string;
  readonly after: string;
}

/** Parts a row's text at what was typed, wherever that stands in it. */
export const markTyped = (text: string, query: string): MarkedText => {
  const from = query ? text.toLowerCase().indexOf(query.toLowerCase()) : -1;
  if (from < 0) return { before: '', typed: text, after: '' };
  const to = from + query.length;
  return { before: text.slice(0, from), typed: text.slice(from, to), after: text.slice(to) };
};

import { SEARCH_TAG } from '../../core/Constants';
import type { AppState } from '../../core/processSlots';
import { isRecord, ownValue } from '../../core/records';
import type { SearchItem } from '../../search/searchTypes';

/** What a search field offers to choose from. */
export interface SearchRows {
  readonly items: readonly SearchItem[];
  readonly title: '' | 'Recent Searches' | 'Suggestions';
  /** The text that the suggestions answer; empty over recent searches. */
  readonly query: string;
}

const isItem = (sent: unknown): sent is SearchItem =>
  isRecord(sent) && typeof sent.searchString === 'string' && sent.searchString !== '';

const itemsOf = (list: unknown): readonly SearchItem[] =>
  Array.isArray(list) ? list.filter(isItem) : [];

type Found = Pick<AppState['login'], 'suggestions' | 'currentSearchQuery' | 'preference'>;

/**
 * The suggestions for the text that was answered last; without any, the account's recent searches,
 * the newest first. An emptied field doesn't go on showing what its old text gave.
 */
export const searchRows = (
  { suggestions, currentSearchQuery, preference }: Found,
  asked: string,
): SearchRows => {
  const query = asked.trim() && currentSearchQuery.trim();
  const suggested = itemsOf(ownValue(suggestions, query));
  const recent = itemsOf(preference.searchWords);
  if (suggested.length) {
    return { items: suggested, title: recent.length ? 'Suggestions' : '', query };
  }
  return { items: [...recent].reverse(), title: recent.length ? 'Recent Searches' : '', query: '' };
};

/** Where a row searches, for example "in City". */
export const tagText = ({ searchTag = '' }: SearchItem): string =>
  `in ${ownValue<{ readonly displayName: string }>(SEARCH_TAG, searchTag)?.displayName ?? '-'}`;

export interface MarkedText {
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

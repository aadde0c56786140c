import { ownValue } from '../../core/textMap';
import type { FilterPages, Suggestion } from '../../tenders/lists/suggestionPages';
import type { TenderMode } from '../../tenders/tenderModes';
import type { ChoicesState } from '../../ui/choices/ChoiceList';

/** What a list of suggestions is asked for. */
export interface Question {
  readonly query: string;
  /** The letter with which the names begin; the empty text for any. */
  readonly startsWith: string;
}

interface SuggestionView {
  readonly choices: readonly Suggestion[];
  readonly state: ChoicesState;
}

const NONE: readonly Suggestion[] = [];

/**
 * The suggestions that answer a question. The last of several categories waits for the next page,
 * which may bring more of what lies in it: a tap has to know them all.
 */
export const suggestionView = (
  pages: FilterPages | undefined,
  tenderMode: TenderMode,
  { query, startsWith }: Question,
  error = '',
): SuggestionView => {
  const page = pages?.tenderMode === tenderMode ? ownValue(pages.byQuery, query) : undefined;
  if (page?.startsWith !== startsWith) {
    return { choices: NONE, state: error ? 'failed' : 'loading' };
  }
  const hasMore = !page.isLast;
  const isOpenEnded = hasMore && page.content.at(-1)?.expanded !== undefined;
  return {
    choices: isOpenEnded ? page.content.slice(0, -1) : page.content,
    state: error ? 'failed' : hasMore ? 'more' : 'complete',
  };
};

import { choices, withoutRepeats } from '../../core/shapes';
import { ownValue, type TextMap, withValue } from '../../core/textMap';
import type { FilterKey } from '../filters/filterTypes';
import { INDIAN_MODES, type TenderMode } from '../tenderModes';
import { isLastPage } from './isLastPage';
import type { CountPage } from './pageShapes';

/** One value that a filter can be set to. */
export interface Suggestion {
  readonly name: string;
  /** The categories that lie in this one. */
  readonly subItems?: readonly string[];
  /** Says whether they are shown; a category without any has no say. */
  readonly expanded?: boolean;
  /** The category in which a found one lies. */
  readonly parentName?: string;
}

/** What was suggested for one text, over all its pages so far. */
interface SuggestionPage {
  readonly content: readonly Suggestion[];
  /** The letter with which all names begin; the empty text for any. */
  readonly startsWith: string;
  /** The last page that came. */
  readonly number: number;
  /** How many values the server has sent; those that lie in one another take fewer rows. */
  readonly valueCount: number;
  readonly isLast: boolean;
}

/** Whether a filter's values lie in one another. */
export const hasSubItems = (name: FilterKey, tenderMode: TenderMode): boolean =>
  name === 'CATEGORY' && INDIAN_MODES.includes(tenderMode);

/** The suggestions of one filter by the text for which they were asked. */
export interface FilterPages {
  readonly tenderMode: TenderMode;
  readonly byQuery: TextMap<SuggestionPage>;
}

const MOST_QUERIES = 9;
const NO_ITEMS: readonly Suggestion[] = [];

type Entries = NonNullable<CountPage['content']>;

/**
 * Puts categories under their parents, beside those that an earlier page brought. Only a parent
 * with categories of its own can be opened.
 */
const groupCategories = (
  grouped: readonly Suggestion[],
  categories: Entries,
): readonly Suggestion[] => {
  const parents = new Map(grouped.map((parent) => [parent.name, parent]));
  for (const { name = '', parentCategoryName } of categories) {
    const parentName = parentCategoryName || name;
    const parent = parents.get(parentName) ?? { name: parentName, subItems: [] };
    parents.set(
      parentName,
      parentCategoryName
        ? { expanded: false, ...parent, subItems: choices([...(parent.subItems ?? []), name]) }
        : parent,
    );
  }
  return [...parents.values()];
};

const flat = (entries: Entries): readonly Suggestion[] =>
  entries.map(({ name = '' }) => ({ name }));

const foundCategories = (categories: Entries): readonly Suggestion[] =>
  categories.map(({ name = '', parentCategoryName }) => ({
    name,
    parentName: parentCategoryName ?? '',
    subItems: [],
  }));

const meaningOf = ({ name, parentName = '' }: Suggestion): string =>
  `${parentName}|${name}`.toLowerCase();

interface NewPage extends Pick<SuggestionPage, 'startsWith' | 'number'> {
  readonly query: string;
  readonly page: CountPage;
  readonly isFurther: boolean;
  /** Categories that lie in one another. */
  readonly isNested: boolean;
  readonly tenderMode: TenderMode;
}

/** Stores a page of suggestions; a further one joins the pages before it. */
export const withPage = (
  before: FilterPages | undefined,
  { query, page, isFurther, isNested, tenderMode, ...asked }: NewPage,
): FilterPages => {
  // What another mode offered is no answer in this one.
  const pages = before?.tenderMode === tenderMode ? before : undefined;
  const { content: shown = NO_ITEMS, valueCount: shownCount = 0 } =
    (isFurther && ownValue(pages?.byQuery, query)) || {};
  const entries = page.content ?? [];
  const valueCount = shownCount + entries.length;
  // What is new on the server meanwhile moves names to the next page, where they come again.
  const content =
    isNested && !query
      ? groupCategories(shown, entries)
      : withoutRepeats([...shown, ...(isNested ? foundCategories : flat)(entries)], meaningOf);
  const kept = pages && Object.keys(pages.byQuery).length < MOST_QUERIES ? pages.byQuery : {};
  const isLast = isLastPage({ ...page, number: asked.number }, valueCount);
  const stored = { ...asked, content, valueCount, isLast };
  return { tenderMode, byQuery: withValue<SuggestionPage>(kept, query, stored) };
};

/** Opens or closes a category. */
export const withToggled = (pages: FilterPages, query: string, index: number): FilterPages => {
  const page = ownValue(pages.byQuery, query);
  if (!page?.content[index]) return pages;
  const content = page.content.map((item, at) =>
    at === index ? { ...item, expanded: !item.expanded } : item,
  );
  return { ...pages, byQuery: withValue(pages.byQuery, query, { ...page, content }) };
};

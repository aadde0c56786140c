import { isRecord, ownValue, type TextMap, withValue } from '../../core/textMap';
import type { ServerRecord, SuggestionPage } from '../slice/tendersState';
import type { TenderMode } from '../tenderModes';

/** The suggestions of one filter: a page for each query, and the mode that they belong to. */
export type FilterPages = TextMap<SuggestionPage | TenderMode>;

const MOST_KEYS = 10;
const NO_ITEMS: readonly ServerRecord[] = [];

export const pageOf = (pages: FilterPages | undefined, query: string): SuggestionPage => {
  const page = ownValue(pages, query);
  return isRecord(page) ? page : {};
};

export const itemsOf = (pages: FilterPages | undefined, query: string): readonly ServerRecord[] =>
  pageOf(pages, query).content ?? NO_ITEMS;

const namesIn = (parent: ServerRecord): readonly unknown[] =>
  Array.isArray(parent.subItems) ? parent.subItems : [];

/**
 * Puts categories under their parents, beside those that an earlier page brought. Only a parent
 * with categories of its own can be opened.
 */
const groupCategories = (
  grouped: readonly ServerRecord[],
  categories: readonly ServerRecord[],
): readonly ServerRecord[] => {
  const parents = new Map(grouped.map((parent) => [parent.name, parent]));
  for (const { name, parentCategoryName } of categories) {
    const parentName = parentCategoryName || name;
    const parent = parents.get(parentName) ?? { name: parentName, subItems: [] };
    parents.set(
      parentName,
      parentCategoryName
        ? { expanded: false, ...parent, subItems: [...namesIn(parent), name] }
        : parent,
    );
  }
  return [...parents.values()];
};

const flatCategory = ({ name, parentCategoryName }: ServerRecord): ServerRecord => ({
  name,
  parentName: parentCategoryName,
  subItems: [],
});

interface NewPage {
  readonly query: string;
  readonly page: SuggestionPage;
  readonly isFurther: boolean;
  /** Categories that lie in one another. */
  readonly isNested: boolean;
  readonly tenderMode: TenderMode;
}

/** Stores a page of suggestions; a further one joins the pages before it. */
export const withPage = (
  before: FilterPages | undefined,
  { query, page, isFurther, isNested, tenderMode }: NewPage,
): FilterPages => {
  // What another mode offered is no answer in this one.
  const pages: FilterPages = before && before.tenderMode === tenderMode ? before : {};
  const shown = isFurther ? itemsOf(pages, query) : NO_ITEMS;
  const items = page.content ?? NO_ITEMS;
  const joined = (more: readonly ServerRecord[]) => [...shown, ...more];
  const content = isNested
    ? query
      ? joined(items.map(flatCategory))
      : groupCategories(shown, items)
    : joined(items);
  const kept = Object.keys(pages).length < MOST_KEYS ? pages : {};
  const stored = withValue<SuggestionPage | TenderMode>(kept, query, { ...page, content });
  return withValue<SuggestionPage | TenderMode>(stored, 'tenderMode', tenderMode);
};

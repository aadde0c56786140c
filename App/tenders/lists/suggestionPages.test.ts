/*
 * Joins two pages of suggestions, flat and grouped under a parent, and checks that a name repeated
 * in other case keeps its first spelling.
 */
import { withPage } from './suggestionPages';

test('a name that comes again with the next page stands once', () => {
  // Nested names are grouped only for an empty query; a typed one would list them singly.
  const asked = { query: '', startsWith: '', tenderMode: 'ALL_TENDERS' } as const;
  const names = (isNested: boolean) => {
    const page = (number: number, ...found: readonly string[]) => ({
      ...asked,
      isNested,
      number,
      isFurther: number > 0,
      page: {
        content: found.map((name) => ({ name, parentCategoryName: isNested ? 'Works' : null })),
      },
    });
    const pages = withPage(
      withPage(undefined, page(0, 'Pipes', 'Roads')),
      page(1, 'roads', 'Sand'),
    );
    return pages.byQuery['']?.content;
  };
  expect(names(false)).toEqual([{ name: 'Pipes' }, { name: 'Roads' }, { name: 'Sand' }]);
  expect(names(true)).toMatchObject([{ name: 'Works', subItems: ['Pipes', 'Roads', 'Sand'] }]);
});

import { type Context, Hono } from 'hono';
import type { Env } from '../accounts/session';
import { codeOfState } from '../data/places';
import { type Counts, isCriterion, letterSections } from '../lists/counts';
import { entityOf } from '../lists/entities';
import type { RequestFilter } from '../lists/filters';
import { pageOf, readBody, refuse, succeed, textList, wholeNumber } from '../replies';

/** The kinds of suggestion of the search bar, each with the filter that takes it. */
const SUGGESTED = [
  { searchTag: 'AUTHORITY', criterion: 'PURCHASER' },
  { searchTag: 'CATEGORY', criterion: 'CATEGORIES' },
  { searchTag: 'STATE', criterion: 'STATE' },
  { searchTag: 'CITY', criterion: 'DISTRICT' },
  { searchTag: 'COUNTRY', criterion: 'COUNTRY' },
  { searchTag: 'MFA', criterion: 'MFA' },
];
const SUGGESTIONS_OF_A_KIND = 3;

const criterionOf = (c: Context): string => {
  const criterion = c.req.query('tenderCountCriteria') ?? 'PURCHASER';
  return isCriterion(criterion) ? criterion : refuse(400, `Nothing is counted by "${criterion}".`);
};

/**
 * Suggestions follow the states, and the ownership, that the user has chosen already; the states
 * themselves don't, or nobody could choose another one. A user who chooses the categories of a
 * contract sends no body.
 */
const chosenFilters = async (c: Context, criterion?: string): Promise<RequestFilter> => {
  const body = c.req.header('Content-Type') ? await readBody(c) : {};
  const ownership = textList('PURCHASER_OWNERSHIP', body.PURCHASER_OWNERSHIP ?? []);
  return new Map([
    ['LOCATION_STRING', criterion === 'STATE' ? [] : textList('STATE', body.STATE ?? [])],
    ['PURCHASER_OWNERSHIP', ownership],
  ]);
};

const succeedWithPage = (c: Context, found: readonly unknown[], usualSize: number): Response => {
  const { pageNumber, pageSize } = c.req.query();
  const size = wholeNumber('pageSize', pageSize, usualSize) || usualSize;
  return succeed(c, pageOf(found, wholeNumber('pageNumber', pageNumber, 0), size));
};

/** Where a state has a text for people beside its name, its name is its code. */
const withCodes = (counted: ReturnType<Counts>): ReturnType<Counts> =>
  counted.map((entry) =>
    entry.tenderCountCriteria === 'STATE' ? { ...entry, name: codeOfState(entry.name) } : entry,
  );

/** What search bars, filter editors and index screens offer to choose from. */
export const suggestionRoutes = (counts: Counts): Hono<Env> => {
  const countPage = (c: Context<Env>) => {
    const query = c.req.query('query');
    const found = counts({ entity: entityOf(c), criterion: criterionOf(c), query });
    return succeedWithPage(c, withCodes(found), 20);
  };

  return new Hono<Env>()
    .get('/api/tenderCountByPurchaser', countPage)
    .get('/api/bidAwardCountByPurchaser', countPage)
    .get('/api/v1/aggregations/letterWiseData', (c) =>
      succeed(
        c,
        letterSections(withCodes(counts({ entity: entityOf(c), criterion: criterionOf(c) }))),
      ),
    )
    .post('/api/filter/tender-listing/data', async (c) => {
      const { query, startsWith } = c.req.query();
      const criterion = criterionOf(c);
      const within = await chosenFilters(c, criterion);
      const found = counts({ entity: entityOf(c), criterion, query, startsWith, within });
      // The editor groups categories under their parents, page by page.
      const grouped =
        criterion === 'CATEGORIES' && !query
          ? [...found].sort((a, b) =>
              (a.parentCategoryName ?? a.name).localeCompare(b.parentCategoryName ?? b.name),
            )
          : found;
      return succeedWithPage(c, grouped, 50);
    })
    .post('/api/v1/type-ahead/completion', async (c) => {
      const query = c.req.query('query')?.trim();
      const entity = entityOf(c);
      const within = await chosenFilters(c);
      if (!query) return succeed(c, { searchSlotList: [] });
      const found = SUGGESTED.flatMap(({ searchTag, criterion }) =>
        counts({ entity, criterion, query, within })
          .slice(0, SUGGESTIONS_OF_A_KIND)
          .map(({ name }) => ({ searchString: name, searchTag, searchType: 'NEW' })),
      );
      const typed = { searchString: query, searchTag: 'ALL', searchType: 'NEW' };
      return succeed(c, { searchSlotList: [typed, ...found] });
    })
    .post('/api/filter/searchPurchasers', (c) => {
      const { query } = c.req.query();
      const found = counts({ entity: entityOf(c), criterion: 'PURCHASER', query });
      return succeed(c, found.slice(0, 50));
    })
    .get('/api/tender/tender-listings/countriesAndRegions', (c) => {
      const { searchText: query, startsWith } = c.req.query();
      const names = ['COUNTRY', 'GEO_REGION'].flatMap((criterion) =>
        counts({ entity: 'GLOBAL_TENDER', criterion, query, startsWith }).map(({ name }) => name),
      );
      return succeed(c, names);
    });
};

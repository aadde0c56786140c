/*
 * Checks what each call on the API object sends: the HTTP method, the path with its query, and the
 * body. The mocked `createClient` returns recorders that push into the shared `requests` and
 * answer `{ ok: true }`, so nothing goes over the network. `api` is built once on top of them, and
 * `requests` is emptied before each test. In the two tables a row holds a name, a call and the
 * request expected of it; the test between them covers calls that throw before sending.
 */
import type { ApiClient } from '../core/api/client';
import { create } from './Api';

/**
 * Method, path and body of each request, in the order of the calls. The recorders look it up when
 * they are called, not when the mock is set up.
 */
const requests: [string, string, unknown][] = [];

// Only `createClient` is replaced; the module's other exports stay real.
jest.mock('../core/api/client', () => ({
  ...jest.requireActual('../core/api/client'),
  createClient: (): Partial<ApiClient> => {
    const record =
      (method: string) =>
      async (path: string, body?: unknown): Promise<{ ok: boolean }> => {
        // Runs before the promise is returned, as an async function goes on at once up to its
        // first `await`.
        requests.push([method, path, body]);
        return { ok: true };
      };
    return {
      get: record('GET'),
      delete: record('DELETE'),
      post: record('POST'),
      put: record('PUT'),
    } as Partial<ApiClient>;
  },
}));

const api = create();

beforeEach(() => {
  // Emptied in place, because the recorders and the tests share this very array.
  requests.length = 0;
});

/**
 * The body for a search that names only its kind; the rows below spread it and override single
 * fields. The order of the keys is part of the expectation, and a spread leaves an overridden key
 * in its old place: `filter` stays first whatever its value.
 */
const SAVED_SEARCH = {
  filter: null,
  sort: 'RELEVANCE:DESC',
  pageNumber: 0,
  pageSize: 20,
  tenderType: 'FOLLOWED',
  meta: false,
  searchType: 'NEW',
  defaultFilter: false,
  filterId: false,
  year: new Date().getFullYear(),
  tenderEntity: 'TENDER_LISTING',
};
/**
 * A search of one's own contracts sends no `tenderType` at all, so the key is taken out and not
 * set to `undefined`. The other keys keep their order.
 */
const { tenderType: _, ...OWN_CONTRACTS } = { ...SAVED_SEARCH, tenderEntity: 'CONTRACT' };

// In the row with a link, both sides give `KEYWORD` and the search wins with `['road']`, while
// `OWN` comes from the link alone. `a|b` is split into two values, `|500` keeps its empty first
// half, and the empty `MFA` is dropped. A `sort` inside `filter` never reaches the body. If it was
// the only entry, `filter` stays `null`; if there were only empty entries, it becomes `{}`.
test.each<[string, Parameters<typeof api.getTenders>[0], string, object]>([
  ['only a kind', { type: 'saved' }, '/api/tender/v2?searchBar=false', SAVED_SEARCH],
  [
    'own contracts',
    { type: 'saved', tenderMode: 'MANAGE_CONTRACTS' },
    '/api/v1/contract/search/user',
    OWN_CONTRACTS,
  ],
  [
    'filters of a link under those of the search',
    {
      type: 'saved',
      searchBar: true,
      passthroughFilters: { KEYWORD: 'bridge', OWN: 'a|b' },
      filter: { sort: 'VALUE:ASC', KEYWORD: ['road'], EMD: '|500', MFA: '' },
    },
    '/api/tender/v2?searchBar=true',
    { ...SAVED_SEARCH, filter: { KEYWORD: ['road'], OWN: ['a', 'b'], EMD: ['', '500'] } },
  ],
  [
    'a sort and nothing else',
    { type: 'saved', filter: { sort: 'VALUE:ASC' } },
    '/api/tender/v2?searchBar=false',
    SAVED_SEARCH,
  ],
  [
    'an empty filter, a saved one and a picked suggestion',
    { type: 'saved', filter: { MFA: '' }, filterId: null, searchItem: { searchType: 'RECENT' } },
    '/api/tender/v2?searchBar=false',
    { ...SAVED_SEARCH, filter: {}, filterId: null, searchType: 'RECENT' },
  ],
])('the list search with %s', async (_name, search, path, body) => {
  await api.getTenders(search);
  // The whole list is compared, so a second request would fail the row too. `toEqual` passes over
  // keys that are `undefined`; the comparison of key names below doesn't.
  expect(requests).toEqual([['POST', path, body]]);
  // The order is the server's; it reads nothing else from it, but logs are compared by it.
  expect(Object.keys(requests[0]?.[2] ?? {})).toEqual(Object.keys(body));
});

// Both calls must throw at once: `toThrow` doesn't notice a rejected promise.
test('a mode without such lists is refused before anything is sent', () => {
  const refused = 'Unsupported Tender Mode - CONTRACTS';
  expect(() => api.getUserTenders({ tenderMode: 'CONTRACTS' })).toThrow(refused);
  // `encodeURIComponent` leaves dots alone, so `..` would remain a path segment that URL
  // resolution takes for the parent folder.
  expect(() => api.tenderDetail('..')).toThrow();
  expect(requests).toEqual([]);
});

/**
 * Has the characters that would end or split a query value if they were sent raw, such as `&`, `=`
 * and `#`.
 */
const NAME = 'Roads & "A=B"? #1';
const ENCODED = 'Roads%20%26%20%22A%3DB%22%3F%20%231';
const DATA = '/api/filter/tender-listing/data';
const SAVED = { sort: 'VALUE:ASC', filter: { KEYWORD: ['road'] } };

// The mode decides the entity in the query: `TENDERS_RESULTS` gives `TENDER_RESULT`, `ALL_TENDERS`
// gives `TENDER_LISTING`. A preference flag appears only when it is true. An id is encoded as one
// segment, `a/b` as `a%2Fb`. An empty document id leaves its segment out for a tender, but is sent
// as an empty parameter for a contract. The third argument of `fetchOtp` chooses between `email`
// and `mobile`.
test.each<[string, () => unknown, string, string, unknown?]>([
  [
    'popular entries abroad',
    () => api.getPopular('STATE', 'GLOBAL_TENDERS'),
    'GET',
    '/api/tenderCountByPurchaser?pageSize=10&tenderCountCriteria=STATE&tenderEntity=GLOBAL_TENDER&tag=POPULAR&sort=COUNT:DESC',
  ],
  [
    'values of a filter',
    () =>
      api.tenderListing({
        criterion: 'CATEGORIES',
        tenderMode: 'TENDERS_RESULTS',
        places: ['Goa'],
        query: NAME,
        startsWith: 'R',
        extraPayload: { a: 1 },
      }),
    'POST',
    `${DATA}?tenderCountCriteria=CATEGORIES&query=${ENCODED}&startsWith=R&tenderEntity=TENDER_RESULT&pageNumber=0&pageSize=50`,
    { STATE: ['Goa'], a: 1 },
  ],
  [
    'a tender filter saved for results too',
    () => api.saveFilter('ALL_TENDERS', NAME, SAVED, true, 'New'),
    'POST',
    `/api/filters/tender-listing?tenderEntity=TENDER_LISTING&filterName=${ENCODED}&isResultPreference=true&newFilterName=New`,
    SAVED,
  ],
  [
    'a result filter of its own',
    () => api.saveFilter('TENDERS_RESULTS', NAME, SAVED, false),
    'POST',
    `/api/filters/bidawards?tenderEntity=TENDER_RESULT&filterName=${ENCODED}`,
    SAVED,
  ],
  [
    'keywords captured for results',
    () => api.saveKeywords({ filterName: 'K' }, 'TENDERS_RESULTS', true),
    'POST',
    '/api/filters/bidawards?tenderEntity=TENDER_RESULT&filterName=K&isTenderPreference=true',
    { filterName: 'K', sort: 'RELEVANCE:DESC' },
  ],
  [
    'all documents of a tender',
    () => api.downloadDocuments({ itemId: 'a/b', tenderMode: 'ALL_TENDERS', ombrelDocumentId: '' }),
    'GET',
    '/api/tender-listing/v4/documents/download/a%2Fb?tenderEntity=TENDER_LISTING',
  ],
  [
    'one document of a result',
    () => api.downloadBidAwardDocuments({ itemId: 'R1', ombrelDocumentId: 'D1' }),
    'GET',
    '/api/bid-award/v4/documents/download/R1/D1',
  ],
  [
    'documents of a contract',
    () => api.downloadContractsDocuments({ itemId: 'C1', tenderMode: 'CONTRACTS' }),
    'GET',
    '/api/documents/download?entityId=C1&tenderEntity=CONTRACT&ombrelDocumentId=',
  ],
  [
    'following a result',
    () => api.toggleTenderSave('R1', true, 'GLOBAL_TENDERS_RESULTS'),
    'POST',
    '/api/v1/user-preference/userEntityActivity/R1?tenderEntity=GLOBAL_TENDER_RESULT&add=true&userActivityType=SAVED&label=Favourites',
  ],
  [
    'a password by mail',
    () => api.fetchOtp('a@b.in', '+91', true),
    'POST',
    '/api/app/v1/otp',
    {
      businessEntity: 'OMBREL',
      userProfileType: 'OMBRELUSER',
      countryCode: '+91',
      email: 'a@b.in',
    },
  ],
  [
    'a password to a phone',
    () => api.fetchOtp('98', '+91', false, 'X', 'BUYER'),
    'POST',
    '/api/app/v1/otp',
    { businessEntity: 'X', userProfileType: 'BUYER', countryCode: '+91', mobile: '98' },
  ],
])('the request for %s', async (_name, send, ...expected) => {
  await send();
  // Rows without a body leave `body` undefined, which is also what a recorder notes when it is
  // given none.
  const [method, path, body] = expected;
  expect(requests).toEqual([[method, path, body]]);
});

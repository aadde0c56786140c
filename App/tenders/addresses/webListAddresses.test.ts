/*
 * Checks the addresses of lists in both directions. The first table writes a search as an address,
 * reads it back with `makeQueryFilter` and expects the same search. The others pin the exact text
 * of `makeCompleteFilterUrl`, which works from the state, and of `getTenderListUrl`, which works
 * from the parts of a name and decides what fits the path and what goes into the query.
 */
import { makeQueryFilter } from '../../core/linkQuery';
import { joinValues } from '../../core/valueList';
import { updateFiltersFromDeepLink, warmFilters } from '../filters/filterTransformers';
import type { FilterInfo } from '../filters/filterTypes';
import { applyFilters } from '../lists/searchTransformers';
import { getSafeSeacrh } from '../slice/tendersSelectors';
import { INITIAL_STATE, type TendersState } from '../slice/tendersState';
import type { TenderMode } from '../tenderModes';
import { getTenderListUrl, makeCompleteFilterUrl } from './webListAddresses';

const HOST = 'https://fe.test';
jest.mock('../../core/getFeUrl', () => ({ getFeUrl: () => 'https://fe.test' }));

/**
 * The original search and the one read back pass through the same steps, so a difference between
 * them comes from writing or reading the address.
 */
const searched = (filterInfo: FilterInfo, more: Partial<TendersState> = {}): TendersState =>
  applyFilters(
    updateFiltersFromDeepLink(warmFilters({ ...INITIAL_STATE, ...more }), { filterInfo }),
  );

/**
 * The type is fixed because only the filters are compared here.
 */
const searchOf = (state: TendersState) => getSafeSeacrh(state, { tenderType: 'active' }).filter;

// The keywords hold what could break a link: separators, escapes and signs with a meaning in a
// query. The text "%7C" must not turn into a separator; escaping changes its "%" to "%25", so
// `writeFilter` finds no "%7C" there to turn into "|".
test.each<[TenderMode, FilterInfo]>([
  ['ALL_TENDERS', {}],
  [
    'ALL_TENDERS',
    {
      KEYWORD: joinValues([
        'Roads & Buildings',
        '100% cotton',
        '%7C',
        'a|b',
        'C++',
        'ratio 1:2',
        '#1=?',
      ]),
      PURCHASER_NAME: 'Müller, Sons',
      VALUE: '|500000',
      BID_DEADLINE: '1767205800000|',
      TENDER_ID: 'T/1&2',
    },
  ],
  ['GLOBAL_TENDERS_RESULTS', { COUNTRY: "Côte d'Ivoire", CONTRACT_VALUE: '123456|2500000' }],
  ['CONTRACTS', { CLASSIFICATION: 'Labour|Services' }],
])('the address of a list in %s is read back to the same search: %j', (tenderMode, filterInfo) => {
  const tenders = searched(filterInfo, { tenderMode });
  // `URL` needs a host to parse, which the address has only when `isApi` is false.
  const address = new URL(makeCompleteFilterUrl(false, { tenders }));
  const readBack = searched(makeQueryFilter(address.search).filter, { tenderMode });
  expect(searchOf(readBack)).toEqual(searchOf(tenders));
  // These stand beside the search in the state and are handed to the request separately, so they
  // are compared on their own.
  expect(readBack.passthroughFilters).toEqual(tenders.passthroughFilters);
});

// The year is set although the list is not an archived one: people's address leaves it out, while
// the server's always names it.
test('the address of a list, for people and for the server', () => {
  const tenders = searched(
    { KEYWORD: 'road|solar pump' },
    {
      tenderMode: 'TENDERS_RESULTS',
      selectedTenderType: { TENDERS_RESULTS: 'saved' },
      archivedYear: 2024,
    },
  );
  // The blank is escaped but the "|" between the values is not. Each filter brings its own closing
  // "&", so the next parameter can follow directly.
  const filter = 'filter=KEYWORD:road|solar%20pump&';
  expect(makeCompleteFilterUrl(false, { tenders })).toBe(
    `${HOST}/tender-results/all-tenders/followed?${filter}`,
  );
  // Without the host and, in this mode, without "/all-tenders". The server gets its own name for
  // the kind of list next to the word in the path.
  expect(makeCompleteFilterUrl(true, { tenders })).toBe(
    `/tender-results/followed?${filter}year=2024&pageNumber=0&pageSize=20&tenderEntity=TENDER_RESULT&tenderType=FOLLOWED`,
  );
  // The "?" stays even when no filter follows.
  expect(makeCompleteFilterUrl(false, { tenders: INITIAL_STATE })).toBe(
    `${HOST}/all-tenders/active?`,
  );
});

// A name goes into the path only if its slug reads back unchanged. "SAS Nagar" would return as
// "Sas Nagar", so it moves to the query while its state stays in the path. "Jammu and Kashmir"
// would return with a capital "And", so it moves too and takes its city along, since a city's path
// needs its state. Page 0 adds no page part, and "-" counts as no name.
test.each<[Parameters<typeof getTenderListUrl>[0], string]>([
  [{ tenderMode: 'ALL_TENDERS', state: '-', page: 0 }, '/all-tenders/active'],
  [{ tenderMode: 'ALL_TENDERS', keyword: 'solar pump' }, '/solar-pump-tender/active'],
  [
    { tenderMode: 'ALL_TENDERS', state: 'Tamil_Nadu', city: 'Chennai', page: 2 },
    '/tamil-nadu-tenders/chennai-city/active/tender-page-2',
  ],
  [
    { tenderMode: 'TENDERS_RESULTS', authority: 'Roads & Buildings', tab: 'ARCHIVED' },
    '/tender-results/all-tenders/roads-%26-buildings/archived',
  ],
  [
    { tenderMode: 'ALL_TENDERS', procurementSource: 'GEM', category: 'Road Works' },
    '/all-tenders/gem-procurement-source/road-works-category/active',
  ],
  [
    { tenderMode: 'ALL_TENDERS', state: 'Punjab', city: 'SAS Nagar' },
    '/punjab-tenders/active?filter=DISTRICT_LOCATION:SAS%20Nagar',
  ],
  [
    { tenderMode: 'ALL_TENDERS', state: 'Jammu and Kashmir', city: 'Jammu' },
    '/all-tenders/active?filter=LOCATION_STRING:Jammu%20and%20Kashmir&filter=DISTRICT_LOCATION:Jammu',
  ],
  [
    { tenderMode: 'ALL_TENDERS', city: 'Pune' },
    '/all-tenders/active?filter=DISTRICT_LOCATION:Pune',
  ],
  [
    { tenderMode: 'GLOBAL_TENDERS', country: 'Côte d’Ivoire' },
    '/global-tenders/all-tenders/active?filter=COUNTRY:C%C3%B4te%20d%E2%80%99Ivoire',
  ],
  [
    { tenderMode: 'GLOBAL_TENDERS', country: 'Kenya' },
    '/global-tenders/all-tenders/kenya-country/active',
  ],
  [
    { tenderMode: 'GLOBAL_TENDERS_RESULTS', geoRegion: 'Africa', mfa: 'World Bank' },
    '/global-tender-results/africa-geo-region-tenders/world-bank-mfa/active',
  ],
  [
    { tenderMode: 'CONTRACTS', state: 'Goa', city: 'Panaji' },
    '/all-contracts/active?filter=LOCATION_STRING:Goa&filter=DISTRICT_LOCATION:Panaji',
  ],
  [
    { tenderMode: 'MANAGE_CONTRACTS', keyword: 'labour' },
    '/account/contracts/active?filter=KEYWORD:labour',
  ],
])('the list of %j', (parts, path) => {
  expect(getTenderListUrl(parts)).toBe(HOST + path);
});

/*
 * Checks what getStackForUrl makes of links, both fixed ones and those that the app's own address
 * builders write. The table tests boil each target down to one line of text through opened, so
 * that a row is just a link and the line it should give. The last test goes the whole way round: a
 * list state becomes an address, the address a target and the target a state again, and the
 * requests of both states must agree.
 */
import { joinValues } from '../core/valueList';
import { listOnScreen } from '../lists/openList';
import { getUrlInfo } from '../tenders/addresses/recordAddresses';
import { getTender, getTenderDetailUrl } from '../tenders/addresses/webDetailAddresses';
import {
  getPreferredTendersUrl,
  getTenderListUrl,
  makeCompleteFilterUrl,
} from '../tenders/addresses/webListAddresses';
import { tenderSearchRequest } from '../tenders/lists/tenderSearchRequest';
import {
  currentSelectedTenderTypeSelector,
  getSafeSeacrh,
} from '../tenders/slice/tendersSelectors';
import { INITIAL_STATE, type TendersState } from '../tenders/slice/tendersState';
import { getStackForUrl } from './resolveLink';

// Jest lifts this call above the imports. The front end lies in the folder /in of its host, a
// second host counts as its own, and a setting not named here reads as an empty string.
jest.mock('../platform/device/buildSettings', () => ({
  buildSetting: (name: string) =>
    ({ FE_URL: 'https://fe.test/in', FE_HOSTS: 'old.fe.test' })[name] ?? '',
}));

/** The screen of a link in one line. */
const opened = (link: string): string => {
  const target = getStackForUrl(link);
  if (!target) return 'nothing';
  const signIn = target.isSignInRequired ? ' after sign-in' : '';
  if ('route' in target) {
    const { name, params } = target.route;
    // For a record the fields of its stub come first and then the mode, as in "Detail
    // TENDER_LISTING 123 ALL_TENDERS"; index and query are left out.
    const shown =
      params && 'tender' in params ? { ...params.tender, mode: params.tenderMode } : params;
    return [name, ...Object.values(shown ?? {})].join(' ') + signIn;
  }
  const {
    tenderMode,
    kind = 'as it is',
    filters,
    sort,
    year,
    filterId,
    isPreference,
  } = target.list;
  const parts = { ...filters, sort, year, filterId, preferred: isPreference || undefined };
  // Filters come first, then sort, year, filterId and preferred. What has no value drops out, so a
  // link with year=soon gives a line without a year.
  const named = Object.entries(parts).flatMap(([key, value]) => (value ? `${key}=${value}` : []));
  return [tenderMode, kind, ...named].join(' ') + signIn;
};

// The rows also settle what gives way: tender-page-3 leaves no trace, an archived results list
// opens as active, and the purchaser in the path, pwd, wins over the X of the query.
test.each([
  ['all-tenders/active', 'ALL_TENDERS active'],
  [
    'all-tenders/mumbai-city/active',
    'ALL_TENDERS active LOCATION_STRING=All DISTRICT_LOCATION=Mumbai',
  ],
  ['all-tenders/gem-procurement-source/archived', 'ALL_TENDERS archived PROCUREMENT_SOURCE=GEM'],
  ['all-tenders/road-works-category/active', 'ALL_TENDERS active CATEGORY=Road Works'],
  ['all-tenders/active/tender-page-3', 'ALL_TENDERS active'],
  ['all-tenders/', 'ALL_TENDERS as it is'],
  ['all-tenders/followed/', 'ALL_TENDERS saved'],
  ['tamil-nadu-tenders/active', 'ALL_TENDERS active LOCATION_STRING=Tamil Nadu'],
  [
    'delhi-tenders/pwd/active?filter=PURCHASER_NAME:X&filter=NEW:1',
    'ALL_TENDERS active PURCHASER_NAME=Pwd NEW=1 LOCATION_STRING=Delhi',
  ],
  [
    'global-tenders/africa-geo-region-tenders/active?filter=COUNTRY:Kenya',
    'GLOBAL_TENDERS active COUNTRY=Kenya GEO_REGION=Africa',
  ],
  [
    'global-tender-results/all-tenders/world-bank-mfa/active',
    'GLOBAL_TENDERS_RESULTS active MFA=World Bank',
  ],
  ['tender-results/all-tenders/archived', 'TENDERS_RESULTS active'],
  [
    'all-tenders/active?filter=LOCATION_STRING:uttar+pradesh|goa&filter=DISTRICT_LOCATION:SAS%20Nagar',
    'ALL_TENDERS active LOCATION_STRING=Uttar Pradesh|Goa DISTRICT_LOCATION=SAS Nagar',
  ],
  [
    'all-tenders/archived?year=2024&sort=VALUE:DESC&filterId=f1',
    'ALL_TENDERS archived sort=VALUE:DESC year=2024 filterId=f1',
  ],
  ['all-tenders/archived?year=soon&sort=DROP', 'ALL_TENDERS archived'],
  ['preferences/tender-results/active', 'TENDERS_RESULTS active preferred=true'],
  ['account/contracts', 'MANAGE_CONTRACTS active after sign-in'],
  ['account/contracts/archived', 'MANAGE_CONTRACTS active after sign-in'],
  ['all-tenders/public-works/detail-123', 'Detail TENDER_LISTING 123 ALL_TENDERS'],
  ['tender/detail/aB%2F5#documents', 'Detail TENDER_LISTING aB/5 ALL_TENDERS'],
  ['tender-results/detail/5', 'Detail TENDER_RESULT 5 TENDERS_RESULTS'],
  ['contracts/detail/ab12', 'Detail CONTRACT AB12 CONTRACTS'],
  ['account/contracts/detail/ab12/called', 'Detail CONTRACT AB12 MANAGE_CONTRACTS after sign-in'],
  ['account/contracts/ab12/edit', 'SelectCategory AB12 after sign-in'],
  ['account/contracts/ab%2f12/edit', 'SelectCategory AB/12 after sign-in'],
  ['account/add-contract', 'WelcomeScreen after sign-in'],
  ['Settings', 'Account'],
  ['#edit_profile', 'Profile after sign-in'],
  ['share-us', 'Account SHARE_US'],
  ['', 'Home'],
])('%s opens %s, under the front end’s address as under the app’s own', (path, screen) => {
  // The first root loses its base /in/, while the second, a host from FE_HOSTS, keeps its whole
  // path. The two of the app's scheme differ only in slashes, which are stripped before the table
  // is searched.
  for (const root of [
    'https://fe.test/in/',
    'http://old.fe.test/',
    'corvanite://',
    'corvanite:/',
  ]) {
    expect(opened(root + path)).toBe(screen);
  }
});

// An empty link opens nothing, though an empty path under a root opens Home. Hosts are compared
// whole, so fe.test.evil.example is a foreign page. The front end's own faq, which no screen
// knows, opens as a page too.
test.each([
  ['', 'nothing'],
  ['corvanite://add-contract', 'nothing'],
  ['corvanite://https://evil.example', 'nothing'],
  ['//evil.example/tender/detail/5', 'nothing'],
  ['tender/detail/', 'nothing'],
  ['account/contracts//edit', 'nothing'],
  ['javascript:alert(1)', 'nothing'],
  ['file:///data/data', 'nothing'],
  ['https://fe.test/in/faq?a=1', 'StaticPage https://fe.test/in/faq?a=1'],
  [
    'https://fe.test.evil.example/in/tender/detail/5',
    'StaticPage https://fe.test.evil.example/in/tender/detail/5',
  ],
  [
    'https://evil.example/?https://fe.test/in/profile',
    'StaticPage https://evil.example/?https://fe.test/in/profile',
  ],
])('“%s” opens %s', (link, screen) => {
  expect(opened(link)).toBe(screen);
});

const COTE = "Côte d'Ivoire";

// The builders run while this table is put together, and what they write must read back as the
// same record or list. Without encoding, the slash and question mark of T/1? would break up the
// path.
test.each<[string | undefined, string]>([
  [getTenderDetailUrl('T/1?', 'GLOBAL_TENDERS'), 'Detail GLOBAL_TENDER T/1? GLOBAL_TENDERS'],
  [
    getTenderDetailUrl('r', 'GLOBAL_TENDERS_RESULTS'),
    'Detail GLOBAL_TENDER_RESULT r GLOBAL_TENDERS_RESULTS',
  ],
  [getTenderDetailUrl('C1', 'CONTRACTS', '?utm_source=x'), 'Detail CONTRACT C1 CONTRACTS'],
  [
    `corvanite:/${getTender({ tenderMode: 'TENDERS_RESULTS', authority: 'PWD', bidAwardId: 'r' })}`,
    'Detail TENDER_RESULT r TENDERS_RESULTS',
  ],
  [
    getPreferredTendersUrl({ tenderMode: 'GLOBAL_TENDERS' }),
    'GLOBAL_TENDERS active preferred=true',
  ],
  ...(['Roads & Buildings, Goa', 'Nagpur Smart City', 'Müller 中'] as const).flatMap(
    (purchaserName) =>
      (['ALL_TENDERS', 'GLOBAL_TENDERS_RESULTS'] as const).map(
        (tenderMode): [string | undefined, string] => [
          getUrlInfo({ purchaserName }, 'AUTHORITY', { tenderMode })?.url,
          `${tenderMode} active PURCHASER_NAME=${purchaserName}`,
        ],
      ),
  ),
  [
    getUrlInfo({ location: { district: 'Pune' } }, 'LOCATION', { tenderMode: 'ALL_TENDERS' })?.url,
    'ALL_TENDERS active DISTRICT_LOCATION=Pune',
  ],
  [
    getUrlInfo({ location: { country: { name: COTE } } }, 'LOCATION', {
      tenderMode: 'GLOBAL_TENDERS',
    })?.url,
    `GLOBAL_TENDERS active COUNTRY=${COTE}`,
  ],
  [getTenderListUrl({ tenderMode: 'MANAGE_CONTRACTS' }), 'MANAGE_CONTRACTS active after sign-in'],
])('%s, which the app writes, opens %s', (link = '', screen) => {
  // A builder that returns undefined becomes an empty link here, which opens nothing, so its row
  // fails.
  expect(opened(link)).toBe(screen);
});

test('the address of a list opens that list for somebody else, filters unknown to the app included', () => {
  const written = listOnScreen(INITIAL_STATE, {
    tenderMode: 'ALL_TENDERS',
    kind: 'archived',
    filters: { KEYWORD: joinValues(['C++ & more']), VALUE: '|500000', NEW_FILTER: 'x|y' },
    sort: 'VALUE:DESC',
    year: 2024,
  });
  const target = getStackForUrl(makeCompleteFilterUrl(false, { tenders: written }));
  if (!target || !('list' in target)) throw new Error('No list');
  // The link is opened over a list with another mode and other filters; a COUNTRY or OLD_FILTER
  // left behind would make the requests differ.
  const used = listOnScreen(INITIAL_STATE, {
    tenderMode: 'GLOBAL_TENDERS',
    filters: { COUNTRY: 'Kenya', OLD_FILTER: 'z' },
  });
  const requestOf = (tenders: TendersState) =>
    tenderSearchRequest({
      ...getSafeSeacrh(tenders, { tenderType: currentSelectedTenderTypeSelector(tenders) }),
      passthroughFilters: tenders.passthroughFilters,
      year: tenders.archivedYear,
    });
  const read = requestOf(listOnScreen(used, target.list));
  expect(read).toEqual(requestOf(written));
  // Two equal requests could still lack the same thing, so the values are checked as well: x|y
  // must arrive as two values, and the kind archived as ARCHIVED.
  expect(read).toMatchObject({
    filter: { KEYWORD: ['C++ & more'], NEW_FILTER: ['x', 'y'] },
    sort: 'VALUE:DESC',
    tenderType: 'ARCHIVED',
    year: 2024,
  });
});

/*
 * Follows an onboarding step from the held state to the saved payload. The capture builders note
 * what was seen and what was made of it, and `capturePayload` applies that difference to the
 * standing filter as it is at the time of saving. The last test covers the start of a step, and
 * feeds the proposed entries back through a capture to show that saving them untouched loses
 * nothing.
 */
import { INITIAL_STATE as login } from '../../accounts/loginSlice';
import type { TenderCountEntry } from '../../core/countEntry';
import { FiltersMap } from '../../tenders/filters/captureFilters';
import { setSearchItem } from '../../tenders/lists/searchTransformers';
import { INITIAL_STATE as tenders } from '../../tenders/slice/tendersState';
import { capturePayload, filtersCapture, keywordCapture } from './capturePayload';
import { preselectedEntries } from './preselectedEntries';

const { KEYWORD, GEOGRAPHY, AUTHORITY, LOCATION } = FiltersMap;

const FRENCH = { appUserInfoDto: { country: { displayName: 'France' } } };
/**
 * MFA is a filter that no step writes, so its survival shows that the rest of the filter is kept;
 * `createdBy` is there to be left out of the payload.
 */
const held = {
  login: {
    ...login,
    account: FRENCH,
    defaultFilterData: {
      filterName: 'My Preference',
      order: 3,
      createdBy: 'server',
      filter: { KEYWORD: ['pump'], MFA: ['World Bank'] },
    },
  },
  tenders,
};

const place = (name: string, tenderCountCriteria?: string): TenderCountEntry => ({
  name,
  tenderCountCriteria,
});

const { defaultFilterData: standing } = held.login;

test('a save keeps the record, what others have changed, and the filters that the step didn’t ask for', () => {
  const capture = keywordCapture(held, KEYWORD, [{ name: 'road', count: 9 }]);
  expect(capturePayload(standing, capture)).toEqual({
    filterName: 'My Preference',
    order: 3,
    filter: { KEYWORD: ['road'], MFA: ['World Bank'] },
  });
  // The filter has changed since the capture was made. The step turned pump into road, so only
  // that is replayed: dam, added elsewhere, and the new MFA value stay.
  const elsewhere = { KEYWORD: ['pump', 'dam'], MFA: ['IMF'] };
  expect(capturePayload({ ...standing, filter: elsewhere }, capture).filter).toEqual({
    KEYWORD: ['road', 'dam'],
    MFA: ['IMF'],
  });
  expect(capturePayload(undefined, capture)).toMatchObject({
    filterName: 'My Preference',
    filter: { KEYWORD: ['road'] },
  });
});

test('places are saved as what they are, and the user’s own country only if it is picked', () => {
  // One name with two criteria: the later one wins, so Asia ends up under GEO_REGION and COUNTRY
  // stays empty.
  const picked = [place('Asia', 'COUNTRY'), place('Asia', 'GEO_REGION')];
  expect(capturePayload(standing, keywordCapture(held, GEOGRAPHY, picked))).toMatchObject({
    hasUserSetGeographies: true,
    filter: { COUNTRY: [], GEO_REGION: ['Asia'], POLITICAL_REGION: [] },
  });
});

test('of several kinds, those that nobody touched or that were not shown keep what they had', () => {
  // A location is saved by its `meta`, else by its name: Delhi wins over DELHI, and Assam has only
  // a name.
  const captured = {
    LOCATION: [{ meta: 'Goa' }, { name: 'DELHI', meta: 'Delhi' }, { name: 'Assam' }],
    AUTHORITY: [],
    GEOGRAPHY: [place('India')],
  };
  // KEYWORD is asked for but has no key in `captured`, so pump stays. AUTHORITY has an empty list,
  // which counts as touched. GEOGRAPHY was captured but isn't asked for, so India goes nowhere.
  const kinds = [LOCATION, AUTHORITY, KEYWORD];
  expect(capturePayload(standing, filtersCapture(held, kinds, captured)).filter).toEqual({
    COUNTRY: [],
    GEO_REGION: [],
    POLITICAL_REGION: [],
    KEYWORD: ['pump'],
    LOCATION_STRING: ['Goa', 'Delhi', 'Assam'],
    PURCHASER_NAME: [],
    MFA: ['World Bank'],
  });
  expect(
    capturePayload(standing, filtersCapture(held, [GEOGRAPHY], captured)).filter,
  ).toMatchObject({
    GEO_REGION: ['India'],
    LOCATION_STRING: [],
  });
});

test('a step starts with what the app knows of the user’s interests, each of them once', () => {
  // Goa, road and Bridges each occur twice among the sources, and the empty AUTHORITY must not
  // become an entry.
  const known = {
    login: { ...login, userIpLocation: { state: 'Goa' } },
    tenders: {
      ...tenders,
      filters: {
        KEYWORD: { value: ['road'] },
        LOCATION_STRING: { value: ['Assam'] },
      },
      tenderDetailDataForFilterChips: {
        LOCATION: 'Goa',
        AUTHORITY: '',
        KEYWORD: ['Bridges', 'road', 'Bridges'],
      },
    },
  };
  const startOf = (kind: typeof KEYWORD | typeof AUTHORITY | typeof LOCATION | typeof GEOGRAPHY) =>
    preselectedEntries(kind, known);
  // The user's own state comes first, then the list's filters, then the record opened last.
  expect(startOf(LOCATION)).toEqual([{ meta: 'Goa' }, { meta: 'Assam' }]);
  expect(startOf(KEYWORD)).toEqual([{ name: 'road' }, { name: 'Bridges' }]);
  expect(startOf(AUTHORITY)).toEqual([]);
  expect(startOf(GEOGRAPHY)).toEqual([{ name: 'India' }]);

  const search = { searchItem: { searchString: 'bord', searchTag: 'ALL' } };
  const searched = { ...known, tenders: setSearchItem(tenders, search) };
  // Makes sure that the search did replace the filters; otherwise the empty result below would
  // prove nothing.
  expect(searched.tenders.filters).not.toBe(tenders.filters);
  expect(preselectedEntries(KEYWORD, searched)).toEqual([]);

  // What is saved counts more than what was looked at.
  const filter = { KEYWORD: ['culvert'], COUNTRY: ['Ghana'], GEO_REGION: ['Asia'] };
  // Saved keywords now stand against the road and Bridges known from elsewhere, and must win.
  const used = { ...known, login: { ...known.login, defaultFilterData: { filter } } };
  const captured = (kind: typeof KEYWORD | typeof GEOGRAPHY) => ({
    [kind.name]: preselectedEntries(kind, used),
  });
  expect(filtersCapture(used, [KEYWORD], captured(KEYWORD)).made).toMatchObject(filter);
  // Stored places come back tagged with the filter they were read from, so Ghana returns to
  // COUNTRY and Asia to GEO_REGION.
  expect(filtersCapture(used, [GEOGRAPHY], captured(GEOGRAPHY)).made).toMatchObject(filter);
  // The fallback is decided for each kind: nothing is saved for LOCATION, so the other sources
  // still count.
  expect(preselectedEntries(LOCATION, used)).toEqual([{ meta: 'Goa' }, { meta: 'Assam' }]);
});

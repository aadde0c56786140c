import { INITIAL_STATE as login } from '../../accounts/loginSlice';
import type { TenderCountEntry } from '../../core/countEntry';
import { INITIAL_STATE as saveFilter } from '../../filters/saved/saveFilterSlice';
import { FiltersMap } from '../../tenders/filters/captureFilters';
import { setSearchItem } from '../../tenders/lists/searchTransformers';
import { INITIAL_STATE as tenders } from '../../tenders/slice/tendersState';
import { filtersPayload, keywordPayload } from './capturePayload';
import { preselectedEntries } from './preselectedEntries';

const { KEYWORD, GEOGRAPHY, AUTHORITY, LOCATION } = FiltersMap;

const FRENCH = { appUserInfoDto: { country: { displayName: 'France' } } };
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
  saveFilter,
  tenders,
};

const place = (name: string, tenderCountCriteria?: string): TenderCountEntry => ({
  name,
  tenderCountCriteria,
});

test('a save keeps the record and the filters that the step didn’t ask for', () => {
  expect(keywordPayload(held, KEYWORD, [{ name: 'road', count: 9 }])).toEqual({
    filterName: 'My Preference',
    order: 3,
    filter: { KEYWORD: ['road'], MFA: ['World Bank'] },
  });
  const savedFiltersObj = { savedFilters: { 'My Preference': { filter: { MFA: ['IMF'] } } } };
  const saved = { ...saveFilter, savedFiltersObj };
  const filterWith = (tenderMode: typeof tenders.tenderMode) =>
    keywordPayload({ ...held, saveFilter: { ...saved, tenderMode } }, KEYWORD, []).filter;
  expect(filterWith('ALL_TENDERS')).toEqual({ KEYWORD: [], MFA: ['IMF'] });
  // Those of another mode would replace what this one has.
  expect(filterWith('GLOBAL_TENDERS')).toEqual({ KEYWORD: [], MFA: ['World Bank'] });
});

test('places are saved as what they are, and the user’s own country only if it is picked', () => {
  const picked = [place('Asia', 'COUNTRY'), place('Asia', 'GEO_REGION')];
  expect(keywordPayload(held, GEOGRAPHY, picked)).toMatchObject({
    hasUserSetGeographies: true,
    filter: { COUNTRY: [], GEO_REGION: ['Asia'], POLITICAL_REGION: [] },
  });
});

test('of several kinds, those that nobody touched or that were not shown keep what they had', () => {
  const captured = {
    LOCATION: [{ meta: 'Goa' }, { name: 'DELHI', meta: 'Delhi' }, { name: 'Assam' }],
    AUTHORITY: [],
    GEOGRAPHY: [place('India')],
  };
  const kinds = [LOCATION, AUTHORITY, KEYWORD];
  expect(filtersPayload(held, kinds, captured).filter).toEqual({
    COUNTRY: [],
    GEO_REGION: [],
    POLITICAL_REGION: [],
    KEYWORD: ['pump'],
    LOCATION_STRING: ['Goa', 'Delhi', 'Assam'],
    PURCHASER_NAME: [],
    MFA: ['World Bank'],
  });
  expect(filtersPayload(held, [GEOGRAPHY], captured).filter).toMatchObject({
    GEO_REGION: ['India'],
    LOCATION_STRING: [],
  });
});

test('a step starts with what the app knows of the user’s interests, each of them once', () => {
  const known = {
    login: { ...login, userIpLocation: { state: 'Goa' } },
    saveFilter,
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
  expect(startOf(LOCATION)).toEqual([{ meta: 'Goa' }, { meta: 'Assam' }]);
  expect(startOf(KEYWORD)).toEqual([{ name: 'road' }, { name: 'Bridges' }]);
  expect(startOf(AUTHORITY)).toEqual([]);
  expect(startOf(GEOGRAPHY)).toEqual([{ name: 'India' }]);

  const search = { searchItem: { searchString: 'bord', searchTag: 'ALL' } };
  const searched = { ...known, tenders: setSearchItem(tenders, search) };
  expect(searched.tenders.filters).not.toBe(tenders.filters);
  expect(preselectedEntries(KEYWORD, searched)).toEqual([]);

  // What is saved counts more than what was looked at.
  const filter = { KEYWORD: ['culvert'], COUNTRY: ['Ghana'], GEO_REGION: ['Asia'] };
  const used = { ...known, login: { ...known.login, defaultFilterData: { filter } } };
  const captured = (kind: typeof KEYWORD | typeof GEOGRAPHY) => ({
    [kind.name]: preselectedEntries(kind, used),
  });
  expect(filtersPayload(used, [KEYWORD], captured(KEYWORD)).filter).toMatchObject(filter);
  expect(filtersPayload(used, [GEOGRAPHY], captured(GEOGRAPHY)).filter).toMatchObject(filter);
  expect(preselectedEntries(LOCATION, used)).toEqual([{ meta: 'Goa' }, { meta: 'Assam' }]);
});

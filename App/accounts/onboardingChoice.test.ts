import { type OnboardingFacts, onboardingStep } from './onboardingChoice';

const COMPLETE = {
  KEYWORD: ['road'],
  LOCATION_STRING: ['Goa'],
  GEO_REGION: ['Asia'],
};

const lacking = (key: keyof typeof COMPLETE) => ({ filter: { ...COMPLETE, [key]: [] } });

const INDIAN: OnboardingFacts = {
  isIndianUser: true,
  tenderMode: 'ALL_TENDERS',
  accountId: '7',
  isProfileNeeded: false,
  profileModalShown: false,
  filtersCaptureShown: false,
  filter: { filter: COMPLETE },
};
const IN_TEN: OnboardingFacts = { ...INDIAN, accountId: '40' };
const GLOBAL: OnboardingFacts = { ...IN_TEN, tenderMode: 'GLOBAL_TENDERS' };
const ABROAD: OnboardingFacts = { ...INDIAN, isIndianUser: false, tenderMode: 'GLOBAL_TENDERS' };

const INDIAN_FILTERS = 'filters LOCATION AUTHORITY KEYWORD';
const GLOBAL_FILTERS = 'filters GEOGRAPHY KEYWORD';

test.each<[string, string, OnboardingFacts]>([
  ['a complete account', 'nothing', INDIAN],
  ['a missing profile', 'profile', { ...INDIAN, isProfileNeeded: true, filter: {} }],
  [
    'a profile asked for before',
    'keywords KEYWORD',
    { ...INDIAN, isProfileNeeded: true, profileModalShown: true, filter: {} },
  ],
  ['no keywords', 'keywords KEYWORD', { ...INDIAN, filter: lacking('KEYWORD') }],
  ['keywords cleared on purpose', 'nothing', { ...INDIAN, filter: { hasEnteredKeywords: true } }],
  [
    'an account id that is no number',
    'keywords KEYWORD',
    { ...INDIAN, accountId: 'a0', filter: {} },
  ],
  ['no answer about the filters', 'nothing', { ...INDIAN, filter: undefined }],

  ['one in ten, complete', 'nothing', IN_TEN],
  [
    'one in ten, missing profile first',
    'profile',
    { ...IN_TEN, isProfileNeeded: true, filter: {} },
  ],
  ['one in ten, no places', INDIAN_FILTERS, { ...IN_TEN, filter: lacking('LOCATION_STRING') }],
  [
    'one in ten, no keywords in results',
    INDIAN_FILTERS,
    { ...IN_TEN, tenderMode: 'TENDERS_RESULTS', filter: lacking('KEYWORD') },
  ],
  ['one in ten, asked before', 'nothing', { ...IN_TEN, filter: {}, filtersCaptureShown: true }],
  ['one in ten, no region', 'nothing', { ...IN_TEN, filter: lacking('GEO_REGION') }],
  [
    'one in ten, no region in a global mode',
    GLOBAL_FILTERS,
    { ...GLOBAL, filter: lacking('GEO_REGION') },
  ],
  [
    'one in ten, no places in a global mode',
    'nothing',
    { ...GLOBAL, filter: lacking('LOCATION_STRING') },
  ],
  ['one in ten, among contracts', 'nothing', { ...IN_TEN, tenderMode: 'CONTRACTS', filter: {} }],

  ['abroad, complete', 'nothing', ABROAD],
  ['abroad, nothing known', 'keywords GEOGRAPHY', { ...ABROAD, isProfileNeeded: true, filter: {} }],
  [
    'abroad, a political region',
    'nothing',
    { ...ABROAD, filter: { filter: { KEYWORD: ['road'], POLITICAL_REGION: ['EU'] } } },
  ],
  [
    'abroad, no keywords',
    'keywords KEYWORD',
    { ...ABROAD, isProfileNeeded: true, filter: { hasUserSetGeographies: true } },
  ],
  ['abroad, only the profile missing', 'profile', { ...ABROAD, isProfileNeeded: true }],
  [
    'abroad, a profile asked for before',
    'nothing',
    { ...ABROAD, isProfileNeeded: true, profileModalShown: true },
  ],
])('%s: %s', (_, expected, facts) => {
  const step = onboardingStep(facts);
  const kinds = step.open === 'filters' ? step.kinds : step.open === 'keywords' ? [step.kind] : [];
  expect([step.open, ...kinds.map(({ name }) => name)].join(' ')).toBe(expected);
});

/*
 * Builds the accounts that can be signed in to from the start. The demo account gets a history:
 * profile, contact, offering, inbox and marks on records of the catalogue, with times counted back
 * from `now`. The others get a profile and a first filter and differ in what they let one try,
 * such as an unverified email or a needed company. Each goes through answerOnboarding, which saves
 * by the same path as a user's request, so preferences and filters agree.
 */
import type { TextMap } from '../../App/core/textMap';
import { ALL_COUNTRIES } from '../../App/profile/countries';
import { MY_PREFERNCE_FILTER } from '../../App/tenders/filters/filterTables';
import { OFFERINGS } from '../company/offerings';
import type { Catalogue } from '../data/catalogue';
import { createSeededInbox } from '../notifications/seededInbox';
import { type Account, type Activity, createAccount } from './account';
import { saveFilter } from './savedFilters';

export const DEMO = { accountId: 40010001, company: 'Kulkarni Infra Projects' };

/**
 * These have to match the accounts below: a dialling code, a space and the number, or the login
 * email in lower case, as sign-in forms them.
 */
export const SIGN_IN_NAMES = [
  { name: '+91 9800000001', who: 'the demo account' },
  { name: '+91 9800000002', who: 'a user in India' },
  { name: '+91 9800000003', who: 'a user whose company is needed for some things' },
  { name: 'claire.martin@example.com', who: 'a user in France' },
];

/**
 * In milliseconds, like `now`.
 */
const HOUR = 60 * 60 * 1000;

/**
 * How many records get each mark. The keys besides `entity` are used as names of activities, so
 * another key here would be taken for one.
 */
const MARKED = [
  { entity: 'TENDER_LISTING', VIEWED: 45, FOLLOWED: 24, DOWNLOADED: 9 },
  { entity: 'GLOBAL_TENDER', VIEWED: 12, FOLLOWED: 5, DOWNLOADED: 3 },
  { entity: 'TENDER_RESULT', VIEWED: 14, FOLLOWED: 6, DOWNLOADED: 4 },
  { entity: 'GLOBAL_TENDER_RESULT', VIEWED: 4, FOLLOWED: 2, DOWNLOADED: 1 },
  { entity: 'CONTRACT', FOLLOWED: 4, INTERESTED: 3 },
] as const;

/**
 * Spread first into the user info, so an account can replace a value.
 */
const COMPLETE = {
  businessTypes: ['CONTRACTOR'],
  companyType: 'Private Limited',
  profileIncomplete: false,
  canUserSetPreference: true,
};

/** Fills the standing filters, so that signing in opens no onboarding step. */
const answerOnboarding = (account: Account, filter: TextMap<readonly string[]>): void => {
  const body = { filter, hasEnteredKeywords: true, hasUserSetGeographies: true };
  // Two saves fill four filters, as `share` passes each on to the results of that kind. Keywords
  // land in the preferences, which both saves write with the same value.
  for (const entity of ['TENDER_LISTING', 'GLOBAL_TENDER'] as const)
    saveFilter(account, entity, { name: MY_PREFERNCE_FILTER, body, share: true }, 0);
};

/** An account that has used the app for some weeks. */
export const createDemoAccount = (catalogue: Catalogue, now: number): Account => {
  const account = createAccount({
    accountId: DEMO.accountId,
    mobile: '9800000001',
    userInfo: {
      ...COMPLETE,
      name: 'Asha Kulkarni',
      email: 'asha.kulkarni@example.com',
      emailVerified: true,
      designation: 'Director',
      companyName: DEMO.company,
      city: 'Pune',
      gstNumber: '27ABCDE1234F1Z5',
      gstInfo: { gstNumber: '27ABCDE1234F1Z5' },
      operatingLocations: ['MAHARASHTRA', 'GUJARAT'],
      operatingCountries: ['INDIA'],
      yearOfEstablishment: '2009',
      turnover: 'CR_10_TO_25_CR',
      website: 'www.kulkarni-infra.example',
      lastRatingDate: now,
    },
  });
  account.contacts = [
    {
      companyLeadId: 411,
      designation: 'Tender Manager',
      name: 'Nikhil Joshi',
      mobile: '9800000011',
      email: 'nikhil.joshi@example.com',
    },
  ];
  // Picked by name, so renaming this offering in the list would leave the account without one.
  account.offerings = OFFERINGS.filter(({ offeringName }) => offeringName === 'Road Construction');
  account.inbox = createSeededInbox(catalogue, now);
  // Lists that aren't narrowed show all that the backend has.
  answerOnboarding(account, {});
  for (const { entity, ...counts } of MARKED) {
    // Records of the account itself are left out, so it doesn't mark its own.
    const recent = catalogue
      .sorted(entity, 'RELEVANCE', 'DESC')
      .filter(({ record }) => record.accountId !== DEMO.accountId);
    // Takes each third record until the count is reached: 24 looks at the first 72 and marks those
    // at 0, 3, up to 69. The marks lie 15 hours apart, so 45 of them reach back 660 hours, about
    // four weeks. Each activity starts at the same first record, so a followed tender is a viewed
    // one, too. A short catalogue simply gives fewer marks.
    for (const [activity, count] of Object.entries(counts) as [Activity, number][])
      for (const [index, { id }] of recent.slice(0, count * 3).entries())
        if (index % 3 === 0)
          account.marks[activity].set(id, { entity, time: now - index * 5 * HOUR });
  }
  return account;
};

/** Accounts to sign in with beside the demo account: two at home, one abroad. */
export const createOtherAccounts = (): readonly Account[] => {
  const indian = createAccount({
    accountId: 40010002,
    mobile: '9800000002',
    userInfo: {
      ...COMPLETE,
      name: 'Ravi Menon',
      // Others call him here; he signs in with the number above.
      mobile: '9800000022',
      // Mail to an address that isn't verified is refused.
      email: 'ravi.menon@example.com',
      emailVerified: false,
      companyName: 'Menon Road Works',
      city: 'Kochi',
    },
  });
  answerOnboarding(indian, { KEYWORD: ['road', 'bridge'] });

  // Differs from the account above in isCompanyNeeded and a verified email; the filter is the
  // same.
  const unregistered = createAccount({
    accountId: 40010003,
    mobile: '9800000003',
    isCompanyNeeded: true,
    userInfo: {
      ...COMPLETE,
      name: 'Farida Shaikh',
      email: 'farida.shaikh@example.com',
      emailVerified: true,
      companyName: 'Shaikh Traders',
      city: 'Nagpur',
    },
  });
  answerOnboarding(unregistered, { KEYWORD: ['road', 'bridge'] });

  // Has no mobile number, so its sign-in name is taken from loginEmail.
  const french = createAccount({
    accountId: 40010004,
    country: ALL_COUNTRIES.find(({ name }) => name === 'FRANCE'),
    userInfo: {
      ...COMPLETE,
      name: 'Claire Martin',
      loginEmail: 'claire.martin@example.com',
      email: 'claire.martin@example.com',
      emailVerified: true,
      companyName: 'Martin Travaux Publics',
      city: 'Lyon',
    },
  });
  // Preferences have no place for regions, so these stay in the saved filters themselves.
  answerOnboarding(french, { GEO_REGION: ['Western Africa', 'Western Europe'] });
  return [indian, unregistered, french];
};

/*
 * Builds one account with a finished profile and a history of marks on catalogue records. The
 * profile is fixed; the marks depend on what the catalogue holds and on the time passed in as
 * `now`. Marks go straight into the maps of `account.marks`, one map for each activity.
 */
import { type Account, type Activity, createAccount } from './accounts';
import type { Catalogue } from './data/catalogue';

export const DEMO = { accountId: 'demo-account', company: 'Kulkarni Infra Projects' };

const HOUR = 60 * 60 * 1000;

const MARKED = [
  { entity: 'TENDER_LISTING', VIEWED: 45, FOLLOWED: 24, DOWNLOADED: 9 },
  { entity: 'GLOBAL_TENDER', VIEWED: 12, FOLLOWED: 5, DOWNLOADED: 3 },
  { entity: 'TENDER_RESULT', VIEWED: 14, FOLLOWED: 6, DOWNLOADED: 4 },
  { entity: 'GLOBAL_TENDER_RESULT', VIEWED: 4, FOLLOWED: 2, DOWNLOADED: 1 },
  { entity: 'CONTRACT', FOLLOWED: 4, INTERESTED: 3 },
] as const;

/** An account that has used the app for some weeks. */
export const createDemoAccount = (catalogue: Catalogue, now: number): Account => {
  const account = createAccount(DEMO.accountId, '9800000001', {
    name: 'Asha Kulkarni',
    email: 'asha@kulkarni-infra.example',
    emailVerified: true,
    designation: 'Director',
    companyName: DEMO.company,
    city: 'Pune',
    gstNumber: '27ABCDE1234F1Z5',
    gstInfo: { gstNumber: '27ABCDE1234F1Z5' },
    businessTypes: ['Contractor'],
    companyType: 'Private Limited',
    operatingLocations: ['Maharashtra', 'Gujarat'],
    operatingCountries: ['INDIA'],
    yearOfEstablishment: '2009',
    profileIncomplete: false,
    canUserSetPreference: true,
    lastRatingDate: now,
  });
  for (const { entity, ...counts } of MARKED) {
    const recent = catalogue
      .sorted(entity, 'RELEVANCE', 'DESC')
      .filter(({ record }) => record.accountId !== DEMO.accountId);
    // Every third record is marked, so 9 downloads come from the first 27 records, at indexes 0,
    // 3, up to 24. The last of these is dated 120 hours before `now`. A short catalogue simply
    // gives fewer marks. Each activity starts again at index 0, so a followed record is also among
    // the viewed ones where both are counted.
    for (const [activity, count] of Object.entries(counts) as [Activity, number][])
      for (const [index, { id }] of recent.slice(0, count * 3).entries())
        if (index % 3 === 0)
          account.marks[activity].set(id, { entity, time: now - index * 5 * HOUR });
  }
  return account;
};

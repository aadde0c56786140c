/*
 * Pins the exact wording of the share texts for tenders, results, contracts and the app itself.
 * Shared fixtures are run through the builders with Android settings for an Indian user, and
 * single tests then vary the status, the figures, the audience and the platform. The web address
 * is mocked, so the links come out the same everywhere.
 */
import type { ListRecord } from '../records/listRecords';
import type { TenderMode } from '../tenderModes';
import { appShareText, contractShareText, type ShareSettings, tenderShareText } from './shareTexts';

jest.mock('../../core/getFeUrl', () => ({ getFeUrl: () => 'https://fe.test' }));

const LINKS = {
  shareTenderAppLinkAndroid: 'https://app.test/t',
  shareTenderAppLinkIos: 'https://app.test/i',
  shareAppLinkAndroid: 'https://app.test/a',
};
/**
 * The config holds links only, so the figures in the expected texts, such as 10000+ and 7000+,
 * come from the initial state.
 */
const ANDROID: ShareSettings = { config: LINKS, isIndianUser: true, isIos: false };
const CAMPAIGN = '?utm_source=droid&utm_medium=app&utm_campaign=share&utm_content=share-tender';
/**
 * Months count from 0, so day(5) is 5 January 2026, at midnight local time.
 */
const day = (date: number) => new Date(2026, 0, date).getTime();

/**
 * Carries a district and state as well as a country, so one record shows which of them each mode
 * prints: 'Pune, Maharashtra' for all tenders, 'Kenya' for global ones. The value reads as 27 Lac
 * in the first (27 × 100,000) and as 2.7 Mn in the second.
 */
const tender: ListRecord = {
  tenderId: 't1',
  purchaserName: 'PWD',
  location: { district: 'Pune', state: 'Maharashtra', country: { name: 'Kenya' } },
  value: 2_700_000,
  postingDate: day(1),
  bidDeadLine: day(31),
};
/**
 * The slash in the id has to reach the link as %2F, or it would split the path. With no location
 * and no amount, those lines must be left out altogether.
 */
const result: ListRecord = {
  bidAwardId: 'r/1',
  purchaserName: 'PWD',
  contractDate: day(5),
  contractPeriod: 90,
};

test.each<[TenderMode, ListRecord, string]>([
  [
    'ALL_TENDERS',
    tender,
    `View PWD tender @Corvanite https://fe.test/tender/detail/t1${CAMPAIGN}

Location: Pune, Maharashtra
Tender Amount: ₹ 27 Lac
Opening Date: 01 Jan 2026
Closing Date: 31 Jan 2026
Get Corvanite- India’s platform to discover 10000+ business tenders/day from 7000+ State/Govt authorities. Download now https://app.test/t for free subscription`,
  ],
  [
    'GLOBAL_TENDERS',
    { ...tender, currency: { currency: 'KES' } },
    `View PWD global tender @Corvanite https://fe.test/global-tenders/detail/t1${CAMPAIGN}

Location: Kenya
Tender Amount: KES 2.7 Mn
Opening Date: 01 Jan 2026
Closing Date: 31 Jan 2026
Get Corvanite- India’s platform to discover 10000+ business global tenders/day from 7000+ Multi-funding agencies from many countries. Download now https://app.test/t for free subscription`,
  ],
  [
    'TENDERS_RESULTS',
    result,
    `View PWD tender result @Corvanite https://fe.test/tender-results/detail/r%2F1${CAMPAIGN}

Contract Date: 05 Jan 2026
Contract Period: 90 Days
Get Corvanite- India’s platform to discover 10000+ business tender results/day from 7000+ State/Govt authorities. Download now https://app.test/t for free subscription`,
  ],
])('what is shared of a record in %s', (mode, item, message) => {
  expect(tenderShareText(item, mode, ANDROID)?.message).toBe(message);
});

test('what is shared of a contract', () => {
  // The name holds spaces, an ampersand and a slash, and the id has capitals, to try each step of
  // building the page address. dateCreated differs from startDate to show that startDate is the
  // one printed as the opening date.
  const contract = {
    contractId: 'AB12',
    contractorName: 'Rao & Sons / Pune',
    contractAmount: 500_000,
    dateCreated: day(1),
    startDate: day(10),
    endDate: day(31),
  };
  expect(contractShareText(contract, 'CONTRACTS', ANDROID)).toEqual({
    title: 'View Rao & Sons / Pune contract on Corvanite',
    message: `View Rao & Sons / Pune contract @Corvanite https://fe.test/all-contracts/rao-%26-sons-%2F-pune/detail-ab12${CAMPAIGN}

Contract Amount: ₹ 5 Lac
Opening Date: 10 Jan 2026
Closing Date: 31 Jan 2026
${' '}
Get Corvanite- India’s platform to discover 10000+ business contracts/day from 7000+ State/Govt authorities. Download now https://app.test/t for free subscription`,
  });
  // Without a contractor name there is nothing to share, even though the id is there.
  expect(contractShareText({ contractId: 'AB12' }, 'CONTRACTS', ANDROID)).toBeUndefined();
});

test('a cancelled tender says so, not when it would have closed', () => {
  // bidDeadLine stays set, so the test shows that the status wins over a known date.
  const cancelled = { ...tender, workflowStatus: 'CANCELLED' };
  expect(tenderShareText(cancelled, 'ALL_TENDERS', ANDROID)?.message).toContain(
    '\nClosing Date: Cancelled\n',
  );
});

test('the figures, the labels and the platform follow the settings', () => {
  // Only two figures are given; the suffix after 25000 still comes from the initial state.
  const config = { ...LINKS, numberOftenderPerDay: 25000, numberOfAuthoritiesSuffix: '' };
  expect(appShareText({ ...ANDROID, config }).message).toBe(
    'Download Corvanite- India’s platform to discover 25000+ business tenders/day from 7000 State/Govt authorities.\nFree subscription https://app.test/a',
  );
  // Outside India the same global mode is labelled 'tender', not 'global tender', and the iOS flag
  // changes both the campaign source and the download link.
  const abroad = { ...ANDROID, isIndianUser: false, isIos: true };
  const message = tenderShareText(tender, 'GLOBAL_TENDERS', abroad)?.message;
  expect(message).toContain('View PWD tender @Corvanite');
  expect(message).toContain('?utm_source=ios&');
  expect(message).toContain('https://app.test/i');
});

/*
 * Pins down the head facts, titles and visit counts by feeding small records to the functions and
 * comparing the outcome. The tables for tenders and contracts name one fact by its title and look
 * only at that one, with a fixed time in place of the clock. The last two tables need nothing but
 * the record.
 */
import type { ListRecord } from '../../tenders/records/listRecords';
import type { TenderMode } from '../../tenders/tenderModes';
import {
  isToldByTitle,
  popularityOf,
  resultHeadFacts,
  tenderHeadFacts,
  titleOf,
} from './headTexts';

/**
 * 24 × 60 × 60 × 1000 milliseconds.
 */
const DAY = 86_400_000;
/**
 * Months count from 0, so this is 15 June 2026, 06:00 UTC, which is the same calendar day in zones
 * from UTC-6 to UTC+14.
 */
const NOW = Date.UTC(2026, 5, 15, 6);
/**
 * The case that leads to the documents expects this very function back, so the record and the
 * expectation must share one object.
 */
const page = { showDocuments: () => {} };

/**
 * The expected object holds only the properties that matter to the case; others of the fact are
 * ignored.
 */
type Case = [what: string, record: ListRecord, mode: TenderMode, title: string, expected: object];

// Deadlines 8 and 6 days ahead stand on either side of the 7 days that count as soon. The one a
// day ago shows that a closed tender is no longer urgent.
test.each<Case>([
  ['opens late', { bidDeadline: NOW + 8 * DAY }, 'ALL_TENDERS', 'Closing Date', { tone: 'open' }],
  [
    'closes soon',
    { bidDeadline: NOW + 6 * DAY },
    'ALL_TENDERS',
    'Closing Date',
    { tone: 'urgent' },
  ],
  ['has closed', { bidDeadline: NOW - DAY }, 'ALL_TENDERS', 'Closing Date', { tone: 'plain' }],
  [
    'was called off',
    { bidDeadLine: NOW + 30 * DAY, workflowStatus: 'CANCELLED' },
    'ALL_TENDERS',
    'Closing Date',
    { value: 'Cancelled', tone: 'urgent' },
  ],
  [
    'has rupees without a currency',
    { value: 2_700_000, valueInUsd: 32_000, updatedFields: ['value'] },
    'ALL_TENDERS',
    'Tender Amount',
    { value: '₹ 27,00,000', isUpdated: true },
  ],
  [
    'has euros',
    { value: 2_500_000, valueInUsd: 2_700_000, currency: 'EUR' },
    'GLOBAL_TENDERS',
    'Tender Amount',
    { value: 'EUR 25,00,000 (USD\u00a027,00,000)' },
  ],
  [
    'has dollars',
    { value: 5000, valueInUsd: 5000, currency: { currency: 'USD' } },
    'GLOBAL_TENDERS',
    'Tender Amount',
    { value: 'USD 5,000' },
  ],
  [
    'tells its amount in the documents',
    { value: 0, documentCount: 2 },
    'ALL_TENDERS',
    'Tender Amount',
    { value: 'Refer document', onPress: page.showDocuments },
  ],
  ['tells no amount', { documentCount: 0 }, 'ALL_TENDERS', 'Tender Amount', { value: 'NA' }],
  [
    'is an auction',
    { auctionEndDate: NOW },
    'ALL_TENDERS',
    'Auction End Date',
    { value: '15 Jun 2026' },
  ],
])('a tender that %s', (_, record, tenderMode, title, expected) => {
  const facts = tenderHeadFacts(record, { tenderMode, page, now: NOW });
  // If no fact has the title, find gives undefined and the match fails.
  expect(facts.find((fact) => fact.title === title)).toMatchObject(expected);
});

// The dollars are shortened here to 2.7 Mn, where a tender writes the same sum in full as
// 27,00,000.
test.each<Case>([
  [
    'in euros',
    { contractAmount: 2_500_000, contractAmountInUsd: 2_700_000, currency: { currency: 'EUR' } },
    'GLOBAL_TENDERS_RESULTS',
    'Contract Amount',
    { value: 'EUR 25,00,000 (USD\u00a02.7\u00a0Mn)' },
  ],
  [
    'in rupees',
    { contractAmount: 1_234_567 },
    'TENDERS_RESULTS',
    'Contract Amount',
    { value: '₹ 12,34,567' },
  ],
  ['for a day', { contractPeriod: 1 }, 'TENDERS_RESULTS', 'Contract Period', { value: '1 Day' }],
])('a contract %s', (_, record, tenderMode, title, expected) => {
  const facts = resultHeadFacts(record, { tenderMode, page, now: NOW });
  expect(facts.find((fact) => fact.title === title)).toMatchObject(expected);
});

// 1000 views are told exactly, 1001 as "1000+". The 250 downloads in the first two rows stay out
// because those records list no documents.
test.each([
  [{ viewCount: 1, documentDownloadCount: 250 }, ['1 View']],
  [{ viewCount: 1000, documentDownloadCount: 250 }, ['1000 Views']],
  [
    { viewCount: 1001, documentDownloadCount: 251, documents: [{}] },
    ['1000+ Views', '250+ Downloaded'],
  ],
  [{ viewCount: 0 }, []],
])('%j is read as %j', (record, expected) => {
  expect(popularityOf(record).map(({ value, label }) => `${value} ${label}`)).toEqual(expected);
});

// 101 letters are cut to 100 and an ellipsis, so that title no longer tells all. A translation has
// the same effect even on a whole title.
test.each<[string, ListRecord, string, boolean]>([
  ['an authority', { purchaserName: 'Railway', tenderDescription: 'Pumps' }, 'Railway', false],
  ['a title alone', { aocDescription: '<p>Pumps</p>' }, 'Pumps', true],
  ['a long title', { workDescription: 'x'.repeat(101) }, `${'x'.repeat(100)}…`, false],
  [
    'a translated title',
    { tenderDescription: 'Bombas', translatedTenderDescription: 'Pumps' },
    'Bombas',
    false,
  ],
])('the title of a record with %s', (_, record, title, isAll) => {
  expect([titleOf(record), isToldByTitle(record)]).toEqual([title, isAll]);
});

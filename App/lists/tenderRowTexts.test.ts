/*
 * Checks the texts of a list row against records of several modes. Each case gives a record and
 * the texts it must lead to, with `today` fixed so that the days left don't depend on the clock.
 */
import type { ListRecord } from '../search/records';
import type { TenderMode } from '../search/tenderModes';
import { type TenderRowTexts, tenderRowTexts } from './tenderRowTexts';

/**
 * Midnight in local time, as `tenderRowTexts` expects the start of a day. Months count from 0, so
 * 4 is May.
 */
const today = new Date(2026, 4, 10).getTime();
/**
 * Five in the afternoon of that day, which shows that the hour doesn't change the count of days.
 * `Date` carries days over, so -3 gives 7 May.
 */
const inDays = (days: number) => new Date(2026, 4, 10 + days, 17).getTime();

// Amounts are cut, not rounded: 15,690,000 is 1.569 crore and shows as 1.5.
test.each<[string, TenderMode, ListRecord, Partial<TenderRowTexts>]>([
  [
    'an Indian tender',
    'ALL_TENDERS',
    {
      tenderDescription: 'Repair of the <mark>road</mark> to Pune',
      purchaserName: 'Public Works',
      location: { district: 'Pune', state: 'Maharashtra', country: { name: 'India' } },
      value: 15_690_000,
      bidDeadLine: inDays(8),
    },
    {
      title: 'Repair of the road to Pune',
      authority: 'Public Works',
      place: 'Pune, Maharashtra',
      amount: '₹ 1.5 Cr',
      date: '18 May 2026',
      dateNote: '8 days left',
      isClosingSoon: false,
    },
  ],
  [
    'a global tender',
    'GLOBAL_TENDERS',
    {
      tenderDescription: 'Fourniture de caméras',
      translatedTenderDescription: 'Supply of cameras',
      location: { district: 'Kaolack', state: 'Kaolack', country: { name: 'Senegal' } },
      value: 8_470_000,
      currency: { currency: 'XOF' },
    },
    { title: 'Supply of cameras', place: 'Kaolack, Senegal', amount: 'XOF 8.4 Mn' },
  ],
  [
    'a result',
    'TENDERS_RESULTS',
    { aocDescription: 'Beds', contractAmount: 250_000, value: 1, contractDate: inDays(-3) },
    { title: 'Beds', amount: '₹ 2.5 Lac', date: '07 May 2026', dateNote: 'Contract date' },
  ],
  [
    'a contract',
    'CONTRACTS',
    { workDescription: '<p>Masons</p>', contractorName: 'Khan', endDate: inDays(1) },
    { title: 'Masons', authority: 'Khan', dateNote: '1 day left', isClosingSoon: true },
  ],
  ['a last day', 'ALL_TENDERS', { bidDeadline: inDays(0) }, { dateNote: 'Closes today' }],
  [
    'a closed tender',
    'ALL_TENDERS',
    { bidDeadLine: inDays(-1) },
    { dateNote: 'Closed', isClosingSoon: false },
  ],
  [
    'an empty record',
    'ALL_TENDERS',
    {},
    { title: 'No description', place: '', amount: '', date: '', dateNote: '' },
  ],
])('the row of %s', (_, mode, record, expected) => {
  // Compares just the fields that a case names; the others may hold anything.
  expect(tenderRowTexts(record, mode, today)).toMatchObject(expected);
});

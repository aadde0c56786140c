/*
 * Checks the helpers that read ids, deadlines, texts and documents off a record, and the
 * comparison of values by structure. The deadline cases hand in a fixed `NOW` rather than read the
 * clock. Dates are built from local parts, as dayjs writes them in local time, so the expected
 * texts do not depend on the time zone.
 */
import { deepCompareEntities } from './deepCompareEntities';
import type { ListRecord } from './listRecords';
import {
  checkIfDocumentsAvailable,
  getBidAwardContractPeriodString,
  getCorrigendumString,
  getDateAndTimeString,
  getDateString,
  getEffectiveId,
  getLocationInfo,
  getPurchaserEmails,
  getSafeTextFromHtml,
  isExpired,
  isExpiringInDays,
} from './recordHelpers';

const ids = { tenderId: 'tender', bidAwardId: 'award', contractId: 'contract' };

// The rows with a `tenderEntity` carry all three ids, so a wrong pick would show. Without one the
// award id goes first, then the contract id, then the tender id.
test.each<[ListRecord, string | undefined]>([
  [{ ...ids, tenderEntity: 'TENDER_LISTING' }, 'tender'],
  [{ ...ids, tenderEntity: 'GLOBAL_TENDER' }, 'tender'],
  [{ ...ids, tenderEntity: 'TENDER_RESULT' }, 'award'],
  [{ ...ids, tenderEntity: 'GLOBAL_TENDER_RESULT' }, 'award'],
  [{ ...ids, tenderEntity: 'CONTRACT' }, 'contract'],
  [ids, 'award'],
  [{ tenderId: 'tender', contractId: 'contract' }, 'contract'],
  [{ tenderId: 'tender' }, 'tender'],
  [{}, undefined],
])('%j is known as %s', (record, id) => {
  expect(getEffectiveId(record)).toBe(id);
});

/**
 * Months count from 0, so this is 10 March 2026 at 18:00.
 */
const NOW = new Date(2026, 2, 10, 18).getTime();
/**
 * Deadlines fall at 9:00, so the one in 0 days is nine hours past at `NOW`. It must still count as
 * open, because ends of days are compared.
 */
const inDays = (days: number) => new Date(2026, 2, 10 + days, 9).getTime();

// Both ends of the span belong to it: with 7 days allowed, today and 17 March are inside and 18
// March is outside.
test.each([
  [-1, true, false, false],
  [0, false, true, true],
  [1, false, false, true],
  [7, false, false, true],
  [8, false, false, false],
])('a deadline in %i days', (days, expired, today, thisWeek) => {
  const record = { bidDeadLine: inDays(days) };
  expect(isExpired(record, NOW)).toBe(expired);
  expect(isExpiringInDays(record, 0, NOW)).toBe(today);
  expect(isExpiringInDays(record, 7, NOW)).toBe(thisWeek);
});

test('dates are written in words, and what is no date falls back', () => {
  const time = new Date(2026, 2, 5, 15, 7).getTime();
  expect(getDateString(time)).toBe('05 Mar 2026');
  expect(getDateAndTimeString(time)).toBe('05-Mar-2026 03:07 PM');
  expect([getDateString(undefined), getDateString('soon', 'Not known')]).toEqual([
    '-',
    'Not known',
  ]);
  expect(getDateAndTimeString('soon')).toBe('-');
});

// Only a period above 1 takes the plural, hence "0 Day".
test.each([
  [undefined, 'Not Specified'],
  [0, '0 Day'],
  [1, '1 Day'],
  [30, '30 Days'],
])('a contract period of %s reads "%s"', (contractPeriod, text) => {
  expect(getBidAwardContractPeriodString({ contractPeriod })).toBe(text);
});

test('missing fields have their stand-ins', () => {
  expect(getCorrigendumString(undefined)).toBe(': ');
  expect(getLocationInfo({ location: { district: 'Pune', state: '' } })).toEqual({ city: 'Pune' });
  expect(getPurchaserEmails({ contactPersonInfoDto: { emails: ['a@b.in'] } })).toEqual(['a@b.in']);
  expect(checkIfDocumentsAvailable({ documents: [{}] })).toBe(true);
  // A count of 0 is not missing, so it outweighs the one document in the list.
  expect(checkIfDocumentsAvailable({ documentCount: 0, documents: [{}] })).toBe(false);
});

// A tag needs a letter, "/" or "!" right after its "<". In "width < 3" a space follows, so the
// sign stays, and `&lt;` is left undecoded.
test('text keeps what stands between tags, and signs that are no tags', () => {
  expect(getSafeTextFromHtml('<p class="a">Pipes &lt; 5 mm,<br/> width < 3 and > 1</p>')).toBe(
    'Pipes &lt; 5 mm, width < 3 and > 1',
  );
});

// An undefined `b` still counts as a key, so one entry meets two. The array and the object with
// key 0 have the same entries but different prototypes. NaN does not equal itself under `===`, so
// it passes only through a check of its own.
test.each([
  [{ a: 1, b: { c: [1, 2] } }, { b: { c: [1, 2] }, a: 1 }, true],
  [{ a: 1 }, { a: 1, b: undefined }, false],
  [{ a: [1] }, { a: { 0: 1 } }, false],
  [new Date(5), new Date(5), true],
  [Number.NaN, Number.NaN, true],
  [null, {}, false],
])('%j compared with %j', (one, other, isEqual) => {
  expect(deepCompareEntities(one, other)).toBe(isEqual);
});

/*
 * Pins which address a tap on a record leads to, and how a detail page is written below its
 * authority. The first table runs through `getUrlInfo` with a fixed host, the second calls
 * `getTender` directly, which adds no host unless it gets one.
 */
import type { ListRecord } from '../records/listRecords';
import type { TenderMode } from '../tenderModes';
import { getUrlInfo, type UrlInfoType } from './recordAddresses';
import { getTender } from './webDetailAddresses';

const HOST = 'https://fe.test';
// Jest lifts this call above the constants and refuses outside names in the factory, so the host
// is written out again instead of using `HOST`.
jest.mock('../../core/getFeUrl', () => ({ getFeUrl: () => 'https://fe.test' }));

test.each<[UrlInfoType, TenderMode, ListRecord, string | undefined]>([
  [
    'AUTHORITY',
    'GLOBAL_TENDERS',
    { purchaserName: 'World Bank' },
    '/global-tenders/all-tenders/world-bank/active',
  ],
  ['AUTHORITY', 'ALL_TENDERS', {}, undefined],
  [
    'LOCATION',
    'ALL_TENDERS',
    { location: { district: 'Pune', state: 'Goa' } },
    '/goa-tenders/pune-city/active',
  ],
  ['LOCATION', 'GLOBAL_TENDERS', {}, '/global-tenders/all-tenders/active'],
  [
    'TENDER_DETAIL',
    'ALL_TENDERS',
    { internalTenderId: 'a/1?', tenderId: 'b' },
    '/tender/detail/a%2F1%3F',
  ],
  ['BID_AWARD_DETAIL', 'TENDERS_RESULTS', { bidAwardId: 'r' }, '/tender-results/detail/r'],
  ['BID_AWARD_DETAIL', 'TENDERS_RESULTS', { tenderId: 'b' }, undefined],
  ['STATE', 'ALL_TENDERS', { location: { state: 'Goa' } }, undefined],
])('%s in %s of %j leads to %s', (type, tenderMode, record, path) => {
  // A row without a path expects null itself, not an object with an empty `url`.
  expect(getUrlInfo(record, type, { tenderMode })).toEqual(path ? { url: HOST + path } : null);
});

// A result is found by `bidAwardId` alone, so the second row ends at the home page despite its
// authority and `tenderId`.
test.each<[Parameters<typeof getTender>[0], string]>([
  [{ tenderMode: 'ALL_TENDERS', tenderId: 'a' }, '/'],
  [{ tenderMode: 'TENDERS_RESULTS', authority: 'PWD', tenderId: 'a' }, '/'],
  [
    {
      tenderMode: 'TENDERS_RESULTS',
      authority: 'PWD',
      bidAwardId: 'r',
      keywords: ['road', 'bridge'],
    },
    '/tender-results/all-tenders/pwd/detail-r?keywords=road%2Cbridge',
  ],
])('the detail page of %j below its authority', (parts, path) => {
  expect(getTender(parts)).toBe(path);
});

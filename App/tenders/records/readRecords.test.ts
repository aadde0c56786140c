/*
 * Checks how `listRecord` brings what the server sent into the app's shape: places, ids, names,
 * kinds of contract, dates and currencies. The test of names also hands the result to `asSent` and
 * `filterChoicesOf`, which must give the server's spelling back. `toEqual` passes over keys that
 * are undefined, so an expected record lists only the fields that hold something.
 */
import { filterChoicesOf } from '../items/filterChoices';
import type { TenderEntityKey } from '../tenderModes';
import type { ListRecord } from './listRecords';
import { listRecord } from './readRecords';
import { asSent } from './recordHelpers';

test('own contracts name their places as every other record does', () => {
  const [pune, nashik] = [{ district: 'Pune' }, { district: 'Nashik' }];
  expect(listRecord({ location: [pune, nashik] })).toEqual({
    location: pune,
    secondaryLocations: [nashik],
  });
  // An empty list has no first place and no others, so `secondaryLocations` is not overwritten and
  // stays as sent.
  expect(listRecord({ location: [], secondaryLocations: [nashik] })).toEqual({
    secondaryLocations: [nashik],
  });
});

// `tenderId` stays in every row, since only the award and contract ids are ever taken away.
// Without a `tenderEntity` nothing tells which id is foreign, and all three stay.
test.each<[TenderEntityKey | undefined, ListRecord]>([
  ['TENDER_LISTING', { tenderId: 't' }],
  ['GLOBAL_TENDER', { tenderId: 't' }],
  ['GLOBAL_TENDER_RESULT', { tenderId: 't', bidAwardId: 'b' }],
  ['CONTRACT', { tenderId: 't', contractId: 'c' }],
  [undefined, { tenderId: 't', bidAwardId: 'b', contractId: 'c' }],
])('a %s is known by its own id, whichever others it names', (tenderEntity, ids) => {
  const record = { tenderId: 't', bidAwardId: 'b', contractId: 'c', tenderEntity };
  expect(listRecord(record)).toEqual({ ...ids, tenderEntity });
});

test('names are read without HTML codes, and sent as they came', () => {
  const place = (state: string) => ({ district: 'Jammu', state, country: { name: 'India' } });
  const sent = {
    purchaserName: 'Roads &amp; Buildings',
    location: place('Jammu &amp; Kashmir'),
    sectorNames: ['Nuts &amp; Bolts'],
  };
  // An id is no name, so its code must survive, while the line break in the display name shrinks
  // to a single space.
  const record = listRecord({
    tenderId: 't&amp;1',
    displayPurchaserName: 'R&amp;B\n Wing',
    ...sent,
  });
  expect(record).toMatchObject({
    tenderId: 't&amp;1',
    displayPurchaserName: 'R&B Wing',
    purchaserName: 'Roads & Buildings',
    location: place('Jammu & Kashmir'),
    sectorNames: ['Nuts & Bolts'],
  });
  // `asSent` lays `namesAsSent` over the record, which undoes the reading of the shared names.
  expect(asSent(record ?? {})).toMatchObject(sent);
  expect(filterChoicesOf(record ?? {})).toMatchObject({
    AUTHORITY: 'Roads &amp; Buildings',
    KEYWORD: ['Nuts &amp; Bolts'],
  });
});

// Case, a plural s and the u of LABOUR make no difference; a kind outside the three, such as
// Catering, passes unchanged.
test.each([
  ['MATERIAL', ['MATERIAL', 'Material', 'materials']],
  ['SERVICES', ['Services', 'SERVICE']],
  ['LABOUR', ['Labour', 'LABOR']],
  ['Catering', ['Catering']],
])('a contract for %s, however the server writes that', (kind, sent) => {
  for (const contractClassification of sent)
    expect(listRecord({ contractClassification })).toEqual({ contractClassification: kind });
});

// `getClosingDate` falls back with `??`, which would keep a 0. Only because the 0 is dropped can
// the 9 under the second name be found.
test('a date of 0 is none', () => {
  const record = listRecord({ tenderId: 't', bidDeadLine: 0, bidDeadline: 9, postingDate: 0 });
  expect(record).toEqual({ tenderId: 't', bidDeadline: 9 });
});

test('a currency may come as a text or as a record', () => {
  const both = [{ currency: 'USD' }, { currency: { currency: 'USD' } }];
  expect(both.map(listRecord)).toEqual(both);
});

import type { TenderEntityKey } from '../tenderModes';
import type { ListRecord } from './listRecords';
import { listRecord } from './readRecords';

test('own contracts name their places as every other record does', () => {
  const [pune, nashik] = [{ district: 'Pune' }, { district: 'Nashik' }];
  expect(listRecord({ location: [pune, nashik] })).toEqual({
    location: pune,
    secondaryLocations: [nashik],
  });
  expect(listRecord({ location: [], secondaryLocations: [nashik] })).toEqual({
    secondaryLocations: [nashik],
  });
});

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

test('a currency may come as a text or as a record', () => {
  const both = [{ currency: 'USD' }, { currency: { currency: 'USD' } }];
  expect(both.map(listRecord)).toEqual(both);
});

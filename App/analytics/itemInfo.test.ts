/*
 * Checks which facts of a list record reach an event in the various tender modes, and that the
 * outcome satisfies the catalogue's rule for a shared tender. The state is passed in explicitly,
 * so no store has to be set up.
 */
import MiscActions from '../core/MiscSlice';
import { rootReducer } from '../root/store';
import type { ListRecord } from '../tenders/records/listRecords';
import type { TenderMode } from '../tenders/tenderModes';
import { EVENTS_TYPES_DATA_SCHEMA } from './eventSchemas';
import { getItemInfo, getTenderInfo } from './itemInfo';

const started = rootReducer(undefined, { type: 'start' });
const DAY = Date.UTC(2026, 0, 31);

/**
 * Carries a tender, an award and a contract id at once, so a case shows which one its mode picks.
 * The fraction in 110000.4 shows the rounding to 110000.
 */
const record: ListRecord = {
  tenderId: 'T1',
  bidAwardId: 'B1',
  contractId: 'C1',
  value: 110000.4,
  contractAmount: 5000,
  purchaserName: 'Railways',
  sectorNames: ['Roads', 'Bridges'],
  location: { district: 'Pune', state: 'Maharashtra', country: { name: 'India' } },
  bidDeadLine: DAY,
  contractDate: DAY,
  endDate: DAY,
};

// The expected objects are partial: properties a case does not name are not compared.
test.each<[TenderMode, ListRecord, object]>([
  [
    'ALL_TENDERS',
    record,
    {
      'Tender id': 'T1',
      'Tender amount': 110000,
      'Tender emd': '',
      Authority: 'Railways',
      Sector: 'Roads,Bridges',
      Location: 'Pune, Maharashtra',
      'Opening date': '',
      'Closing date': new Date(DAY),
      'Sub screen': 'active',
    },
  ],
  ['GLOBAL_TENDERS', record, { 'Tender id': 'T1', Location: 'India' }],
  [
    'GLOBAL_TENDERS_RESULTS',
    record,
    { 'Award id': 'B1', 'Contract amount': 5000, Location: 'Pune, Maharashtra' },
  ],
  ['CONTRACTS', record, { 'Contract id': 'C1', Screen: 'listing', 'Work Requirements': '' }],
  [
    'MANAGE_CONTRACTS',
    { ...record, contractClassification: 'SERVICES' },
    { Screen: 'manage-listing', 'Work Requirements': 'service needed' },
  ],
])('a record in %s', (mode, item, expected) => {
  const info = getItemInfo(item, mode, started);
  expect(info).toMatchObject(expected);
  // getItemInfo supplies neither of these two properties; recordEvent adds them in the running
  // app, so they are filled in by hand here.
  const shared = EVENTS_TYPES_DATA_SCHEMA.TENDER_SHARED({
    ...info,
    'Business entity': 'a',
    Platform: 'a',
  });
  expect(shared.getErrors()).toBeNull();
});

test('the parts of an own contract, and a result as a tender', () => {
  // Entering the detail page turns 'manage-listing' into 'manage-detail'.
  const detail = rootReducer(started, MiscActions.enterPage('contract-detail'));
  expect(getTenderInfo(record, 'MANAGE_CONTRACTS', 'CALLED', detail)).toMatchObject({
    Screen: 'manage-detail',
    'Sub screen': 'CALLED',
  });
  // In a results mode the award id stands in the property 'Tender id', so B1 is expected and not
  // T1.
  expect(getTenderInfo(record, 'TENDERS_RESULTS', undefined, started)['Tender id']).toBe('B1');
});

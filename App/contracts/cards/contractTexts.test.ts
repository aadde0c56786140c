/*
 * Checks the card texts against a fixed day in May 2026, so the results don't depend on when the
 * tests run. Facts are flattened to single lines by read, which lets one string cover title,
 * value, aside and tone together.
 */
import type { Fact } from '../../lists/rows/cardTexts';
import type { ListRecord } from '../../tenders/records/listRecords';
import { contractTexts, ownContractTexts, ownStatus } from './contractTexts';

/**
 * Months count from 0, so 4 is May. This is midnight in local time, the start of the day.
 */
const today = new Date(2026, 4, 10).getTime();
/**
 * At 17:00, so day 10 is later on the same day as today, and day 9 lies before it.
 */
const onDay = (day: number) => new Date(2026, 4, day, 17).getTime();

/**
 * Non-breaking spaces become plain ones, so that the expected strings can be typed normally.
 */
const read = ({ title, value, aside = '', tone }: Fact) =>
  `${title}: ${value}${aside}${tone ? ` (${tone})` : ''}`.replaceAll('\u00a0', ' ');

const RECORD: ListRecord = {
  contractId: 'C1',
  contractorName: 'Khan Constructions',
  contractClassification: 'LABOUR',
  sectorNames: ['Painting', 'Roads', 'Bridges'],
  location: { district: 'Panaji', state: 'Goa' },
  secondaryLocations: [{}],
  startDate: onDay(1),
  endDate: onDay(10),
  contractAmount: 5_800_000,
  valueInUsd: 5000,
  viewCount: 1500,
  documentDownloadCount: 300,
  interestCount: 12,
};

test('the card of a contract', () => {
  const { chips, place, counts = [], facts } = contractTexts(RECORD, 'CONTRACTS', today);
  expect(chips).toEqual({
    type: { name: 'Labour' },
    names: ['Painting'],
    rest: 2,
    all: 'Painting, Roads, Bridges',
  });
  // The one secondary location is an empty record and still counts as one more place.
  expect(place).toBe('Panaji, Goa + 1');
  // Views and downloads are rounded down to a step, 1500 to 1000+ and 300 to 250+, while the
  // interests stay exact.
  expect(counts.map(({ value }) => value)).toEqual(['1000+', '250+', '12']);
  expect(facts.map(read)).toEqual([
    'Opening Date: 01 May 2026 (open)',
    'Closing Date: 10 May 2026 (open)',
    'Contract Amount: ₹ 58 Lac (USD 5 K)',
  ]);
});

test('a contract that is over, and that nobody has opened', () => {
  // Without sectors the classification gives no chips, and without visits the 12 interests give no
  // counts.
  const record = { endDate: onDay(9), interestCount: 12, contractClassification: 'LABOUR' };
  const { chips, counts, facts } = contractTexts(record, 'CONTRACTS', today);
  expect([chips, counts]).toEqual([undefined, []]);
  expect(facts.map(read)).toEqual([
    'Opening Date: -',
    'Closing Date: 09 May 2026',
    'Contract Amount: NA',
  ]);
});

// The last row is a name that plain objects inherit. It must be treated as an unknown status:
// shown as it came, without tone or permissions.
test.each([
  ['PUBLISHED', 'Live (open)', [true, true]],
  ['DRAFT', 'Draft (unfinished)', [true, false]],
  ['REJECTED', 'Rejected (alarming)', [false, false]],
  ['constructor', 'constructor', [false, false]],
])('an own contract that is %s', (workflowStatus, shown, allowed) => {
  // An amount of 0 reads as a dash here, whereas the missing amount in the test above reads NA.
  const record = { ...RECORD, contractAmount: 0, workflowStatus };
  const { state = [], facts } = ownContractTexts(record, today);
  expect(state.map(read)).toEqual([`Status: ${shown}`, 'Contract ID: C1']);
  expect(facts.map(read)).toContain('Contract Amount: -');
  const { canEdit = false, isOut = false } = ownStatus(record) ?? {};
  expect([canEdit, isOut]).toEqual(allowed);
});

/*
 * Checks the wording of cards without drawing them. Records go through tenderTexts or resultTexts,
 * and read flattens the outcome into a list of lines to compare with the expected one. Two smaller
 * tables check the type chip of chipsOf and the splitting of descriptions by highlightedPieces.
 */
import type { ListRecord } from '../../tenders/records/listRecords';
import type { TenderMode } from '../../tenders/tenderModes';
import { chipsOf } from './cardTexts';
import { highlightedPieces } from './highlights';
import { resultTexts } from './resultTexts';
import { tenderTexts } from './tenderTexts';

/**
 * Months count from zero, so this is 10 May 2026. Handing it to the writers keeps texts such as
 * Closing Soon independent of the real clock.
 */
const today = new Date(2026, 4, 10).getTime();
/**
 * Days outside the month roll over: inDays(-10) asks for day 0 of May, which is the 30 Apr 2026
 * expected below.
 */
const inDays = (days: number) => new Date(2026, 4, 10 + days, 17).getTime();

/** The lines of a card, as one would read them out. */
const read = (
  write: (record: ListRecord, mode: TenderMode, today: number) => ReturnType<typeof tenderTexts>,
  record: ListRecord,
  mode: TenderMode,
) => {
  const { strip, purchaser, isUpdated, chips, place, facts, description } = write(
    record,
    mode,
    today,
  );
  // Chips become one inner list, from which a missing type and a rest of 0 are dropped. An
  // estimate shows as a question mark, and non-breaking spaces become plain ones so that expected
  // lines can be typed. Lines that are undefined or empty fall out at the end, so a case lists
  // only what a card says.
  return [
    strip && [strip.text, strip.age].filter(Boolean).join(' | '),
    isUpdated ? `* ${purchaser}` : purchaser,
    chips && [chips.type?.name, ...chips.names, chips.rest && `+${chips.rest}`].filter(Boolean),
    place,
    ...facts.map(({ title, value, aside = '', estimate }) =>
      `${title}: ${value}${aside}${estimate ? ' ?' : ''}`.replaceAll('\u00a0', ' '),
    ),
    description,
  ].filter((line) => line !== undefined && line !== '');
};

// The first two cases hold the border of Closing Soon: 7 days ahead in the Indian list has it, 8
// days ahead in the global list does not. Amounts are cut, not rounded: 3,890,000 reads 3.8 Mn. A
// value of 0 reads Refer document when there are documents, and NA for the record with an empty
// list of them.
test.each<[string, TenderMode, ListRecord, unknown[]]>([
  [
    'an Indian tender',
    'ALL_TENDERS',
    {
      corrigendumInfo: { title: 'Date extended' },
      latestChangedTenderField: 'bidDeadline',
      displayPurchaserName: 'Public Works',
      typeOfContract: 'WORKS',
      procurementSource: 'NPROCURE',
      sectorNames: ['Roads', 'Civil Works'],
      location: { district: 'Pune', state: 'Maharashtra', country: { name: 'India' } },
      secondaryLocations: [{}, {}],
      value: 2_550_000,
      valueInUsd: 5000,
      bidDeadLine: inDays(7),
      tenderDescription: 'Road works',
    },
    [
      'Corrigendum: Date extended',
      'Public Works',
      ['Works', 'Nprocure', 'Roads', '+1'],
      'Pune, Maharashtra + 2',
      'Closing Soon: 17 May 2026',
      'Tender Amount: ₹ 25.5 Lac',
      'Road works',
    ],
  ],
  [
    'a tender in the currency that its dollars repeat',
    'GLOBAL_TENDERS',
    {
      location: { district: 'Austin', country: { name: 'USA' } },
      bidDeadline: inDays(8),
      estimatedBidDeadlineDatePresent: true,
      value: 3_890_000,
      valueInUsd: 3_890_000,
      currency: { currency: 'USD' },
      estimatedValuePresent: true,
      tenderDescription: 'Suministro',
      translatedTenderDescription: 'Supply',
    },
    ['USA', 'Closing Date: 18 May 2026 ?', 'Tender Amount: USD 3.8 Mn (USD 3.8 Mn) ?', 'Supply'],
  ],
  [
    'a cancelled tender with documents',
    'ALL_TENDERS',
    {
      typeOfContract: 'BARTER',
      workflowStatus: 'CANCELLED',
      bidDeadLine: inDays(3),
      documentCount: 3,
      value: 0,
    },
    [['BARTER'], 'NA', 'Closing Date: Cancelled', 'Tender Amount: Refer document'],
  ],
  [
    'an empty record',
    'ALL_TENDERS',
    { documents: [] },
    ['NA', 'Closing Date: NA', 'Tender Amount: NA'],
  ],
])('the card of %s', (_, mode, record, lines) => {
  expect(read(tenderTexts, record, mode)).toEqual(lines);
});

// Here too 3,456,789 is cut to 3.4 Mn. A stage that is not known reads Updated, and without a
// stage date its age is Today. Dollars follow an amount in euros but are not repeated after one in
// dollars, unlike in the tender case above. Dollars without an amount of their own, as in the
// second case, leave NA.
test.each<[string, TenderMode, ListRecord, unknown[]]>([
  [
    'a result that has changed',
    'GLOBAL_TENDERS_RESULTS',
    {
      bidAwardStage: 'AOC_DATE',
      bidAwardStageDate: inDays(-10),
      updatedFields: ['value'],
      purchaser: { purchaserName: 'City Council' },
      typeOfContract: 'GOODS',
      procurementSource: 'GEM',
      contractDate: inDays(-10),
      currency: 'EUR',
      value: 3_456_789,
      valueInUsd: 3_800_000,
      aocDescription: 'Beds',
    },
    [
      'Result Stage: AOC Available | 1 week ago',
      '* City Council',
      ['Goods', 'GEM'],
      'NA',
      'Contract Date: 30 Apr 2026',
      'Contract Amount: EUR 3.4 Mn (USD 3.8 Mn)',
      'Beds',
    ],
  ],
  [
    'a result with little to tell',
    'TENDERS_RESULTS',
    { typeOfContract: 'GOODS', bidAwardStage: 'NEW_STAGE', valueInUsd: 1 },
    ['Result Stage: Updated | Today', 'NA', 'Contract Date: -', 'Contract Amount: NA'],
  ],
  [
    'a result that tells its amount as its page does',
    'GLOBAL_TENDERS_RESULTS',
    { currency: 'EUR', contractAmount: 5000, contractAmountInUsd: 6000 },
    ['NA', 'Contract Date: -', 'Contract Amount: EUR 5 K (USD 6 K)'],
  ],
  [
    'a result in dollars',
    'GLOBAL_TENDERS_RESULTS',
    { currency: 'USD', value: 5000, valueInUsd: 5000 },
    ['NA', 'Contract Date: -', 'Contract Amount: USD 5 K'],
  ],
])('the card of %s', (_, mode, record, lines) => {
  expect(read(resultTexts, record, mode)).toEqual(lines);
});

// Plain objects inherit a member called constructor, so a lookup by key that did not keep to own
// keys would find a function there. The raw text must come back as the name, with no icon.
test.each([
  ['GOODS', 'Goods', 'GoodsProcurementType'],
  ['constructor', 'constructor', undefined],
])('the type %s', (typeOfContract, name, icon) => {
  // toEqual treats an undefined icon and a missing one alike.
  expect(chipsOf({ typeOfContract }).type).toEqual({ name, icon });
});

// Found words stand at odd places, as TenderDescriptionHighlighter expects, hence the empty
// strings around a mark that begins or ends the text. Entities are decoded once, so &amp;lt; gives
// &lt; and no bare sign. The result is limited to 300 characters, and the 400 line breaks at the
// start of one case do not count towards them.
test.each([
  ['Road works', ['Road works']],
  ['<p>Pipes &lt; 5 m</p><p>A&nbsp;&amp; B</p>', ['Pipes < 5 m A & B']],
  ['The <mark>road</mark>, <b>widened</b>', ['The ', 'road', ', widened']],
  ['<mark>road</mark> <mark>works</mark>', ['', 'road', ' ', 'works', '']],
  ['The <mark>state highway</mark> 4', ['The state highway 4']],
  [
    `\n \n&nbsp;${'\n'.repeat(400)}A&#8211;B&#039;s\n<mark>road</mark>\nworks`,
    ["A–B's ", 'road', ' works'],
  ],
  ['"&amp;lt;" is a code', ['"&lt;" is a code']],
  ['AT&T&region', ['AT&T&region']],
  ['x'.repeat(400), ['x'.repeat(300)]],
])('of %s only found words are marked', (text, pieces) => {
  expect(highlightedPieces(text)).toEqual(pieces);
});

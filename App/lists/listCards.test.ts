/*
 * Checks which cells of a list carry which cards, by writing the outcome of `listCards` and
 * `cardsBetweenLines` as one short text per case. Each case overrides part of the facts in
 * `indian`. The first table has one column, where `cardsBetweenLines` gives the cells back as they
 * are, so it tests the places themselves. The second has two columns and tests how cards move to
 * the edges of a line.
 */
import { cardsBetweenLines, type ListCard, type ListFacts, listCards } from './listCards';

/**
 * Leaves out 'saveFilter' and 'reward': each takes a place and shifts the cards after it, so a
 * case adds them through `with_`.
 */
const ALL: readonly ListCard[] = [
  'requestDemo',
  'longBanner',
  'materialQuotes',
  'reportMissing',
  'clearAll',
];

/**
 * With 20 rows the list runs past the last cell that may have cards, so its length limits nothing
 * until a case sets a smaller `rowCount`.
 */
const indian: ListFacts = {
  rowCount: 20,
  tenderMode: 'ALL_TENDERS',
  kind: 'active',
  isIndianUser: true,
  available: new Set(ALL),
};
const abroad: Partial<ListFacts> = { tenderMode: 'GLOBAL_TENDERS', isIndianUser: false };
/**
 * Only 'clearAll' is left here: the demo card needs an active list, and the others a user in
 * India.
 */
const saved: Partial<ListFacts> = { ...abroad, kind: 'saved' };
const with_ = (...more: ListCard[]) => ({ available: new Set([...ALL, ...more]) });

/** For example "2^materialQuotes": above the row of cell 2; "v" stands for below. */
const written = (facts: Partial<ListFacts>, columnCount = 1) => {
  const all = { ...indian, ...facts };
  return [...cardsBetweenLines(listCards(all), columnCount, all.rowCount)]
    .flatMap(([cell, { above, below }]) => [
      ...above.map((card) => `${cell}^${card}`),
      ...below.map((card) => `${cell}v${card}`),
    ])
    .join(' ');
};

// A card that takes a place moves later ones up. With 'saveFilter' at cell 3, cell 5 counts as
// place 6, where the long banner now belongs; that takes a place too, so cell 7 is place 9 and
// gets 'reportMissing'. A reward at cell 4 makes cell 5 place 6, so place 5 never comes and the
// long banner drops out. 'clearAll' survives the same jump, because it accepts a place that was
// skipped.
test.each<[string, Partial<ListFacts>, string]>([
  ['a full list', {}, '2^materialQuotes 5^longBanner 8^requestDemo 8vreportMissing'],
  [
    'a reward pushes the long banner out',
    with_('reward'),
    '2^materialQuotes 4vreward 8^requestDemo 8vreportMissing',
  ],
  ['a short list', { rowCount: 5 }, '2^materialQuotes 4vreportMissing'],
  [
    'a short list with changed filters',
    { rowCount: 5, ...with_('saveFilter') },
    '2^materialQuotes 3^saveFilter',
  ],
  [
    'a full list with changed filters',
    with_('saveFilter'),
    '2^materialQuotes 3^saveFilter 5^longBanner 7vreportMissing 8^requestDemo',
  ],
  [
    'contracts with changed filters',
    { tenderMode: 'CONTRACTS', ...with_('saveFilter') },
    '2^materialQuotes 5^longBanner 8^requestDemo',
  ],
  ['no rows', { rowCount: 0 }, ''],
  ['nothing to show', { available: new Set() }, ''],
  ['a user abroad', { ...abroad, ...with_('saveFilter', 'reward') }, '1^requestDemo'],
  [
    'results abroad, for a user in India',
    { tenderMode: 'GLOBAL_TENDERS_RESULTS' },
    '2^materialQuotes 5^longBanner 8^requestDemo',
  ],
  ['the archive', { kind: 'archived' }, '2^materialQuotes 5^longBanner 8vreportMissing'],
  ['1 followed record', { ...saved, rowCount: 1 }, '0vclearAll'],
  ['6 followed records', { ...saved, rowCount: 6 }, '5vclearAll'],
  ['10 followed records', { ...saved, rowCount: 10 }, '5vclearAll'],
  ['11 followed records', { ...saved, rowCount: 11 }, '5vclearAll 9vclearAll'],
  ['16 followed records', { ...saved, rowCount: 16 }, '5vclearAll 14vclearAll'],
  ['1,000 followed records', { ...saved, rowCount: 1000 }, '5vclearAll 14vclearAll'],
  [
    '8 followed records with a reward',
    { kind: 'saved', rowCount: 8, ...with_('reward') },
    '4vreward 5vclearAll',
  ],
  ['followed contracts', { ...saved, tenderMode: 'CONTRACTS' }, ''],
])('the cards of %s', (_, facts, expected) => {
  expect(written(facts)).toBe(expected);
});

// Cards above go to the first cell of their line, cards below to its last: 5^longBanner becomes
// 4^longBanner, and 8vreportMissing becomes 9vreportMissing. With 5 rows the last line holds cell
// 4 alone, so what stands below stays at 4.
test.each<[string, Partial<ListFacts>, string]>([
  ['a full list', {}, '2^materialQuotes 4^longBanner 8^requestDemo 9vreportMissing'],
  ['a last line with one row', { rowCount: 5 }, '2^materialQuotes 4vreportMissing'],
  ['1 followed record', { ...saved, rowCount: 1 }, '0vclearAll'],
])('between lines of two rows: %s', (_, facts, expected) => {
  expect(written(facts, 2)).toBe(expected);
});

/*
 * Checks how `readTyped` turns typed text into entries or a problem, mostly by a table of kind,
 * text, found items and expected entries.
 */
import { FiltersMap } from '../../tenders/filters/captureFilters';
import { type Entries, readTyped } from './captureEntries';

/**
 * The count tells an offered entry from a typed one: "road" comes back as the offered Road with
 * its 5, "painting" as a bare name.
 */
const named = (...names: readonly string[]): Entries => names.map((name) => ({ name, count: 5 }));
const almirah = named('Steel almirah');

test.each<[keyof typeof FiltersMap, string, Entries, Entries]>([
  ['KEYWORD', 'steel', almirah, [{ name: 'steel' }]],
  ['KEYWORD', 'STEEL almirah', almirah, almirah],
  [
    'KEYWORD',
    'civil work,  painting, , Painting, 10,000 litre tank,road, dam',
    named('Road'),
    [
      ...[{ name: 'civil work' }, { name: 'painting' }, { name: '10,000 litre tank' }],
      ...named('Road'),
    ],
  ],
  ['KEYWORD', 'roads, bridges', named('Roads, Bridges'), named('Roads, Bridges')],
  ['KEYWORD', 'Dam', almirah, []],
  ['AUTHORITY', 'rail', named('Railway Board'), named('Railway Board')],
])('in %s, "%s" stands for what was meant', (kind, text, items, entries) => {
  // Dam is picked in each row, so "road, dam" loses its second keyword and "Dam" alone gives {},
  // without an `entries` key.
  const offer = { picked: named('Dam'), items, isAnswer: true };
  expect(readTyped(FiltersMap[kind], text, offer)).toEqual(entries.length ? { entries } : {});
});

test('of several keywords none is taken while one is wrong', () => {
  const offer = { picked: [], items: [], isAnswer: true };
  expect(readTyped(FiltersMap.KEYWORD, 'road, ***', offer)).toEqual({
    problem: expect.stringMatching(/^Allows special characters/),
  });
});

/*
 * Checks the search and the layout of index sections against one small fixture.
 */
import { layOutSections, searchSections } from './countSections';

/**
 * DL and Tamil_Nadu differ from their shown text, so a match by name can be told from one by text.
 */
const SECTIONS = [
  { title: 'D', data: [{ name: 'DL', meta: 'Delhi' }] },
  {
    title: 'T',
    data: [
      { name: 'Tamil_Nadu', meta: 'Tamil Nadu' },
      { name: 'Telangana', meta: 'Telangana' },
    ],
  },
];

// " DEL " is trimmed and lowered to "del", which only "Delhi" holds.
test.each([
  ['', ['DL', 'Tamil_Nadu', 'Telangana']],
  [' DEL ', ['DL']],
  ['tamil nadu', ['Tamil_Nadu']],
  ['tamil_', ['Tamil_Nadu']],
  ['x', []],
])('a search for "%s" finds what is shown or named so', (query, names) => {
  const found = searchSections(SECTIONS, 'STATE', query);
  expect(found.flatMap(({ data }) => data.map(({ name }) => name))).toEqual(names);
  expect(found.every(({ data }) => data.length > 0)).toBe(true);
});

// Headings add 26 and entries 44.5: 0, 26, 70.5, 96.5, 141.
test('the place of every section is known before it is drawn', () => {
  const { rows, offsets, headings } = layOutSections(SECTIONS);
  expect(headings.map((row) => rows[row])).toEqual([{ heading: 'D' }, { heading: 'T' }]);
  expect(offsets).toEqual([0, 26, 70.5, 96.5, 141]);
});

/*
 * Checks the pure functions behind the rows of a search field: which items are offered, when a
 * request counts as failed, and how texts and tags are shown.
 */
import { hasFailed, markTyped, searchRows, tagText } from './searchRows';

const item = (searchString: string) => ({ searchString });
const A = item('a');
const B = item('b');
const ROAD = item('Road');
/**
 * Holds entries that must be dropped: an empty text, a null, and "road", which repeats "Road" but
 * for its case.
 */
const found = {
  suggestions: { '': [], road: [ROAD, item(''), null, item('road')] },
  currentSearchQuery: ' road',
  isFetchingSuggestions: false,
  preference: { searchWords: [item('A'), A, B] },
};
const nobody = { ...found, preference: {} };
const waiting = { ...found, isFetchingSuggestions: true };
/**
 * Reversing the stored words gives b, a, A; the last repeats a, so b and a remain.
 */
const recent = { items: [B, A], title: 'Recent Searches' };

test.each([
  [
    'suggestions, found by the trimmed text',
    found,
    ' road',
    { items: [ROAD], title: 'Suggestions' },
  ],
  [
    'suggestions without a title where nothing was searched before',
    nobody,
    ' road',
    { items: [ROAD], title: '' },
  ],
  ['the older answer while a new one is awaited', waiting, 'roads', { items: [ROAD] }],
  ['recent searches once that failed', found, 'roads', recent],
  ['recent searches for an emptied field', found, '', recent],
  ['nothing for a stranger', nobody, '', { items: [], title: '' }],
])('shows %s', (_name, login, asked, expected) => {
  // Matches only the fields that a case names, so the awaited answer's title isn't checked.
  expect(searchRows(login, asked)).toMatchObject(expected);
});

test('a text whose answer never came has failed', () => {
  expect(hasFailed(found, 'roads')).toBe(true);
  expect(hasFailed(waiting, 'roads')).toBe(false);
  expect(hasFailed(found, ' road')).toBe(false);
});

test('marks what was typed wherever it stands', () => {
  expect(markTyped('Border Roads', 'road')).toEqual({
    before: 'Border ',
    typed: 'Road',
    after: 's',
  });
  expect(markTyped('Bridges', 'road')).toEqual({ before: '', typed: 'Bridges', after: '' });
});

// "constructor" is inherited by plain objects, so it must not be found as a tag.
test.each([
  ['CITY', 'in City'],
  ['constructor', 'in -'],
  [undefined, 'in -'],
])('the tag %s reads "%s"', (searchTag, text) => {
  expect(tagText({ searchTag })).toBe(text);
});

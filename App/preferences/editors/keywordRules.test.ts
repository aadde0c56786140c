/*
 * Checks which typed keywords are refused while one is already followed, and how newestFirst
 * orders names after several changes are joined.
 */
import { joinChanges, pressChoice } from '../../ui/choices/tickRules';
import { keywordProblem, newestFirst, tidyKeyword } from './keywordRules';

// Sixty characters pass and 61 do not. Road Works passes because the duplicate check heeds case.
test.each([
  ['  ', /^Please enter/],
  ['dam!', /^Allows special/],
  ['...', /^Allows special/],
  ['-dam', /^Allows special/],
  ['barragé', /^Allows special/],
  ['x'.repeat(61), /^Maximum 60/],
  ['  road   works ', /^Duplicate/],
  ['Road Works', /^$/],
  ['(A & B) - c', /^$/],
  ['x'.repeat(60), /^$/],
])('"%s" is answered with %s', (typed, expected) => {
  expect(keywordProblem(tidyKeyword(typed), new Set(['road works']))).toMatch(expected);
});

test('the newest keyword comes first, also one that was there before, or of digits alone', () => {
  const stored = ['road', 'dam'];
  const removed = pressChoice(new Set(stored), 'dam');
  // As a key of a plain object, 2024 would come before canal regardless of when it was added.
  const added = joinChanges(removed, { add: ['canal', '2024'], remove: [] });
  expect(newestFirst(stored, added)).toEqual(['2024', 'canal', 'road']);
  const again = joinChanges(added, { add: ['dam'], remove: ['canal'] });
  expect(newestFirst(stored, again)).toEqual(['dam', '2024', 'road']);
});

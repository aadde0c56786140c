import { pressChoice } from '../../ui/choices/tickRules';
import { keywordProblem, newestFirst, tidyKeyword } from './keywordRules';
import { changedDraft, changeOfDraft } from './namesChange';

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

test('the newest keyword comes first, also one that was there before', () => {
  const stored = ['road', 'dam'];
  const removed = changedDraft({}, pressChoice(new Set(stored), 'dam'));
  const added = changedDraft(removed, { add: ['canal'], remove: [] });
  expect(newestFirst(stored, changeOfDraft(added))).toEqual(['canal', 'road']);
  const again = changedDraft(added, { add: ['dam'], remove: [] });
  expect(newestFirst(stored, changeOfDraft(again))).toEqual(['dam', 'canal', 'road']);
});

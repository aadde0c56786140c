/*
 * Checks that changes noted step by step can be made later on a list that has changed meanwhile.
 */
import { withWritten, writeChange } from './choiceTexts';

test.each([
  ['one that was added joins what is stored by then', ['A', 'A,B'], 'A,C', 'A,C,B'],
  ['one that was removed goes, and nothing else', ['A,B', 'A'], 'B,C', 'C'],
  ['one that was taken back stays away', ['', 'A', ''], 'C', 'C'],
  ['several steps count together', ['A,B', 'B', 'B,D', 'B,D,E'], 'A,B,C', 'B,C,D,E'],
])('of a list %s', (_, steps, stored, expected) => {
  // The first step is only the start; in the last row, the others remove A and add D and E.
  const written = steps.reduce<string | undefined>(
    (before, after, step) => (step ? writeChange(steps[step - 1] ?? '', after, before) : before),
    undefined,
  );
  expect(withWritten(stored, written ?? '')).toBe(expected);
});

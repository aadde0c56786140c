/*
 * Checks how many entries a list shows after each step: the first case adds 5, 10, 20, 40 and 80,
 * then stays at its limit of 100.
 */
import { growList } from './useGrowingList';

test.each([
  ['more at each step, up to a hundred', 3, 5, 100, [3, 8, 18, 38, 78, 158, 258, 358]],
  ['as many at each step', 2, 10, 10, [2, 12, 22]],
])('a list shows %s', (_, first, more, most, expected) => {
  const counts = [];
  for (let shown = { count: first, more }; counts.length < expected.length; ) {
    counts.push(shown.count);
    shown = growList(shown, most);
  }
  expect(counts).toEqual(expected);
});

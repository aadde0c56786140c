/*
 * Follows growList through eight states: the step doubles from 5 to 80, then stays at 100.
 */
import { growList } from './useGrowingList';

test('a list shows more at each step, up to a hundred', () => {
  const counts = [];
  for (let shown = { count: 3, more: 5 }; counts.length < 8; shown = growList(shown)) {
    counts.push(shown.count);
  }
  expect(counts).toEqual([3, 8, 18, 38, 78, 158, 258, 358]);
});

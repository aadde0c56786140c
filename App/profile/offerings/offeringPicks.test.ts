/*
 * Checks when a leftover search text holds up sending: not if it is blank or a find was picked,
 * but again once that pick is gone.
 */
import { searchProblem } from './offeringPicks';

const pump = { offeringId: '1', offeringName: 'Water Pumps' };
const search = { text: 'pump', state: 'done', found: [pump] };

test('a text that is left in the search stands for nothing that was not added', () => {
  expect(searchProblem(search, [pump])).toBeUndefined();
  expect(searchProblem({ ...search, text: ' ' }, [])).toBeUndefined();
  // It was taken away again.
  expect(searchProblem(search, [])).toMatch(/^Please add one of the offerings found/);
});

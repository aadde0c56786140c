/*
 * Feeds ranges with null ends, and choices that contain a null, through two readers, that of saved
 * filters and that of list replies, and expects the same values from both.
 */
import { tenderListReply } from '../lists/pageShapes';
import { savedFilters } from './savedFilter';

test.each([
  [
    [null, '500000'],
    ['', '500000'],
  ],
  [
    [100000, null],
    ['100000', ''],
  ],
  [[null, null], []],
  [null, undefined],
])('the range %j of a filter is read as %j', (range, values) => {
  const filter = { VALUE: range, CATEGORY: [null, 'Roads'] };
  const read = { VALUE: values, CATEGORY: ['Roads'] };
  const saved = savedFilters({ savedFilters: { Mine: { filter } } });
  expect(saved?.savedFilters?.Mine?.filter).toEqual(read);
  expect(tenderListReply({ filter })?.filter).toEqual(read);
});

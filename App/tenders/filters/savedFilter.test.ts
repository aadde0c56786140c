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
])('the range %j of a saved filter is read as %j', (range, values) => {
  const filter = { VALUE: range, CATEGORY: [null, 'Roads'] };
  const read = savedFilters({ savedFilters: { Mine: { filter } } });
  expect(read?.savedFilters?.Mine?.filter).toEqual({ VALUE: values, CATEGORY: ['Roads'] });
});

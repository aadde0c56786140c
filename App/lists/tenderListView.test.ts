/*
 * Checks how the state of a list becomes what its screen shows. The first two tables lay a few
 * changed flags over one resting status and pass the result to `tenderListView` or `countView`, so
 * a case names just what sets it apart. The later tests build a store state for `listStatus` and
 * plain records for `eachRowOnce`.
 */
import type { ListKind } from '../core/Constants';
import { INITIAL_STATE } from '../tenders/slice/tendersState';
import {
  countView,
  eachRowOnce,
  type ListStatus,
  listStatus,
  tenderListView,
} from './tenderListView';

/**
 * A list at ease: rows are there, nothing is on its way, nothing failed, and more can be fetched.
 */
const resting: ListStatus = {
  hasRows: true,
  isFetching: false,
  isFetchingNext: false,
  hasArrived: true,
  isLast: false,
  error: '',
  isNextFailed: false,
};
const noRows = { hasRows: false };
/**
 * The view of rows at their end. `toEqual` compares whole views, so a case must spread this and
 * change what differs.
 */
const rows = { show: 'rows', isReloading: false, notice: '', footer: 'none', canFetchNext: false };

test.each<[string, Partial<ListStatus>, object]>([
  ['the first request', { ...noRows, hasArrived: false, isFetching: true }, { show: 'loading' }],
  ['a search without results', noRows, { show: 'empty' }],
  ['a failure without rows', { ...noRows, error: 'Busy' }, { show: 'failed', message: 'Busy' }],
  [
    'a list that nobody fetched',
    { ...noRows, hasArrived: false },
    { show: 'failed', message: 'The list could not be loaded.' },
  ],
  ['rows with more to come', {}, { ...rows, canFetchNext: true }],
  ['the last rows', { isLast: true }, rows],
  ['a further page on its way', { isFetchingNext: true }, { ...rows, footer: 'loading' }],
  ['a failed further page', { error: 'Busy', isNextFailed: true }, { ...rows, footer: 'failed' }],
  ['a new search over old rows', { isFetching: true }, { ...rows, isReloading: true }],
  ['a failed search over old rows', { error: 'Busy' }, { ...rows, notice: 'Busy' }],
])('%s', (_, status, expected) => {
  expect(tenderListView({ ...resting, ...status })).toEqual(expected);
});

// A running fetch outranks an error: the third case has both, and its count is still `leaving`.
test.each<[string, Partial<ListStatus>, string]>([
  ['an empty result', noRows, 'shown'],
  ['a failed further page', { error: 'Busy', isNextFailed: true }, 'shown'],
  ['a new search over old rows', { isFetching: true, error: 'Busy' }, 'leaving'],
  ['a search after an empty result', { ...noRows, isFetching: true }, 'none'],
  ['a failed search', { error: 'Busy' }, 'none'],
  ['a list that never came', { ...noRows, hasArrived: false }, 'none'],
])('the count of %s', (_, status, expected) => {
  expect(countView({ ...resting, ...status })).toBe(expected);
});

test.each<[ListKind, number, boolean]>([
  ['active', 1, true],
  ['saved', 2, true],
  // Some of the rows may be followed no more.
  ['saved', 1, false],
  ['saved', 0, true],
])(
  'two %s rows of two, the last %d of them with this page: all are there %s',
  (kind, numberOfElements, isLast) => {
    // With two rows to a page, a page that brought fewer than two must be the second, whose number
    // is 1 as pages count from 0.
    const number = numberOfElements < 2 ? 1 : 0;
    const tenders = {
      ...INITIAL_STATE,
      tenders: { ALL_TENDERS: { [kind]: [{ tenderId: 'a' }, { tenderId: 'b' }] } },
      data: { ALL_TENDERS: { [kind]: { number, numberOfElements, totalElements: 2 } } },
    };
    const list = { tenderMode: 'ALL_TENDERS', tenderType: kind } as const;
    expect(listStatus({ tenders }, list).isLast).toBe(isLast);
  },
);

test('a record that arrived twice shows once, where it stood first', () => {
  const [a, b] = [{ tenderId: 'a' }, { tenderId: 'b' }];
  // Records without an id are their own keys, so the two empty ones both stay: a, b and these two
  // make 4 of the 5.
  expect(eachRowOnce([a, b, { tenderId: 'a' }, {}, {}])).toHaveLength(4);
  expect(eachRowOnce([a, b, { ...a }]).map((row) => row.tenderId)).toEqual(['a', 'b']);
});

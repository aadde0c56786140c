/*
 * Checks the arithmetic on saved filters with plain values: what a list adds to a filter, how an
 * edit is carried over to a filter that has changed meanwhile, how values are counted and when a
 * name is taken. The last test goes through the reducer instead, taking values from a real list
 * state and putting the remainder back with narrowedList.
 */
import { tendersActions } from '../../tenders/slice/tendersActions';
import { reducer } from '../../tenders/slice/tendersSlice';
import { INITIAL_STATE } from '../../tenders/slice/tendersState';
import { narrowedList } from './narrowedList';
import {
  extended,
  filterCount,
  listValues,
  nameProblem,
  newValues,
  type Values,
  withEdit,
  withoutValue,
} from './savedValues';

/**
 * The sort left out here has to equal DEFAULT_SORT, which the functions read as no choice of sort.
 */
const values = (filter: Values['filter'], sort = 'RELEVANCE:DESC'): Values => ({ filter, sort });

// The columns are the list's values, the saved filter, what is new, and the filter extended by it.
// In the third case the equal VALUE range yields an empty list, which extended reads as nothing to
// replace, so 500 stays.
test.each<[string, Values, Values, Values, Values]>([
  [
    'a further keyword goes before the saved one',
    values({ KEYWORD: ['road', 'dam'] }),
    values({ KEYWORD: ['road'] }),
    values({ KEYWORD: ['dam'] }),
    values({ KEYWORD: ['dam', 'road'] }),
  ],
  [
    'another range replaces the saved one',
    values({ VALUE: ['500', '900'] }),
    values({ VALUE: ['500', '800'] }),
    values({ VALUE: ['500', '900'] }),
    values({ VALUE: ['500', '900'] }),
  ],
  [
    'the same range and sort add nothing and stay',
    values({ VALUE: ['500', ''], EMD: [] }, 'VALUE:ASC'),
    values({ VALUE: ['500', ''], EMD: ['', '7'], MFA: ['UN'] }, 'VALUE:ASC'),
    values({ VALUE: [], EMD: [] }),
    values({ VALUE: ['500', ''], EMD: ['', '7'], MFA: ['UN'] }, 'VALUE:ASC'),
  ],
  [
    'the usual sort leaves the saved one, another replaces it',
    values({}, 'VALUE:DESC'),
    values({}, 'VALUE:ASC'),
    values({}, 'VALUE:DESC'),
    values({}, 'VALUE:DESC'),
  ],
])('extending a filter: %s', (_, applied, saved, added, result) => {
  // The third column is both the expected gain and the input of the next step, so a mistake in one
  // function doesn't hide one in the other.
  expect(newValues(applied, saved)).toEqual(added);
  expect(extended(saved, added)).toEqual(result);
});

// The columns are what the user saw, what they made of it, what the filter holds by now, and the
// merged result. For KEYWORD, dam was taken away and canal added, so dam, bridge, IT, it becomes
// canal, bridge, IT, it; road isn't brought back, as the user only left it alone.
test.each<[string, Values, Values, Values, Values]>([
  [
    'of names, only those that the user added or took away',
    values({ KEYWORD: ['road', 'dam'], MFA: ['UN'] }),
    values({ KEYWORD: ['canal', 'road'], MFA: [] }),
    values({ KEYWORD: ['dam', 'bridge', 'IT', 'it'], COUNTRY: ['Nepal'], MFA: ['UN', 'IMF'] }),
    values({
      KEYWORD: ['canal', 'bridge', 'IT', 'it'],
      COUNTRY: ['Nepal'],
      MFA: ['IMF'],
    }),
  ],
  [
    'another range and sort as a whole',
    values({ VALUE: ['500', '800'], EMD: ['1', '2'] }),
    values({ VALUE: ['500', '900'], EMD: ['1', '2'] }, 'VALUE:DESC'),
    values({ VALUE: ['1', '2'], EMD: ['', '7'] }, 'VALUE:ASC'),
    values({ VALUE: ['500', '900'], EMD: ['', '7'] }, 'VALUE:DESC'),
  ],
  [
    'a range and sort that were taken away, unless others have replaced them',
    values({ VALUE: ['500', '800'], EMD: ['1', '2'] }, 'VALUE:ASC'),
    values({ VALUE: [], EMD: [] }),
    values({ VALUE: ['500', '800'], EMD: ['1', '7'] }, 'VALUE:DESC'),
    values({ VALUE: [], EMD: ['1', '7'] }, 'VALUE:DESC'),
  ],
])('an edit changes %s', (_, seen, made, held, result) => {
  expect(withEdit(held, { seen, made })).toEqual(result);
  // If nobody else has changed the filter, the merge must give exactly what the user made.
  expect(withEdit(seen, { seen, made })).toEqual(made);
});

test('values are counted, both ends of a range and a chosen sort among them', () => {
  // One keyword and two ends of a range make 3; the usual sort adds nothing.
  expect(filterCount(values({ KEYWORD: ['road'], BID_DEADLINE: ['1', '2'] }))).toBe(3);
  expect(filterCount(values({ KEYWORD: [] }, 'VALUE:ASC'))).toBe(1);
});

test('a name is taken whatever its capitals, except by the filter that has it', () => {
  const taken = { 'Roads in Goa': {}, constructor: {} };
  // The message repeats the name as typed, so its leading space shows up as a double one.
  expect(nameProblem(' roads in goa', taken)).toBe(
    'Filter with name  roads in goa already exists. Please choose a different name',
  );
  expect(nameProblem('roads', taken)).toBe('');
  expect(nameProblem('ROADS IN GOA', taken, 'Roads in Goa')).toBe('');
});

test('what is taken from the values of a list goes from the list, and the saved filter with it', () => {
  const list = [
    tendersActions.warmFilters(),
    tendersActions.addFilterValues('KEYWORD', ['road', 'dam']),
    tendersActions.addFilterValue('TYPE_OF_CONTRACT', 'GOODS'),
    tendersActions.updateFilterValueAndErrors(
      'VALUE',
      { first: 5, second: '' },
      {},
      {
        selectedMode: 'RANGE',
        firstUnit: 'Lac',
      },
    ),
    tendersActions.setFilterValue('sort', 'VALUE:ASC'),
    tendersActions.applyFilters(false, 'id'),
  ].reduce(reducer, INITIAL_STATE);
  const before = listValues(list);
  // Removals are applied one after another, starting from the same untouched values at every call.
  const without = (...gone: [key: string, value: string][]) =>
    narrowedList(
      list,
      gone.reduce((left, [key, value]) => withoutValue(left, key, value), before),
    );

  // One value is enough to clear the whole VALUE range, while road stays because a list of names
  // loses only the value given.
  const some = without(['KEYWORD', 'dam'], ['VALUE', '500000']);
  expect(some.filterId).toBeNull();
  expect(listValues(some)).toEqual({
    sort: 'VALUE:ASC',
    filter: { ...before.filter, KEYWORD: ['road'], VALUE: [] },
  });
  expect(listValues(without(['sort', 'VALUE:ASC'])).sort).toBe('RELEVANCE:DESC');
});

/*
 * Checks which plus signs of an answer survive: with "A + B" asked for, "A+++B" keeps only the
 * middle one, since both texts are compared position by position.
 */
import { splitValues } from '../../../core/valueList';
import { echoedFilters } from './echoedFilters';

test.each([
  ['road+works', 'road works', 'road works'],
  ['C++', 'C++', 'C++'],
  ['R+D', 'r+d', 'R+D'],
  ['R D', 'R+D', 'R+D'],
  ['A+++B', 'A + B', 'A + B'],
  ['Vasco+da+Gama', 'Vasco Da Gama', 'Vasco da Gama'],
  ['C+++Java', undefined, 'C++ Java'],
])('an answer with %s to a search for %s names %s', (answered, asked, expected) => {
  const question = asked === undefined ? null : { KEYWORD: ['road', asked] };
  const { KEYWORD = '' } = echoedFilters({ KEYWORD: ['a|b', answered] }, question) ?? {};
  // The value with a "|" must come back whole from the joined text.
  expect(splitValues(KEYWORD)).toEqual(['a|b', expected]);
});

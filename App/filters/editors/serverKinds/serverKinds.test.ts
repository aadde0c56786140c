/*
 * Checks the rules behind the editors in this folder without drawing them: how ticks of a group
 * and its items move together, which cities are offered, and which keywords are refused.
 */
import { withChange } from '../../../ui/choices/tickRules';
import { cityChoices, getCities } from './cities';
import { keywordProblem } from './keywordRule';
import { groupsOf, pressItem, pressWhole } from './nestedTicks';

const WEST = { name: 'West', subItems: ['Goa', 'Gujarat'] };

// pressWhole takes no item, so its rows pass an empty text.
test.each([
  ['the last item ticks its group', ['Goa'], pressItem, 'Gujarat', ['Goa', 'Gujarat', 'West']],
  ['another item stands alone', [], pressItem, 'Goa', ['Goa']],
  ['an item takes its group with it', ['Goa', 'Gujarat', 'West'], pressItem, 'Goa', ['Gujarat']],
  ['a group ticks all that lies in it', ['Goa'], pressWhole, '', ['Goa', 'West', 'Gujarat']],
  ['a group empties as a whole', ['West', 'Goa', 'Gujarat', 'Bihar'], pressWhole, '', ['Bihar']],
])('%s', (_, before, press, item, after) => {
  const chosen = new Set(before);
  // Spread into an array, so the order counts too: Goa, ticked before, stays ahead of the added
  // West and Gujarat.
  expect([...withChange(chosen, press(chosen, WEST, item))]).toEqual(after);
});

test('groups come as the server nests them', () => {
  const unProcessedValue = { West: { Goa: {}, Gujarat: {} }, Islands: null };
  // A group whose content isn't a record is kept, with no items.
  expect(groupsOf({ unProcessedValue })).toEqual([WEST, { name: 'Islands', subItems: [] }]);
});

test('cities are those of the chosen states, what is chosen first', () => {
  const stateCitiesMap = { Goa: ['Panaji', 'Margao'], Kerala: ['Kochi'] };
  const zones = (...names: string[]) => ({
    ZONE_LOCATION: {
      data: { stateCitiesMap },
      value: names,
      unProcessedValue: { West: {} },
    },
  });
  expect(getCities({})).toEqual([]);
  // West is a group, not a state, so it is left out; with no state remaining, the cities of all
  // states are offered.
  expect(getCities(zones('West'))).toEqual(['Panaji', 'Margao', 'Kochi']);
  // "constructor" is found on every plain object by inheritance. Only own keys count, so it adds
  // no cities.
  expect(getCities(zones('Kerala', 'constructor'))).toEqual(['Kochi']);
  // The query is trimmed and its case ignored. Surat doesn't match, but is listed because it is
  // chosen, and only once.
  const choices = cityChoices(new Set(['Surat']), ['Panaji', 'Surat', 'Margao'], ' PAN ');
  expect(choices).toEqual([{ name: 'Surat' }, { name: 'Panaji' }]);
});

test.each([
  ['', ''],
  ['road (NH-4), km 5', ''],
  ['a'.repeat(60), ''],
  ['a'.repeat(61), 'Keyword cannot be greater than 60 characters'],
  ['--', expect.stringMatching(/^Allows special characters/)],
  ['50%', expect.stringMatching(/^Allows special characters/)],
])('of the keyword "%s" is said: %s', (text, problem) => {
  expect(keywordProblem(text)).toEqual(problem);
});

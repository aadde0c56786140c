/*
 * Checks that a state gets the same filter value from either index.
 */
import { filtersOfEntry } from './tenderIndexes';

test.each([
  [{ name: 'GOA', meta: 'Goa' }, 'Goa'],
  [{ name: 'JAMMU_AND_KASHMIR', meta: 'J & K' }, 'Jammu And Kashmir'],
  [{ name: 'Tamil Nadu' }, 'Tamil Nadu'],
])('the state %j is looked for as %s, by itself and beside a city', (state, name) => {
  // The constant's name serves as the filter key.
  const LOCATION_STRING = name;
  expect(filtersOfEntry('STATE', state)).toEqual({ LOCATION_STRING });
  // A city adds DISTRICT_LOCATION, hence the partial match.
  expect(filtersOfEntry('CITY', { name: 'Leh', meta: state.name })).toMatchObject({
    LOCATION_STRING,
  });
});

/*
 * Checks how the two kinds of page choose from the same names: a portal and three sectors make
 * four, of which a tender's page shows two.
 */
import { resultPageChips, tenderPageChips } from './cardTexts';

const sectorNames = ['Roads', 'Bridges', 'Civil Works'];

test("a tender's page shortens its chips, a result's shows all, but no portal alone", () => {
  const record = { procurementSource: 'GEM', sectorNames };
  const { names, rest, all } = tenderPageChips(record);
  expect({ names: names.length, rest }).toEqual({ names: 2, rest: 2 });
  expect(all).toMatch(/Roads, Bridges, Civil Works$/);
  expect(resultPageChips(record)).toMatchObject({ rest: 0 });
  expect(resultPageChips(record).names).toHaveLength(4);
  expect(resultPageChips({ procurementSource: 'GEM' }).names).toEqual([]);
  const unknown = { typeOfContract: 'BARTER', procurementSource: 'BAZAAR' };
  // Both unknown codes drop out. `toEqual` overlooks the `type` that is present but undefined.
  expect(resultPageChips({ ...unknown, sectorNames: ['Roads'] })).toEqual({
    names: ['Roads'],
    rest: 0,
  });
});

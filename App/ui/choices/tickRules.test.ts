/*
 * Pins down how a tap changes the chosen names of a check list, and which ticks follow from them.
 * A press returns only a change, so a helper applies it to the same names and spreads the result
 * into an array, which makes the order of the names count too.
 */
import {
  pressChoice,
  pressGroup,
  pressSubItem,
  tickOf,
  tickOfGroup,
  tickOfSubItem,
  withChange,
} from './tickRules';

const WORKS = { name: 'Works', subItems: ['Roads', 'Bridges', 'Dams'] };
const LONE = { name: 'Health', subItems: ['Medicines'] };

/**
 * pressGroup fits the type of pressSubItem because it takes fewer parameters; the item passed to
 * it is ignored.
 */
const after = (chosen: string[], press: typeof pressSubItem, group = WORKS, item = '') => [
  ...withChange(new Set(chosen), press(new Set(chosen), group, item)),
];

// In the fourth case "Works" stands for all three items. The change adds Roads, Bridges and Dams
// and removes Works and Dams; removal comes last, so x, Roads and Bridges remain.
test.each([
  ['one of several is chosen alone', [], WORKS, 'Roads', ['Roads']],
  ['the last one turns into the group', ['Roads', 'Dams', 'x'], WORKS, 'Bridges', ['x', 'Works']],
  ['an only one turns into the group at once', [], LONE, 'Medicines', ['Health']],
  ['one that goes leaves the others', ['Works', 'x'], WORKS, 'Dams', ['x', 'Roads', 'Bridges']],
  ['one that is chosen alone goes alone', ['Roads', 'Dams'], WORKS, 'Dams', ['Roads']],
])('%s', (_, chosen, group, item, expected) => {
  expect(after(chosen, pressSubItem, group, item)).toEqual(expected);
});

test('a group is chosen as a whole, and emptied when anything of it is chosen', () => {
  expect(after(['x'], pressGroup)).toEqual(['x', 'Works']);
  expect(after(['Works', 'x'], pressGroup)).toEqual(['x']);
  expect(after(['Roads', 'x'], pressGroup)).toEqual(['x']);
});

test('a chosen group ticks what lies in it; a chosen part marks its group', () => {
  const whole = new Set(['Works']);
  const part = new Set(['Roads']);
  expect([tickOfGroup(whole, WORKS), tickOfSubItem(whole, WORKS, 'Dams')]).toEqual(['on', 'on']);
  expect([tickOfGroup(part, WORKS), tickOfSubItem(part, WORKS, 'Dams')]).toEqual(['some', 'off']);
});

test('names are compared without regard to capitals, and kept as they were chosen', () => {
  const chosen = new Set(['SAS NAGAR']);
  expect(tickOf(chosen, 'SAS Nagar')).toBe('on');
  // The change has to carry the stored spelling, since withChange deletes by exact match: removing
  // "SAS Nagar" would leave "SAS NAGAR" chosen.
  expect(pressChoice(chosen, 'SAS Nagar')).toEqual({ add: [], remove: ['SAS NAGAR'] });
  expect(tickOf(chosen, 'SAS')).toBe('off');
});

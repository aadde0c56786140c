/*
 * Checks which fields of a form `withNewest` replaces with newer stored values and which it sends
 * as they were, including the tax number and its details, which must stay together.
 */
import { withNewest } from './unchangedFields';

const INFO = { name: 'Asha', companyName: 'Rao', businessTypes: ['Works'] };

// Each row gives the payload, what is stored now on top of `INFO`, the typed fields and what is
// sent. With 'Meera' stored since, an untouched 'Asha' becomes 'Meera', but a typed 'Zoya' stays.
test.each([
  ['saved meanwhile', { name: 'Asha' }, { name: 'Meera' }, [], { name: 'Meera' }],
  ['typed here too', { name: 'Zoya' }, { name: 'Meera' }, ['name'], { name: 'Zoya' }],
  [
    'a list',
    { businessTypes: ['Works'] },
    { businessTypes: ['Goods'] },
    [],
    { businessTypes: ['Goods'] },
  ],
  [
    'emptied here',
    { companyName: '' },
    { companyName: 'Iyer' },
    ['companyName'],
    { companyName: '' },
  ],
  ['empty before', { city: '' }, { city: 'Pune' }, [], { city: 'Pune' }],
  ['on its way and got no answer', { name: 'Meera' }, {}, [], { name: 'Meera' }],
  ['not sent', { flowAction: null }, { name: 'Meera' }, [], { flowAction: null }],
])('a field that was %s', (_, payload, now, typed, sent) => {
  expect(withNewest(payload, { ...INFO, ...now }, { info: INFO, typed })).toEqual(sent);
});

test('a registration goes with its number', () => {
  const info = { gstNumber: 'OLD', gstInfo: { gstNumber: 'OLD' } };
  const now = { gstNumber: 'NEW', gstInfo: { gstNumber: 'NEW' } };
  // Only the number counts as typed, yet `gstInfo` keeps its old value with it.
  expect(withNewest(info, now, { info, typed: ['gstNumber'] })).toEqual(info);
  expect(withNewest(info, now, { info, typed: [] })).toEqual(now);
});

import { withNewest } from './unchangedFields';

const OPENED = { name: 'Asha', companyName: 'Rao', businessTypes: ['Works'] };

test.each([
  ['saved meanwhile', { name: 'Asha' }, { name: 'Meera' }, { name: 'Meera' }],
  ['changed here too', { name: 'Zoya' }, { name: 'Meera' }, { name: 'Zoya' }],
  [
    'a list',
    { businessTypes: ['Works'] },
    { businessTypes: ['Goods'] },
    { businessTypes: ['Goods'] },
  ],
  ['emptied here', { companyName: '' }, { companyName: 'Iyer' }, { companyName: '' }],
  ['empty before', { city: '' }, { city: 'Pune' }, { city: 'Pune' }],
  ['not sent', { flowAction: null }, { name: 'Meera' }, { flowAction: null }],
])('a field that was %s', (_, payload, now, sent) => {
  expect(withNewest(payload, { info: OPENED }, { ...OPENED, ...now })).toEqual(sent);
});

test('what was typed is sent, also where it takes back a save that was on its way', () => {
  const info = { name: 'Asha', city: 'Pune', gstNumber: 'OLD', gstInfo: { gstNumber: 'OLD' } };
  const now = { name: 'Meera', city: 'Goa', gstNumber: 'NEW', gstInfo: { gstNumber: 'NEW' } };
  const typed = ['name', 'gstNumber'];
  expect(withNewest(info, { info, typed }, now)).toEqual({ ...info, city: 'Goa' });
});

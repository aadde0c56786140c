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
  expect(withNewest(payload, OPENED, { ...OPENED, ...now })).toEqual(sent);
});

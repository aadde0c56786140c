import { listRecord } from './readRecords';

test('own contracts name their places as every other record does', () => {
  const [pune, nashik] = [{ district: 'Pune' }, { district: 'Nashik' }];
  expect(listRecord({ location: [pune, nashik] })).toEqual({
    location: pune,
    secondaryLocations: [nashik],
  });
  expect(listRecord({ location: [], secondaryLocations: [nashik] })).toEqual({
    secondaryLocations: [nashik],
  });
});

test('a currency may come as a text or as a record', () => {
  const both = [{ currency: 'USD' }, { currency: { currency: 'USD' } }];
  expect(both.map(listRecord)).toEqual(both);
});

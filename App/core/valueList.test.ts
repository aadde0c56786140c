import { joinValues, splitValues } from './valueList';

test('values are split as they were joined, whatever they hold', () => {
  const values = ['a b', 'C++|Java', '100%', '%7C', '%257C', '%%2B', '%2|', '', '%E0%A4%A'];
  expect(splitValues(joinValues(values))).toEqual(values);
  expect(joinValues(values)).not.toContain('+');
});

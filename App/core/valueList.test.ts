/*
 * Checks that joining and splitting are each other's reverse, even for values full of separators
 * and half-finished escapes, and that text written by others is still read well.
 */
import { joinValues, splitValues } from './valueList';

test('values are split as they were joined, whatever they hold', () => {
  const values = [
    'a b',
    'C++|Java',
    '100%',
    '%7C',
    '%257C',
    '%%2B',
    '%2|',
    '',
    '%E0%A4%A',
    '100%AB',
    '%20',
  ];
  expect(splitValues(joinValues(values))).toEqual(values);
  // A bare plus inside joined text could come back as a blank.
  expect(joinValues(values)).not.toContain('+');
});

test.each([
  ['road+works|C++|C+++Java|+91+98', ['road works', 'C++', 'C++ Java', '+91 98']],
  // Old links hold their values encoded twice.
  ['road%20works|Jal%C3%B3', ['road works', 'Jaló']],
  ['50% cotton', ['50% cotton']],
])('%s, as others write it, holds %j', (text, values) => {
  expect(splitValues(text)).toEqual(values);
});

/*
 * Runs rules of both helpers against values they must accept and values they must refuse. The
 * filtered leftovers are compared with an empty list, so a failure names the very values that were
 * judged wrongly.
 */
import { DocumentValidationHelper, ValidationHelper } from './contractRequirements';

// Numbers are judged in their shortest form: 1000.50 becomes 1000.5, 05 becomes 5, 1e3 becomes
// 1000, and a quantity of 1.0 passes as 1. Hexadecimal 0x10 is no decimal and is refused.
test.each<[keyof typeof ValidationHelper, readonly unknown[], readonly unknown[]]>([
  [
    'contractAmount',
    [1000, '1000.55', '1000.50', ' 250 ', '05', '1e3'],
    [0.99, 0, -5, '1,000', ''],
  ],
  ['rate', ['12.34'], ['12.345', '0x10', undefined]],
  ['quantity', [0, '12', '1.0'], ['1.5', '-1', 'ten', '']],
  ['brand', ['', undefined, 'XYZ'], []],
  ['workDescription', ['<p>a</p>'], ['<p><br></p>', '<p> </p>', undefined]],
])('the %s of a contract', (field, good, bad) => {
  const passes = (value: unknown) => ValidationHelper[field].isValid(value as string);
  expect(good.filter((value) => !passes(value))).toEqual([]);
  expect(bad.filter(passes)).toEqual([]);
});

// A leading plus is refused even before an otherwise valid number. The email of 50,000 letters
// would also show up a pattern that backtracks too much.
test.each<[keyof typeof DocumentValidationHelper, readonly string[], readonly string[]]>([
  [
    'contactNumber',
    ['9800000001', '09800000001'],
    ['+919800000001', '+6591234567', '5800000001', '98000 00001'],
  ],
  ['contactEmail', ['a.b@c.in'], ['a@b', 'a@b.in ', 'a'.repeat(50_000)]],
  ['gstNumber', ['27ABCDE1234F1Z5'], ['27ABCDE1234F1Z', '27ABCDE1234F1Z55', '']],
])('the %s of its owner', (field, good, bad) => {
  const passes = (value: string) => DocumentValidationHelper[field].isValid(value);
  expect(good.filter((value) => !passes(value))).toEqual([]);
  expect(bad.filter(passes)).toEqual([]);
});

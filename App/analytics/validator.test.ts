/*
 * Pins down what the validator accepts, first for single types, then for maps, errors, defaults
 * and results built by hand. A rule without Required lets empty values through, which is why '' is
 * among the accepted in every row of the table but the first.
 */
import validator, { type Descriptor } from './validator';

const { Construct, Schema, ValidationHelpers, Required } = validator;
const ISO = 'YYYY-MM-DDTHH:mm:ss.sssZ';

// Number looks for digits alone, so '007' passes and '1.5' fails; String refuses just such texts,
// so '2024' fails and '2024a' passes. A date must lie after time 0. The URL with 50,000 repeats
// would hang a pattern that backtracks without bound.
test.each<[string, Descriptor, readonly unknown[], readonly unknown[]]>([
  ['Required', Required(), [0, false, 'a'], ['', undefined, null, []]],
  ['Number', validator.Number(), ['', undefined, '007', 0, 42], ['12a', '1.5', 1.5, '-4', true]],
  ['String', validator.String(), ['', 'A123', '2024a'], ['2024', 7, false]],
  [
    'String of a few',
    validator.String({ options: { enums: ['ASC', 'DESC'] } }),
    ['', 'ASC'],
    ['asc', 'ASC '],
  ],
  ['Boolean', validator.Boolean(), [true, false, ''], ['true', 0]],
  ['Date', validator.Date(), ['', 1, '2024-01-31', new Date(5)], [0, -1, 'soon', Number.NaN, {}]],
  [
    'URL',
    validator.URL(),
    ['', 'example.com', 'https://www.my-site.co.in:80/a?b=c', 'http://example.com'],
    ['https://Example.com', 'example', 'ftp://example.com', 'a..com', `${'a-'.repeat(50_000)}!`],
  ],
  ['Any', validator.Any(), ['', 0, {}], []],
  ['nothing', { types: [], options: {} }, ['', 'a'], []],
])('%s', (_name, descriptor, accepted, refused) => {
  const isValid = (value: unknown) => Construct(descriptor)(value).isValid();
  // Comparing the leftovers with an empty list makes a failure print the wrong values themselves.
  expect(accepted.filter((value) => !isValid(value))).toEqual([]);
  expect(refused.filter(isValid)).toEqual([]);
});

test('a map keeps what its schema names, with defaults of the moment and dates as texts', () => {
  let count = 1;
  const rule = Schema({
    day: validator.Date({ options: { format: ISO } }),
    count: validator.Number({ options: { default: () => count } }),
    order: validator.String({ options: { default: 'ASC' } }),
    note: validator.String(),
  });
  // The rule was built while this was 1, so the 2 in the result proves that the default is asked
  // at the test.
  count = 2;
  const result = rule({ day: 1706725800000, order: 'DESC', secret: 'x' });
  expect([result.isValid(), result.getErrors()]).toEqual([true, null]);
  // Entries are compared because toEqual on plain maps overlooks undefined keys and the order.
  expect(Object.entries(result.getValue())).toEqual([
    ['day', '2024-01-31T18:30:00.000Z'],
    ['count', 2],
    ['order', 'DESC'],
    ['note', undefined],
  ]);
});

test('errors are told by key and type', () => {
  const rule = Schema({
    name: validator.String(Required()),
    day: validator.Date({ options: { format: ISO } }),
  });
  const result = rule({ day: 0 });
  expect(result.isValid()).toBe(false);
  expect(result.getErrors()).toEqual({
    name: { Required: true, String: true },
    day: { Date: true },
  });
  // The day stays 0, since only a date that passes is turned into text.
  expect(result.getValue()).toEqual({ name: undefined, day: 0 });
  // Nothing was given, so nothing is missing.
  expect(rule({}).isValid()).toBe(true);
});

test('a failing default says whose it is', () => {
  const broken = () => {
    throw new Error('no store');
  };
  // The map given below must hold something: for an empty one the rule returns before it asks for
  // defaults.
  const rule = Schema({ count: validator.Number({ options: { default: broken } }) });
  expect(() => rule({ other: 1 })).toThrow('Error(count): "no store"');
});

test('screens build results of their own', () => {
  expect(ValidationHelpers('a').isValid()).toBe(true);
  // The third argument alone decides validity, so a result can be refused without any errors to
  // tell.
  const refused = ValidationHelpers('a', null, true);
  expect([refused.isValid(), refused.getErrors()]).toEqual([false, null]);
});

/*
 * Tests the shapes through two nested records, a team that holds persons, so that one call passes
 * through records, lists, maps and single values. A value that fits must come back as the same
 * object, and one that doesn't as a mended copy with the meaningless parts left out. The input
 * itself must stay as it was.
 */
import {
  choices,
  flag,
  id,
  listOf,
  mapTo,
  number,
  numberOrText,
  oneOf,
  recordOf,
  text,
  words,
} from './shapes';

const person = recordOf({ id, name: text, age: number, isMember: flag, roles: listOf(text) });
const team = recordOf({
  people: listOf(person),
  notes: mapTo(text),
  picks: mapTo(listOf(text), { colours: choices, typed: words }),
  size: numberOrText,
  kind: oneOf(['HOME', 'AWAY']),
});

test('what has its shape comes back as the same object, unknown fields included', () => {
  // Parsed from text because JSON.parse makes "__proto__" an ordinary own key, while an object
  // literal would set the prototype.
  const whole = JSON.parse(
    '{"people":[{"id":"1","age":3,"__proto__":{"x":1},"more":null}],"notes":{"a":""},"size":"2"}',
  );
  expect(team(whole)).toBe(whole);
});

// Each row holds a name, the input and what is left of it. An age of ' ' is dropped, not read as
// 0, though Number(' ') is 0. 'cook' is wrapped twice, since `people` and `roles` are both lists.
// `ends` keeps both '5's because only `colours` and `typed` have a stricter shape.
test.each([
  ['null', { people: null, kind: null }, {}],
  ['numbers for texts', { people: [{ id: 7, name: 0 }] }, { people: [{ id: '7', name: '0' }] }],
  [
    'texts for numbers',
    { people: [{ age: '41.5' }, { age: ' ' }] },
    { people: [{ age: 41.5 }, {}] },
  ],
  [
    'what is no number',
    { people: [{ age: Number.POSITIVE_INFINITY }, { age: 'old' }] },
    { people: [{}, {}] },
  ],
  ['an empty id', { people: [{ id: '', name: '' }] }, { people: [{ name: '' }] }],
  ['records for texts', { people: [{ name: {}, isMember: 'yes' }] }, { people: [{}] }],
  ['holes in a list', { people: [null, {}, 'Ann', [{}]] }, { people: [{}] }],
  ['one value for a list', { people: { roles: 'cook' } }, { people: [{ roles: ['cook'] }] }],
  [
    'a choice that was stored twice',
    { picks: { colours: ['Red', 'blue', 'RED'], typed: ['IT', 'IT', 'it'], ends: ['5', '5'] } },
    { picks: { colours: ['Red', 'blue'], typed: ['IT', 'it'], ends: ['5', '5'] } },
  ],
  ['a text for a list of records', { people: 'all' }, {}],
  ['a list for a map', { notes: ['a'], size: [], kind: 'ABROAD' }, {}],
  ['a map with other values', { notes: { a: 1, b: null, c: [] } }, { notes: { a: '1' } }],
])('%s: mended or left out', (_, value, expected) => {
  const before = structuredClone(value);
  // Strict equality tells a missing field from one that is undefined, so a dropped field must
  // really be gone.
  expect(team(value)).toStrictEqual(expected);
  expect(value).toStrictEqual(before);
});

test.each([null, undefined, 'text', 5, [{}]])('%j is no record', (value) => {
  expect(team(value)).toBeUndefined();
});

test('a key that would reach the prototype stays an ordinary key', () => {
  // The null size forces a copy of the record, and a plain assignment of "__proto__" during that
  // copy would make `kind` readable by inheritance.
  const read = team(JSON.parse('{"size":null,"__proto__":{"kind":"HOME"}}'));
  expect(read?.kind).toBeUndefined();
  expect(Object.keys(read ?? {})).toEqual(['__proto__']);
});

/*
 * Runs the field checks over texts they must take and texts they must refuse, then times them on
 * very long input. One shared body serves every row of the first table, so another rule needs only
 * another row.
 */
import * as crashReporting from '../../platform/services/crashReporting';
import { isValidMobileNumber, optional, refinements } from './formRefinements';

const { name, companyName, email, mobile, globalMobile, gst } = refinements;

// Blanks count towards the limit: `a`, 39 blanks and `b` make 41 characters, so the name is
// refused although it would shrink to `a b`.
test.each([
  [
    'name',
    name,
    ['A.. B.  Rao', '  Asha ', 'a'.repeat(40)],
    ['', ' ', 'Asha2', `a${' '.repeat(39)}b`],
  ],
  [
    'company name',
    companyName,
    ['BHEL', 'A & B', '3M;India', 'a'.repeat(80)],
    ['', ' & ', '12345', '(India) Ltd', `${'a'.repeat(80)} `],
  ],
  ['e-mail', email, [' a@b.in ', 'a@shop.com.in'], ['', 'a@b.c', 'a..b@c.in']],
  ['mobile', mobile, ['9876543210', ' 6876543210 '], ['', '5876543210', '+919876543210']],
  ['GST', gst, ['27AAPFU0939F1ZV', ' 27aapfu0939f1zv'], ['', '38AAPFU0939F1ZV', '27AAPFU0939F1Z']],
  ['Indian number', globalMobile('+91'), ['9876543210'], ['', '987', '98765432101', '0876543210']],
  ['Emirati number', globalMobile('+971'), ['501234567'], ['9876543210']],
  ['number of no country', globalMobile(undefined), [], ['9876543210']],
  ['optional', optional(email), ['', 'a@b.in'], [' ', 'a@b']],
])('%s', (_, accepts, accepted, refused) => {
  // Filtering keeps the offending texts, so a failure prints them.
  expect(accepted.filter((text) => !accepts(text))).toEqual([]);
  expect(refused.filter(accepts)).toEqual([]);
});

test('a number that cannot be read is refused and leaves a trace', () => {
  const addBreadcrumb = jest.spyOn(crashReporting, 'addBreadcrumb');
  // Eight digits pass the minimum of 4, so the error arises inside the `try` and comes back as
  // false.
  expect(isValidMobileNumber('98765432', '-2')).toBe(false);
  expect(addBreadcrumb).toHaveBeenCalledWith('Phone Utils Crash', {
    error: expect.any(Error),
    countryCode: '-2',
  });
});

test.each([
  ['letters', 'a'.repeat(200_000)],
  ['dots', `${'a.'.repeat(100_000)}1`],
  ['blanks', `a${' '.repeat(200_000)}1`],
  ['a long domain', `a@${'a-'.repeat(100_000)}!`],
])('%s without end are refused at once', (_, text) => {
  const start = performance.now();
  // Name and company name stop at their length limit before a pattern runs; the other three match
  // the whole trimmed text.
  for (const accepts of [name, companyName, email, mobile, gst]) expect(accepts(text)).toBe(false);
  expect(performance.now() - start).toBeLessThan(500);
});

/*
 * Checks the pure functions behind the company form and the registration form: what counts as a
 * problem, what a form starts with, what is sent, and what a registry answer may fill in. No
 * component is mounted. Stored info goes through `companyValues` into form values, a case changes
 * a few of them, and the outcome is compared. The company cases build on one stored company and
 * never change it; they spread it into new objects.
 */
import {
  type CompanyValues,
  companyFields,
  companyPayload,
  companyProblems,
  companyValues,
  withRegistration,
} from './companyFields';
import { registrationFields, registrationProblems } from './registrationFields';

const GST = '27ABCDE1234F1Z5';
const INFO = {
  companyName: 'Asha Roads',
  businessTypes: ['DEALER'],
  operatingCountries: ['FRANCE'],
  gstInfo: { gstNumber: GST, companyName: 'Asha' },
};
const VALUES = companyValues(INFO);
const AT_HOME = companyFields(true);

test.each<[string, Partial<CompanyValues>, readonly string[]]>([
  ['as it was stored', {}, []],
  ['without what it had', { companyName: '', businessTypes: '' }, ['companyName', 'businessTypes']],
  ['without an optional number', { gstNumber: '' }, []],
  ['with half a number', { gstNumber: '27AB' }, ['gstNumber']],
  ['with a number for a name', { companyName: '1234' }, ['companyName']],
])('an overview %s', (_, changed, wrong) => {
  // The keys are compared as a list, so the order in which problems are reported counts too:
  // company name before business types.
  const problems = companyProblems(INFO, AT_HOME)({ ...VALUES, ...changed });
  expect(Object.keys(problems)).toEqual(wrong);
});

// Only a missing year falls back to 2000. One stored as an empty string stays empty.
test.each([
  [{}, '2000'],
  [{ yearOfEstablishment: '' }, ''],
  [{ yearOfEstablishment: '1998' }, '1998'],
])('the year of %j is "%s"', (info, year) => {
  expect(companyValues(info).yearOfEstablishment).toBe(year);
});

test('a registration is saved with its own number only', () => {
  const sent = (gstNumber: string, found?: object) =>
    companyPayload(INFO, { ...VALUES, gstNumber }, true, found).gstInfo;
  const other = '29ABCDE1234F1Z5';
  // `toBe` asks for the very object that was stored, so a number typed in small letters still
  // counts as the stored one and its details aren't rebuilt.
  expect(sent(GST.toLowerCase())).toBe(INFO.gstInfo);
  expect(sent(other)).toBeUndefined();
  expect(sent(other, { gstNumber: other })).toEqual({ gstNumber: other });
  expect(sent('')).toBeUndefined();
});

test('what a form does not show is saved as it was', () => {
  expect(companyPayload(INFO, VALUES, true)).toMatchObject({ operatingCountries: ['FRANCE'] });
  const abroad = companyPayload({ ...INFO, companyType: 'LLP' }, VALUES, false);
  expect(abroad).toMatchObject({ companyType: 'LLP', operatingLocations: [] });
  expect(abroad.gstNumber).toBeUndefined();
});

test('the registry fills in what the user left alone', () => {
  const found = { companyName: 'Found', companyType: 'Partnership' };
  const typed = { ...VALUES, companyName: 'Typed meanwhile', operatingLocations: 'Goa' };
  // The name was changed after the baseline and the location already holds Goa, so of the answer
  // only the company type is left to fill in.
  expect(withRegistration(VALUES, typed, found, 'Goa')).toEqual({
    companyType: 'Partnership',
  });
  expect(withRegistration(VALUES, VALUES, {}, 'Goa')).toEqual({
    operatingLocations: 'Goa',
  });
});

test.each([
  ['at home', {}, undefined, ['email', 'companyName']],
  ['abroad', {}, { abbreviation: 'FR' }, ['companyName', 'email']],
  ['abroad, signed in by e-mail', { email: 'a@b.fr' }, { abbreviation: 'FR' }, ['companyName']],
])('an empty registration %s', (_, account, network, missing) => {
  // With all three values empty, the name is still not reported: no known name is passed, which
  // makes it optional.
  const problems = registrationProblems(registrationFields(account, network));
  expect(Object.keys(problems({ companyName: '', name: '', email: '' }))).toEqual(missing);
});

test.each([
  ['', undefined],
  ['Asha2', 'Enter a name'],
  ['a'.repeat(41), 'Enter at most 40 characters'],
])('of the name "%s" a registration says %p', (name, problem) => {
  expect(registrationProblems(['name'])({ companyName: '', email: '', name }).name).toBe(problem);
});

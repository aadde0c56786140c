/*
 * Checks the pure functions behind the profile page: the percentage filled in, the emptiness of
 * the overview, and the rows and titles made from account data. No store or screen is involved;
 * tables of cases feed plain objects in and compare what is displayed. The year is fixed at 2024,
 * so ages don't shift with the calendar.
 */
import type { AppUserInfo } from '../../accounts/accountTypes';
import { getPercentage } from './completion';
import { contactTitle, ownContactRows } from './contactRows';
import { isOverviewEmpty, overviewRows } from './overviewRows';

/**
 * Holds exactly the fields that getPercentage counts. A field added there has to be added here as
 * well, or the full profile no longer reaches 100.
 */
const FULL: AppUserInfo = {
  companyName: 'A',
  gstInfo: { gstNumber: 'G' },
  businessTypes: [],
  turnover: 'T',
  operatingLocations: [],
  website: 'W',
  yearOfEstablishment: '2000',
  name: 'N',
  mobile: '9',
  designation: 'D',
  email: 'E',
};

test('each of the eleven fields counts the same, an empty list included', () => {
  const names = Object.entries(FULL);
  // Keeps the first count fields of FULL and drops the rest, so 3 of 11 gives 27.27, rounded to
  // 27, and 6 of 11 gives 54.55, rounded to 55.
  const filled = (count: number) => getPercentage(Object.fromEntries(names.slice(0, count)));
  expect(names.map((_, index) => filled(index))).toEqual([
    0, 9, 18, 27, 36, 45, 55, 64, 73, 82, 91,
  ]);
  expect(filled(11)).toBe(100);
});

test.each<[string, AppUserInfo, boolean]>([
  ['nothing', {}, true],
  ['a person', { name: 'Asha', email: 'a@b.in', businessTypes: [] }, true],
  ['a website', { website: 'a.in' }, false],
  ['countries that were asked for', { operatingCountries: [] }, false],
])('an overview of %s', (_, info, isEmpty) => {
  expect(isOverviewEmpty(info)).toBe(isEmpty);
});

const TABLES = {
  businessTypes: [{ name: 'DEALER', displayName: 'Dealer' }],
  states: [{ name: 'Goa', displayName: 'Goa' }],
  countries: [{ name: 'FRANCE', displayName: 'France' }],
};
/**
 * Gives undefined when the row is absent, which differs from a row that reads '-'.
 */
const valueIn = (label: string, info: AppUserInfo, isIndianUser = true, tables = TABLES) =>
  overviewRows(info, isIndianUser, tables, 2024).find((row) => row.label === label)?.value;

// Codes that the table lacks vanish and duplicates stay. 'constructor' guards against finding a
// property that every object inherits. Cases without a fourth entry are for an Indian user.
test.each<[string, AppUserInfo, string | undefined, boolean?]>([
  ['Year of Establishment', { yearOfEstablishment: '2022' }, '2022 - (2) Years'],
  ['Year of Establishment', { yearOfEstablishment: '2023' }, '2023'],
  ['Business Type', { businessTypes: ['DEALER', 'GONE', 'DEALER'] }, 'Dealer, Dealer'],
  ['Business Type', { businessTypes: ['GONE'] }, '-'],
  ['Turnover', { turnover: 'constructor' }, '-'],
  ['Turnover', { turnover: 'UPTO_50_LACS' }, 'Below 50 Lacs'],
  ['Operating Countries', { operatingCountries: ['FRANCE'] }, 'France', false],
  ['Operating Countries', { operatingCountries: ['FRANCE'] }, undefined],
  ['GST Number', FULL, undefined, false],
])('%s of %j reads %s', (label, info, value, isIndianUser = true) => {
  expect(valueIn(label, info, isIndianUser)).toBe(value);
});

test('names are spelled from their codes until their list has come', () => {
  const tables = { ...TABLES, businessTypes: [] };
  expect(valueIn('Business Type', { businessTypes: ['DEALER'] }, true, tables)).toBe('Dealer');
});

test.each<[string, AppUserInfo, string | undefined]>([
  ['a number', { mobile: '98' }, '98'],
  ['none', {}, '-'],
  ['an address and no number', { loginEmail: 'a@b.in', mobile: 'null' }, undefined],
  ['an address and a number', { loginEmail: 'a@b.in', mobile: '98' }, '98'],
])('who signs in with %s', (_, info, number) => {
  // The row disappears for an e-mail login whose number is the word 'null', but reads '-' when
  // neither is known.
  const row = ownContactRows(info).find(({ label }) => label === 'Contact Number');
  expect(row?.value).toBe(number);
});

test('a contact is named by what is known of it', () => {
  expect(contactTitle({ designation: 'Manager', name: 'Ravi', mobile: '98' })).toBe(
    'Manager. Ravi - 98',
  );
  expect(contactTitle({ name: 'Ravi' })).toBe('Ravi');
});

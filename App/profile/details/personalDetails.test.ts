import { validate } from '../../ui/form/fieldConfig';
import { type DetailsMode, formConfig } from './formConfig';
import { cleaned, type PersonalDetails, personalDetails } from './personalDetails';

const KNOWN: PersonalDetails = {
  mobile: '98',
  email: 'a@b.in',
  name: 'Asha',
  companyName: 'Asha Roads',
  city: '',
};

const NOTHING: PersonalDetails = { mobile: '', email: '', name: '', companyName: '', city: '' };

const configOf = (mode: DetailsMode, known = NOTHING) =>
  formConfig({ mode, known, form: { current: null }, showLocations: () => {} });

test.each([
  ['the account has a number', { mobile: '98' }, '97', '98'],
  ['the sign-in was by e-mail', {}, 'a@b.in', ''],
  ['only the sign-in knows the number', {}, '97', '97'],
])('the number when %s', (_, account, signInName, mobile) => {
  expect(personalDetails(account, signInName).mobile).toBe(mobile);
});

test('what is known cannot be emptied', () => {
  const messageOf = (field: keyof PersonalDetails, known: PersonalDetails) =>
    validate(configOf('profile', known)[field], ' ');
  expect(messageOf('companyName', KNOWN)).toBe('Please add company name');
  expect(messageOf('name', KNOWN)).toBe('Please add profile name');
});

test.each<[keyof PersonalDetails, string, boolean, DetailsMode?]>([
  ['name', ` ${'a'.repeat(20)}  ${'b'.repeat(19)} `, true],
  ['name', 'a'.repeat(41), false],
  ['name', '', true],
  ['companyName', 'a'.repeat(81), false],
  ['email', ' a@b.in ', true],
  ['email', 'a@b', false],
  ['city', '', true],
  ['city', '', false, 'profileIncomplete'],
])('the %s "%s" passes: %s', (field, value, passes, mode = 'registration') => {
  expect(validate(configOf(mode)[field], value) === '').toBe(passes);
});

test('texts are saved without the blanks around and between', () => {
  expect(cleaned({ ...KNOWN, name: ' Asha   Rao ', email: ' a@b.in ' })).toMatchObject({
    name: 'Asha Rao',
    email: 'a@b.in',
  });
});

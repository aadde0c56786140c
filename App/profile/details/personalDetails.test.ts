import { validate } from '../../ui/form/fieldConfig';
import { type DetailsMode, formConfig } from './formConfig';
import { cleaned, emptiedField, type PersonalDetails, personalDetails } from './personalDetails';

const KNOWN: PersonalDetails = {
  mobile: '98',
  email: 'a@b.in',
  name: 'Asha',
  companyName: 'Asha Roads',
  city: '',
};

test.each([
  ['the account has a number', { mobile: '98' }, '97', '98'],
  ['the sign-in was by e-mail', {}, 'a@b.in', ''],
  ['only the sign-in knows the number', {}, '97', '97'],
])('the number when %s', (_, account, signInName, mobile) => {
  expect(personalDetails(account, signInName).mobile).toBe(mobile);
});

test('what is known cannot be emptied; one message at a time', () => {
  expect(emptiedField(KNOWN, { ...KNOWN, name: ' ', companyName: '' })).toBe(
    'Please add company name',
  );
  expect(emptiedField({ ...KNOWN, name: '' }, { ...KNOWN, name: '' })).toBeUndefined();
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
  const config = formConfig({ mode, form: { current: null }, showLocations: () => {} })[field];
  expect(validate(config, value) === '').toBe(passes);
});

test('texts are saved without the blanks around and between', () => {
  expect(cleaned({ ...KNOWN, name: ' Asha   Rao ', email: ' a@b.in ' })).toMatchObject({
    name: 'Asha Rao',
    email: 'a@b.in',
  });
});

/*
 * Checks the rules of the personal details form without rendering it: how the stored account and
 * the sign-in name give the first values, which message a typed text gets, and what a save makes
 * of the blanks.
 */
import {
  cleaned,
  type DetailsMode,
  detailProblems,
  type PersonalDetails,
  personalDetails,
} from './personalDetails';

const KNOWN: PersonalDetails = {
  mobile: '98',
  email: 'a@b.in',
  name: 'Asha',
  companyName: 'Asha Roads',
  city: '',
};

const NOTHING: PersonalDetails = { mobile: '', email: '', name: '', companyName: '', city: '' };

test.each([
  ['the account has a number', { mobile: '98' }, '97', '98'],
  ['the sign-in was by e-mail', {}, 'a@b.in', ''],
  ['only the sign-in knows the number', {}, '97', '97'],
])('the number when %s', (_, account, signInName, mobile) => {
  // The account's own number wins: with '98' stored, a sign-in as '97' still gives '98'.
  expect(personalDetails(account, signInName).mobile).toBe(mobile);
});

test.each<[keyof PersonalDetails, string, string | undefined, DetailsMode?, PersonalDetails?]>([
  ['companyName', ' ', 'Please add company name', 'profile', KNOWN],
  ['name', ' ', 'Please add profile name', 'profile', KNOWN],
  ['name', ' ', undefined],
  ['name', ` ${'a'.repeat(20)}  ${'b'.repeat(19)} `, undefined],
  ['name', 'a'.repeat(41), 'Name must be valid'],
  ['companyName', 'a'.repeat(81), 'Company must be valid'],
  ['email', ' a@b.in ', undefined],
  ['email', 'a@b', 'Email address must be valid'],
  ['city', '', undefined],
  ['city', '', 'City must not be blank', 'profileIncomplete'],
])(
  'what is wrong with the %s "%s": %s',
  (field, typed, problem, mode = 'registration', known = NOTHING) => {
    // Only one field differs from what is known. A blank name is a problem when 'Asha' is stored
    // but not when nothing is. The long name passes because its blanks shrink first: 20 + 1 + 19 =
    // 40, just the limit.
    expect(detailProblems(mode, known)({ ...known, [field]: typed })[field]).toBe(problem);
  },
);

test('texts are saved without the blanks around and between', () => {
  expect(cleaned({ ...KNOWN, name: ' Asha   Rao ', email: ' a@b.in ' })).toMatchObject({
    name: 'Asha Rao',
    email: 'a@b.in',
  });
});

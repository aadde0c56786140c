/*
 * Runs the contact form's rules from account to request: which fields are shown, which values are
 * refused and what is sent.
 */
import type { AppUserInfo } from '../../accounts/accountTypes';
import { contactQuery, queryFields, queryProblems, queryValues } from './queryFields';

/**
 * There is no email here, which is fine as it is optional. The mobile passes for +91 and fails for
 * +33.
 */
const PERSON = { name: 'Meera Iyer', companyName: 'Works', mobile: '9800000011', city: 'Pune' };
const TYPED = { query: 'Where are my alerts?' };

test.each<[string, boolean, AppUserInfo, string, string[], string[]]>([
  ['India', true, PERSON, '+91', ['phoneNumber', 'city'], []],
  [
    'nobody signed in',
    true,
    {},
    '+91',
    ['phoneNumber', 'city'],
    ['name', 'phoneNumber', 'company'],
  ],
  ['abroad by number', false, PERSON, '+33', ['phoneNumber'], ['phoneNumber']],
  ['abroad by address', false, { ...PERSON, loginEmail: 'm@e.com' }, '+33', [], []],
])('%s: who asks from where', (_, isIndian, info, countryCode, extra, wrong) => {
  const shown = queryFields(isIndian, info);
  const values = { ...queryValues(info), ...TYPED };
  // The question is filled in by `TYPED`, so what remains wrong comes from the account's data. A
  // city is shown in India but never refused, even when empty.
  expect(Object.keys(queryProblems(shown, countryCode)(values))).toEqual(wrong);
  const always = ['name', 'email', 'company', 'query', 'countryCode'];
  expect(Object.keys(contactQuery(shown, values, countryCode)).sort()).toEqual(
    [...always, ...extra].sort(),
  );
});

test('an address is optional, a question is not', () => {
  const shown = queryFields(true, PERSON);
  // "-" is filled in but no company name, so it gets the message for a wrong value, not the one
  // for a missing value.
  const values = queryValues({ ...PERSON, email: 'meera@', companyName: '-' });
  expect(queryProblems(shown, '+91')(values)).toEqual({
    email: 'Invalid email id.',
    company: 'Company must be valid.',
    query: 'Enter a message',
  });
});

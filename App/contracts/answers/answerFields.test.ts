/*
 * Checks which fields each of the two forms finds fault with, and what is sent when a user asks
 * for a call. Each row gives the account, what was typed, and the faulty fields of the call and of
 * the interest.
 */
import type { AppUserInfo } from '../../accounts/accountTypes';
import { type AnswerValues, answerBody, answerProblems, answerValues } from './answerFields';

const INFO: AppUserInfo = {
  accountId: 'a1',
  name: 'Meera Iyer',
  mobile: '9800000011',
  email: 'meera@example.com',
  companyName: 'Iyer Works',
  gstNumber: '27ABCDE1234F1Z5',
  country: { countryCode: '+91' },
  contractProfile: {
    numberOfContractsDone: '1-5',
    experienceInYears: '50+',
    sizeOfLargestContract: '10 Crore+',
  },
};

type Case = [string, AppUserInfo, Partial<AnswerValues>, called: string[], interested: string[]];

test.each<Case>([
  ['all is known', INFO, {}, [], []],
  [
    'nothing is known',
    {},
    {},
    ['contactName', 'contactNumber', 'contactEmail'],
    [
      'contactName',
      'contactNumber',
      'contactEmail',
      'gstNumber',
      'companyName',
      'numberOfContractsDone',
      'experienceInYears',
      'sizeOfLargestContract',
    ],
  ],
  ['the account has come to know the address since', INFO, { contactEmail: 'half-typed@' }, [], []],
  [
    'a number from abroad',
    { ...INFO, mobile: '', country: { countryCode: '+33' } },
    { contactNumber: '612345678' },
    [],
    ['contactNumber'],
  ],
])('%s', (_, info, typed, called, interested) => {
  // What was typed lies over the account's values, as in an edited form. The check then puts known
  // details back, so 'half-typed@' gives way to the account's address.
  const values = { ...answerValues(info), ...typed };
  expect(Object.keys(answerProblems(info, false)(values))).toEqual(called);
  // The number from +33 fails only here, as this form's rule takes no country code.
  expect(Object.keys(answerProblems(info, true)(values))).toEqual(interested);
});

test('who asks for a call sends nothing of the company', () => {
  // The company's details are among these values, so their absence below shows that answerBody
  // picks by form.
  const values = { ...answerValues(INFO), message: ' Soon ' };
  expect(answerBody({ item: { contractId: 'c1' }, isInterest: false }, INFO, values)).toEqual({
    contractId: 'c1',
    contactName: 'Meera Iyer',
    contactNumber: '9800000011',
    contactEmail: 'meera@example.com',
    message: ' Soon ',
    countryCode: '+91',
  });
});

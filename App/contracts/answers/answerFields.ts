/*
 * Decides what the two forms that answer a contract ask, what they start with, what counts as a
 * fault and what is sent. The starting values come from the account, and what the user types is
 * checked only after completed has put the account's known details over it. Sending does no such
 * merge: answerBody takes the values it is given, so a caller that wants the account's details in
 * them has to complete them first.
 */
import type { AppUserInfo } from '../../accounts/accountTypes';
import { numberOf } from '../../profile/page/contactRows';
import type { ContractContact, ContractForm } from '../../tenders/slice/tendersState';
import { type FieldRule, isFilled, problemsIn } from '../../ui/form/fieldRules';
import { refinements } from '../../ui/form/formRefinements';
import type { Problems } from '../../ui/form/useFields';

/**
 * Every answer is a text and '' means a gap, which isKnown and completed rely on.
 */
export interface AnswerValues {
  readonly contactName: string;
  readonly contactNumber: string;
  readonly contactEmail: string;
  readonly gstNumber: string;
  readonly companyName: string;
  readonly numberOfContractsDone: string;
  readonly experienceInYears: string;
  readonly sizeOfLargestContract: string;
  readonly message: string;
}

export type AnswerField = keyof AnswerValues;

/**
 * A field that is missing from a form's list is neither checked nor sent by that form.
 */
const CONTACT: readonly AnswerField[] = ['contactName', 'contactNumber', 'contactEmail', 'message'];
const INTEREST: readonly AnswerField[] = [
  'contactName',
  'contactNumber',
  'contactEmail',
  'gstNumber',
  'companyName',
  'numberOfContractsDone',
  'experienceInYears',
  'sizeOfLargestContract',
  'message',
];

/** The fields of a form, in their order. */
export const answerFields = (isInterest: boolean): readonly AnswerField[] =>
  isInterest ? INTEREST : CONTACT;

/**
 * The message starts empty because the account has nothing to offer for it.
 */
export const answerValues = (info: AppUserInfo): AnswerValues => ({
  contactName: info.name ?? '',
  contactNumber: numberOf(info.mobile),
  contactEmail: info.email ?? '',
  gstNumber: info.gstNumber ?? '',
  companyName: info.companyName ?? '',
  numberOfContractsDone: info.contractProfile?.numberOfContractsDone ?? '',
  experienceInYears: info.contractProfile?.experienceInYears ?? '',
  sizeOfLargestContract: info.contractProfile?.sizeOfLargestContract ?? '',
  message: '',
});

/**
 * For these fields the account has the last word. The company's fields start from the account as
 * well, but there what is typed stands.
 */
const PERSON: ReadonlySet<string> = new Set(['contactName', 'contactNumber', 'contactEmail']);

/** Who the user is the account says, as far as it knows; a form only fills the gaps. */
export const isKnown = (info: AppUserInfo, field: AnswerField): boolean =>
  PERSON.has(field) && answerValues(info)[field] !== '';

/** What was typed, under what the account has come to know since. */
export const completed = (info: AppUserInfo, typed: AnswerValues): AnswerValues => {
  // Gaps are dropped before the merge, or the '' of an unknown detail would wipe out what the user
  // typed. With the account's email known, a typed 'half-typed@' is replaced; with it empty, the
  // typed text stays.
  const known = Object.entries(answerValues(info)).filter(([field]) => PERSON.has(field));
  return { ...typed, ...Object.fromEntries(known.filter(([, value]) => value !== '')) };
};

type Rules = { readonly [Name in AnswerField]?: FieldRule };

const NO_NUMBER = 'Enter a mobile number';
const NO_EMAIL = 'Enter an email id';
const NO_CHOICE = 'Make a selection';

/**
 * Depends on the country because a call may be asked for from abroad: with +33 the number
 * 612345678 passes here, while the fixed mobile rule of the interest refuses it.
 */
const contactRules = (countryCode?: string): Rules => ({
  contactName: [refinements.name, 'Enter a name'],
  contactNumber: [
    refinements.globalMobile(countryCode),
    'Invalid Mobile number must be valid 10 digit number',
    NO_NUMBER,
  ],
  contactEmail: [refinements.email, 'Invalid email id', NO_EMAIL],
});

/**
 * The company's name and GST number are checked for their form, the three selections only for
 * being filled.
 */
const INTEREST_RULES: Rules = {
  contactName: [refinements.name, 'Enter a name'],
  contactNumber: [refinements.mobile, 'Invalid Mobile number', NO_NUMBER],
  contactEmail: [refinements.email, 'Invalid email id.', NO_EMAIL],
  gstNumber: [refinements.gst, 'Invalid GST. Please update GST number', 'Enter a GST number'],
  companyName: [refinements.companyName, 'Company must be valid.', 'Enter a company name'],
  numberOfContractsDone: [isFilled, NO_CHOICE],
  experienceInYears: [isFilled, NO_CHOICE],
  sizeOfLargestContract: [isFilled, NO_CHOICE],
};

/**
 * Takes the account and the kind of form first and returns the check for typed values. If the
 * account learns a detail while the form is open, a new check has to be made from the new info, or
 * the old gap is still reported.
 */
export const answerProblems =
  (info: AppUserInfo, isInterest: boolean) =>
  (typed: AnswerValues): Problems<AnswerValues> =>
    problemsIn(
      answerFields(isInterest),
      isInterest ? INTEREST_RULES : contactRules(info.country?.countryCode),
      completed(info, typed),
    );

/** What is sent to the owner, as it was typed. */
export const answerBody = (
  { item, isInterest }: ContractForm,
  info: AppUserInfo,
  values: AnswerValues,
): ContractContact => ({
  ...Object.fromEntries(answerFields(isInterest).map((field) => [field, values[field]])),
  ...(isInterest && { isInterest, accountId: info.accountId }),
  contractId: item.contractId ?? '',
  countryCode: info.country?.countryCode,
});

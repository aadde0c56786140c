import type { AppUserInfo } from '../../accounts/accountTypes';
import { numberOf } from '../../profile/page/contactRows';
import type { ContractContact, ContractForm } from '../../search/slice/tendersState';
import { type Refinement, refinements } from '../../ui/form/formRefinements';
import type { Problems } from '../../ui/form/useFields';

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

const PERSON: ReadonlySet<string> = new Set(['contactName', 'contactNumber', 'contactEmail']);

/** Who the user is the account says, as far as it knows; a form only fills the gaps. */
export const isKnown = (info: AppUserInfo, field: AnswerField): boolean =>
  PERSON.has(field) && answerValues(info)[field] !== '';

/** What was typed, under what the account has come to know since. */
export const completed = (info: AppUserInfo, typed: AnswerValues): AnswerValues => {
  const known = Object.entries(answerValues(info)).filter(([field]) => PERSON.has(field));
  return { ...typed, ...Object.fromEntries(known.filter(([, value]) => value !== '')) };
};

const isChosen: Refinement = (text) => text !== '';

type Rule = readonly [rule: Refinement, error: string];

const contactRules = (countryCode?: string): { readonly [Name in AnswerField]?: Rule } => ({
  contactName: [refinements.name, 'Enter a name'],
  contactNumber: [
    refinements.globalMobile(countryCode),
    'Invalid Mobile number must be valid 10 digit number',
  ],
  contactEmail: [refinements.email, 'Invalid email id'],
});

const INTEREST_RULES: { readonly [Name in AnswerField]?: Rule } = {
  contactName: [refinements.name, 'Enter a name'],
  contactNumber: [refinements.mobile, 'Invalid Mobile number'],
  contactEmail: [refinements.email, 'Invalid email id.'],
  gstNumber: [refinements.gst, 'Invalid GST. Please update GST number'],
  companyName: [refinements.companyName, 'Company must be valid.'],
  numberOfContractsDone: [isChosen, 'Invalid selection'],
  experienceInYears: [isChosen, 'Invalid selection'],
  sizeOfLargestContract: [isChosen, 'Invalid selection'],
};

export const answerProblems =
  (info: AppUserInfo, isInterest: boolean) =>
  (typed: AnswerValues): Problems<AnswerValues> => {
    const values = completed(info, typed);
    const rules = isInterest ? INTEREST_RULES : contactRules(info.country?.countryCode);
    return Object.fromEntries(
      answerFields(isInterest).flatMap((field) => {
        const [passes, error] = rules[field] ?? [];
        return passes && !passes(values[field]) ? [[field, error]] : [];
      }),
    );
  };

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

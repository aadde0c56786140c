import type { AppUserInfo } from '../../accounts/accountTypes';
import type { KeyContact } from '../../core/misc/profileSheets';
import { problemsIn } from '../../ui/form/fieldRules';
import { optional, refinements, withSingleSpaces } from '../../ui/form/formRefinements';
import type { Problems } from '../../ui/form/useFields';
import { numberOf } from '../page/contactRows';
import type { CompanyLead } from '../profileTypes';

/** Whose details are edited: the user's own, those of somebody else in the company, or new ones. */
export type ContactMode = 'PRIMARY_EDIT' | 'SECONDARY_EDIT' | 'ADD';

export interface ContactValues {
  readonly designation: string;
  readonly name: string;
  readonly mobile: string;
  readonly email: string;
}

type ContactField = keyof ContactValues;

export const contactMode = ({ isSecondary, companyLeadId }: KeyContact): ContactMode => {
  if (!isSecondary) return 'PRIMARY_EDIT';
  return companyLeadId ? 'SECONDARY_EDIT' : 'ADD';
};

export const contactValues = (contact: CompanyLead = {}): ContactValues => ({
  designation: contact.designation ?? '',
  name: contact.name ?? '',
  mobile: numberOf(contact.mobile),
  email: contact.email ?? '',
});

/** What the account signs in with can't be changed here; who does so by e-mail has no number. */
export const contactFields = (
  mode: ContactMode,
  { loginEmail }: AppUserInfo,
): { readonly shown: readonly ContactField[]; readonly locked?: ContactField } => {
  if (mode !== 'PRIMARY_EDIT') return { shown: ['designation', 'name', 'mobile', 'email'] };
  return loginEmail
    ? { shown: ['designation', 'name', 'email'], locked: 'email' }
    : { shown: ['designation', 'name', 'mobile', 'email'], locked: 'mobile' };
};

interface Rules {
  readonly mode: ContactMode;
  readonly info: AppUserInfo;
  /** The dialling code before the number. */
  readonly countryCode: string;
}

export const contactProblems =
  ({ mode, info, countryCode }: Rules) =>
  (values: ContactValues): Problems<ContactValues> => {
    // The account would be incomplete without its address, and be asked for it at once.
    const isEmailNeeded = mode === 'PRIMARY_EDIT' && Boolean(info.email);
    return problemsIn(
      contactFields(mode, info).shown,
      {
        name: [refinements.name, 'Enter a name'],
        mobile: [
          refinements.globalMobile(countryCode),
          'Invalid Mobile number',
          'Enter a mobile number',
        ],
        email: [
          isEmailNeeded ? refinements.email : optional(refinements.email),
          'Invalid email id.',
          'Enter an email id',
        ],
      },
      values,
    );
  };

/** The texts as they are saved. */
export const cleanContact = (values: ContactValues): ContactValues => ({
  designation: withSingleSpaces(values.designation),
  name: withSingleSpaces(values.name),
  mobile: values.mobile.trim(),
  email: values.email.trim(),
});

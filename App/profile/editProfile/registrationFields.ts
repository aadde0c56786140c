import type { RoleDetail } from '../../accounts/accountTypes';
import type { Country } from '../../core/contact/country';
import { problemsIn } from '../../ui/form/fieldRules';
import { optional, refinements } from '../../ui/form/formRefinements';
import type { Problems } from '../../ui/form/useFields';

export interface Registration {
  readonly companyName: string;
  readonly name: string;
  readonly email: string;
}

export const registrationOf = (account: RoleDetail | null): Registration => {
  const { companyName = '', name = '', email, loginEmail } = account?.appUserInfoDto ?? {};
  return { companyName, name, email: email || loginEmail || '' };
};

type FieldName = keyof Registration;

/** A user who signs in by e-mail abroad has given the address already. */
export const registrationFields = (
  account: RoleDetail | null,
  network?: Country,
): readonly FieldName[] => {
  if ((network?.abbreviation ?? 'IN') === 'IN') return ['email', 'companyName', 'name'];
  return account?.email ? ['companyName', 'name'] : ['companyName', 'name', 'email'];
};

/** The company and the address are what the form is there for; a name may wait, unless it is known. */
export const registrationProblems =
  (fields: readonly FieldName[], knownName?: string) =>
  (values: Registration): Problems<Registration> =>
    problemsIn(
      fields,
      {
        companyName: [refinements.companyName, 'Enter a company name'],
        name: [knownName ? refinements.name : optional(refinements.name), 'Enter a name'],
        email: [refinements.email, 'Invalid email id', 'Enter an email id'],
      },
      values,
    );

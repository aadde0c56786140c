import type { RoleDetail } from '../../accounts/accountTypes';
import type { Country } from '../../core/country';
import { optional, type Refinement, refinements } from '../../ui/form/formRefinements';
import type { Problems } from '../../ui/form/useFields';

export interface Registration {
  readonly companyName: string;
  readonly name: string;
  readonly email: string;
}

type FieldName = keyof Registration;

/** Who signs in by e-mail abroad has given the address already. */
export const registrationFields = (
  account: RoleDetail | null,
  network?: Country,
): readonly FieldName[] => {
  if ((network?.abbreviation ?? 'IN') === 'IN') return ['email', 'companyName', 'name'];
  return account?.email ? ['companyName', 'name'] : ['companyName', 'name', 'email'];
};

const MESSAGES: Registration = {
  companyName: 'Enter a company name',
  name: 'Enter a name',
  email: 'Invalid email id',
};

/** The company and the address are what the form is there for; a name may wait, unless it is known. */
export const registrationProblems =
  (fields: readonly FieldName[], knownName?: string) =>
  (values: Registration): Problems<Registration> => {
    const rules: { readonly [Name in FieldName]: Refinement } = {
      companyName: refinements.companyName,
      name: knownName ? refinements.name : optional(refinements.name),
      email: refinements.email,
    };
    return Object.fromEntries(
      fields.flatMap((name) => (rules[name](values[name]) ? [] : [[name, MESSAGES[name]]])),
    );
  };

/** Says at the foot of the screen why nothing is sent. */
export const complaintAbout = (
  values: Registration,
  fields: readonly FieldName[],
  isIndianUser: boolean,
): string => {
  const isMissing = (name: FieldName) => fields.includes(name) && values[name].trim() === '';
  if (isMissing('email') && !isIndianUser) return 'Please Enter Email';
  return isMissing('companyName') || isMissing('email')
    ? 'Please fill in all the required fields'
    : 'Please Enter Details';
};

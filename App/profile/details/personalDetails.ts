import type { RoleDetail } from '../../accounts/accountTypes';
import {
  COMPANY_NAME_REGEX,
  EMAIL_REGEX,
  EMAIL_REGEX_LENGTH,
  USER_NAME_REGEX,
} from '../../core/regexPatterns';
import { type FieldRule, isFilled, problemsIn } from '../../ui/form/fieldRules';
import { withSingleSpaces } from '../../ui/form/formRefinements';
import type { Problems } from '../../ui/form/useFields';

/** What the form asks of the person; the company's own details have a sheet of their own. */
export interface PersonalDetails {
  readonly mobile: string;
  readonly email: string;
  readonly name: string;
  readonly companyName: string;
  readonly city: string;
}

/** What the form is for: a new account, one that lacks something, or a change of what is known. */
export type DetailsMode = 'registration' | 'profileIncomplete' | 'profile';

/** A sign-in by e-mail leaves an address where the number would stand. */
export const personalDetails = (
  { mobile, appUserInfoDto: info = {} }: RoleDetail,
  signInName = '',
): PersonalDetails => ({
  mobile: mobile || info.mobile || (EMAIL_REGEX.test(signInName) ? '' : signInName),
  email: info.email || info.loginEmail || '',
  name: info.name ?? '',
  companyName: info.companyName ?? '',
  city: info.city ?? '',
});

export const cleaned = (typed: PersonalDetails): PersonalDetails => ({
  mobile: typed.mobile.trim(),
  email: typed.email.trim(),
  name: withSingleSpaces(typed.name),
  companyName: withSingleSpaces(typed.companyName),
  city: typed.city.trim(),
});

const fits = (text: string, pattern: RegExp, longest: number): boolean =>
  text.length <= longest && pattern.test(text);

const RULES = {
  email: [
    (text) => EMAIL_REGEX_LENGTH.test(text) && EMAIL_REGEX.test(text),
    'Email address must be valid',
    'Please add email',
  ],
  name: [
    (text) => fits(text, USER_NAME_REGEX, 40),
    'Name must be valid',
    'Please add profile name',
  ],
  companyName: [
    (text) => fits(text, COMPANY_NAME_REGEX, 80),
    'Company must be valid',
    'Please add company name',
  ],
  city: [isFilled, 'City must not be blank'],
} satisfies { readonly [Field in keyof PersonalDetails]?: FieldRule };

const FIELDS = Object.keys(RULES) as (keyof typeof RULES)[];

/** What the profile has can be changed but not taken away; the rest may stay empty. */
export const detailProblems =
  (mode: DetailsMode, known: PersonalDetails) =>
  (typed: PersonalDetails): Problems<PersonalDetails> => {
    const values = cleaned(typed);
    const isTested = (field: (typeof FIELDS)[number]) =>
      field === 'city' ? mode === 'profileIncomplete' : known[field] !== '' || values[field] !== '';
    return problemsIn(FIELDS.filter(isTested), RULES, values);
  };

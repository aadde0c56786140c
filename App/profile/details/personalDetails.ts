import type { RoleDetail } from '../../accounts/accountTypes';
import { EMAIL_REGEX } from '../../core/regexPatterns';
import { withSingleSpaces } from '../../ui/form/formRefinements';

/** What the form asks of the person; the company's own details have a sheet of their own. */
export interface PersonalDetails {
  readonly mobile: string;
  readonly email: string;
  readonly name: string;
  readonly companyName: string;
  readonly city: string;
}

/** A sign-in by e-mail leaves an address where the number would stand. */
export const personalDetails = (
  { mobile, appUserInfoDto: info = {} }: RoleDetail,
  signInName = '',
): PersonalDetails => ({
  mobile: mobile || info.mobile || (EMAIL_REGEX.test(signInName) ? '' : signInName),
  email: info.email ?? '',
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

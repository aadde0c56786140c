import { parsePhoneNumberFromString } from 'libphonenumber-js/max';
import type { Country } from '../../App/core/contact/country';
import type { TextMap } from '../../App/core/textMap';
import { ALL_COUNTRIES } from '../../App/profile/countries';
import { refuse } from '../replies';
import type { Account } from './account';

/** What somebody signs in with: an e-mail address, or a dialling code and a number. */
export type SignInName = string;

const INDIAN_MOBILE = /^[6-9]\d{9}$/;
const FOREIGN_MOBILE = /^\d{5,12}$/;
export const EMAIL = /^[^\s@]+@[^\s@]+$/;

/** People at home dial a "0" or the like first, which their number abroad lacks. It is one number. */
const withoutTrunkPrefix = (countryCode = '', mobile: string): string =>
  parsePhoneNumberFromString(`${countryCode}${mobile}`)?.nationalNumber ?? mobile;

export const mobileName = ({ countryCode }: Country, mobile: unknown): SignInName => {
  const pattern = countryCode === '+91' ? INDIAN_MOBILE : FOREIGN_MOBILE;
  return typeof mobile === 'string' && pattern.test(mobile)
    ? `${countryCode} ${withoutTrunkPrefix(countryCode, mobile)}`
    : refuse(400, 'Please enter a valid mobile number.');
};

export const nameOf = ({ mobile, country, userInfo }: Account): SignInName =>
  mobile ? mobileName(country, mobile) : (userInfo.loginEmail ?? '');

/** Who asks to sign in, and what an account of theirs would start with. */
export const readPerson = ({ email, mobile, countryCode }: TextMap<unknown>) => {
  const country =
    ALL_COUNTRIES.find((one) => one.countryCode === countryCode) ??
    refuse(400, `No country has the code "${countryCode}".`);
  if (email === undefined)
    return { name: mobileName(country, mobile), account: { country, mobile: String(mobile) } };
  if (typeof email !== 'string' || !EMAIL.test(email))
    return refuse(400, 'Please enter a valid email id.');
  const name = email.toLowerCase();
  const userInfo = { loginEmail: name, email: name, emailVerified: true };
  return { name, account: { country, userInfo } };
};

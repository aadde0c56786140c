import { diallingCode } from '../../core/contact/country';
import {
  ATLEAST_ONE_ALPHABET_REGEX,
  COMPANY_NAME_REGEX,
  EMAIL_REGEX,
  GST_REGEX,
  MOBILE_NUMBER,
  MULTIPLE_SPACE_REGEX,
  USER_NAME_REGEX,
} from '../../core/regexPatterns';
import { addBreadcrumb } from '../../platform/services/crashReporting';
import { isExistingNumber } from '../../platform/services/phoneNumbers';

/** Says whether a typed text is acceptable. None accepts an empty text, unless it is `optional`. */
export type Refinement = ((text: string) => boolean) & {
  /** No longer text is accepted, whatever it says. */
  readonly longest?: number;
};

const SHORTEST_NUMBER = 4;

/** Whether a number without its dialling code exists in the country of that code, such as "+91". */
export const isValidMobileNumberForCurrentCountry = (
  mobile: string | undefined,
  countryCode: string | undefined,
): boolean => {
  if (!mobile || !countryCode || mobile.length < SHORTEST_NUMBER) return false;
  try {
    return isExistingNumber(`${diallingCode(countryCode)}${mobile}`);
  } catch (error) {
    addBreadcrumb('Phone Utils Crash', { error, countryCode });
    return false;
  }
};

export const isValidMobileNumber = isValidMobileNumberForCurrentCountry;

export const withSingleSpaces = (text: string): string =>
  text.replace(MULTIPLE_SPACE_REGEX, ' ').trim();

/** The length counts what was typed, blanks included. */
const upTo = (longest: number, passes: Refinement): Refinement =>
  Object.assign((text: string) => text.length <= longest && passes(text), { longest });

export const refinements = {
  name: upTo(40, (text) => USER_NAME_REGEX.test(withSingleSpaces(text))),
  companyName: upTo(
    80,
    (text) =>
      ATLEAST_ONE_ALPHABET_REGEX.test(text) && COMPANY_NAME_REGEX.test(withSingleSpaces(text)),
  ),
  email: (text: string): boolean => EMAIL_REGEX.test(text.trim()),
  mobile: (text: string): boolean => MOBILE_NUMBER.test(text.trim()),
  /** The rule for numbers of the country with this dialling code. */
  globalMobile:
    (countryCode: string | undefined): Refinement =>
    (text) =>
      isValidMobileNumber(text, countryCode),
  gst: (text: string): boolean => GST_REGEX.test(text.trim()),
};

/** Lets a field stay empty. */
export const optional = (refinement: Refinement): Refinement =>
  Object.assign((text: string) => text === '' || refinement(text), {
    longest: refinement.longest,
  });

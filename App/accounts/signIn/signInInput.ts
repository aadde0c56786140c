/*
 * Turns what was typed at sign-in into a message, or undefined when it passes; an empty number or
 * address gets its own message before its format is tested.
 */
import { EMAIL_REGEX } from '../../core/regexPatterns';
import { isValidMobileNumber } from '../../ui/form/formRefinements';

/** Each answers what is wrong, or nothing. */

export const validateMobile = (mobile: string, countryCode?: string): string | undefined => {
  if (!mobile) return 'Mobile number should not be empty';
  return isValidMobileNumber(mobile, countryCode)
    ? undefined
    : 'Please enter a valid mobile number';
};

export const validateEmail = (email: string): string | undefined => {
  if (!email) return 'Email should not be empty';
  // EMAIL_REGEX must carry no g or y flag: test would then resume from lastIndex and could refuse
  // an address it had just accepted.
  return EMAIL_REGEX.test(email) ? undefined : 'Please enter a valid email';
};

/**
 * The password stays a string, so 012345 keeps its leading zero and passes as six digits.
 */
export const validateOtp = (otp: string): string | undefined =>
  /^\d{6}$/.test(otp) ? undefined : 'Please enter a valid 6 digit otp.';

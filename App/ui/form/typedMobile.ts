import { diallingCode } from '../../core/contact/country';

const digitsOf = (text: string): string => text.replace(/\D/g, '');

/** 91 and 0 may begin a number, too, so they stand before an Indian one only where that is whole. */
const BEFORE_INDIAN_NUMBER = /^0*(?:91(?=[6-9]\d{9}$))?(?=[1-9]\d{9}$)/;

/**
 * What a number field keeps of a text: phones fill in numbers with their dialling code, and Indians
 * write that, even without its sign, or a 0 before theirs. One that is too long stays as it was typed:
 * cut, it would be somebody else's.
 */
export const typedMobile = (text: string, countryCode?: string): string => {
  const code = digitsOf(diallingCode(countryCode));
  // While its first digit is being corrected, an own number may begin with two zeros, too.
  const number = text.trim().replace(/^00(?=(?:\D*\d){9})/, '+');
  const digits = digitsOf(number);
  const hasCode = number.startsWith('+');
  // It may still be typed, or be another country's.
  if (hasCode && !digits.startsWith(code)) return `+${digits}`;
  const own = hasCode ? digits.slice(code.length) : digits;
  return code === '91' ? own.replace(BEFORE_INDIAN_NUMBER, '') : own;
};

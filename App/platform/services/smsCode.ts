import { startSmsHandling } from '@eabdullazyanov/react-native-sms-user-consent';
import { isIos } from '../device/deviceInfo';

/** "INR 150000", "Rs. 150000" and "150000 USD" are amounts. */
const CURRENCY = '(?:\\b(?:INR|Rs|USD|EUR|GBP|AED)\\b\\.?|[₹$€£])';

/** Six digits by themselves, not those of an amount, of a number to call or of a reference. */
const PASSWORD = new RegExp(
  `(?<![a-z]|\\d[.,-]?|${CURRENCY}\\s*)\\d{6}(?![a-z]|[.,-]?\\d|\\s*${CURRENCY})`,
  'i',
);

/**
 * Takes the one-time password out of a text message that arrives from now on, once the user lets
 * the app read it. Gives the step that ends it. iOS offers the password above its keyboard instead.
 */
export const onSmsCode = (take: (code: string) => void): (() => void) => {
  if (isIos()) return () => {};
  return startSmsHandling((message) => {
    const [code] = PASSWORD.exec(message?.sms ?? '') ?? [];
    if (code) take(code);
  });
};

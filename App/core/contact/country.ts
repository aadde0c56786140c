import { recordOf, type Shaped, text } from '../shapes';
import { ownValue } from '../textMap';

export const country = recordOf({
  name: text,
  displayName: text,
  abbreviation: text,
  count: text,
  /** The dialling code, such as "+91". */
  countryCode: text,
  flagUrl: text,
  locationType: text,
  tag: text,
});
/** A country as the server describes it. All fields are absent where the country isn't known. */
export type Country = Shaped<typeof country>;

export const INDIA = {
  abbreviation: 'IN',
  acronym: null,
  count: '106029',
  countryCode: '+91',
  displayName: 'India',
  flagUrl: '/ombrel/resource/flags/4x3/in.svg',
  locationType: 'COUNTRY',
  name: 'INDIA',
  regionName: null,
  tag: 'POPULAR',
};

/** Kosovo got its code later than the others, and servers still write "-1" for it. */
const LATE_CODES: { readonly [written: string]: string | undefined } = { '-1': '+383' };

/** What is dialled before a number. The server is told the country's code as it writes it. */
export const diallingCode = (countryCode = ''): string =>
  ownValue(LATE_CODES, countryCode) ?? countryCode;

/** The countries in which one-time passwords can't be sent, by name; "1" marks one. */
export const UNSUPPORTED_OTP_COUNTRIES = {
  CHINA: '1',
  EGYPT: '1',
  JORDAN: '1',
  KENYA: '1',
  KUWAIT: '1',
  OMAN: '1',
  PAKISTAN: '1',
  SAUDI_ARABIA: '1',
  TANZANIA: '1',
} as const;

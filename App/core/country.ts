/** A country as the server describes it. All fields are absent where the country isn't known. */
export interface Country {
  readonly name?: string;
  readonly displayName?: string;
  readonly abbreviation?: string;
  readonly acronym?: string | null;
  readonly count?: string;
  /** The dialling code, such as "+91". */
  readonly countryCode?: string;
  readonly flagUrl?: string;
  readonly locationType?: string;
  readonly regionName?: string | null;
  readonly tag?: string;
}

export const INDIA: Country = {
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

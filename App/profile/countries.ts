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

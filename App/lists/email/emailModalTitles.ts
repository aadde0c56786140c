/** Why the modal that asks for an e-mail address is shown. */
export const EmailModalEnum = {
  ADD_EMAIL: 'ADD_EMAIL',
  VERIFY_EMAIL: 'VERIFY_EMAIL',
  VERIFIED_EMAIL: 'VERIFIED_EMAIL',
} as const;
export type EmailModalTitle = keyof typeof EmailModalEnum;

export const NOT_VERIFIED = 'Your email needs to be verified before continuing';

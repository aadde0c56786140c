import type { Account } from './accounts/account';
import { refuse } from './replies';

export type Say = (message: string) => void;

/** Prints a mail to the account's address and answers that; the app knows the refusal by its text. */
export const mailTo = (
  { userInfo: { email, emailVerified } }: Account,
  say: Say,
  subject: string,
  lines: readonly string[],
): string => {
  if (!email || !emailVerified) return refuse(400, 'EMAIL_ID_NOT_VERIFIED');
  say([`Mail to ${email}: ${subject}`, ...lines].join('\n  '));
  return email;
};

import type { Account } from './accounts/account';
import { refuse } from './replies';

export type Say = (message: string) => void;

const print = (say: Say, to: string, subject: string, lines: readonly string[]): void =>
  say([`${to}: ${subject}`, ...lines].join('\n  '));

/** Prints a message to the account, by mail or else to its phone. */
export const messageTo = (
  { userInfo: { email }, mobile }: Account,
  say: Say,
  subject: string,
  lines: readonly string[],
): void => print(say, email ? `Mail to ${email}` : `Text message to ${mobile}`, subject, lines);

/** Prints a mail to the account's address and answers that; the app knows the refusal by its text. */
export const mailTo = (
  { userInfo: { email, emailVerified } }: Account,
  say: Say,
  subject: string,
  lines: readonly string[],
): string => {
  if (!email || !emailVerified) return refuse(400, 'EMAIL_ID_NOT_VERIFIED');
  print(say, `Mail to ${email}`, subject, lines);
  return email;
};

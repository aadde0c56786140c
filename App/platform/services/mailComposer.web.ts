/*
 * Hands the mail to the browser as a link in the same tab. The result is true whether or not a
 * mail app answers.
 */
import { type Mail, mailLink } from './mailLink';

export const composeMail = async (mail: Mail): Promise<boolean> => {
  window.open(mailLink(mail), '_self');
  return true;
};

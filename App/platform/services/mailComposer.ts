import { composeAsync, isAvailableAsync } from 'expo-mail-composer';
import { openSystemDialog } from '../layers/layers';
import { openLink } from './linkOpener';
import { type Mail, mailLink } from './mailLink';

const list = (addresses: readonly string[] | undefined) => addresses && [...addresses];

/**
 * Opens the system's mail composer with these fields filled. An iPhone has one only for the accounts
 * of its own mail app; others take links. False where there is none either.
 */
export const composeMail = async (mail: Mail): Promise<boolean> => {
  if (!(await isAvailableAsync())) {
    return openLink(mailLink(mail)).then(
      () => true,
      () => false,
    );
  }
  const { to, cc, bcc, subject, body } = mail;
  await openSystemDialog(() =>
    composeAsync({
      recipients: list(to),
      ccRecipients: list(cc),
      bccRecipients: list(bcc),
      subject,
      body,
    }),
  );
  return true;
};

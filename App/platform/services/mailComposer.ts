import { composeAsync } from 'expo-mail-composer';

export interface Mail {
  readonly to?: readonly string[];
  readonly cc?: readonly string[];
  readonly bcc?: readonly string[];
  readonly subject?: string;
  readonly body?: string;
}

const list = (addresses: readonly string[] | undefined) => addresses && [...addresses];

/** Opens the system's mail composer with these fields filled. */
export const composeMail = async ({ to, cc, bcc, subject, body }: Mail): Promise<void> => {
  await composeAsync({
    recipients: list(to),
    ccRecipients: list(cc),
    bccRecipients: list(bcc),
    subject,
    body,
  });
};

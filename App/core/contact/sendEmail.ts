/*
 * Tries Gmail through a link first and falls back to the system's composer. A failure on the Gmail
 * side stays silent, since the composer still follows; what goes wrong in the composer is told in
 * a snack bar.
 */
import { isIos } from '../../platform/device/deviceInfo';
import { canOpenLink, openLink } from '../../platform/services/linkOpener';
import { composeMail } from '../../platform/services/mailComposer';
import { appStore } from '../store/processSlots';
import SnackBarActions from '../store/SnackBarSlice';

const NO_MAIL_APP = 'No app on your phone can write e-mails';
const NOT_SENT = 'Your e-mail could not be sent';

interface Email {
  readonly to?: readonly string[];
  readonly cc?: readonly string[] | null;
  readonly bcc?: readonly string[] | null;
  readonly subject?: string;
  readonly body?: string;
}

const gmailLink = ({ to, cc, subject, body }: Email): string => {
  const addresses = (list?: readonly string[] | null) =>
    (list ?? []).map(encodeURIComponent).join(',');
  return `googlegmail:///co?to=${addresses(to)}&cc=${addresses(cc)}&subject=${encodeURIComponent(subject ?? '')}&body=${encodeURIComponent(body ?? '')}`;
};

/**
 * Yields true only after the link was opened; false, also for anything thrown, sends the caller on
 * to the composer.
 */
const openGmail = async (email: Email): Promise<boolean> => {
  try {
    const link = gmailLink(email);
    if (!(await canOpenLink(link))) return false;
    await openLink(link);
    return true;
  } catch {
    return false;
  }
};

/** Opens a mail to be finished by the user, in Gmail where it is installed. */
export const sendEmail = async ({
  to = [],
  cc = [],
  bcc = null,
  subject = '',
  body = '',
}: Email): Promise<void> => {
  // Gmail on iOS loses line breaks.
  const keepsBreaks = !(isIos() && body.includes('\n'));
  if (keepsBreaks && (await openGmail({ to, cc, subject, body }))) return;
  const isBlank = to.length === 0 && !cc && !bcc;
  const mail = isBlank ? {} : { to, cc: cc ?? [], bcc: bcc ?? [], subject, body };
  // A false answer and a rejection get different texts, and neither makes `sendEmail` itself
  // reject.
  const problem = await composeMail(mail).then(
    (isWritten) => (isWritten ? undefined : NO_MAIL_APP),
    () => NOT_SENT,
  );
  if (problem) appStore().dispatch(SnackBarActions.showErrorShort(problem));
};

/**
 * Turns the fields of a mail into a `mailto:` link. Each address is encoded by itself, so the
 * commas that join them stay separators, and a field that is absent or empty is left out.
 */
export interface Mail {
  readonly to?: readonly string[];
  readonly cc?: readonly string[];
  readonly bcc?: readonly string[];
  readonly subject?: string;
  readonly body?: string;
}

const addresses = (list: readonly string[] = []): string => list.map(encodeURIComponent).join(',');

/** The link with which every mail app begins a mail. */
export const mailLink = ({ to, cc, bcc, subject = '', body = '' }: Mail): string => {
  const fields = [
    ['cc', addresses(cc)],
    ['bcc', addresses(bcc)],
    ['subject', encodeURIComponent(subject)],
    ['body', encodeURIComponent(body)],
  ].flatMap(([name, value]) => (value ? [`${name}=${value}`] : []));
  return `mailto:${addresses(to)}?${fields.join('&')}`;
};

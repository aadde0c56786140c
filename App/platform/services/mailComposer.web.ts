import type { Mail } from './mailComposer';

const addresses = (list: readonly string[] = []): string => list.map(encodeURIComponent).join(',');

export const composeMail = async ({
  to,
  cc,
  bcc,
  subject = '',
  body = '',
}: Mail): Promise<void> => {
  const fields = [
    ['cc', addresses(cc)],
    ['bcc', addresses(bcc)],
    ['subject', encodeURIComponent(subject)],
    ['body', encodeURIComponent(body)],
  ].flatMap(([name, value]) => (value ? [`${name}=${value}`] : []));
  window.open(`mailto:${addresses(to)}?${fields.join('&')}`, '_self');
};

import { getFeUrl } from '../core/getFeUrl';
import { buildSetting } from '../platform/device/buildSettings';

export type Headers = { readonly [name: string]: string };

const parse = (address: string): URL | undefined =>
  URL.canParse(address) ? new URL(address) : undefined;

const isWebPage = ({ protocol }: URL): boolean => protocol === 'https:' || protocol === 'http:';

/** Whether an address leads to the app's own hosts, however it is written. */
const isOwn = (address: string): boolean => {
  const page = parse(address);
  return (
    page !== undefined &&
    isWebPage(page) &&
    [getFeUrl(), buildSetting('API_URL')].some((own) => parse(own)?.origin === page.origin)
  );
};

/** Whether an address is a page of the web front end. */
export const isFrontEndPage = (address: string): boolean => {
  const page = parse(address);
  const base = parse(getFeUrl());
  return (
    page !== undefined &&
    page.origin === base?.origin &&
    `${page.pathname}/`.startsWith(`${base.pathname.replace(/\/$/, '')}/`)
  );
};

/** Neither phone loads pages without TLS in a release. The app's own lack it in development only. */
export const isForBrowser = (address: string): boolean =>
  parse(address)?.protocol === 'http:' && !isOwn(address);

/** Only these are shown inside the app. */
export const isWebAddress = (address: string): boolean => {
  const page = parse(address);
  return page !== undefined && isWebPage(page);
};

const withoutFragment = (address: string): string | undefined => parse(address)?.href.split('#')[0];

/** The session goes to the app's own hosts and nowhere else. */
export const headersFor = (address: string, session: Headers, extra: Headers = {}): Headers =>
  isOwn(address) ? { ...session, ...extra } : extra;

/**
 * What becomes of a page that the shown one leads to: it loads by itself, or it is asked for anew,
 * with headers of its own; another app writes a mail or shows the page, and the rest is refused.
 */
export const answerRequest = (
  address: string,
  shown: string,
): 'load' | 'ask anew' | 'leave to another app' | 'refuse' => {
  const page = parse(address);
  if (page?.protocol === 'mailto:' || isForBrowser(address)) return 'leave to another app';
  if (!page || !isWebPage(page)) return 'refuse';
  if (withoutFragment(address) === withoutFragment(shown)) return 'load';
  // A page that a redirect leads away to would get the headers of the one before it.
  return isOwn(address) || isOwn(shown) ? 'ask anew' : 'load';
};

import { getFeUrl } from '../core/getFeUrl';
import { makeQueryFilter } from '../core/linkQuery';
import { buildSetting } from '../platform/device/buildSettings';
import { isWebAddress } from '../webPages/ownPages';
import { DEEPLINK_TABLE, type Destination } from './linkTable';

const SCHEME = /^([a-z][a-z\d+.-]*):/i;
/** Under it other apps, messages and the page's own address in a browser name the app's screens. */
const APP_SCHEME = 'corvanite';

/** Staging and older addresses of the front end lead into the app, too. */
const isFrontEnd = ({ host }: URL): boolean =>
  [new URL(getFeUrl()).host, ...buildSetting('FE_HOSTS').split(',')].some(
    (own) => own.trim() === host,
  );

/** The front end may lie in a folder of its host. */
const belowFrontEnd = ({ pathname, search, hash }: URL): string => {
  const { pathname: base } = new URL(`${getFeUrl()}/`);
  const path = `${pathname}/`.startsWith(base) ? pathname.slice(base.length) : pathname;
  return path + search + hash;
};

/** A link without its host, if it leads to the app or its web front end. */
const ownPart = (link: string): string | undefined => {
  const scheme = SCHEME.exec(link)?.[1];
  if (scheme === undefined) return link;
  if (scheme.toLowerCase() === APP_SCHEME) return link.slice(scheme.length + 1);
  if (!isWebAddress(link)) return undefined;
  const page = new URL(link);
  return isFrontEnd(page) ? belowFrontEnd(page) : undefined;
};

type LinkTarget = Destination & { readonly isSignInRequired: boolean };

const openly = (destination: Destination): LinkTarget => ({
  ...destination,
  isSignInRequired: false,
});

const inTable = (ownLink: string): LinkTarget | undefined => {
  const [, path = '', query = '', fragment = ''] =
    /^([^?#]*)(\?[^#]*)?(#.*)?$/s.exec(ownLink) ?? [];
  // A fragment without a path is the name of a screen; elsewhere it only scrolls a page.
  const name = path.replace(/^\/+/, '') || fragment;
  if (!name) return openly({ route: { name: 'Home' } });
  for (const { pattern, opens, isSignInRequired } of DEEPLINK_TABLE) {
    const found = pattern.exec(name);
    if (!found) continue;
    const destination = opens(found.groups ?? {}, makeQueryFilter(query));
    return destination && { ...destination, isSignInRequired };
  }
  return undefined;
};

/**
 * What a link opens: a screen of the table, or a web page inside the app. Links of other schemes,
 * and own ones that no screen knows, open nothing.
 */
export const getStackForUrl = (link: string): LinkTarget | undefined => {
  const url = link.trim();
  const ownLink = url ? ownPart(url) : undefined;
  const target = ownLink === undefined ? undefined : inTable(ownLink);
  if (target || !isWebAddress(url)) return target;
  return openly({ route: { name: 'StaticPage', params: { url } } });
};

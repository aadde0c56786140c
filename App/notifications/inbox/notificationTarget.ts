import { NOTIFICATION_EVENT } from '../../core/Constants';
import { getStackForUrl } from '../../links/resolveLink';
import { buildSetting } from '../../platform/device/buildSettings';
import { getTenderListUrl } from '../../tenders/addresses/webListAddresses';
import { isWebAddress } from '../../webPages/ownPages';
import type { NotificationItem } from '../notificationItem';

const HOME = '/';

const isShortened = (link: string): boolean =>
  isWebAddress(link) && new URL(link).host === buildSetting('LINK_SHORTENER_HOST');

/** A followed tender by the end of its address on the web; without one, all that are followed. */
const changedTender = (address = ''): string => {
  const [id = '', ...before] = address.split('/').reverse();
  return id && before.length > 1
    ? `tender/detail/${id.replace(/^detail-/, '')}`
    : getTenderListUrl({ tenderMode: 'ALL_TENDERS', tab: 'saved' });
};

/** What a message of the inbox leads to; nothing where only the web could show it. */
export const targetOf = (
  { notificationEvent, meta = {} }: NotificationItem,
  isOnIos: boolean,
): string | undefined => {
  const { actionUrl, iosUrl, androidUrl } = meta;
  if (notificationEvent === NOTIFICATION_EVENT.TENDER_CHANGE_NOTIFICATION_EVENT)
    return changedTender(actionUrl);
  const link = (isOnIos ? iosUrl : androidUrl) || actionUrl || '';
  if (isShortened(link)) return undefined;
  return getStackForUrl(link) ? link : HOME;
};

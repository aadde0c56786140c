import { keyValueStorage } from '../core/keyValueStorage';
import { PAGE_LINK_REGEX } from '../core/regexPatterns';
import { processSlots } from '../core/store/processSlots';
import { navigationContainer, rootNavigation } from '../navigation/rootNavigation';
import { isIos } from '../platform/device/deviceInfo';
import { hideLaunchLink, launchLink, onAppLink } from '../platform/services/appLinks';
import { reportError } from '../platform/services/crashReporting';
import { onFoundItem } from '../platform/services/phoneSearch';
import { getTenderDetailUrl } from '../tenders/addresses/webDetailAddresses';
import { navigateToUrlIfExist } from './navigateToUrl';
import { getStackForUrl } from './resolveLink';

/** Opens a link from outside, as soon as the app has started; of several until then, the last. */
export const navigateIt = (url: string): void => {
  const open = () => navigateToUrlIfExist({ url, isFromOutside: true });
  if (processSlots.isStartupFinished) open();
  else processSlots.onStartupCallback = open;
};

/** A short link stands for another one, which its server names. */
const openLink = async (url: string): Promise<void> => {
  if (!PAGE_LINK_REGEX.test(url)) {
    navigateIt(url);
    return;
  }
  try {
    const { url: meant } = await fetch(url, { credentials: 'omit' });
    navigateIt(meant || url);
  } catch {
    // Its page says what is wrong.
    navigateIt(url);
  }
};

const followLink = (url: string): void => void openLink(url).catch(reportError);

/** The phone's search names a record by its id and its tender mode. */
const openFoundItem = (identifier: string): void => {
  const at = identifier.lastIndexOf('@');
  const mode = identifier.slice(at + 1) === 'TENDERS_RESULTS' ? 'TENDERS_RESULTS' : 'ALL_TENDERS';
  navigateIt(getTenderDetailUrl(identifier.slice(0, at), mode));
};

/** On iOS the native side may have left the link here. It opens once. */
const takeStoredLink = async (): Promise<string | undefined> => {
  if (!isIos()) return undefined;
  const link = await keyValueStorage.getValue('deepLinkUrl');
  await keyValueStorage.removeValue('deepLinkUrl');
  return link;
};

/** A list stays under its address, but a screen is left for the home screen. */
const hideLinkAtHome = (): void => {
  const stop = navigationContainer.addListener('state', () => {
    if (!rootNavigation.isOnTop('Home')) return;
    stop();
    hideLaunchLink();
  });
};

const openLaunchLink = async (): Promise<void> => {
  const stored = await takeStoredLink();
  const url = (await launchLink()) || stored;
  if (!url) return;
  followLink(url);
  const target = getStackForUrl(url);
  if (!target) hideLaunchLink();
  else if ('route' in target) hideLinkAtHome();
};

let isLaunchLinkAsked = false;

/**
 * Opens the link that started the app. It is asked for as early as can be, and again whenever the app
 * starts in a process that it had left. Gives the step to take when it is left.
 */
export const followLaunchLink = (): (() => void) => {
  if (!isLaunchLinkAsked) openLaunchLink().catch(reportError);
  isLaunchLinkAsked = true;
  return () => {
    isLaunchLinkAsked = false;
  };
};

/** Follows the links that come later, for as long as the process lives. */
export const startUrlListener = (): void => {
  onAppLink(followLink);
  onFoundItem(openFoundItem);
};

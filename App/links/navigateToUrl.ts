import { checkAndInitiateLogin } from '../accounts/loginGate';
import { openWebsiteLink } from '../core/CommonUtils';
import { fetchFirstPage } from '../lists/listFetching';
import { openListAtHome } from '../lists/wayBack';
import { rootNavigation, whenReady } from '../navigation/rootNavigation';
import { closeOverlays } from '../platform/layers/layers';
import { tellIfInvalid } from '../tenders/filters/tellIfInvalid';
import { isForBrowser } from '../webPages/ownPages';
import { sendAnalyticsEvents } from './linkClicks';
import type { ListLink } from './listLink';
import { getStackForUrl } from './resolveLink';

/** Leaves the home screen as it is. */
const showHome = (isOutdated: boolean): void => {
  rootNavigation.navigate('Home');
  if (isOutdated) fetchFirstPage();
};

const showLinkedList = (link: ListLink, isOutdated: boolean): void => {
  if (!link.kind) {
    showHome(isOutdated);
    return;
  }
  sendAnalyticsEvents(link.query, link.kind);
  openListAtHome(link, { isOutdated });
  tellIfInvalid(link.filters);
};

interface Link {
  /** An address of the web front end, one under the app's own scheme, or only its path. */
  readonly url: string;
  /** It came in a message, or from outside the app, and may tell of rows that nobody has seen yet. */
  readonly isFromOutside?: boolean;
  /** The user has just told what the list should hold. */
  readonly fromCapturingKeyword?: boolean;
}

/**
 * Opens a link as screens of the app. The screens that were open stay below them; a list, though, is
 * part of the home screen. One that needs an account opens after the sign-in.
 */
export const navigateToUrlIfExist = ({
  url,
  isFromOutside = false,
  fromCapturingKeyword = false,
}: Link): void => {
  const target = getStackForUrl(url);
  // Nothing gets past the demand to update.
  if (!target || rootNavigation.isOnTop('AppUpdate')) return;
  closeOverlays();
  const isOutdated = isFromOutside || fromCapturingKeyword;
  const open = (): void => {
    if ('route' in target && target.route.name === 'StaticPage' && isForBrowser(url)) {
      openWebsiteLink(url);
      return;
    }
    // A sign-in takes along what lies on it when it ends.
    rootNavigation.close('LoginFlow');
    if ('list' in target) showLinkedList(target.list, isOutdated);
    else if (target.route.name === 'Home') showHome(isOutdated);
    else rootNavigation.open(target.route);
  };
  if (target.isSignInRequired) {
    whenReady(() => checkAndInitiateLogin(open, { loginFlowPersist: true }));
  } else open();
};

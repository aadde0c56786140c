/*
 * Builds the menu of the account screen as data: groups of rows, each with a text, an icon and an
 * action to run. The groups follow from two flags alone, so a caller has to build them again when
 * the user signs in or out. Rows that need an account but are listed for everyone wrap their
 * action in the login gate. The rows for viewed and downloaded tenders and for logging out are
 * left out while signed out.
 */
import { navigateToUrlIfExist } from '../../links/navigateToUrl';
import { openListAtHome } from '../../lists/wayBack';
import { rootNavigation } from '../../navigation/rootNavigation';
import { isIos } from '../../platform/device/deviceInfo';
import { goToAppStore } from '../../support/storePage';
import { getPreferredTendersUrl } from '../../tenders/addresses/webListAddresses';
import {
  getAboutUsUrl,
  getFaqUrl,
  getTermsAndConsditionUrl,
} from '../../tenders/addresses/webPageAddresses';
import { shareUs } from '../../tenders/items/sharing';
import type { IconName } from '../../ui/Icon';
import { checkAndInitiateLogin } from '../loginGate';
import { askToLogOut } from './askToLogOut';

export interface AccountOption {
  readonly text: string;
  readonly icon: IconName;
  readonly action: () => void;
}

/**
 * The address is asked for when the action runs, not when the list is built, which is why getUrl
 * comes as a function. The text serves as the title of the page too.
 */
const page = (text: string, icon: IconName, getUrl: () => string): AccountOption => ({
  text,
  icon,
  action: () => rootNavigation.navigate('StaticPage', { url: getUrl(), title: text }),
});

/**
 * Gives back an action and does nothing yet: the gate is asked on each run, and gets the function
 * to carry on with.
 */
const openWithAccount = (open: () => void) => () => {
  checkAndInitiateLogin(open, { loginFlowPersist: true });
};

/**
 * Both kinds open the same screen, which learns from the route parameter which tenders to show.
 */
const tenders = (
  text: string,
  icon: IconName,
  type: 'VIEWED_TENDERS' | 'DOWNLOADED_TENDERS',
): AccountOption => ({
  text,
  icon,
  action: openWithAccount(() => rootNavigation.navigate('AccountTendersScreen', { type })),
});

const openPreferences = (): void => {
  rootNavigation.navigate('Preferences');
};

/** The screen of the preferences knows only the states and authorities of India, and rupees. */
const openPreferredTenders = (): void => {
  navigateToUrlIfExist({ url: getPreferredTendersUrl({ tenderMode: 'GLOBAL_TENDERS' }) });
};

/** What the account screen offers, in the groups in which it shows it. */
export const accountOptions = (
  isLoggedIn: boolean,
  isIndianUser: boolean,
): readonly (readonly AccountOption[])[] => [
  [
    ...(isIos() ? [] : [page('FAQs', 'Faq', getFaqUrl)]),
    ...(isLoggedIn
      ? [
          tenders('Viewed Tenders', 'ViewedIcon', 'VIEWED_TENDERS'),
          tenders('Downloaded Tenders', 'DownloadedIcon', 'DOWNLOADED_TENDERS'),
        ]
      : []),
    {
      text: 'Notification Settings',
      icon: 'NotificationSettings',
      action: openWithAccount(() => rootNavigation.navigate('NotificationSettings')),
    },
    {
      text: 'Preferences',
      icon: 'SetKeywords',
      action: openWithAccount(isIndianUser ? openPreferences : openPreferredTenders),
    },
  ],
  [
    {
      text: 'Contracts',
      icon: 'ContractDocumentTypes',
      // Goes to the list directly, without the login gate that the next row has.
      action: () => openListAtHome({ tenderMode: 'CONTRACTS', filters: {} }),
    },
    {
      text: 'My Contracts',
      icon: 'DocIcon',
      action: openWithAccount(() =>
        openListAtHome({ tenderMode: 'MANAGE_CONTRACTS', filters: {} }),
      ),
    },
  ],
  [
    { text: 'Contact Us', icon: 'Phone', action: () => rootNavigation.navigate('ContactUs') },
    {
      text: isIos() ? 'Rate on App Store' : 'Rate on Play Store',
      icon: 'Rating',
      action: goToAppStore,
    },
    { text: 'Share App with Friends', icon: 'NewShare', action: shareUs },
  ],
  [
    page('About Us', 'Favicon', getAboutUsUrl),
    page('Terms of Use', 'Term', getTermsAndConsditionUrl),
  ],
  ...(isLoggedIn ? [[{ text: 'Logout', icon: 'Logout', action: askToLogOut } as const]] : []),
];

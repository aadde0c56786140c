/*
 * Carries out what the side menu offers: lists, index pages, forms, a call, a chat and the
 * profile. The menu is told to close before these functions run, and they wrap their navigation in
 * onceClosed so that it starts after the closed layers are gone. Several record a click on the
 * way, and those that need an account pass the login gate first. They run outside React, so state
 * comes from appStore rather than from hooks.
 */
import { checkAndInitiateLogin, initiateLogin } from '../../accounts/loginGate';
import { getIsLoggedIn } from '../../accounts/session/sessionSelectors';
import { recordEvent } from '../../analytics/recordEvent';
import { CUSTOMER_CARE_NUMBER } from '../../core/Constants';
import { callNumber } from '../../core/contact/callNumber';
import { getFeUrl } from '../../core/getFeUrl';
import MiscActions from '../../core/MiscSlice';
import { appStore } from '../../core/store/processSlots';
import { navigateToUrlIfExist } from '../../links/navigateToUrl';
import { openLeadForm } from '../../lists/banners/leadBanners';
import { openList } from '../../lists/openList';
import { rootNavigation } from '../../navigation/rootNavigation';
import { closedLayersGone } from '../../platform/layers/layers';
import { getPreferredTendersUrl, getTenderListUrl } from '../../tenders/addresses/webListAddresses';
import { getRequestDemoUrl } from '../../tenders/addresses/webPageAddresses';
import { FIXED_VALUES_FILTERS } from '../../tenders/filters/fixedValues';
import { isGlobalMode, TENDER_ENTITY, type TenderMode } from '../../tenders/tenderModes';
import { clickProperties } from '../clickProperties';
import { openWhatsappOfSupport } from '../openSupportChat';
import type { MenuLink } from './menuEntries';

/**
 * The step runs from a promise, so not before the caller has returned. Callers get nothing to wait
 * for.
 */
const onceClosed = (step: () => void): void => void closedLayersGone().then(step);

/**
 * A dash marks a click on something without a sub-item. The event isn't awaited, so it can't delay
 * the navigation.
 */
const recordClick = (menuItem: string, subMenuItem = '-'): void => {
  void recordEvent('HEADER_MENU_CLICKED', {
    ...clickProperties(),
    'Menu Item': menuItem,
    'Sub-menu Item': subMenuItem,
  });
};

/**
 * Takes the labels for Indian users whoever clicks, so that a mode has the same name in all the
 * events.
 */
const nameOf = (mode: TenderMode): string => TENDER_ENTITY(true)[mode].displayName;

export const openFullList = (mode: TenderMode): void =>
  onceClosed(() => {
    // Read inside the step, so it is the type selected when the list opens, not when the row was
    // pressed.
    const kind = appStore().getState().tenders.selectedTenderType[mode];
    openList({ tenderMode: mode, kind }, { isOutdated: true });
    recordClick(nameOf(mode), 'All');
  });

const openPreferences = (mode: TenderMode, title: string): void => {
  // Of the results only a click that led to the list counts.
  const isCountedLater = mode === 'TENDERS_RESULTS';
  // The other modes count before the login check, whatever comes of it.
  if (!isCountedLater) recordClick(nameOf(mode), title);
  checkAndInitiateLogin(
    () => {
      onceClosed(() => navigateToUrlIfExist({ url: getPreferredTendersUrl({ tenderMode: mode }) }));
      if (isCountedLater) recordClick(nameOf(mode), title);
    },
    { loginFlowPersist: isGlobalMode(mode) },
  );
};

export const openMenuLink = (mode: TenderMode, { title, opens }: MenuLink): void => {
  // openPreferences records the click itself; without the return here it would be counted twice.
  if (opens === 'preferences') {
    openPreferences(mode, title);
    return;
  }
  recordClick(nameOf(mode), title);
  if (opens === 'gem') {
    // The GEM list is the mode's own list narrowed by procurement source, and it is opened through
    // its web address.
    const procurementSource = FIXED_VALUES_FILTERS.GEM.filterValue;
    const url = getTenderListUrl({ tenderMode: mode, procurementSource });
    onceClosed(() => navigateToUrlIfExist({ url }));
  } else {
    // What is left of opens is a sub-mode: 'By States' under ALL_TENDERS opens TenderBy with the
    // subMode 'STATE'.
    onceClosed(() => rootNavigation.navigate('TenderBy', { mode, subMode: opens }));
  }
};

export const openGemAdvisory = (): void => {
  checkAndInitiateLogin(() =>
    onceClosed(() =>
      rootNavigation.navigate('StaticPage', {
        url: `${getFeUrl()}/leads/gem`,
        title: 'Gem Register',
        shouldHandleUrl: true,
      }),
    ),
  );
};

export const requestDemo = (): void =>
  onceClosed(() => openLeadForm(getRequestDemoUrl(), 'Request Demo', 'Request Demo Form'));

export const callSupport = (): void => {
  recordClick('Call Now');
  onceClosed(() => callNumber(CUSTOMER_CARE_NUMBER));
};

export const chatWithSupport = (): void => {
  // One name for both ways to reach the support team, so that their clicks can be compared.
  recordClick('Call Now');
  onceClosed(openWhatsappOfSupport);
};

export const openHelpDesk = (): void => {
  recordClick('Help Desk');
  onceClosed(() => rootNavigation.navigate('ContactUs'));
};

/** Opens the user's profile, or the sign-in that leads to one. */
export const openProfile = (): void => {
  const { dispatch, getState } = appStore();
  dispatch(MiscActions.setRegistrationCtValue('Hamburger'));
  // The session is checked after the layers are gone, so the choice rests on the state at that
  // moment.
  onceClosed(() => {
    if (getIsLoggedIn(getState())) rootNavigation.navigate('Profile');
    else initiateLogin();
  });
};

import type { ComponentType } from 'react';
import { ProfileEditButton } from '../accounts/ProfileEditButton';
import { TenderDetailLoader } from '../detail/TenderDetailLoader';
import { HomeScreen } from '../navigation/HomeScreen';
import type { RouteName } from '../navigation/routes';
import { PreferenceResetAll } from '../preferences/overview/PreferenceResetAll';
import { PREFERENCES_MAP } from '../preferences/preferenceKinds';
import type { ColumnName } from '../Themes/columns';

export interface Screen {
  /** Gives the screen when it first opens, so that the start doesn't wait for its code. */
  readonly load: () => Promise<ComponentType>;
  /** Most people open it next, so its code comes right after the first list. */
  readonly isNext?: true;
  /** Stands in the stack's header. A screen without a title draws its own `HeaderBar`. */
  readonly title?: string;
  /** Gives what stands at the right of the stack's header. */
  readonly right?: () => ComponentType;
  /** How wide it grows under the stack's header. A screen with its own header sets that itself. */
  readonly width?: ColumnName;
  /**
   * It stays as it is when the phone passes to another person, and sees itself that nothing of the
   * last one is left. All others start anew.
   */
  readonly isKept?: true;
}

/** The home screen alone is part of the start. */
interface FirstScreen {
  readonly component: ComponentType;
}

const accountScreens = () => import('../accounts/accountScreens');

/**
 * Every screen of the root stack, in the order in which their code is loaded ahead. What each is
 * opened with stands in `RootParams`.
 */
export const screens: { readonly [Name in RouteName]: Name extends 'Home' ? FirstScreen : Screen } =
  {
    Home: { component: HomeScreen },
    Detail: {
      load: async () => (await import('../detail/Detail')).Detail,
      isNext: true,
      isKept: true,
      title: 'Details',
      right: () => TenderDetailLoader,
    },
    LoginFlow: { load: async () => (await accountScreens()).LoginScreen, isKept: true },
    AppUpdate: { load: async () => (await import('./appUpdate/AppUpdate')).AppUpdate },
    TermsOfUse: {
      load: async () => (await import('../webPages/TermsOfUse')).TermsOfUse,
    },
    DeleteAccount: { load: async () => (await accountScreens()).DeleteAccount, isKept: true },
    TenderBy: { load: async () => (await import('../lists/tendersBy/TenderBy')).TenderBy },
    Search: { load: async () => (await import('../lists/searchBar/Search')).Search },
    Account: {
      load: async () => (await accountScreens()).Account,
      title: 'Account',
      right: () => ProfileEditButton,
      width: 'form',
    },
    ReportMissing: {
      load: async () => (await import('../support/reports/ReportMissing')).ReportMissing,
      title: 'Report missing',
      width: 'form',
    },
    AccountTendersScreen: {
      load: async () =>
        (await import('../lists/accountLists/AccountTendersScreen')).AccountTendersScreen,
    },
    Preferences: {
      load: async () => (await import('../preferences/overview/Preferences')).Preferences,
      title: 'Preferences',
      right: () => PreferenceResetAll,
    },
    PreferenceStates: {
      load: async () => (await import('../preferences/editors/PreferenceStates')).PreferenceStates,
      title: PREFERENCES_MAP.LOCATION.title,
    },
    PreferenceAuthorities: {
      load: async () =>
        (await import('../preferences/editors/PreferenceAuthorities')).PreferenceAuthorities,
      title: PREFERENCES_MAP.AUTHORITY.title,
    },
    Keywords: {
      load: async () => (await import('../preferences/editors/Keywords')).Keywords,
      title: 'Preference Keyword',
    },
    NotificationSettings: {
      load: async () =>
        (await import('../notifications/settings/NotificationSettings')).NotificationSettings,
      title: 'Notification Settings',
      width: 'form',
    },
    Notifications: {
      load: async () => (await import('../notifications/inbox/Notifications')).Notifications,
      title: 'Notifications',
    },
    ContactUs: {
      load: async () => (await import('../support/contactUs/BannerForm')).BannerForm,
      title: 'Contact Us',
      width: 'form',
    },
    ChangeMobileNumber: {
      load: async () => (await accountScreens()).ChangeMobileNumber,
      title: 'Change Mobile Number',
      width: 'form',
    },
    Profile: {
      load: async () => (await import('../profile/page/EditProfile')).EditProfile,
      title: 'Profile',
    },
    StaticPage: {
      load: async () => (await import('../webPages/StaticPage')).StaticPage,
      title: '',
    },
    WelcomeScreen: {
      load: async () => (await import('../contracts/wizard/WelcomeScreen')).WelcomeScreen,
      title: 'Contracts',
    },
    AddContract: {
      load: async () => (await import('../contracts/wizard/AddContract')).AddContract,
      title: 'New Contract',
    },
    ReportError: {
      load: async () => (await import('../support/reports/ReportError')).ReportError,
      title: 'Report Error',
      width: 'form',
    },
    SelectCategory: {
      load: async () => (await import('../contracts/wizard/SelectCategory')).SelectCategory,
      title: 'New Contract',
    },
    AddContractDoc: {
      load: async () => (await import('../contracts/wizard/AddContractDoc')).AddContractDoc,
      title: 'New Contract',
    },
  };

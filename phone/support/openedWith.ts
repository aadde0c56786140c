import type { RootParams } from '../../App/navigation/routes';
import type { ListRecord } from '../../App/tenders/records/listRecords';

export const tenderMode = 'ALL_TENDERS';
export const tender: ListRecord = { tenderEntity: 'TENDER_LISTING', tenderId: '18dde6c40' };

/** Every screen of the app, with what it is opened with. */
export const openedWith: { readonly [Name in keyof RootParams]: RootParams[Name] } = {
  Home: undefined,
  LoginFlow: undefined,
  AppUpdate: undefined,
  TermsOfUse: undefined,
  DeleteAccount: undefined,
  TenderBy: { mode: tenderMode, subMode: 'STATE' },
  Search: undefined,
  Detail: { tender, tenderMode },
  Account: undefined,
  ReportMissing: { tenderMode },
  AccountTendersScreen: { type: 'VIEWED_TENDERS' },
  Preferences: undefined,
  PreferenceStates: undefined,
  PreferenceAuthorities: undefined,
  Keywords: undefined,
  NotificationSettings: undefined,
  Notifications: undefined,
  ContactUs: undefined,
  ChangeMobileNumber: undefined,
  Profile: undefined,
  StaticPage: { url: '/terms-and-conditions', title: 'Terms' },
  WelcomeScreen: {},
  AddContract: {},
  ReportError: { item: tender, tenderMode },
  SelectCategory: {},
  AddContractDoc: {},
};

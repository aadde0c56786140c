import type { Action } from 'redux';
import type { LinkQuery } from '../core/linkQuery';
import type { ListRecord } from '../tenders/records/listRecords';
import type { TenderMode, TenderSubMode } from '../tenders/tenderModes';

/** Every route of the root stack with its parameters. All lie above "Home". */
export type RootParams = {
  Home: undefined;
  LoginFlow: undefined;
  AppUpdate: undefined;
  TermsOfUse: undefined;
  DeleteAccount: undefined;
  TenderBy: { readonly mode: TenderMode; readonly subMode: TenderSubMode };
  Search: undefined;
  Detail: {
    readonly tender: ListRecord;
    readonly index?: number;
    readonly tenderMode?: TenderMode;
    /** The query of the link that opened the record. */
    readonly query?: LinkQuery;
    readonly accountTenderMode?: TenderMode;
    /** The page opens at the user's notes. */
    readonly action?: 'SCROLL_TO_EVALUTION_SECTION';
  };
  /** A link may ask for one of the screen's actions. */
  Account: { readonly action?: 'RATE_ON_PLAY_STORE' | 'SHARE_US' } | undefined;
  ReportMissing: {
    readonly tenderMode: TenderMode;
    readonly clickedPosition?: number;
    readonly screenName?: string;
    /** What to dispatch once the report was taken and the screen has closed. */
    readonly onSuccessCb?: Action;
  };
  AccountTendersScreen: { readonly type: 'VIEWED_TENDERS' | 'DOWNLOADED_TENDERS' };
  Preferences: { readonly action?: string } | undefined;
  PreferenceStates: undefined;
  PreferenceAuthorities: undefined;
  Keywords: undefined;
  NotificationSettings: undefined;
  Notifications: undefined;
  ContactUs: undefined;
  ChangeMobileNumber: undefined;
  Profile: { readonly mode?: string } | undefined;
  StaticPage: {
    readonly url: string;
    readonly title?: string;
    /** Pages of the web front end to which it leads open as the app's own screens. */
    readonly shouldHandleUrl?: boolean;
    readonly onLoadUrl?: (url: string) => void;
  };
  WelcomeScreen:
    | { readonly mode?: string; readonly subMode?: string; readonly screen?: string }
    | undefined;
  AddContract: {
    readonly page?: string;
    readonly contractId?: string;
  };
  ReportError: {
    readonly item: ListRecord;
    readonly tenderMode: TenderMode;
    readonly onSuccessCb?: Action;
  };
  SelectCategory: {
    readonly page?: string;
    readonly contractId?: string;
    readonly contractIdNav?: string;
  };
  AddContractDoc: { readonly page?: string; readonly contractId?: string };
};

export type RouteName = keyof RootParams;

/** A screen with what it is opened with. */
export type Route = {
  [Name in RouteName]: undefined extends RootParams[Name]
    ? { readonly name: Name; readonly params?: RootParams[Name] }
    : { readonly name: Name; readonly params: RootParams[Name] };
}[RouteName];

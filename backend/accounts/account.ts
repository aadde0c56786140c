import { randomInt } from 'node:crypto';
import type { AppUserInfo } from '../../App/accounts/accountTypes';
import { type Country, INDIA } from '../../App/core/contact/country';
import type { ServerKind } from '../../App/core/listKinds';
import type { TextMap } from '../../App/core/textMap';
import type { CompanyLead, UserOffering } from '../../App/profile/profileTypes';
import type { TenderEntityKey } from '../../App/tenders/tenderModes';
import type { InboxEntry } from '../notifications/inbox';
import { refuse } from '../replies';
import { createPreference, type Preference } from './preference';
import { rewardEventsOf } from './rewardEvents';
import type { SavedFilterBook } from './savedFilters';

/** What an account can do with a record; each makes a list of its own. */
export type Activity = Exclude<ServerKind, 'ACTIVE' | 'ARCHIVED'>;

/** The records of one activity, each with the time of the last one. */
type Marks = Map<string, { readonly entity: TenderEntityKey; readonly time: number }>;

export interface Account {
  readonly accountId: number;
  readonly country: Country;
  /** Empty when the account signs in by e-mail. */
  mobile: string;
  userInfo: AppUserInfo;
  /** Some things are refused until the company's name and GST number are known. */
  readonly isCompanyNeeded?: boolean;
  preference: Preference;
  /** The values by which lists have been filtered without a search. */
  readonly filteredBy: Set<string>;
  /** The newest first. */
  inbox: readonly InboxEntry[];
  /** When the user asked for the account's deletion, until they sign in again. */
  deletionAsked?: number;
  readonly savedFilters: SavedFilterBook;
  readonly marks: { readonly [A in Activity]: Marks };
  /** The contracts whose owners were asked for a call. */
  readonly called: Set<string>;
  /** The company's people beside the user. */
  contacts: readonly CompanyLead[];
  offerings: readonly UserOffering[];
  /** Evaluation notes by the id of their tender. */
  readonly notes: Map<string, TextMap<string>>;
}

interface NewAccount {
  readonly accountId?: number;
  readonly country?: Country;
  readonly mobile?: string;
  readonly userInfo?: AppUserInfo;
  readonly isCompanyNeeded?: boolean;
}

/** The app goes by its last digit in what it asks a new user: here that of the mobile number. */
const newAccountId = (mobile: string): number =>
  randomInt(10_000_000, 100_000_000) * 10 + Number(mobile.slice(-1) || 1);

export const createAccount = ({
  country = INDIA,
  mobile = '',
  accountId = newAccountId(mobile),
  userInfo,
  isCompanyNeeded,
}: NewAccount): Account => ({
  accountId,
  country,
  mobile,
  userInfo: {
    mobile,
    profileIncomplete: true,
    canUserSetPreference: true,
    submittedBanners: [],
    ...userInfo,
  },
  isCompanyNeeded,
  preference: createPreference(accountId),
  filteredBy: new Set(),
  inbox: [],
  savedFilters: new Map(),
  marks: { VIEWED: new Map(), FOLLOWED: new Map(), DOWNLOADED: new Map(), INTERESTED: new Map() },
  called: new Set(),
  contacts: [],
  offerings: [],
  notes: new Map(),
});

/** Ids are numbers, and no text passes for one. */
export const expectOwnId = (account: Account, id: unknown): void => {
  if (id !== account.accountId) refuse(400, `${JSON.stringify(id)} is not the id of your account.`);
};

export const roleDetail = ({ accountId, mobile, country, userInfo, preference }: Account) => ({
  accountId,
  mobile,
  // Only the address that the account signs in with.
  email: userInfo.loginEmail,
  name: userInfo.name,
  profiles: ['ombreluser'],
  appUserInfoDto: {
    ...userInfo,
    lastRatingDate: userInfo.lastRatingDate ?? null,
    accountId,
    country,
    countryCode: country.countryCode,
    availableRewardEvent: rewardEventsOf(userInfo, preference),
  },
});

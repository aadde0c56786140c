import type { TextMap } from '../core/records';

/** A country as the server describes it. All fields are absent where the country isn't known. */
export interface Country {
  readonly name?: string;
  readonly displayName?: string;
  readonly abbreviation?: string;
  readonly acronym?: string | null;
  readonly count?: string;
  /** The dialling code, such as "+91". */
  readonly countryCode?: string;
  readonly flagUrl?: string;
  readonly locationType?: string;
  readonly regionName?: string | null;
  readonly tag?: string;
}

export const INDIA: Country = {
  abbreviation: 'IN',
  acronym: null,
  count: '106029',
  countryCode: '+91',
  displayName: 'India',
  flagUrl: '/ombrel/resource/flags/4x3/in.svg',
  locationType: 'COUNTRY',
  name: 'INDIA',
  regionName: null,
  tag: 'POPULAR',
};

/** The answer to a sign-in; its token is the session. */
export interface LoginInfo {
  readonly token?: string;
  readonly accountExists?: boolean;
  readonly askToLogOutFromOtherDevice?: boolean;
  readonly profileIncomplete?: boolean;
}

/** The person, the company and what the app keeps of them. */
export interface AppUserInfo {
  readonly accountId?: string;
  readonly country?: Country;
  readonly mobile?: string;
  readonly email?: string;
  readonly emailVerified?: boolean;
  readonly name?: string;
  readonly companyName?: string;
  readonly gstInfo?: { readonly gstNumber?: string };
  readonly canUserSetPreference?: boolean;
  /** Epoch milliseconds. */
  readonly lastRatingDate?: number;
}

export interface RoleDetail {
  readonly accountId?: string;
  readonly mobile?: string;
  readonly name?: string;
  readonly profiles?: readonly string[];
  readonly appUserInfoDto?: AppUserInfo;
}

export interface UserPreference {
  /** Names of the features that are switched off for this user. */
  readonly offFeatures?: readonly string[];
  readonly [field: string]: unknown;
}

/** Suggestions by the text they were asked for, as the server sent them. */
export type SuggestionCache = TextMap<readonly unknown[]>;

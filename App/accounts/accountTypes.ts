import type { Country } from '../core/country';
import type { TextMap } from '../core/textMap';
import type { ProfileFields } from '../profile/profileTypes';
import type { SavedFilter } from '../search/filters/savedFilter';

/** The answer to a sign-in; its token is the session. */
export interface LoginInfo {
  readonly token?: string;
  readonly accountExists?: boolean;
  readonly askToLogOutFromOtherDevice?: boolean;
  readonly profileIncomplete?: boolean;
}

/** Where the server places the device by its network address. */
export interface IpLocation {
  readonly countryInfo?: Country;
  readonly state?: string;
}

/** The person, the company and what the app keeps of them. */
export interface AppUserInfo extends ProfileFields {
  readonly accountId?: string;
  readonly country?: Country;
  /** The address that the account signs in with, if it doesn't sign in by number. */
  readonly loginEmail?: string;
  readonly emailVerified?: boolean;
  readonly profileIncomplete?: boolean;
  readonly canUserSetPreference?: boolean;
  /** Epoch milliseconds. */
  readonly lastRatingDate?: number;
  /** The banners and lead forms that the user has sent; they aren't offered again. */
  readonly submittedBanners?: readonly string[];
  readonly availableRewardEvent?: TextMap<unknown>;
  /** The fields of the user's own notes on a tender. */
  readonly userNoteMapping?: readonly TextMap<unknown>[];
  readonly contractProfile?: {
    readonly experienceInYears?: number;
    readonly numberOfContractsDone?: number;
    readonly sizeOfLargestContract?: number;
    readonly [field: string]: unknown;
  };
}

export interface RoleDetail {
  readonly accountId?: string;
  readonly mobile?: string;
  /** The address that the account signs in with, if it doesn't sign in by number. */
  readonly email?: string;
  readonly name?: string;
  readonly profiles?: readonly string[];
  readonly appUserInfoDto?: AppUserInfo;
}

/** Reminders as the server sends them, by tender. */
export type ReminderRecords = TextMap<{
  /** Epoch milliseconds. */
  readonly reminderTime?: number;
} | null>;

export interface UserPreference {
  /** Names of the features that are switched off for this user. */
  readonly offFeatures?: readonly string[];
  readonly tenderReminderDtoMap?: ReminderRecords | null;
  readonly isPreferenceFromLoginFetched?: boolean;
  readonly [field: string]: unknown;
}

/** The standing filter of an account, which the onboarding steps fill. */
export interface DefaultFilter extends SavedFilter {
  readonly hasUserSetGeographies?: boolean;
  readonly hasEnteredKeywords?: boolean;
  readonly createdBy?: string;
  /** Epoch milliseconds. */
  readonly dateCreated?: number;
  readonly dateModified?: number;
}

/** What the rating prompt sends. */
export interface RatingAnswer {
  readonly appPlatform?: string;
  readonly feedback?: string;
  readonly rating?: number;
  readonly ratingEvent?: string;
  readonly releaseVersion?: string;
}

/** Suggestions as the server sent them. */
export type Suggestions = readonly unknown[];
/** Suggestions by the text they were asked for. */
export type SuggestionCache = TextMap<Suggestions>;

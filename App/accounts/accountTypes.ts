import { country } from '../core/contact/country';
import {
  anything,
  choices,
  flag,
  listOf,
  mapTo,
  number,
  numberOrText,
  recordOf,
  type Shaped,
  text,
  words,
} from '../core/shapes';
import type { TextMap } from '../core/textMap';
import { PROFILE_FIELDS } from '../profile/profileTypes';
import { SAVED_FILTER_FIELDS } from '../tenders/filters/savedFilter';

export const loginInfo = recordOf({
  token: text,
  accountExists: flag,
  askToLogOutFromOtherDevice: flag,
  profileIncomplete: flag,
});
/** The answer to a sign-in; its token is the session. */
export type LoginInfo = Shaped<typeof loginInfo>;

export const ipLocation = recordOf({ countryInfo: country, state: text });
/** Where the server places the device by its network address. */
export type IpLocation = Shaped<typeof ipLocation>;

const appUserInfo = recordOf({
  ...PROFILE_FIELDS,
  accountId: numberOrText,
  country,
  /** The address that the account signs in with, if it doesn't sign in by number. */
  loginEmail: text,
  emailVerified: flag,
  profileIncomplete: flag,
  canUserSetPreference: flag,
  /** Epoch milliseconds; an account that has never rated the app has none. */
  lastRatingDate: number,
  /** The banners and lead forms that the user has sent; they aren't offered again. */
  submittedBanners: listOf(text),
  availableRewardEvent: mapTo(anything),
  /** The fields of the user's own notes on a tender. */
  userNoteMapping: listOf(
    recordOf({ label: text, placeHolder: text, key: text, limit: number, type: text }),
  ),
  contractProfile: recordOf({
    experienceInYears: text,
    numberOfContractsDone: text,
    sizeOfLargestContract: text,
  }),
});
/** The person, the company and what the app keeps of them. */
export type AppUserInfo = Shaped<typeof appUserInfo>;

export const roleDetail = recordOf({
  accountId: numberOrText,
  mobile: text,
  /** The address that the account signs in with, if it doesn't sign in by number. */
  email: text,
  name: text,
  profiles: listOf(text),
  appUserInfoDto: appUserInfo,
});
/** The account as the server sends it. */
export type RoleDetail = Shaped<typeof roleDetail>;

/** Reminders as the server sends them, by tender. */
const reminderRecords = mapTo(
  recordOf({
    /** Epoch milliseconds. */
    reminderTime: number,
  }),
);
export type ReminderRecords = Shaped<typeof reminderRecords>;

const amountRange = recordOf({ first: number, second: number });
/** Two amounts in rupees; both are 0 where no range is set. */
export type AmountRange = Shaped<typeof amountRange>;

export const userPreference = recordOf({
  accountId: numberOrText,
  /** The names of what the user follows. */
  locations: choices,
  authorities: choices,
  keywords: words,
  /** Of the tender. */
  value: amountRange,
  emd: amountRange,
  /** Names of the features that are switched off for this user. */
  offFeatures: listOf(text),
  tenderReminderDtoMap: reminderRecords,
});
/** What an account follows, with fields that only the server knows. */
export type UserPreference = Shaped<typeof userPreference> & TextMap<unknown>;

export const defaultFilter = recordOf({
  ...SAVED_FILTER_FIELDS,
  hasUserSetGeographies: flag,
  hasEnteredKeywords: flag,
  createdBy: text,
  /** Epoch milliseconds. */
  dateCreated: number,
  dateModified: number,
});
/** The standing filter of an account, which the onboarding steps fill. */
export type DefaultFilter = Shaped<typeof defaultFilter>;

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

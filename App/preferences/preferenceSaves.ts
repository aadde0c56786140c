/*
 * Tracks which changes of the preferences are under way, so that screens can show them as busy and
 * refuse a second press. A change that has a flag raises it with its own action and lowers it with
 * its success or failure action. The messages that failures carry are not kept in this state.
 */
import type { UserPreference } from '../accounts/accountTypes';
import { type ActionsOf, type Awaited, createActions, createReducer } from '../core/store/slices';
import type { ChoiceChange } from '../ui/choices/tickRules';
import type { Removals } from './overview/preferenceCards';
import type { PreferenceKey } from './preferenceKinds';

/** Which changes of the account's preferences are on their way. The login slice holds the record. */
interface PreferenceSavesState {
  readonly isSubmittingKeywords: boolean;
  readonly isSubmittingAuthorities: boolean;
  /**
   * While this is up, usePreferenceEdits ignores new removals and a second Apply.
   */
  readonly isApplyingAllPrefrences: boolean;
  /**
   * One flag for each kind, since several resets can be waiting at the same time.
   */
  readonly resettingPreference: { readonly [Key in PreferenceKey]: boolean };
}

/**
 * Signing out brings this state back, so no flag stays up for the next account.
 */
export const INITIAL_STATE: PreferenceSavesState = {
  isSubmittingKeywords: false,
  isSubmittingAuthorities: false,
  isApplyingAllPrefrences: false,
  resettingPreference: {
    location: false,
    authorities: false,
    value: false,
    emd: false,
    keyword: false,
  },
};

/** How the backend tells of new tenders. */
export interface NotificationChannelPayload {
  readonly notificationChannels: readonly string[];
  readonly notificationFrequency: string;
  readonly otherEmailIds: readonly string[];
  readonly whatsAppAlerts: boolean;
}

export const { creators, types } = createActions('preferences', {
  // Carries what to add and remove, not the finished list, which can be worked out only from what
  // the server holds when the change gets its turn.
  saveKeywords: (change: ChoiceChange) => ({ change }),
  saveKeywordsSuccess: () => ({}),
  saveKeywordsFailure: (keywordsError: string) => ({ keywordsError }),
  saveAuthorities: (change: ChoiceChange) => ({ change }),
  saveAuthoritiesSuccess: () => ({}),
  saveAuthoritiesFailure: (authoritiesError: string) => ({ authoritiesError }),
  // Has no success or failure action and no flag here, so this state can't tell whether it is
  // running.
  savePreference: (key: 'value' | 'emd', min: number, max: number) => ({ key, min, max }),
  /** Other phones may have changed what the user didn't. */
  saveNotificationChannel: (payloadOf: (stored: UserPreference) => NotificationChannelPayload) => ({
    payloadOf,
  }),
  // Carries the crossed-out names and not the edited record, as an earlier change in the queue may
  // still alter that record.
  applyAllPreferences: (removals: Removals) => ({ removals }),
  applyAllPreferencesSuccess: () => ({}),
  applyAllPreferencesFailure: (error: string) => ({ error }),
  clearAllPreferences: (): Awaited => ({}),
  resetPreference: (preferenceKey: PreferenceKey, eventKey: string) => ({
    preferenceKey,
    eventKey,
  }),
  // Names the kind so that the reducer lowers the right flag while other resets go on.
  resetPreferenceSuccess: (preferenceKey: PreferenceKey) => ({ preferenceKey }),
  resetPreferenceFailure: (preferenceKey: PreferenceKey, error: string) => ({
    preferenceKey,
    error,
  }),
});

/**
 * Copies both levels: when 'value' ends while 'authorities' still waits, only the first flag
 * falls.
 */
const markResetting = (
  state: PreferenceSavesState,
  key: PreferenceKey,
  isResetting: boolean,
): PreferenceSavesState => ({
  ...state,
  resettingPreference: { ...state.resettingPreference, [key]: isResetting },
});

export const reducer = createReducer<PreferenceSavesState, ActionsOf<typeof creators>>(
  INITIAL_STATE,
  {
    // The flag goes up with the dispatch and not with the request, so it also covers the wait for
    // a turn.
    SAVE_KEYWORDS: (state) => ({ ...state, isSubmittingKeywords: true }),
    SAVE_KEYWORDS_SUCCESS: (state) => ({ ...state, isSubmittingKeywords: false }),
    SAVE_KEYWORDS_FAILURE: (state) => ({ ...state, isSubmittingKeywords: false }),
    SAVE_AUTHORITIES: (state) => ({ ...state, isSubmittingAuthorities: true }),
    SAVE_AUTHORITIES_SUCCESS: (state) => ({ ...state, isSubmittingAuthorities: false }),
    SAVE_AUTHORITIES_FAILURE: (state) => ({ ...state, isSubmittingAuthorities: false }),
    APPLY_ALL_PREFERENCES: (state) => ({ ...state, isApplyingAllPrefrences: true }),
    APPLY_ALL_PREFERENCES_SUCCESS: (state) => ({ ...state, isApplyingAllPrefrences: false }),
    APPLY_ALL_PREFERENCES_FAILURE: (state) => ({ ...state, isApplyingAllPrefrences: false }),
    RESET_PREFERENCE: (state, { preferenceKey }) => markResetting(state, preferenceKey, true),
    RESET_PREFERENCE_SUCCESS: (state, { preferenceKey }) =>
      markResetting(state, preferenceKey, false),
    RESET_PREFERENCE_FAILURE: (state, { preferenceKey }) =>
      markResetting(state, preferenceKey, false),
  },
  { onSignOut: 'reset' },
);

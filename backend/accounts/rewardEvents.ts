/*
 * Turns what an account hasn't told yet into banners, keyed by event type. Company name and email
 * are looked up in the user's info and ask for typed input; the rest come from a table of steps,
 * each of which checks the preferences and leads to a screen. Nothing is stored here: the result
 * is worked out from the arguments, so a banner drops out once its answer is filled in and returns
 * if that is cleared.
 */
import type { AppUserInfo } from '../../App/accounts/accountTypes';
import { mapOf } from '../../App/core/textMap';
import type { Preference } from './preference';

/**
 * Spreads `info` last, so a key in it would replace one that is set here; callers add the texts,
 * the icon and the action.
 */
const banner = (type: string, info: object) => ({
  showBanner: true,
  availableEvents: 1,
  rewardEventTypeInfoDto: {
    rewardEventType: type,
    supportedScreens: ['TENDER_LIST', 'TENDER_RESULT_LIST'],
    ...info,
  },
});

interface PreferenceStep {
  readonly type: string;
  readonly title: string;
  readonly icon: string;
  readonly screen: string;
  /**
   * Needed where one screen serves two steps: "Preferences" is opened with VALUE or with EMD.
   */
  readonly screenAction?: string;
  /**
   * True takes the step out of the banners.
   */
  readonly isKnown: (preference: Preference) => boolean;
}

const PREFERENCES: readonly PreferenceStep[] = [
  {
    type: 'PREFERENCE_KEYWORD',
    title: 'What do you bid for?',
    icon: 'SetKeywords',
    screen: 'Keywords',
    // An empty list counts as no answer, just like an absent one.
    isKnown: ({ keywords }) => Boolean(keywords?.length),
  },
  {
    type: 'PREFERENCE_LOCATION',
    title: 'Where do you work?',
    icon: 'SetLocation',
    screen: 'PreferenceStates',
    isKnown: ({ locations }) => Boolean(locations?.length),
  },
  {
    type: 'PREFERENCE_AUTHORITY',
    title: 'Whom do you work for?',
    icon: 'SetAuthorities',
    screen: 'PreferenceAuthorities',
    isKnown: ({ authorities }) => Boolean(authorities?.length),
  },
  {
    type: 'PREFERENCE_VALUE',
    title: 'How large are your tenders?',
    icon: 'AmountPref',
    screen: 'Preferences',
    screenAction: 'VALUE',
    // The upper end decides: 0 to 99999 is an answer, while 0 to 0, which clearing the preferences
    // leaves behind, isn't.
    isKnown: ({ value }) => Boolean(value?.second),
  },
  {
    type: 'PREFERENCE_EMD',
    title: 'How much earnest money can you pay?',
    icon: 'AmountPref',
    screen: 'Preferences',
    screenAction: 'EMD',
    isKnown: ({ emd }) => Boolean(emd?.second),
  },
];

/** The steps that the account hasn't taken yet; each earns a free document. */
export const rewardEventsOf = ({ companyName, email }: AppUserInfo, preference: Preference) => ({
  ...(!companyName && {
    COMPLETE_PROFILE_COMPANY_NAME: banner('COMPLETE_PROFILE_COMPANY_NAME', {
      bannerTitle: 'Which company do you bid for?',
      bannerSubTitle: 'Tell us its name and download one %{DocumentType}% free',
      placeHolderText: 'Company name',
      action: {
        actionType: 'INPUT',
        actionButtonText: 'Save',
        validationRegex: '\\p{L}',
        validationMessage: 'Please enter the name of your company',
      },
    }),
  }),
  ...(!email && {
    COMPLETE_PROFILE_EMAIL: banner('COMPLETE_PROFILE_EMAIL', {
      bannerTitle: 'Where may we write to you?',
      bannerSubTitle: 'Add your email and download one %{DocumentType}% free',
      placeHolderText: 'Email id',
      action: {
        actionType: 'INPUT',
        actionButtonText: 'Save',
        validationRegex: '^\\S+@\\S+\\.\\S+$',
        validationMessage: 'Please enter a valid email id',
      },
    }),
  }),
  ...mapOf(
    PREFERENCES.filter(({ isKnown }) => !isKnown(preference)).map(
      ({ type, title, icon, screen, screenAction }) => [
        type,
        banner(type, {
          bannerTitle: title,
          bannerSubTitle: 'Tell us and download one %{DocumentType}% free',
          bannerIconDto: { iconName: icon, width: 20, height: 20 },
          action: {
            actionType: 'NAVIGATION',
            actionButtonText: 'Choose',
            actionMeta: { screen, screenAction },
          },
        }),
      ],
    ),
  ),
});

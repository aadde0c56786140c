import type { AppUserInfo } from '../../App/accounts/accountTypes';
import type { Preference } from './preference';

const banner = (type: string, info: object) => ({
  showBanner: true,
  availableEvents: 1,
  rewardEventTypeInfoDto: {
    rewardEventType: type,
    supportedScreens: ['TENDER_LIST', 'TENDER_RESULT_LIST'],
    ...info,
  },
});

/** The steps that the account hasn't taken yet; each earns a free document. */
export const rewardEventsOf = ({ companyName, email }: AppUserInfo, { keywords }: Preference) => ({
  ...(!companyName && {
    COMPLETE_PROFILE_COMPANY_NAME: banner('COMPLETE_PROFILE_COMPANY_NAME', {
      bannerTitle: 'Which company do you bid for?',
      bannerSubTitle: 'Tell us its name and download one %{DocumentType}% free',
      placeHolderText: 'Company name',
      action: {
        actionType: 'INPUT',
        actionButtonText: 'Save',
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
  ...(!(Array.isArray(keywords) && keywords.length > 0) && {
    PREFERENCE_KEYWORD: banner('PREFERENCE_KEYWORD', {
      bannerTitle: 'What do you bid for?',
      bannerSubTitle: 'Choose your keywords and download one %{DocumentType}% free',
      bannerIconDto: { iconName: 'SetKeywords', width: 20, height: 20 },
      action: {
        actionType: 'NAVIGATION',
        actionButtonText: 'Choose',
        actionMeta: { screen: 'Keywords' },
      },
    }),
  }),
});

import { decoded } from '../../core/decoded';
import { flag, listOf, number, oneOf, recordOf, type Shaped, text } from '../../core/shapes';
import type { AppState } from '../../core/store/AppState';
import { ownValue, type TextMap } from '../../core/textMap';
import type { ProfileUpdatePayload } from '../../profile/profileTypes';
import { isResultsMode, type TenderMode } from '../../tenders/tenderModes';

const rewardEvent = recordOf({
  showBanner: flag,
  availableEvents: number,
  rewardEventTypeInfoDto: recordOf({
    rewardEventType: text,
    supportedScreens: listOf(text),
    bannerTitle: text,
    bannerSubTitle: text,
    bannerIconDto: recordOf({
      iconName: text,
      height: number,
      width: number,
      backgroundColor: text,
    }),
    borderColor: text,
    backgroundColor: text,
    placeHolderText: text,
    action: recordOf({
      actionType: oneOf(['NONE', 'INPUT', 'NAVIGATION']),
      actionButtonText: text,
      actionMeta: recordOf({ screen: text, screenAction: text }),
      validationRegex: text,
      validationMessage: text,
    }),
  }),
});

/** A step that the server rewards, and how it is offered. */
export type RemoteRewardEvent = Shaped<typeof rewardEvent>;
export type RewardInfo = NonNullable<RemoteRewardEvent['rewardEventTypeInfoDto']>;

type Change = Pick<ProfileUpdatePayload, 'companyName' | 'email'>;

interface EventRule {
  /** What an answer typed into the banner changes. */
  readonly changeOf?: (answer: string) => Change;
}

/** The steps that the app knows; a banner for any other would lead nowhere. */
const REWARD_EVENT: TextMap<EventRule> = {
  COMPLETE_PROFILE_COMPANY_NAME: {
    changeOf: (answer) => ({ companyName: answer.replace(/\s{2,}/g, ' ') }),
  },
  COMPLETE_PROFILE_EMAIL: { changeOf: (email) => ({ email }) },
  DOCUMENT_DOWNLOAD: {},
  PREFERENCE_AUTHORITY: {},
  PREFERENCE_EMD: {},
  PREFERENCE_KEYWORD: {},
  PREFERENCE_LOCATION: {},
  PREFERENCE_VALUE: {},
};

const LIST_SCREENS: readonly string[] = ['TENDER_LIST', 'TENDER_DETAIL'];

/** What the account is offered, as the server sent it. */
export const offeredEvents = ({ login }: AppState): TextMap<unknown> | undefined =>
  login.account?.appUserInfoDto?.availableRewardEvent;

/** The first step on offer, in the server's order. */
export const chooseRewardEvent = (events: TextMap<unknown> = {}): RewardInfo | undefined => {
  for (const [name, value] of Object.entries(events)) {
    const { showBanner, availableEvents = 0, rewardEventTypeInfoDto } = rewardEvent(value) ?? {};
    const screens = rewardEventTypeInfoDto?.supportedScreens ?? [];
    if (
      showBanner &&
      availableEvents > 0 &&
      ownValue(REWARD_EVENT, name) &&
      screens.some((screen) => LIST_SCREENS.includes(screen))
    ) {
      return rewardEventTypeInfoDto;
    }
  }
  return undefined;
};

export const rewardText = (bannerText: string | undefined, tenderMode: TenderMode): string =>
  decoded(bannerText ?? '').replaceAll(
    '%{DocumentType}%',
    isResultsMode(tenderMode) ? 'AOC' : 'Tender',
  );

const compiled = (pattern: string, flags: string): RegExp | undefined => {
  try {
    return new RegExp(pattern, flags);
  } catch {
    return undefined;
  }
};

/** Without the flag "u" the engine takes any other letter after a backslash for the letter itself. */
const HAS_KNOWN_SIGNS = /^(?:[^\\]|\\(?:[^A-Za-z]|[bBcdDfknrsStuvwWx]))*$/;

/**
 * With "u" the engine knows \p{L}, but refuses what is usual without it, such as [\w-\.]. A pattern
 * that it knows neither way is of another dialect; then any text will do.
 */
const fits = (answer: string, pattern = ''): boolean => {
  const test =
    compiled(pattern, 'u') ?? (HAS_KNOWN_SIGNS.test(pattern) ? compiled(pattern, '') : undefined);
  return test?.test(answer) ?? true;
};

export const isAnswerValid = (answer: string, { action }: RewardInfo): boolean =>
  answer.trim() !== '' && fits(answer, action?.validationRegex);

/** The change of the profile that an answer stands for; none for a step that isn't one. */
export const answerOf = (
  answer: string,
  { rewardEventType = '' }: RewardInfo,
): Change | undefined => ownValue(REWARD_EVENT, rewardEventType)?.changeOf?.(answer.trim());

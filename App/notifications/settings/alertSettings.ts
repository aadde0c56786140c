import type { UserPreference } from '../../accounts/accountTypes';
import { nameFinder } from '../../core/names';
import { EMAIL_REGEX, EMAIL_REGEX_LENGTH, MULTIPLE_SPACE_REGEX } from '../../core/regexPatterns';
import { choices, flag, listOf, text } from '../../core/shapes';
import type { NotificationChannelPayload } from '../../preferences/preferenceSaves';
import { type ChoiceChange, withChange } from '../../ui/choices/tickRules';
import type { SelectChoice } from '../../ui/form/fieldProps';

const SMS: SelectChoice = { value: 'SMS', label: 'SMS' };
const EMAIL: SelectChoice = { value: 'EMAIL', label: 'Email' };
const WHATSAPP: SelectChoice = { value: 'WHATSAPP', label: 'Whatsapp' };

const MEDIA = [SMS, EMAIL, WHATSAPP];
const mediumNamed = nameFinder(MEDIA.map(({ value }) => value));

/** The ways in which alerts can come. The first is offered to somebody who has chosen none. */
export const mediaFor = (isIndianUser: boolean): readonly SelectChoice[] =>
  isIndianUser ? MEDIA : [EMAIL];

export const FREQUENCIES: readonly SelectChoice[] = [
  { value: 'DAILY', label: 'Daily' },
  { value: 'WEEKLY', label: 'Weekly' },
  { value: 'MONTHLY', label: 'Monthly' },
];

/** What the user edits. */
export interface AlertSettings {
  /** In the order in which they were chosen. */
  readonly channels: readonly string[];
  /** As the backend writes it, also where it has one that isn't offered. */
  readonly frequency: string;
  readonly otherEmailIds: readonly string[];
  readonly whatsAppAlerts: boolean;
}

/** What the user has changed of them. Other phones may change the rest, also of the lists. */
export interface SettingsChange extends Partial<Omit<AlertSettings, 'channels' | 'otherEmailIds'>> {
  readonly channels?: ChoiceChange;
  readonly otherEmailIds?: ChoiceChange;
}

/** One that differs in nothing but capitals is the same. */
const changeList = (stored: readonly string[], change?: ChoiceChange): readonly string[] =>
  change ? (choices([...withChange(new Set(stored), change)]) ?? []) : stored;

export const changeSettings = (
  stored: AlertSettings,
  { channels, otherEmailIds, ...changed }: SettingsChange,
): AlertSettings => ({
  ...stored,
  ...changed,
  channels: changeList(stored.channels, channels),
  otherEmailIds: changeList(stored.otherEmailIds, otherEmailIds),
});

/** The backend writes the names of media in more than one way. Somebody may want none. */
const channelsOf = (stored: unknown): readonly string[] | undefined => {
  const names = listOf(text)(stored);
  return choices(names?.map((name) => mediumNamed(name) ?? name));
};

export const readSettings = (preference: UserPreference, isIndianUser: boolean): AlertSettings => ({
  channels:
    channelsOf(preference.notificationChannels) ??
    mediaFor(isIndianUser)
      .slice(0, 1)
      .map(({ value }) => value),
  frequency: text(preference.notificationFrequency) || 'MONTHLY',
  otherEmailIds: choices(preference.otherEmailIds) ?? [],
  whatsAppAlerts: flag(preference.whatsAppAlerts) ?? false,
});

/** What the list of media shows at first: the only medium in use, if there is one. */
export const firstMedium = (
  { notificationChannels }: UserPreference,
  media: readonly SelectChoice[],
): string => {
  const [only = '', ...others] = channelsOf(notificationChannels) ?? [];
  const isOffered = others.length === 0 && media.some(({ value }) => value === only);
  return isOffered ? only : (media[0]?.value ?? '');
};

export const channelName = (channel: string): string =>
  MEDIA.find(({ value }) => value === channel)?.label ?? channel;

export const payloadOf = ({
  channels,
  frequency,
  ...others
}: AlertSettings): NotificationChannelPayload => ({
  ...others,
  notificationChannels: channels,
  notificationFrequency: frequency,
});

export const tidyEmail = (typed: string): string => typed.replace(MULTIPLE_SPACE_REGEX, ' ').trim();

/** What is wrong with a further address; nothing for a good one. */
export const emailProblem = (email: string, primaryEmail = ''): string => {
  if (!email) return 'Email cannot be empty';
  if (!EMAIL_REGEX_LENGTH.test(email) || !EMAIL_REGEX.test(email)) return 'Invalid email';
  if (!primaryEmail)
    return "Please enter your Primary email id. Go to 'My Profile' , enter Email and click Save.";
  return email.toLowerCase() === primaryEmail.toLowerCase()
    ? 'Please enter email other than primary email id'
    : '';
};

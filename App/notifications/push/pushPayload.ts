import { isRecord, type TextMap } from '../../core/textMap';
import type { LocalNotification, PushMessage } from '../../platform/services/pushMessage';
import { linesOfText } from '../../tenders/records/markupTexts';

const recordIn = (message: PushMessage, field: string): TextMap<unknown> => {
  const value = message[field];
  return isRecord(value) ? value : {};
};

const firstText = (...values: readonly unknown[]): string =>
  values.find((value): value is string => typeof value === 'string' && value !== '') ?? '';

/** The engagement service names its fields in its own way. */
const isEngagement = ({ wzrk_pn: mark }: TextMap<unknown>): boolean =>
  mark === true || mark === 'true';

const textsOf = (message: PushMessage, isOnIos: boolean) => {
  const data = recordIn(message, 'data');
  if (isEngagement(data) && !isOnIos) {
    return {
      title: firstText(data.nt),
      subText: '',
      text: firstText(data.nm),
      soundName: firstText(data.wzrk_sound),
    };
  }
  const shown = recordIn(message, 'notification');
  return {
    title: firstText(message.title, data.title, shown.title),
    subText: firstText(message.subtitle, message.subTitle, data.subtitle, shown.subtitle),
    text: firstText(
      message.message,
      message.body,
      data.message,
      data.body,
      shown.message,
      shown.body,
    ),
    soundName: firstText(message.sound, data.sound, shown.sound),
  };
};

/** What the phone shows of a message that came while the app was in use. */
export const localNotificationOf = (message: PushMessage, isOnIos: boolean): LocalNotification => {
  const { title, subText, text, soundName } = textsOf(message, isOnIos);
  return {
    title: linesOfText(title),
    subText: linesOfText(subText),
    bigText: linesOfText(text),
    soundName: soundName || 'default',
    userInfo: recordIn(message, 'data'),
  };
};

/** For the app's icon; nothing where the message says something else than a number. */
export const badgeOf = (message: PushMessage): number | undefined => {
  const badge = recordIn(message, 'ios').badge ?? recordIn(message, 'notification').badge ?? 0;
  return typeof badge === 'number' ? badge : undefined;
};

/** Where a tapped message leads. */
export const linkOf = (message: PushMessage, isOnIos: boolean): string => {
  const data = recordIn(message, 'data');
  return firstText(isOnIos ? data.a : data.actionUri, isEngagement(data) && data.wzrk_dl);
};

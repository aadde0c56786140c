import { accountId, accountMobile } from '../accounts/loginSlice';
import { getOTPMobile } from '../accounts/otpSlice';
import { getIsLoggedIn } from '../accounts/session/sessionSelectors';
import { keyValueStorage } from '../core/keyValueStorage';
import { EMAIL_REGEX } from '../core/regexPatterns';
import type { AppState } from '../core/store/AppState';
import { appStore } from '../core/store/processSlots';
import { ownValue } from '../core/textMap';
import { isIos } from '../platform/device/deviceInfo';
import { type EngagementValues, recordEngagementEvent } from '../platform/services/engagement';
import { isAnyContractMode } from '../tenders/tenderModes';
import { EVENT_TYPES_NAME_FUNC, type EventType } from './analyticsEvents';
import { BUSINESS_ENTITY } from './analyticsUser';
import { EVENTS_TYPES_DATA_SCHEMA } from './eventSchemas';
import type { EventProperties } from './eventValues';
import { getScreenName } from './screenNames';

const SEND_AFTER_MS = 500;

/** What an event keeps from the moment at which it was recorded. */
const circumstances = (state: AppState): EventProperties => {
  const isLoggedIn = getIsLoggedIn(state);
  const { currentCountry, intermediateSelectedCountry } = state.login;
  const country = isLoggedIn ? currentCountry : intermediateSelectedCountry;
  return {
    'Login state': isLoggedIn ? 'Logged In' : 'Logged Out',
    Country: country.name || 'Unknown',
    'Country code': country.countryCode || 'Unknown',
  };
};

/** Nobody is told of a dropped event but the developer who can mend it. */
const dropped = (eventType: EventType, reason: unknown): void => {
  if (__DEV__) console.warn(`The event ${eventType} was not sent:`, reason);
};

/** The catalogue takes no text of digits alone, such as a typed "2024": no developer has to mend that. */
const isDigits = (value: unknown): boolean => typeof value === 'string' && /^\d+$/.test(value);

/** Who used the phone last; events of a signed-out user still name them. */
interface LastUser {
  readonly id?: string;
  readonly mobile?: string;
}

const readLastUser = async (): Promise<LastUser> => ({
  id: await keyValueStorage.getValue('loggedOutAccountId'),
  mobile: await keyValueStorage.getValue('loggedOutMobile'),
});

const send = (
  eventType: EventType,
  properties: EventProperties,
  recorded: AppState,
  lastUser: LastUser,
): void => {
  const state = appStore().getState();
  // A user who does something and then signs out is still the one who did it; a sign-in's own events
  // come before its account.
  const { otp, login } = recorded.login.account ? recorded : state;
  const account = login.account ? { id: accountId(login), mobile: accountMobile(login) } : lastUser;
  const user = getOTPMobile(otp) || account.mobile || '';
  const event = EVENTS_TYPES_DATA_SCHEMA[eventType]({
    'Business entity': BUSINESS_ENTITY,
    'Account id': account.id || '',
    ...circumstances(recorded),
    Platform: isIos() ? 'iOS' : 'Android',
    ...properties,
    Screen: properties.Screen ?? getScreenName(eventType, state),
    [EMAIL_REGEX.test(user) ? 'Email' : 'Phone']: user,
  });
  const errors = event.getErrors();
  if (errors) {
    const refused = Object.keys(errors).map((name) => ownValue(event.getValue(), name));
    if (!refused.every(isDigits)) dropped(eventType, errors);
    return;
  }
  const name = EVENT_TYPES_NAME_FUNC(eventType, isAnyContractMode(recorded.tenders.tenderMode));
  // Properties without a value get lost on the way through JSON, and dates become texts.
  const values: EngagementValues = JSON.parse(JSON.stringify(event.getValue()));
  recordEngagementEvent(name, values);
};

/**
 * Records one event with what every event carries. It is sent a little later, if its properties are
 * what the catalogue asks for; nothing that goes wrong on the way reaches the caller.
 */
export const recordEvent = async (
  eventType: EventType,
  properties: EventProperties = {},
): Promise<void> => {
  try {
    const recorded = appStore().getState();
    const lastUser = await readLastUser();

    setTimeout(() => {
      try {
        send(eventType, properties, recorded, lastUser);
      } catch (error) {
        dropped(eventType, error);
      }
    }, SEND_AFTER_MS);
  } catch (error) {
    dropped(eventType, error);
  }
};

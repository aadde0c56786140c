import { accountId } from '../accounts/loginSlice';
import { keyValueStorage } from '../core/keyValueStorage';
import { type AppState, appStore } from '../core/processSlots';
import { mapOf } from '../core/records';
import { EMAIL_REGEX } from '../core/regexPatterns';
import { getIsLoggedIn } from '../core/StoreUtil';
import { isIos } from '../platform/deviceInfo';
import { type EngagementValues, recordEngagementEvent } from '../platform/engagement';
import { isContractMode, isManageContractMode } from '../search/tenderModes';
import { EVENT_TYPES_NAME_FUNC, type EventType } from './analyticsEvents';
import { getScreenName } from './screenNames';

export type EventProperties = {
  readonly [name: string]: string | number | boolean | null | undefined;
};

const SEND_AFTER_MS = 500;

/** What an event keeps from the moment at which it was recorded. */
const circumstances = (state: AppState) => {
  const isLoggedIn = getIsLoggedIn(state);
  const { currentCountry, intermediateSelectedCountry } = state.login;
  const country = isLoggedIn ? currentCountry : intermediateSelectedCountry;
  return {
    'Login state': isLoggedIn ? 'Logged In' : 'Logged Out',
    Country: country.name || 'Unknown',
    'Country code': country.countryCode || 'Unknown',
  };
};

const withValuesOnly = (properties: EventProperties): EngagementValues =>
  mapOf(
    Object.entries(properties).flatMap(([name, value]) =>
      value === undefined ? [] : [[name, value] as const],
    ),
  );

/**
 * Records one event with what every event carries. It is sent a little later, and a failure on
 * the way never reaches the caller.
 */
export const recordEvent = async (
  eventType: EventType,
  properties: EventProperties = {},
): Promise<void> => {
  try {
    const { getState } = appStore();
    const recorded = getState();
    const { tenderMode } = recorded.tenders;
    const lastAccountId = await keyValueStorage.getValue('loggedOutAccountId');
    const lastMobile = await keyValueStorage.getValue('loggedOutMobile');

    const send = (): void => {
      const state = getState();
      const user = state.login.account?.mobile || lastMobile || '';
      const event = {
        'Business entity': 'CORVANITE',
        Screen: getScreenName(state, eventType),
        'Account id': accountId(state.login) || lastAccountId || '',
        ...circumstances(recorded),
        Platform: isIos() ? 'iOS' : 'Android',
        ...properties,
        [EMAIL_REGEX.test(user) ? 'Email' : 'Phone']: user,
      };
      const isContract = isContractMode(tenderMode) || isManageContractMode(tenderMode);
      recordEngagementEvent(EVENT_TYPES_NAME_FUNC(eventType, isContract), withValuesOnly(event));
    };
    setTimeout(() => {
      try {
        send();
      } catch {
        // An event that can't be sent is dropped.
      }
    }, SEND_AFTER_MS);
  } catch {
    // Nor does one matter that can't be recorded.
  }
};

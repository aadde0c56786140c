import { call, select } from 'typed-redux-saga';
import type { AppUserInfo } from '../accounts/accountTypes';
import { knownPerson } from '../accounts/accountWorkers';
import LoginActions from '../accounts/loginSlice';
import { isFormLeft, openFormSheets } from '../accounts/session/leftForms';
import { postLogin, postLoginPopup, type SetUpApi } from '../accounts/session/postLoginWorkers';
import { setToken } from '../accounts/session/sessionToken';
import { signInSlots } from '../accounts/signInSlots';
import { getAccountBasicInfo } from '../analytics/accountInfo';
import { setup } from '../analytics/analyticsUser';
import { recordEvent } from '../analytics/recordEvent';
import { SOME_ERROR } from '../core/api/apiCall';
import { handleRequest } from '../core/api/handleRequest';
import { SCREEN_NAMES } from '../core/Constants';
import type { AppState } from '../core/store/AppState';
import { appStore } from '../core/store/processSlots';
import SnackBarActions from '../core/store/SnackBarSlice';
import type { Queue } from '../core/store/watchers';
import { renewOnReturn } from '../lists/listFetching';
import { rootNavigation } from '../navigation/rootNavigation';
import type { ProfileEndpoints } from './profileEndpoints';
import ProfileActions from './profileSlice';
import type { ProfileUpdatePayload } from './profileTypes';

type ProfileApi = SetUpApi & ProfileEndpoints;
type Request = ReturnType<typeof ProfileActions.profileRequest>;

const recordUpdate = (info: AppUserInfo, flowAction?: string | null): void => {
  void recordEvent('PROFILE_UPDATE', {
    ...getAccountBasicInfo(),
    Gst: info.gstInfo?.gstNumber,
    'Company Type': info.companyType ?? '',
    'Flow action': flowAction || 'Updated',
    Country: info.country?.displayName ?? '',
    Screen: SCREEN_NAMES.PROFILE,
  });
};

const recordRegistration = (): void => {
  const { registrationCtValue, loginPopupOccurenceTime } = appStore().getState().misc;
  void recordEvent('REGISTRATION_COMPLETED', {
    'Flow action': 'Registered',
    Source: String(registrationCtValue),
    Screen: SCREEN_NAMES.PROFILE,
    'Occurence time': loginPopupOccurenceTime,
  });
};

/** Goes on with what the user could not do before. */
const runWaitingStep = (info: AppUserInfo): void => {
  if (info.profileIncomplete) return;
  const { profileCompleteCallback } = signInSlots;
  signInSlots.profileCompleteCallback = undefined;
  profileCompleteCallback?.();
};

/** Only the form of a new account stands between the sign-in and the first list. */
const isRegistering = ({ misc }: AppState): boolean =>
  misc.editProfileModalOpen && misc.editProfileMode === 'registration';

/** Asks the new user for the rest, once in a session; after that, sets the app up. */
function* goOnAfterSignIn(api: ProfileApi, isListThere: boolean) {
  if (signInSlots.profileModalShown) {
    yield* call(postLogin, api, false, isListThere);
    return;
  }
  signInSlots.profileModalShown = true;
  yield* call(postLoginPopup, api, isListThere);
}

const MESSAGES = {
  registration: 'Registration completed!',
  profileIncomplete: 'Profile completed!',
};
const messageOf = ({ mode }: Request): string =>
  mode === 'registration' || mode === 'profileIncomplete' ? MESSAGES[mode] : 'Profile updated!';

/** A new user's answer about WhatsApp alerts goes with the first change that succeeds. */
function* save(api: ProfileApi, request: Request) {
  const { complete } = request;
  const change = complete ? yield* call(complete) : request.payload;
  let payload: ProfileUpdatePayload = {};
  const held = yield* select(({ login }: AppState) => login.account ?? {});
  const { value: account } = yield* handleRequest(request, {
    fetch: typeof change === 'function' ? api.getRoleDetail : undefined,
    known: yield* select(knownPerson),
    ask: (stored = {}) => {
      payload = typeof change === 'function' ? change(stored) : change;
      const { whatsAppAlertsIntentPending: whatsAppAlerts } = signInSlots;
      return api.updateProfile({ ...payload, whatsAppAlerts });
    },
    refetch: api.getRoleDetail,
    read: (updated = held) => updated,
    succeeded: (updated) => [
      ProfileActions.profileSuccess(),
      LoginActions.getRoleDetailCompleted(updated, null),
      SnackBarActions.show(messageOf(request)),
    ],
    failed: ProfileActions.profileFailure,
    // The next form shows what the account has.
    unanswered: [LoginActions.getRoleDetail()],
    fallback: SOME_ERROR,
    // A form that waits says it where the user typed.
    tellsFailure: !request.reject,
  });
  if (account) signInSlots.whatsAppAlertsIntentPending = undefined;
  return account && { account, flowAction: payload.flowAction };
}

/**
 * Changes fields of the profile, once earlier changes are answered: each answer holds the whole
 * account. Then shows that account, or goes on with what waited for it.
 */
export function* updateProfile(api: ProfileApi, inTurn: Queue, request: Request) {
  const forms = yield* select(openFormSheets);
  const isListThere = !(yield* select(isRegistering));
  const saved = yield* inTurn(save(api, request));
  if (!saved) return;
  const { account, flowAction } = saved;
  const isLeft = yield* select(isFormLeft, forms);
  const info = account.appUserInfoDto ?? {};
  const { mode, dontNavigate } = request;

  if (mode === 'registration' || mode === 'profileIncomplete') {
    // From here on the account lasts, so its session does too: until now a restart ended it.
    yield* call(setToken, api);
  }
  if (mode === 'registration') {
    yield* call(postLogin, api);
    recordRegistration();
    return;
  }
  recordUpdate(info, flowAction);
  if (mode === 'profileIncomplete') {
    runWaitingStep(info);
    if (!isLeft) yield* call(goOnAfterSignIn, api, isListThere);
    return;
  }
  // The search for which the company was asked goes on.
  if (mode === 'updateCompanyProfile') renewOnReturn();
  setup('UPDATE');
  if (!dontNavigate) rootNavigation.navigate('Account');
}

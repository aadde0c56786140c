import { call, fork, put, select } from 'typed-redux-saga';
import { apiCallAgain } from '../../core/api/apiCall';
import { handleRequest } from '../../core/api/handleRequest';
import { payloadOf } from '../../core/api/reply';
import { toUpperCaseFirstChar } from '../../core/CommonUtils';
import MiscActions from '../../core/MiscSlice';
import type { AppState } from '../../core/store/AppState';
import { appStore } from '../../core/store/processSlots';
import SnackBarActions from '../../core/store/SnackBarSlice';
import type { Queue } from '../../core/store/watchers';
import SaveFilterActions from '../../filters/saved/saveFilterSlice';
import { canResumeList, canTakeOverList, resumeList, takeOverList } from '../../lists/resumeList';
import { showList } from '../../lists/showList';
import { withMode } from '../../lists/switchList';
import { rootNavigation } from '../../navigation/rootNavigation';
import type { NotificationEndpoints } from '../../notifications/notificationEndpoints';
import { getNotificationsUnseenCount } from '../../notifications/notificationsWorkers';
import { capturePayload } from '../../preferences/onboarding/capturePayload';
import type { SearchEndpoints } from '../../tenders/searchEndpoints';
import { isModeChosen, isPreferenceSelector } from '../../tenders/slice/tendersSelectors';
import TendersActions from '../../tenders/slice/tendersSlice';
import type { DefaultFilter } from '../accountTypes';
import { type AccountApi, accountArrives } from '../accountWorkers';
import { showProfileModalAfterLogin } from '../loginGate';
import LoginActions from '../loginSlice';
import { type OnboardingStep, onboardingStep } from '../onboardingChoice';
import { modeForCountry, setUpModeSelector } from '../setUpMode';
import { signInSlots } from '../signInSlots';
import { isFormLeft, openFormSheets } from './leftForms';
import { manageSession } from './manageSession';
import { nextPerson } from './nextPerson';
import { getAccountId, getIsLoggedIn } from './sessionSelectors';
import { setToken } from './sessionToken';

export type SetUpApi = AccountApi & SearchEndpoints & NotificationEndpoints;

/** The sign-in flow has left the screen by then. */
const KEPT_ACTION_AFTER_MS = 500;

/**
 * Runs what the gate kept. Two set-ups may come close together, so the first one takes it. The
 * sign-in flow goes first: closed later, it would take along the screen that this opens.
 */
const runKeptAction = (): void => {
  const { loginCallBack } = signInSlots;
  signInSlots.loginCallBack = null;
  rootNavigation.close('LoginFlow');
  setTimeout(() => {
    if (getIsLoggedIn(appStore().getState())) loginCallBack?.();
  }, KEPT_ACTION_AFTER_MS);
};

/**
 * Another account than the one whose session ended starts as after a sign-out. The list is asked for
 * once the app is set up for it.
 */
function* forgetOthers() {
  const { endedAccountId } = signInSlots;
  signInSlots.endedAccountId = undefined;
  if (!endedAccountId || endedAccountId === (yield* select(getAccountId))) return;
  signInSlots.isSomebodyElse = true;
  yield* call(nextPerson);
}

/** The rows stay in their place, unless they aren't those that the list has for the account. */
function* showOwnList(api: SetUpApi) {
  if (yield* select(canResumeList)) yield* fork(resumeList, api);
  else if (yield* select(canTakeOverList)) yield* fork(takeOverList, api);
  else yield* put(TendersActions.reFetchAllTendersTypes());
}

/**
 * Sets the app up for the user who is signed in, as soon as their account is known. The start-up
 * counts the session, and asks for the account and the lists, itself.
 */
export function* postLogin(api: SetUpApi, isStartup = false, isListAsked = isStartup) {
  if (!(yield* call(accountArrives))) return;
  // Whoever leaves the steps of the registration has ended it, too, and stays signed in.
  if (!isStartup) yield* call(setToken, api);
  yield* call(forgetOthers);
  const state = yield* select((current: AppState) => current);
  const { login, tenders } = state;
  const tenderMode = modeForCountry(login);
  runKeptAction();
  yield* fork(getNotificationsUnseenCount, api);
  yield* put(LoginActions.fetchPrefs());
  if (!isStartup) {
    yield* fork(manageSession);
    yield* put(LoginActions.getRoleDetail(true));
  }
  if (tenderMode && tenderMode !== tenders.tenderMode && !isModeChosen(tenders)) {
    const switched = { ...withMode(tenders, tenderMode), openedMode: tenderMode };
    yield* call(showList, switched, 'anew' as const);
  } else if (!isListAsked) {
    yield* call(showOwnList, api);
  }
}

const openStep = (step: Exclude<OnboardingStep, { open: 'nothing' }>) => {
  switch (step.open) {
    case 'profile':
      return MiscActions.setEditProfileModalOpen(true, 'registration');
    case 'filters':
      return MiscActions.setFiltersCaptureModalOpen(true, step.kinds);
    case 'keywords':
      return MiscActions.setKeywordCaptureModalOpen(true, step.kind);
  }
};

const factsOf = (state: AppState, filter?: DefaultFilter) => ({
  isIndianUser: state.login.isIndianUser,
  tenderMode: setUpModeSelector(state),
  accountId: getAccountId(state),
  isProfileNeeded: showProfileModalAfterLogin(state),
  profileModalShown: signInSlots.profileModalShown,
  filtersCaptureShown: signInSlots.indianFiltersCaptureModalShown,
  filter,
});

function* fetchDefaultFilter(api: SetUpApi) {
  const reply = yield* apiCallAgain(api.getDefaultFilter, yield* select(setUpModeSelector));
  // Only a new account has none yet, which hasn't told its company before this sign-in either.
  const isNew = signInSlots.profileModalShown || (yield* select(showProfileModalAfterLogin));
  const filter = reply.ok ? (payloadOf(reply) ?? (isNew ? {} : undefined)) : undefined;
  if (filter) yield* put(LoginActions.setDefaultFilterData(filter));
  return filter;
}

/**
 * Opens what the user still has to tell, or else sets the app up. Answers whether it was set up.
 */
export function* postLoginPopup(api: SetUpApi, isListAsked = false) {
  if (!(yield* call(accountArrives))) return false;
  yield* call(forgetOthers);
  const filter = yield* call(fetchDefaultFilter, api);
  const step = onboardingStep(yield* select(factsOf, filter));
  if (step.open === 'nothing') {
    yield* call(postLogin, api, false, isListAsked);
  } else {
    if (step.open === 'filters') signInSlots.indianFiltersCaptureModalShown = true;
    yield* put(openStep(step));
  }
  return step.open === 'nothing';
}

/** Saves what an onboarding step asked for, and goes on to the next one. */
export function* saveKeywordsCapture(
  api: SetUpApi,
  inTurn: Queue,
  request: ReturnType<typeof LoginActions.saveKeywordsCapture>,
) {
  const { keywordList, keywordType } = request;
  const mode = yield* select(setUpModeSelector);
  const isIndianUser = yield* select((state: AppState) => state.login.isIndianUser);
  const kind = toUpperCaseFirstChar(keywordType);
  const forms = yield* select(openFormSheets);
  const { filterName, filter } = yield* select((state: AppState) => state.login.defaultFilterData);
  const { value: saved, isRefused } = yield* inTurn(
    handleRequest(request, {
      fetch: () => api.getDefaultFilter(mode),
      known: { filterName, filter },
      ask: (held) => api.saveKeywords(capturePayload(held, keywordList), mode, isIndianUser),
      read: (filters) => filters ?? {},
      succeeded: (filters) => [
        // Without a mode, so that the screens of saved filters fetch those of theirs again.
        SaveFilterActions.fetchSavedFiltersSuccess(filters),
        SnackBarActions.show(
          kind ? `${kind} added to your Preference` : 'Filters Saved Successfully',
        ),
      ],
      failed: SaveFilterActions.fetchSavedFiltersFailure,
      fallback: `some error in setting up ${kind}`.trim(),
      // The step that waits says it beside its button.
      tellsFailure: !request.reject,
    }),
  );
  if (!saved) {
    // It may be made all the same, or others have emptied the filter: the next press has to know.
    if (!isRefused) yield* call(fetchDefaultFilter, api);
    return;
  }
  const isLeft = yield* select(isFormLeft, forms);
  yield* put(TendersActions.preferenceChanged());
  // A list of the preferences has just asked for them. Any other stays, also from before the sign-in.
  if (!isLeft) yield* call(postLoginPopup, api, yield* select(isPreferenceSelector));
}

import { call, fork, put, select } from 'typed-redux-saga';
import type { AppState } from '../core/AppState';
import { apiCall } from '../core/api/apiCall';
import { toUpperCaseFirstChar } from '../core/CommonUtils';
import MiscActions from '../core/MiscSlice';
import { appStore } from '../core/processSlots';
import SnackBarActions from '../core/SnackBarSlice';
import SaveFilterActions from '../filters/saved/saveFilterSlice';
import type { NotificationEndpoints } from '../notifications/notificationEndpoints';
import { getNotificationsUnseenCount } from '../notifications/notificationsWorkers';
import type { SearchEndpoints } from '../search/searchEndpoints';
import { setTenderMode, toggleNonTabModeChange } from '../search/slice/modeTransformers';
import { isModeChosen, tenderModeSelector } from '../search/slice/tendersSelectors';
import TendersActions from '../search/slice/tendersSlice';
import type { TenderMode } from '../search/tenderModes';
import type { DefaultFilter } from './accountTypes';
import { type AccountApi, accountArrives } from './accountWorkers';
import { showProfileModalAfterLogin } from './loginGate';
import LoginActions, { type LoginState } from './loginSlice';
import { manageSession } from './manageSession';
import { type OnboardingStep, onboardingStep } from './onboardingChoice';
import { getIsLoggedIn } from './sessionSelectors';
import { signInSlots } from './signInSlots';

export type SetUpApi = AccountApi & SearchEndpoints & NotificationEndpoints;

/** The sign-in flow has left the screen by then. */
const KEPT_ACTION_AFTER_MS = 500;

/** The mode that a user's country asks for; none for an Indian user in India, who stays. */
export const modeForCountry = ({
  isIndianUser,
  currentCountry,
}: Pick<LoginState, 'isIndianUser' | 'currentCountry'>): TenderMode | undefined => {
  if (!isIndianUser) return 'GLOBAL_TENDERS';
  return currentCountry.name === 'INDIA' ? undefined : 'ALL_TENDERS';
};

/** Runs what the gate kept. Two set-ups may come close together, so the first one takes it. */
const runKeptAction = (): void => {
  setTimeout(() => {
    const { loginCallBack } = signInSlots;
    signInSlots.loginCallBack = null;
    if (getIsLoggedIn(appStore().getState())) loginCallBack?.();
  }, KEPT_ACTION_AFTER_MS);
};

/**
 * Sets the app up for the user who is signed in, as soon as their account is known. The start-up counts the session, and asks for the
 * account and the lists, itself.
 */
export function* postLogin(api: SetUpApi, isStartup = false) {
  if (!(yield* call(accountArrives))) return;
  const { login, tenders } = yield* select((state: AppState) => state);
  const tenderMode = modeForCountry(login);
  if (!tenderMode || signInSlots.loginFlowPersist) runKeptAction();
  yield* fork(getNotificationsUnseenCount, api);
  yield* put(LoginActions.fetchPrefs());
  if (!isStartup) {
    yield* fork(manageSession);
    yield* put(LoginActions.getRoleDetail(true));
  }
  if (tenderMode && tenderMode !== tenders.tenderMode && !isModeChosen(tenders)) {
    const switched = toggleNonTabModeChange(setTenderMode(tenders, { tenderMode }));
    yield* put(
      TendersActions.setStateExplicitlyWithAllTendersCall(
        { ...switched, openedMode: tenderMode },
        true,
      ),
    );
  } else if (!isStartup) {
    yield* put(TendersActions.reFetchAllTendersTypes());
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
  tenderMode: state.tenders.tenderMode,
  accountId: state.login.account?.accountId,
  isProfileNeeded: showProfileModalAfterLogin(state),
  profileModalShown: signInSlots.profileModalShown,
  filtersCaptureShown: signInSlots.indianFiltersCaptureModalShown,
  filter,
});

/**
 * Opens what the user still has to tell, or else sets the app up. Answers whether it was set up.
 */
export function* postLoginPopup(api: SetUpApi) {
  if (!(yield* call(accountArrives))) return false;
  const reply = yield* apiCall(api.getDefaultFilter, yield* select(tenderModeSelector));
  const filter = reply.ok ? (reply.data?.data ?? {}) : undefined;
  if (!(yield* select(getIsLoggedIn))) return false;
  if (filter) yield* put(LoginActions.setDefaultFilterData(filter));
  // Without the filter nothing is asked for that a sheet still to be built would take.
  const step = onboardingStep(yield* select(factsOf));
  if (step.open === 'nothing') {
    yield* call(postLogin, api);
  } else {
    if (step.open === 'filters') signInSlots.indianFiltersCaptureModalShown = true;
    yield* put(openStep(step));
  }
  return step.open === 'nothing';
}

/** Saves what an onboarding step asked for, and goes on to the next one. */
export function* saveKeywordsCapture(
  api: SetUpApi,
  {
    keywordList,
    keywordType,
  }: {
    readonly keywordList: DefaultFilter & { readonly filterName: string };
    readonly keywordType: string;
  },
) {
  const { login, tenders } = yield* select((state: AppState) => state);
  const reply = yield* apiCall(
    api.saveKeywords,
    keywordList,
    tenders.tenderMode,
    login.isIndianUser,
  );
  const kind = toUpperCaseFirstChar(keywordType);
  if (!reply.ok || !reply.data?.success) {
    const message = reply.data?.errorMessage;
    yield* put(
      SaveFilterActions.fetchSavedFiltersFailure(message || 'Some error in fetching saved filters'),
    );
    yield* put(
      SnackBarActions.showErrorShort(message || `some error in setting up ${kind}`.trim()),
    );
    yield* put(MiscActions.setSubmittedKeywords(false));
    return;
  }
  // Without a mode, so that the screens of saved filters fetch those of theirs again.
  yield* put(SaveFilterActions.fetchSavedFiltersSuccess(reply.data.data ?? {}));
  yield* put(
    SnackBarActions.show(kind ? `${kind} added to your Preference` : 'Filters Saved Successfully'),
  );
  yield* put(MiscActions.setSubmittedKeywords(false));
  yield* call(postLoginPopup, api);
}

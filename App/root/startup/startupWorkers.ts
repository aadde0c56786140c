import { call, delay, fork, put, race, select, take } from 'typed-redux-saga';
import { getCountry } from '../../accounts/accountWorkers';
import LoginActions from '../../accounts/loginSlice';
import { manageSession } from '../../accounts/session/manageSession';
import { postLogin, type SetUpApi } from '../../accounts/session/postLoginWorkers';
import { getIsLoggedIn } from '../../accounts/session/sessionSelectors';
import { EVENT_TYPES } from '../../analytics/analyticsEvents';
import { recordEvent } from '../../analytics/recordEvent';
import { STORAGE_KEYS } from '../../core/Constants';
import { keyValueStorage } from '../../core/keyValueStorage';
import MiscActions from '../../core/MiscSlice';
import type { AppState } from '../../core/store/AppState';
import { processSlots } from '../../core/store/processSlots';
import { isEmptyRecord } from '../../core/textMap';
import { openFirstList } from '../../lists/switchList';
import { buildNumber, versionName } from '../../platform/device/deviceInfo';
import { whenIdle } from '../../platform/input/afterInteractions';
import { reportError } from '../../platform/services/crashReporting';
import { removeAllTenders } from '../../tenders/items/searchIndex';
import { isCountListDue } from '../../tenders/lists/countLists';
import { TendersTypes } from '../../tenders/slice/tendersActions';
import TendersActions from '../../tenders/slice/tendersSlice';
import type { TenderMode } from '../../tenders/tenderModes';
import { loadAhead } from '../later';
import { listenFirebaseConfig } from './remoteSettings';
import StartupActions from './StartupSlice';
import { STARTUP_COUNTS } from './startupCounts';

const { getValue, setValue } = keyValueStorage;

/** An app that opens with something other than a list doesn't wait for one. */
const FIRST_LIST_MS = 3000;

/** Opens the link that came before the app could follow it. */
const releaseHeldLink = (): void => {
  const open = processSlots.onStartupCallback;
  processSlots.onStartupCallback = undefined;
  try {
    open?.();
  } catch (error) {
    reportError(error);
  }
};

/** Keeps track of which version ran last, and reports a new one. */
export const recordVersion = async (running = versionName()): Promise<void> => {
  const isFirstLaunch = !(await getValue(STORAGE_KEYS.HAS_LAUNCHED));
  const last = isFirstLaunch ? running : await getValue(STORAGE_KEYS.CURRENT_APP_VERSION);
  if (!isFirstLaunch && last === running) return;
  await setValue(STORAGE_KEYS.PREVIOUS_APP_VERSION, last ?? '');
  await setValue(STORAGE_KEYS.CURRENT_APP_VERSION, running);
  if (isFirstLaunch) await setValue(STORAGE_KEYS.HAS_LAUNCHED, '@set');
  await recordEvent(isFirstLaunch ? EVENT_TYPES.APP_INSTALL : EVENT_TYPES.APP_UPGRADE, {
    'App version': running,
    'Build number': buildNumber(),
  });
};

/** The launch goes on without its note when the storage fails. */
function* onFirstLaunch() {
  try {
    yield* call(recordVersion);
  } catch (error) {
    reportError(error);
  }
}

const hasNoList = ({ tenders }: AppState): boolean => isEmptyRecord(tenders.shown);

/** The first list is what the user waits for, so it is on the screen before everything below. */
function* letFirstListCome() {
  if (yield* select(hasNoList)) {
    yield* race([
      take([TendersTypes.TENDERS_SUCCESS, TendersTypes.TENDERS_FAILURE]),
      delay(FIRST_LIST_MS),
    ]);
  }
  yield* call(whenIdle);
}

/** Where the app was opened without a connection, it asks for the country again with the next list. */
function* setCountry(api: SetUpApi) {
  while (!(yield* select(getIsLoggedIn)) && !(yield* call(getCountry, api, true)))
    yield* take(TendersTypes.TENDERS_REQUEST);
}

const isCountListMissing =
  (criterion: string, tenderMode: TenderMode) =>
  (state: AppState): boolean =>
    !state.tenders.isFetchingTenderCountList[tenderMode]?.[criterion] &&
    isCountListDue(criterion, tenderMode)(state);

/**
 * Loads the lists that indexes and forms open with, while nobody waits for anything else. A screen
 * that is opened before its list has had its turn asks by itself.
 */
function* loadLists(api: SetUpApi) {
  for (const row of STARTUP_COUNTS) {
    yield* call(api.whenIdle);
    if (yield* select(isCountListMissing(...row)))
      yield* put(TendersActions.getTenderCountList(...row));
  }
  yield* call(api.whenIdle);
  const { allBusinessTypes, allCompanyTypes } = yield* select(({ tenders }: AppState) => tenders);
  if (allBusinessTypes.length === 0) yield* put(TendersActions.getBusinessTypes());
  yield* put(TendersActions.getAllCountries());
  if (allCompanyTypes.length === 0) yield* put(TendersActions.getCompanyTypes());
}

function* slowPartOfStartUp(api: SetUpApi) {
  yield* call(letFirstListCome);
  yield* fork(loadAhead);
  yield* fork(onFirstLaunch);
  yield* fork(manageSession);
  yield* call(removeAllTenders);
  yield* put(LoginActions.getRoleDetail(true));
  yield* put(TendersActions.warmFilters());
  yield* put(StartupActions.startupSuccess());
  yield* fork(loadLists, api);
}

export function* startup(api: SetUpApi) {
  yield* put(MiscActions.setAppLaunchedTime(Date.now()));
  processSlots.isStartupFinished = true;
  if (processSlots.onStartupCallback) {
    releaseHeldLink();
    // A list that it brings asks for its rows first, and then there is nothing left to ask for.
    yield* delay(0);
  }
  yield* call(openFirstList);
  // Users abroad get other lists. Told late, they would see one replace the other.
  yield* fork(setCountry, api);
  yield* call(listenFirebaseConfig);
  yield* fork(slowPartOfStartUp, api);
}

export function* onStartupSuccess(api: SetUpApi) {
  yield* call(postLogin, api, true);
}

/*
 * Runs the work of a launch: it marks the app as ready, opens a link that was held back, notes the
 * version and the session, and asks for the role details. The two storage steps run beside the
 * rest, and their failures are reported without ending the launch. `processSlots` carries the
 * ready flag and the held link between this saga and other code.
 */
import { call, fork, put } from 'typed-redux-saga';
import LoginActions from '../accounts/loginSlice';
import { EVENT_TYPES } from '../analytics/analyticsEvents';
import { recordEvent } from '../analytics/recordEvent';
import { reportError } from '../platform/crashReporting';
import { buildNumber, versionName } from '../platform/deviceInfo';
import { STORAGE_KEYS } from './Constants';
import { keyValueStorage } from './keyValueStorage';
import MiscActions from './MiscSlice';
import { processSlots } from './processSlots';
import StartupActions from './StartupSlice';

const { getValue, setValue } = keyValueStorage;

/** Opens the link that came before the app could follow it. */
const releaseHeldLink = (): void => {
  // Taken out before it is called, so that a link that throws isn't opened again.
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
  // The order matters when a write fails. Until the current version is stored, the next launch
  // still sees a change, and until the launch mark is stored it still counts as the first. The
  // event comes last, so one that fails isn't sent again.
  await setValue(STORAGE_KEYS.PREVIOUS_APP_VERSION, last ?? '');
  await setValue(STORAGE_KEYS.CURRENT_APP_VERSION, running);
  if (isFirstLaunch) await setValue(STORAGE_KEYS.HAS_LAUNCHED, '@set');
  await recordEvent(isFirstLaunch ? EVENT_TYPES.APP_INSTALL : EVENT_TYPES.APP_UPGRADE, {
    'App version': running,
    'Build number': buildNumber(),
  });
};

export const countSession = async (): Promise<void> => {
  // A missing or unreadable count starts from 0.
  const sessions = Number(await getValue('sessionCounter')) || 0;
  await setValue('sessionCounter', String(sessions + 1));
};

/** The launch goes on without its notes when the storage fails. */
function* ignoringFailure(step: () => Promise<void>) {
  try {
    yield* call(step);
  } catch (error) {
    reportError(error);
  }
}

export function* startup() {
  yield* put(MiscActions.setAppLaunchedTime(Date.now()));
  // Set before the held link opens, because its callback may read the flag.
  processSlots.isStartupFinished = true;
  releaseHeldLink();
  // Forked, so the role request doesn't wait for the storage. An error that left an attached fork
  // would end this saga too.
  yield* fork(ignoringFailure, () => recordVersion());
  yield* fork(ignoringFailure, countSession);
  yield* put(LoginActions.getRoleDetail(true));
  yield* put(StartupActions.startupSuccess());
}

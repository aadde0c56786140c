/*
 * Gathers the watchers that answer the app's actions and runs them together in one root saga. Most
 * features hand in their own list, while the start, the snack bar, the pending update and the
 * cleared filters are registered here. The client is passed down as an argument from `root`, so
 * the workers needn't import it from this module.
 */
import { all } from 'typed-redux-saga';
import { accountWatchers } from '../accounts/accountWatchers';
import { untilSignOut } from '../accounts/session/untilSignOut';
import { contractWatchers } from '../contracts/contractWatchers';
import { SnackBarTypes } from '../core/store/SnackBarSlice';
import { SNACKBAR_DEFAULTS, show } from '../core/store/SnackBarWorkers';
import { createQueue, on, type Watcher } from '../core/store/watchers';
import { downloadWatchers } from '../documents/downloads/downloadWorkers';
import { saveFilterWatchers } from '../filters/saved/saveFilterWorkers';
import { searchBarWatchers } from '../lists/searchBar/searchBarWatchers';
import { notificationWatchers } from '../notifications/notificationWatchers';
import { reminderWatchers } from '../notifications/reminders/reminderWorkers';
import { preferencesWatchers } from '../preferences/preferencesWatchers';
import { profileWatchers } from '../profile/profileWatchers';
import { supportWatchers } from '../support/supportWatchers';
import { itemWatchers } from '../tenders/items/itemWatchers';
import { listWatchers } from '../tenders/lists/listWatchers';
import { TendersTypes } from '../tenders/slice/tendersActions';
import { type Api, create } from './Api';
import { AppUpdateTypes } from './appUpdate/appUpdateSlice';
import { setPendingUpdate } from './appUpdate/appUpdateWorkers';
import { StartupTypes } from './startup/StartupSlice';
import { onStartupSuccess, startup } from './startup/startupWorkers';

/**
 * The default is evaluated anew for each call, and the account, saved filter and preference
 * watchers of that call get the same queue; a queue made for each of them would cut the link. Only
 * the watcher of `STARTUP_SUCCESS` is wrapped in `untilSignOut`: the one of `STARTUP` stands
 * outside it.
 */
const registrations = (api: Api, preferenceChanges = createQueue()): readonly Watcher[] => [
  on(StartupTypes.STARTUP, 'latest', () => startup(api)),
  untilSignOut([on(StartupTypes.STARTUP_SUCCESS, 'latest', () => onStartupSuccess(api))]),
  ...accountWatchers(api, preferenceChanges),
  on(SnackBarTypes.SHOW, 'every', (action) => show(SNACKBAR_DEFAULTS.SHOW, action)),
  on(SnackBarTypes.SHOW_ERROR_SHORT, 'every', (action) =>
    show(SNACKBAR_DEFAULTS.SHOW_ERROR_SHORT, action),
  ),
  on(SnackBarTypes.SHOW_ERROR_LONG, 'every', (action) =>
    show(SNACKBAR_DEFAULTS.SHOW_ERROR_LONG, action),
  ),
  on(SnackBarTypes.SHOW_ERROR_INDEFINITE, 'every', (action) =>
    show(SNACKBAR_DEFAULTS.SHOW_ERROR_INDEFINITE, action),
  ),
  ...listWatchers(api),
  ...itemWatchers(api),
  ...saveFilterWatchers(api, preferenceChanges),
  ...searchBarWatchers(api),
  ...downloadWatchers(api),
  ...notificationWatchers(api),
  ...reminderWatchers(api),
  ...preferencesWatchers(api, preferenceChanges),
  ...profileWatchers(api),
  ...contractWatchers(api),
  ...supportWatchers(api),
  on(AppUpdateTypes.SET_PENDING_UPDATE, 'latest', (action) => setPendingUpdate(action)),
  on(TendersTypes.CLEAR_FILTERS, 'latest', () => show(SNACKBAR_DEFAULTS.CLEAR_FILTERS, {})),
];

/** The one client of the process. */
export const api = create();

/** Starts every watcher at once; they run as long as the process. */
export function* root(client: Api) {
  // Each watcher is called once here, and `all` runs the results side by side, so none waits for
  // the one before it. An error that escapes from one of them makes `all` cancel the others.
  yield* all(registrations(client).map((watch) => watch()));
}

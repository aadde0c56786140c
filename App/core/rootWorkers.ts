/*
 * Binds action types to the sagas and functions that answer them, and runs all those bindings as
 * one saga. The single client is made when the module loads, and the watchers take it from there.
 * The root saga has to run before STARTUP is dispatched, because a watcher doesn't see actions
 * that came before it.
 */
import { all } from 'typed-redux-saga';
import { LoginTypes } from '../accounts/loginSlice';
import { getRoleDetail, loginUpgrade, logout } from '../accounts/loginWorkers';
import { listWatchers } from '../search/listWatchers';
import { TendersTypes } from '../search/tendersActions';
import { type Api, create } from './Api';
import { SnackBarTypes } from './SnackBarSlice';
import { SNACKBAR_DEFAULTS, show } from './SnackBarWorkers';
import { StartupTypes } from './StartupSlice';
import { startup } from './startupWorkers';
import { on, type Watcher } from './watchers';

/**
 * "latest" applies to each registration by itself: `getRoleDetail` is bound to two types, and an
 * action of one doesn't end the run that the other began.
 */
const registrations = (api: Api): readonly Watcher[] => [
  on(StartupTypes.STARTUP, 'latest', () => startup()),
  on(LoginTypes.GET_ROLE_DETAIL, 'latest', getRoleDetail, api),
  on(LoginTypes.LOGOUT, 'latest', () => logout(api)),
  on(LoginTypes.LOGIN_UPGRADE, 'latest', () => loginUpgrade(api)),
  on(SnackBarTypes.SHOW, 'every', show, SNACKBAR_DEFAULTS.SHOW),
  on(SnackBarTypes.SHOW_ERROR_SHORT, 'every', show, SNACKBAR_DEFAULTS.SHOW_ERROR_SHORT),
  on(SnackBarTypes.SHOW_ERROR_LONG, 'every', show, SNACKBAR_DEFAULTS.SHOW_ERROR_LONG),
  on(SnackBarTypes.SHOW_ERROR_INDEFINITE, 'every', show, SNACKBAR_DEFAULTS.SHOW_ERROR_INDEFINITE),
  ...listWatchers(api),
  on(TendersTypes.SET_USER_NOTE_FAILURE, 'latest', getRoleDetail, api),
  on(TendersTypes.CLEAR_FILTERS, 'latest', show, SNACKBAR_DEFAULTS.CLEAR_FILTERS),
];

/** The one client of the process. */
export const api = create();

/** Starts every watcher at once; they run as long as the process. */
export function* root() {
  yield* all(registrations(api).map((watch) => watch()));
}

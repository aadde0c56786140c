/*
 * Joins one reducer per slice into the state of the app and builds the Redux store around it, with
 * the root saga running on top. The key of a slice in the table is its key in the state, and the
 * mapped type makes the compiler refuse a table that lacks a key of `AppState`. `createAppStore`
 * depends on its order of steps: slots, middleware, store, workers, and the stored state last.
 */
import {
  applyMiddleware,
  combineReducers,
  legacy_createStore as createStore,
  type Reducer,
  type UnknownAction,
} from 'redux';
import createSagaMiddleware from 'redux-saga';
import { reducer as login } from '../accounts/loginSlice';
import { reducer as otp } from '../accounts/otpSlice';
import { reducer as contract } from '../contracts/contractSlice';
import { reducer as misc } from '../core/MiscSlice';
import type { AppState } from '../core/store/AppState';
import { processSlots } from '../core/store/processSlots';
import { reducer as downloadQueue } from '../documents/downloads/downloadQueueSlice';
import { reducer as downloads } from '../documents/downloads/downloadsSlice';
import { reducer as saveFilter } from '../filters/saved/saveFilterSlice';
import { reducer as emailSheet } from '../lists/email/emailSheetSlice';
import { reducer as notifications } from '../notifications/notificationsSlice';
import { reducer as reminder } from '../notifications/reminders/reminderSlice';
import { reportError } from '../platform/services/crashReporting';
import { reducer as preferences } from '../preferences/preferencesSlice';
import { reducer as location } from '../profile/location/locationSlice';
import { reducer as profile } from '../profile/profileSlice';
import { reducer as contactus } from '../support/contactUs/contactUsSlice';
import { reducer as rating } from '../support/rating/ratingSlice';
import { reducer as reportMissing } from '../support/reports/reportMissingSlice';
import { reducer as tenders } from '../tenders/slice/tendersSlice';
import type { Api } from './Api';
import { reducer as appUpdate } from './appUpdate/appUpdateSlice';
import { persisted, updateReducers } from './persistence';
import { api, root } from './rootWorkers';
import { reducer as startup } from './startup/StartupSlice';

/** Every slice that declares itself part of the state has to stand here. */
const slices: { readonly [Key in keyof AppState]: Reducer<AppState[Key], UnknownAction> } = {
  startup,
  otp,
  reminder,
  login,
  tenders,
  misc,
  notifications,
  appUpdate,
  rating,
  saveFilter,
  downloads,
  preferences,
  downloadQueue,
  profile,
  location,
  contract,
  reportMissing,
  contactus,
  emailSheet,
};

/** The whole state, also for tests. */
export const rootReducer = combineReducers(slices);

/** Builds the one store; the workers listen before the stored state is looked at. */
export const createAppStore = (client: Api = api) => {
  // Set first, so whatever the workers start at once already finds the headers of this client in
  // the slots.
  processSlots.apiHeaders = client.headers;
  // Receives what no saga has caught. The root saga has ended by then, so this can report the
  // error but not resume the work.
  const workers = createSagaMiddleware({ onError: reportError });
  const store = createStore(persisted(rootReducer), applyMiddleware(workers));
  // Has to follow `createStore`, since the middleware refuses to run a saga before it is applied
  // to a store.
  workers.run(root, client);
  // Not awaited, so the caller gets the store at once and may still see the initial state. A
  // failure is reported instead of becoming an unhandled rejection.
  updateReducers(store).catch(reportError);
  return store;
};

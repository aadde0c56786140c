/*
 * Carries reminder saves and removals to the backend and its answers into the store. The watchers
 * put both kinds of action in one queue that lasts until sign-out. Each worker hands handleRequest
 * the call, a way to fetch the preference again and the action that stores the result. A save is
 * checked before it is sent and confirmed to the user afterwards.
 */
import { put, select } from 'typed-redux-saga';
import LoginActions from '../../accounts/loginSlice';
import { untilSignOut } from '../../accounts/session/untilSignOut';
import { SOME_ERROR } from '../../core/api/apiCall';
import { handleRequest } from '../../core/api/handleRequest';
import SnackBarActions from '../../core/store/SnackBarSlice';
import type { Awaited } from '../../core/store/slices';
import { inTurn, turn, type Watcher } from '../../core/store/watchers';
import type { PreferenceEndpoints } from '../../preferences/preferenceEndpoints';
import type { NotificationEndpoints } from '../notificationEndpoints';
import ReminderActions, { ReminderTypes, tenderReminder } from './reminderSlice';
import { getReminderString, timeProblem } from './reminderTimes';

type ReminderApi = NotificationEndpoints & PreferenceEndpoints;

export function* saveReminder(
  api: ReminderApi,
  action: Awaited & ReturnType<typeof ReminderActions.saveReminder>,
) {
  const { tenderId, bidDeadLine: closing, timestamp } = action;
  // The clock has moved on since the sheet offered its time, so the time is checked again. One
  // equal to now or to the closing time passes. Otherwise the waiting caller is rejected with the
  // text and no request goes out.
  const problem = timeProblem(timestamp, { now: Date.now(), closing });
  if (problem) {
    action.reject?.(problem);
    return;
  }
  // A caller with a reject shows the failure itself, as the sheet does, so it is told here only
  // when there is none.
  const { error } = yield* handleRequest(action, {
    ask: () => api.saveReminder(tenderId, timestamp),
    refetch: api.getPreference,
    // The default keeps succeeded from taking a missing preference apart.
    read: (preference = {}) => preference,
    succeeded: ({ tenderReminderDtoMap }) =>
      ReminderActions.saveReminderSuccess(tenderReminderDtoMap),
    unanswered: [LoginActions.fetchPrefs()],
    fallback: SOME_ERROR,
    tellsFailure: !action.reject,
  });
  // The confirmation below must not follow a failure.
  if (error !== undefined) return;
  // As the backend has it.
  const time = (yield* select(tenderReminder, tenderId)) ?? timestamp;
  yield* put(SnackBarActions.show(`Reminder set at, ${getReminderString(time)}`));
}

export function* removeReminder(
  api: ReminderApi,
  action: Awaited & ReturnType<typeof ReminderActions.removeReminder>,
) {
  // Unlike a save, whose answer is merged, the answer here replaces the whole map. The failure is
  // told here even to a caller that waits, since ReminderBar shows no error of its own.
  yield* handleRequest(action, {
    ask: () => api.removeReminder(action.tenderId),
    refetch: api.getPreference,
    read: (preference = {}) => preference,
    succeeded: ({ tenderReminderDtoMap }) =>
      ReminderActions.removeReminderSuccess(tenderReminderDtoMap),
    unanswered: [LoginActions.fetchPrefs()],
    fallback: SOME_ERROR,
    tellsFailure: true,
  });
}

export const reminderWatchers = (api: ReminderApi): readonly Watcher[] => [
  untilSignOut([
    // An answer holds other reminders too, so one that came late would undo what followed it.
    inTurn([
      turn(ReminderTypes.SAVE_REMINDER, (action) => saveReminder(api, action)),
      turn(ReminderTypes.REMOVE_REMINDER, (action) => removeReminder(api, action)),
    ]),
  ]),
];

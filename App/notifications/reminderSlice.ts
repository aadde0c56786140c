/*
 * Holds reminder times in the store as plain numbers by tender id. The one action carries the
 * backend's records, the reducer boils them down to times and puts these in place of the whole
 * previous map, and the slice is set to reset on sign-out.
 */
import type { ReminderRecords } from '../accounts/accountTypes';
import { type ActionsOf, createActions, createReducer } from '../core/slices';
import { mapOf, type TextMap } from '../core/textMap';

declare module '../core/AppState' {
  interface AppState {
    reminder: ReminderState;
  }
}

export interface ReminderState {
  /** Epoch milliseconds by tender. */
  readonly tenderReminders: TextMap<number>;
}

export const INITIAL_STATE: ReminderState = { tenderReminders: {} };

const { creators, types } = createActions('reminder', {
  saveReminders: (tenderReminderDtoMap?: ReminderRecords | null) => ({ tenderReminderDtoMap }),
});

export const ReminderTypes = types;
export type ReminderAction = ActionsOf<typeof creators>;
export default creators;

/**
 * Null or missing records give an empty map, and a record without a time is dropped: { A: {
 * reminderTime: 1 }, B: {} } becomes { A: 1 }.
 */
const reminderTimes = (records: ReminderRecords | null | undefined): TextMap<number> =>
  mapOf(
    Object.entries(records ?? {}).flatMap(([tenderId, record]) =>
      record?.reminderTime === undefined ? [] : [[tenderId, record.reminderTime] as const],
    ),
  );

export const reducer = createReducer<ReminderState, ReminderAction>(
  INITIAL_STATE,
  {
    SAVE_REMINDERS: (state, { tenderReminderDtoMap }) => ({
      ...state,
      tenderReminders: reminderTimes(tenderReminderDtoMap),
    }),
  },
  { onSignOut: 'reset' },
);

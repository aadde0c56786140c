import type { ReminderRecords } from '../../accounts/accountTypes';
import type { AppState } from '../../core/store/AppState';
import { type ActionsOf, createActions, createReducer } from '../../core/store/slices';
import { mapOf, ownValue, type TextMap } from '../../core/textMap';
import type { ListRecord } from '../../tenders/records/listRecords';
import type { TenderMode } from '../../tenders/tenderModes';

declare module '../../core/store/AppState' {
  interface AppState {
    reminder: ReminderState;
  }
}

/** A tender whose page is open. */
export interface OpenTender {
  readonly record: ListRecord;
  readonly tenderMode: TenderMode;
  /** Its place in its list, from 0. */
  readonly tenderIndex: number;
}

interface ReminderState {
  /** Epoch milliseconds by tender. The backend does the reminding. */
  readonly tenderReminders: TextMap<number>;
  /** The user is choosing the time for this one. */
  readonly editing?: OpenTender;
  /** What the user has asked for last, whether or not it could be. */
  readonly asked?: { readonly tenderId: string; readonly time: number };
}

export const INITIAL_STATE: ReminderState = { tenderReminders: {} };

type Records = ReminderRecords | null;

const { creators, types } = createActions('reminder', {
  /** Asks for the time over whatever screen is open; without a tender, no longer. */
  editReminder: (tender?: OpenTender) => ({ tender }),
  saveReminders: (tenderReminderDtoMap?: Records) => ({ tenderReminderDtoMap }),
  saveReminder: (tenderId: string, bidDeadLine: number | undefined, timestamp: number) => ({
    tenderId,
    bidDeadLine,
    timestamp,
  }),
  saveReminderSuccess: (tenderReminderDtoMap?: Records) => ({ tenderReminderDtoMap }),
  removeReminder: (tenderId: string) => ({ tenderId }),
  removeReminderSuccess: (tenderReminderDtoMap?: Records) => ({ tenderReminderDtoMap }),
});

export const ReminderTypes = types;
type ReminderAction = ActionsOf<typeof creators>;
export default creators;

const reminderTimes = (records?: Records): TextMap<number> =>
  mapOf(
    Object.entries(records ?? {}).flatMap(([tenderId, record]) =>
      record?.reminderTime === undefined ? [] : [[tenderId, record.reminderTime] as const],
    ),
  );

const replace = (
  state: ReminderState,
  { tenderReminderDtoMap }: { readonly tenderReminderDtoMap?: Records },
): ReminderState => ({ ...state, tenderReminders: reminderTimes(tenderReminderDtoMap) });

export const reducer = createReducer<ReminderState, ReminderAction>(
  INITIAL_STATE,
  {
    EDIT_REMINDER: (state, { tender }) => ({ ...state, editing: tender }),
    SAVE_REMINDER: (state, { tenderId, timestamp: time }) => ({
      ...state,
      asked: { tenderId, time },
    }),
    SAVE_REMINDERS: replace,
    // The answer need name no other reminder than the one that was saved.
    SAVE_REMINDER_SUCCESS: (state, { tenderReminderDtoMap }) => ({
      ...state,
      tenderReminders: { ...state.tenderReminders, ...reminderTimes(tenderReminderDtoMap) },
    }),
    REMOVE_REMINDER_SUCCESS: replace,
  },
  { onSignOut: 'reset' },
);

export const tenderReminder = ({ reminder }: AppState, tenderId = ''): number | undefined =>
  ownValue(reminder.tenderReminders, tenderId);

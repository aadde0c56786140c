import { type ActionsOf, createActions, createReducer } from '../core/slices';

declare module '../core/AppState' {
  interface AppState {
    notifications: NotificationsState;
  }
}

export interface NotificationsState {
  /** The badge on the bell. */
  readonly unseenCounts: number;
}

export const INITIAL_STATE: NotificationsState = { unseenCounts: 0 };

const { creators, types } = createActions('notifications', {
  setNotificationsUnseenCount: (count: number) => ({ count }),
});

export const NotificationsTypes = types;
export type NotificationsAction = ActionsOf<typeof creators>;
export default creators;

export const reducer = createReducer<NotificationsState, NotificationsAction>(
  INITIAL_STATE,
  {
    SET_NOTIFICATIONS_UNSEEN_COUNT: (state, { count }) => ({ ...state, unseenCounts: count }),
  },
  { onSignOut: 'reset' },
);

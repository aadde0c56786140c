/*
 * Stores the outcome of the version gate and what the app has done about it. The gate's answer
 * goes to pendingUpdate, which the screen and the dialog read. The worker sets
 * currentVisibleUpdate once it has reacted, and compares types with it to skip an outcome it
 * already answered. updateLastShown is written by the dialog and spaces its offers.
 */
import type { AppState } from '../../core/store/AppState';
import { type ActionsOf, createActions, createReducer, storeFields } from '../../core/store/slices';

declare module '../../core/store/AppState' {
  interface AppState {
    appUpdate: AppUpdateState;
  }
}

type AppUpdateType = 'SOFT' | 'HARD' | 'NONE';

/** Whether the installed version may or must be replaced, with the texts that say so. */
export interface PendingUpdate {
  readonly type: AppUpdateType;
  /**
   * Missing for NONE, so readers need a default before they take the texts apart.
   */
  readonly messageInfo?: {
    readonly title?: string;
    readonly message?: string;
    readonly buttonTitle1?: string;
    readonly buttonTitle2?: string;
  };
}

interface AppUpdateState {
  readonly pendingUpdate: PendingUpdate;
  /** The outcome to which the app last reacted. */
  readonly currentVisibleUpdate: PendingUpdate;
  /** When the soft update was last offered, in epoch milliseconds. */
  readonly updateLastShown: number;
}

/**
 * Both outcomes begin as NONE, so a first NONE gives the worker nothing to do, and 0 makes the
 * first soft offer due.
 */
export const INITIAL_STATE: AppUpdateState = {
  pendingUpdate: { type: 'NONE' },
  currentVisibleUpdate: { type: 'NONE' },
  updateLastShown: 0,
};

/**
 * Each payload field has the name of the state field that storeFields is given for it.
 */
const { creators, types } = createActions('appUpdate', {
  setPendingUpdate: (pendingUpdate: PendingUpdate) => ({ pendingUpdate }),
  setCurrentVisibleUpdate: (currentVisibleUpdate: PendingUpdate) => ({ currentVisibleUpdate }),
  setUpdateLastShown: (updateLastShown: number) => ({ updateLastShown }),
});

export const AppUpdateTypes = types;
type AppUpdateAction = ActionsOf<typeof creators>;
export default creators;

export const reducer = createReducer<AppUpdateState, AppUpdateAction>(
  INITIAL_STATE,
  {
    SET_PENDING_UPDATE: storeFields('pendingUpdate'),
    SET_CURRENT_VISIBLE_UPDATE: storeFields('currentVisibleUpdate'),
    SET_UPDATE_LAST_SHOWN: storeFields('updateLastShown'),
  },
  { onSignOut: 'keep' },
);

export const AppUpdateSelectors = {
  pendingUpdate: (state: AppState): PendingUpdate => state.appUpdate.pendingUpdate,
  currentVisibleUpdate: (state: AppState): PendingUpdate => state.appUpdate.currentVisibleUpdate,
};

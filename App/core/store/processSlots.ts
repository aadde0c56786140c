import type { AppState } from './AppState';

/** What code outside components may do with the store. */
interface AppStore {
  getState(): AppState;
  dispatch(action: { type: string }): unknown;
}

interface ProcessSlots {
  /** Set once, by the root component. */
  store?: AppStore;
  /** True once the start-up worker has begun its work. */
  isStartupFinished?: boolean;
  /** The one link that arrived before start-up; a later one replaces it. */
  onStartupCallback?: () => void;
  reducerVersion?: string;
  /** The schema version that was found on the device. */
  localVersion?: string;
  otaUpdateLabel?: string;
  updateDialogShown?: boolean;
  /** Copy of the session token, for requests made before the store holds it. */
  token?: string;
  /** What every request to the backend carries, the session included; for the app's own web pages. */
  apiHeaders?: { readonly [name: string]: string };
  /** The screen on which the sign-in flow was last opened; it names the events of a sign-in. */
  loginInitiatedScreen?: string;
}

/** Values that live as long as the process and outside the store. */
export const processSlots: ProcessSlots = {};

/** The one store, for code outside components. */
export const appStore = (): AppStore => {
  if (!processSlots.store) throw new Error('The store is not built yet');
  return processSlots.store;
};

/**
 * Whose it is what a module remembers outside the store. It is kept under this id, so that only the
 * same account gets it back.
 */
export const memoryOwner = (): number | string | undefined =>
  processSlots.store?.getState().login.account?.accountId;

/*
 * Keeps the list of downloads to show on Android, and whether the user has put it away. One action
 * both adds and removes: the entry is compared with those already queued, which decides who stays
 * and whether it joins them. On iPhones that action changes nothing. Signing out resets the list.
 */
import { type ActionsOf, createActions, createReducer } from '../../core/store/slices';
import { isIos } from '../../platform/device/deviceInfo';
import { ALL_DOCUMENTS } from './downloadsSlice';

declare module '../../core/store/AppState' {
  interface AppState {
    downloadQueue: DownloadQueueState;
  }
}

export interface DownloadQueueEntry {
  readonly tenderId: string;
  /** One document, or all of the record. */
  readonly documentId: string;
  readonly showToUser?: boolean;
  readonly shouldRemove?: boolean;
}

interface DownloadQueueState {
  /** The downloads to show, oldest first. */
  readonly downloadQueue: readonly DownloadQueueEntry[];
  /** The user has put them away. */
  readonly hidden: boolean;
}

export const INITIAL_STATE: DownloadQueueState = { downloadQueue: [], hidden: false };

const { creators } = createActions('downloadQueue', {
  updateDownloadQueue: (document: DownloadQueueEntry) => ({ document }),
  hideFromUser: () => ({}),
});

type DownloadQueueAction = ActionsOf<typeof creators>;
export default creators;

/** An entry that is sent again leaves the queue; one for all documents stands for each of them. */
const update = (state: DownloadQueueState, entry: DownloadQueueEntry): DownloadQueueState => {
  if (isIos()) return state;
  const { tenderId, documentId, shouldRemove } = entry;
  // A queued entry for all matches whichever document of its tender is sent: with All of t1 in the
  // queue, sending d1 leaves neither.
  const isMatch = (other: DownloadQueueEntry): boolean =>
    other.tenderId === tenderId && [ALL_DOCUMENTS, documentId].includes(other.documentId);
  const isLeaving = shouldRemove || state.downloadQueue.some(isMatch);
  // Single documents don't match an entry for all, but make way for it: d1 and d2 of t1 become one
  // All, and a second All then removes that.
  const isReplaced = (other: DownloadQueueEntry): boolean =>
    documentId === ALL_DOCUMENTS ? other.tenderId === tenderId : isMatch(other);
  const others = state.downloadQueue.filter((other) => !isReplaced(other));
  // A new entry goes last and brings a hidden list back; a removal leaves hidden as it was.
  return isLeaving
    ? { ...state, downloadQueue: others }
    : { downloadQueue: [...others, entry], hidden: false };
};

export const reducer = createReducer<DownloadQueueState, DownloadQueueAction>(
  INITIAL_STATE,
  {
    UPDATE_DOWNLOAD_QUEUE: (state, { document }) => update(state, document),
    HIDE_FROM_USER: (state) => ({ ...state, hidden: true }),
  },
  { onSignOut: 'reset' },
);

import type { AppState } from '../../core/store/AppState';
import { type ActionsOf, createActions, createReducer } from '../../core/store/slices';
import { ownValue, type TextMap, withValue } from '../../core/textMap';
import type { ListRecord } from '../../tenders/records/listRecords';
import { getEffectiveId } from '../../tenders/records/recordHelpers';
import type { TenderDocument } from '../../tenders/records/recordParts';
import type { TenderMode } from '../../tenders/tenderModes';
import {
  type Download,
  type DownloadEvent,
  isRunning,
  NO_DOWNLOAD,
  nextDownload,
} from './downloadMachine';

declare module '../../core/store/AppState' {
  interface AppState {
    downloads: DownloadsState;
  }
}

interface DownloadsState {
  /** By record and document: every control for a document shows the same download. */
  readonly files: TextMap<TextMap<Download>>;
  /** What starts once the account has an e-mail address. */
  readonly waitingForEmail?: WantedFile;
}

/** Stands for the archive of all documents of a record. */
export const ALL_DOCUMENTS = 'All';

export interface FileId {
  readonly recordId: string;
  readonly documentId: string;
}

/** A document without an id is still told from the others. */
const documentIdOf = ({ ombrelDocumentId, s3Key, name }: TenderDocument): string =>
  ombrelDocumentId || s3Key || name || '';

export const fileIdOf = (record: ListRecord, document?: TenderDocument): FileId => ({
  recordId: getEffectiveId(record) ?? '',
  documentId: document ? documentIdOf(document) : ALL_DOCUMENTS,
});

/** What is to be downloaded, and what for. */
export interface WantedFile {
  readonly record: ListRecord;
  readonly tenderMode: TenderMode;
  /** The record's place in its list, from 0; -1 without one. */
  readonly tenderIndex: number;
  /** The analytics name of the screen that asks. */
  readonly screenName: string;
  /** Without one, the archive of all. */
  readonly document?: TenderDocument;
  /** How the user asked for it. */
  readonly flowAction?: 'Downloaded' | 'Previewed';
  readonly isShared?: boolean;
}

const INITIAL_STATE: DownloadsState = { files: {} };

const { creators, types } = createActions('downloads', {
  startDownload: (wanted: WantedFile) => ({ wanted }),
  stopDownload: (file: FileId) => ({ file }),
  tellDownload: (file: FileId, event: DownloadEvent) => ({ file, event }),
  waitForEmail: (wanted?: WantedFile) => ({ wanted }),
});

export const DownloadTypes = types;
type DownloadAction = ActionsOf<typeof creators>;
export default creators;

const find = ({ files }: DownloadsState, { recordId, documentId }: FileId): Download =>
  ownValue(ownValue(files, recordId), documentId) ?? NO_DOWNLOAD;

const step = (state: DownloadsState, file: FileId, event: DownloadEvent): DownloadsState => {
  const before = find(state, file);
  const after = nextDownload(before, event);
  if (after === before) return state;
  const ofRecord = ownValue(state.files, file.recordId) ?? {};
  return {
    ...state,
    files: withValue(state.files, file.recordId, withValue(ofRecord, file.documentId, after)),
  };
};

export const reducer = createReducer<DownloadsState, DownloadAction>(
  INITIAL_STATE,
  {
    TELL_DOWNLOAD: (state, { file, event }) => step(state, file, event),
    STOP_DOWNLOAD: (state, { file }) => step(state, file, { type: 'stop' }),
    WAIT_FOR_EMAIL: (state, { wanted }) => ({ ...state, waitingForEmail: wanted }),
  },
  { onSignOut: 'reset' },
);

export const downloadSelector = ({ downloads }: AppState, file: FileId): Download =>
  find(downloads, file);

/** Whether a file of the same kind is on its way: an archive, or a single document. */
export const isOtherRunning = ({ downloads }: AppState, file: FileId): boolean => {
  const isArchive = file.documentId === ALL_DOCUMENTS;
  return Object.entries(downloads.files).some(([recordId, ofRecord]) =>
    Object.entries(ofRecord).some(
      ([documentId, download]) =>
        (documentId === ALL_DOCUMENTS) === isArchive &&
        !(recordId === file.recordId && documentId === file.documentId) &&
        isRunning(download),
    ),
  );
};

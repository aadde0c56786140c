export interface DownloadRequest {
  readonly url: string;
  /** Where the file should go. It replaces what stands there already. */
  readonly path: string;
  /** Told now and then what has come; a total below 1 isn't known. */
  readonly onProgress: (received: number, total: number) => void;
}

export interface DownloadJob {
  /** Gives the place of the complete file, or fails with a `DownloadError`. */
  readonly done: Promise<string>;
  /** Ends the download, and removes what it wrote so far; after its end it does nothing. */
  readonly cancel: () => void;
}

export type DownloadProblem = 'NO_ROOM' | 'CONNECTION_LOST' | 'LINK_REFUSED' | 'UNKNOWN';

export class DownloadError extends Error {
  constructor(readonly problem: DownloadProblem) {
    super(problem);
  }
}

const SERVER_FAILED = 500;

/** What a file's address answered in place of the file. */
export const refusedDownload = (status: number): DownloadError =>
  new DownloadError(status < SERVER_FAILED ? 'LINK_REFUSED' : 'UNKNOWN');

export const PROGRESS_EVERY_MS = 300;

/** What opening a file fails with when nothing on the device shows its type. */
export const NO_VIEWER = 'No app associated with this mime type';

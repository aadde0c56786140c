export interface DownloadRequest {
  readonly url: string;
  /** Where the file should go. */
  readonly path: string;
  /** Tells the document from every other: its file takes the place of older copies. */
  readonly document: string;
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

/** No file of these begins like a web page. One of an older format, such as .xls, may be written so. */
const NEVER_A_PAGE = /\.(pdf|zip|rar|7z|docx|xlsx|pptx|od[st]|png|jpe?g|gif|tiff?|dwg|dxf)$/i;
/** So much of a file tells whether it is a page. */
export const START_BYTES = 256;

/** Fails where a server or a gateway has sent a page of its own as if it were the file. */
export const expectFile = (path: string, start: string): void => {
  if (NEVER_A_PAGE.test(path) && /^(ï»¿)?\s*</.test(start)) throw new DownloadError('LINK_REFUSED');
};

/** Where the phone keeps which files its user has downloaded; that goes with them. */
export const DOWNLOADED_FILES = 'downloadedFiles';

export const PROGRESS_EVERY_MS = 300;

/** What opening a file fails with when nothing on the device shows its type. */
export const NO_VIEWER = 'No app associated with this mime type';

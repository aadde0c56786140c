import type { DownloadState } from '../../core/Enums';

/** Where the download of one document stands, or that of the archive of all. */
export interface Download {
  readonly state: DownloadState;
  /** Counts the starts, so that news of an earlier attempt can be told apart. */
  readonly attempt: number;
  /** How much has come, from 0 to 1; absent while the size isn't known. */
  readonly fraction?: number;
  /** Why the last attempt brought no file. */
  readonly notice?: string;
}

/** What the user does. */
type Wish = { readonly type: 'start' } | { readonly type: 'stop' };

/** What an attempt tells of itself. */
export type News =
  /** Half a second has gone by: time to show that something is going on. */
  | { readonly type: 'waited' }
  | { readonly type: 'progress'; readonly received: number; readonly total: number }
  | { readonly type: 'finished' }
  | { readonly type: 'opened' }
  /** There is no file, or none yet. */
  | { readonly type: 'ended'; readonly notice?: string };

export type DownloadEvent = Wish | (News & { readonly attempt: number });

export const NO_DOWNLOAD: Download = { state: 'NOT_STARTED', attempt: 0 };

export const isRunning = ({ state }: Pick<Download, 'state'>): boolean =>
  state === 'INITIATED_PRE' || state === 'INITIATED' || state === 'STARTED';

const fractionOf = (received: number, total: number): number | undefined =>
  total > 0 ? Math.min(received / total, 1) : undefined;

const afterNews = (download: Download, news: News): Download => {
  const { state, attempt, fraction } = download;
  if (news.type === 'opened') {
    return state === 'FINISHED' ? { state: 'OPENED', attempt } : download;
  }
  if (!isRunning(download)) return download;
  switch (news.type) {
    case 'waited':
      if (state !== 'INITIATED_PRE') return download;
      return { ...download, state: fraction === undefined ? 'INITIATED' : 'STARTED' };
    case 'progress':
      return {
        // A file that is there at once shows no bar.
        state: state === 'INITIATED_PRE' ? state : 'STARTED',
        attempt,
        fraction: fractionOf(news.received, news.total),
      };
    case 'finished':
      return { state: 'FINISHED', attempt };
    case 'ended':
      return { state: 'NOT_STARTED', attempt, notice: news.notice };
  }
};

/** One attempt runs at a time; only the last one has a say. */
export const nextDownload = (download: Download, event: DownloadEvent): Download => {
  switch (event.type) {
    case 'start':
      return isRunning(download)
        ? download
        : { state: 'INITIATED_PRE', attempt: download.attempt + 1 };
    case 'stop':
      return isRunning(download) ? { state: 'NOT_STARTED', attempt: download.attempt } : download;
    default:
      return event.attempt === download.attempt ? afterNews(download, event) : download;
  }
};

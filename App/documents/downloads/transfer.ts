import type { Action } from 'redux';
import { eventChannel } from 'redux-saga';
import { call, put, take } from 'typed-redux-saga';
import {
  DownloadError,
  type DownloadProblem,
  type DownloadRequest,
} from '../../platform/storage/downloadJob';
import { startDownload } from '../../platform/storage/downloads';

/** The place of the complete file, or why there is none. */
type Outcome = { readonly path: string } | { readonly problem: DownloadProblem };
type JobNews = { readonly received: number; readonly total: number } | Outcome;

type Wanted = Omit<DownloadRequest, 'onProgress'>;

const runJob = (wanted: Wanted) =>
  eventChannel<JobNews>((emit) => {
    const job = startDownload({
      ...wanted,
      onProgress: (received, total) => emit({ received, total }),
    });
    job.done.then(
      (place) => emit({ path: place }),
      (error: unknown) =>
        emit({ problem: error instanceof DownloadError ? error.problem : 'UNKNOWN' }),
    );
    return job.cancel;
  });

/** Brings a file to its place. However this ends, no job goes on behind it. */
export function* transfer(wanted: Wanted, told?: (received: number, total: number) => Action) {
  const job = yield* call(runJob, wanted);
  try {
    while (true) {
      const news = yield* take(job);
      if (!('received' in news)) return news;
      if (told) yield* put(told(news.received, news.total));
    }
  } finally {
    job.close();
  }
}

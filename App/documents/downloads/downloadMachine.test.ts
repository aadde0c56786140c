/*
 * Checks the state machine of a download by feeding it lists of events and comparing where they
 * lead. The builders make news of attempt 1 unless told otherwise, and the events are folded one
 * by one through nextDownload, starting from NO_DOWNLOAD. The table stays within one attempt; the
 * last test mixes two.
 */
import { type DownloadEvent, NO_DOWNLOAD, nextDownload } from './downloadMachine';

const start: DownloadEvent = { type: 'start' };
const stop: DownloadEvent = { type: 'stop' };
const waited = (attempt = 1): DownloadEvent => ({ type: 'waited', attempt });
const progress = (received: number, total = 200, attempt = 1): DownloadEvent => ({
  type: 'progress',
  received,
  total,
  attempt,
});
const finished = (attempt = 1): DownloadEvent => ({ type: 'finished', attempt });
const opened = (attempt = 1): DownloadEvent => ({ type: 'opened', attempt });
const ended = (notice?: string, attempt = 1): DownloadEvent => ({ type: 'ended', notice, attempt });

const after = (...events: readonly DownloadEvent[]) => {
  // The trip through JSON drops keys that are undefined, such as the fraction of an unknown size.
  const { attempt, ...download } = events.reduce(nextDownload, NO_DOWNLOAD);
  return { attempt, ...JSON.parse(JSON.stringify(download)) };
};

test.each<[string, readonly DownloadEvent[], object]>([
  ['a tap', [start], { state: 'INITIATED_PRE' }],
  ['a second tap', [start, waited(), start], { state: 'INITIATED' }],
  ['a size that is known', [start, waited(), progress(50)], { state: 'STARTED', fraction: 0.25 }],
  ['a size that is not', [start, waited(), progress(50, -1)], { state: 'STARTED' }],
  ['a quick file', [start, progress(50), finished(), waited()], { state: 'FINISHED' }],
  [
    'news before the wait is over',
    [start, progress(50)],
    { state: 'INITIATED_PRE', fraction: 0.25 },
  ],
  [
    'the wait, when news is there',
    [start, progress(50), waited()],
    { state: 'STARTED', fraction: 0.25 },
  ],
  ['a viewer', [start, finished(), opened()], { state: 'OPENED' }],
  ['a second stop', [start, stop, stop], { state: 'NOT_STARTED' }],
  ['a stop after the end', [start, finished(), stop], { state: 'FINISHED' }],
  [
    'a stop, then the end of what was stopped',
    [start, stop, ended('Cancelled')],
    { state: 'NOT_STARTED' },
  ],
  [
    'a full disk',
    [start, waited(), progress(50), ended('No room')],
    { state: 'NOT_STARTED', notice: 'No room' },
  ],
  [
    'a lost connection',
    [start, progress(50), ended('Lost')],
    { state: 'NOT_STARTED', notice: 'Lost' },
  ],
  ['a refused link', [start, ended('No link')], { state: 'NOT_STARTED', notice: 'No link' }],
])('after %s', (_name, events, download) => {
  // A second start while one runs isn't counted, and neither a stop nor an end changes the number,
  // so each row stays at attempt 1.
  expect(after(...events)).toEqual({ attempt: 1, ...download });
});

test('a new attempt starts afresh, whatever the one before it still tells', () => {
  // The stop makes room for attempt 2. The late news bears the number 1 and must change nothing,
  // nor bring back the fraction of 150 / 200.
  const again = [start, waited(), progress(150), stop, start];
  const fresh = { attempt: 2, state: 'INITIATED_PRE' };
  for (const late of [waited(), progress(180), finished(), opened(), ended('Lost')]) {
    expect(after(...again, late)).toEqual(fresh);
  }
  expect(after(start, ended('No room'), start)).toEqual(fresh);
  // Here finished(2) counts, but the last opened() belongs to attempt 1, so the state stays
  // FINISHED.
  expect(after(start, finished(), opened(), start, finished(2), opened())).toEqual({
    attempt: 2,
    state: 'FINISHED',
  });
});

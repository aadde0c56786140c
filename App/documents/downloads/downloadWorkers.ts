/*
 * Brings wanted files to the phone: it finds the link, transfers the file, then shows or offers
 * it. Progress is told to the store as news, and the state machine there decides what counts.
 * Several files may come at once on Android, but an iPhone gets one at a time. An attempt ends by
 * itself, by a stop for its file or by signing out.
 */
import type { Action } from 'redux';
import { call, cancel, delay, fork, put, race, select, spawn, take } from 'typed-redux-saga';
import { untilSignOut } from '../../accounts/session/untilSignOut';
import { apiCall } from '../../core/api/apiCall';
import SnackBarActions from '../../core/store/SnackBarSlice';
import { on, type Watcher } from '../../core/store/watchers';
import { screenOnTop } from '../../navigation/rootNavigation';
import { isIos } from '../../platform/device/deviceInfo';
import { reportError } from '../../platform/services/crashReporting';
import { documentsFolder } from '../../platform/storage/downloads';
import type { DocumentEndpoints } from '../documentEndpoints';
import { pathOf } from '../documentFiles';
import { findLink } from '../findLink';
import { offerFile, showFile } from '../showFile';
import { recordDownload } from './downloadEvents';
import { isRunning, type News } from './downloadMachine';
import DownloadActions, {
  DownloadTypes,
  downloadSelector,
  type FileId,
  fileIdOf,
  isOtherRunning,
  type WantedFile,
} from './downloadsSlice';
import { LINK_FOLLOWS, NOT_ABLE, OTHER_RUNNING, PROBLEMS } from './downloadTexts';
import { transfer } from './transfer';

/** A file that comes sooner shows no sign of waiting. */
const SHOWN_AFTER_MS = 500;

/** The action that tells what becomes of one attempt. */
type Tell = (news: News) => Action;

function* countTheWait(tell: Tell) {
  yield* delay(SHOWN_AFTER_MS);
  yield* put(tell({ type: 'waited' }));
}

/**
 * The news goes first, so the file can be asked for again once the message is up. A link that will
 * follow is no error and gets a plain message; without a notice nothing is said.
 */
function* endWithout(tell: Tell, notice?: string) {
  yield* put(tell({ type: 'ended', notice }));
  if (!notice) return;
  yield* put(
    notice === LINK_FOLLOWS
      ? SnackBarActions.show(notice, 'short')
      : SnackBarActions.showErrorShort(notice),
  );
}

function* bring(api: DocumentEndpoints, wanted: WantedFile, tell: Tell) {
  const { document, flowAction = 'Downloaded' } = wanted;
  // Read before the first wait, so this is the screen where the file was asked for.
  const screen = screenOnTop();
  const { url, notice } = yield* call(findLink, api, wanted);
  if (!url) {
    yield* endWithout(tell, notice);
    return;
  }
  // Without a name of its own a document bears that of its signed link.
  const found = document ? { ...wanted, document: { ...document, s3Key: url } } : wanted;
  // A document is recorded as soon as its link is found, an archive only once it has come.
  if (document) recordDownload(flowAction, found);
  const { recordId, documentId } = fileIdOf(wanted.record, document);
  const outcome = yield* transfer(
    {
      url,
      path: pathOf(documentsFolder(), found, url),
      // A tender and a result may share an id.
      document: `${wanted.tenderMode}/${recordId}/${documentId}`,
    },
    (received, total) => tell({ type: 'progress', received, total }),
  );
  if ('problem' in outcome) {
    yield* endWithout(tell, PROBLEMS[outcome.problem]);
    return;
  }
  // Must come before the news that it was opened, which counts only in the state FINISHED.
  yield* put(tell({ type: 'finished' }));
  // Spawned apart, so a slow or failing count neither delays the file nor ends the attempt.
  yield* spawn(apiCall, api.incrementDocumentDownload);
  if (!document) recordDownload('Downloaded All', wanted);
  const show = () => showFile(wanted, outcome.path, url);
  // The user has moved on, so show is only handed over for later and the state stays FINISHED.
  if (screenOnTop() !== screen) {
    offerFile(outcome.path, show);
    return;
  }
  yield* call(show);
  yield* put(tell({ type: 'opened' }));
}

/** An attempt from its start to its end, whichever that is. */
function* attemptTo(api: DocumentEndpoints, wanted: WantedFile, tell: Tell) {
  const wait = yield* fork(countTheWait, tell);
  try {
    yield* call(bring, api, wanted, tell);
  } catch (error) {
    // Without an end told here the state would stay running and block each later start of this
    // file.
    reportError(error);
    yield* endWithout(tell, NOT_ABLE);
  }
  // A saga doesn't return before its forks do: a file that came after 100 ms would otherwise keep
  // the race open for 400 more.
  yield* cancel(wait);
}

function* stopOf({ recordId, documentId }: FileId) {
  while (true) {
    const { file } = yield* take<ReturnType<typeof DownloadActions.stopDownload>>(
      DownloadTypes.STOP_DOWNLOAD,
    );
    // Stops of other files are passed over, and the wait goes on.
    if (file.recordId === recordId && file.documentId === documentId) return;
  }
}

/** Brings a file, unless it is on its way. */
export function* download(api: DocumentEndpoints, { wanted }: { readonly wanted: WantedFile }) {
  const file = fileIdOf(wanted.record, wanted.document);
  const before = yield* select(downloadSelector, file);
  if (isRunning(before)) return;
  if (isIos() && (yield* select(isOtherRunning, file))) {
    yield* put(SnackBarActions.show(OTHER_RUNNING));
    return;
  }
  yield* put(DownloadActions.tellDownload(file, { type: 'start' }));
  // Read after the start has been reduced, which raised the number; read earlier, it would mark
  // all news as that of the last attempt.
  const { attempt } = yield* select(downloadSelector, file);
  const tell: Tell = (news) => DownloadActions.tellDownload(file, { ...news, attempt });
  // Whichever is first cancels the other, so a stop also ends the attempt's transfer.
  yield* race({ ended: call(attemptTo, api, wanted, tell), stopped: call(stopOf, file) });
}

export const downloadWatchers = (api: DocumentEndpoints): readonly Watcher[] => [
  untilSignOut([on(DownloadTypes.START_DOWNLOAD, 'every', (action) => download(api, action))]),
];

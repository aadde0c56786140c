/*
 * Fetches the document that belongs to an inbox message: link first, then permission, then the
 * transfer, and last the file is shown or offered. Each step can end the work early. The exported
 * worker wraps all this so that the slice learns of the end whichever way it comes, and drops the
 * name from `downloading`.
 */
import { call, put } from 'typed-redux-saga';
import { getAccountBasicInfo } from '../analytics/accountInfo';
import { dateOf } from '../analytics/eventValues';
import { recordEvent } from '../analytics/recordEvent';
import { getSubScreenName } from '../analytics/screenNames';
import { handleRequest } from '../core/api/handleRequest';
import SnackBarActions from '../core/store/SnackBarSlice';
import { getSentFilePath } from '../documents/documentFiles';
import { checkAndRequestDownloadPermission } from '../documents/downloads/downloadPermission';
import { NOT_ABLE, PROBLEMS } from '../documents/downloads/downloadTexts';
import { transfer } from '../documents/downloads/transfer';
import { offerFile, showSentFile } from '../documents/showFile';
import { screenOnTop } from '../navigation/rootNavigation';
import { documentsFolder } from '../platform/storage/downloads';
import type { NotificationEndpoints } from './notificationEndpoints';
import NotificationsActions from './notificationsSlice';

type Wanted = ReturnType<typeof NotificationsActions.getNotificationDocumentLink>;

export const recordListDownload = (
  flowAction: 'Initiated' | 'Downloaded',
  { dateCreated, index }: Pick<Wanted, 'dateCreated' | 'index'>,
): void => {
  // `index` counts from 0 and the recorded position from 1, so the first message is reported as 1.
  void recordEvent('NOTIFICATION_TENDER_LIST_DOWNLOAD', {
    ...getAccountBasicInfo(),
    'Tender list download date': new Date(),
    'Tender list notification card position': index + 1,
    'Tender list notification date': dateOf(dateCreated),
    'Flow action': flowAction,
    SubScreen: getSubScreenName(),
  });
};

function* bring(api: NotificationEndpoints, wanted: Wanted) {
  // Taken before the first wait, while the screen that the user asked from is still on top; it is
  // compared again once the file is there.
  const screen = screenOnTop();
  const { value: link } = yield* handleRequest(
    {},
    {
      ask: () => api.getNotificationDocumentLink(wanted.downloadData),
      // An empty link becomes undefined, and the check below then stops before the user is asked
      // for permission.
      read: (sent) => sent || undefined,
      fallback: NOT_ABLE,
      tellsFailure: true,
    },
  );
  // A user who refuses has read what it is needed for.
  if (!link || !(yield* call(checkAndRequestDownloadPermission))) return;
  const outcome = yield* transfer({
    url: link,
    path: getSentFilePath(documentsFolder(), link),
    document: wanted.downloadData,
  });
  // Returns before the record is made, so only finished transfers count as downloaded.
  if ('problem' in outcome) {
    yield* put(SnackBarActions.showErrorShort(PROBLEMS[outcome.problem]));
    return;
  }
  recordListDownload('Downloaded', wanted);
  const show = () => showSentFile(outcome.path, link);
  // A user who has moved to another screen meanwhile isn't pulled away from it: the file is
  // offered, and `show` runs only if that offer is taken up.
  if (screenOnTop() === screen) yield* call(show);
  else offerFile(outcome.path, show);
}

/** Brings the document of a message and opens it. */
export function* getNotificationDocumentLink(api: NotificationEndpoints, wanted: Wanted) {
  // `finally` also runs when the saga is cancelled or `bring` throws; without it the document
  // would stay marked as on its way.
  try {
    yield* call(bring, api, wanted);
  } finally {
    yield* put(NotificationsActions.notificationDocumentEnded(wanted.downloadData));
  }
}

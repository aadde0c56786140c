import { EmailErrorEnum } from '../../core/Enums';
import type { DownloadProblem } from '../../platform/storage/downloadJob';

export const OFFLINE = 'Not able to connect to internet';
export const OTHER_RUNNING = 'Another download already in progress.';
export const LINK_FOLLOWS = 'We will soon send a link to download documents';
export const NOT_ABLE = 'Not able to download, please after some time.';

const VERIFY_EMAIL = 'Please verify your email id, then download the documents again.';

/** The server's reason for a refusal, unless that is only a code. */
export const refusalText = (reason: string = NOT_ABLE): string =>
  reason === EmailErrorEnum.EMAIL_ID_NOT_VERIFIED ? VERIFY_EMAIL : reason;

/** What went wrong on the way, and what to do about it. */
export const PROBLEMS: { readonly [P in DownloadProblem]: string } = {
  NO_ROOM: 'There is no room for this file. Free some space, then download it again.',
  CONNECTION_LOST: 'The connection was lost. Please check it and download the file again.',
  LINK_REFUSED: 'The link to this file no longer works. Please download the file again.',
  UNKNOWN: NOT_ABLE,
};

/** What is said of a file that is there but wasn't shown. */
export const VIEWER_TEXTS = {
  document: {
    noViewer: 'File downloaded successfully, please check the notifications.',
    failed: 'Not able to open file, please try after some time.',
  },
  archive: {
    noViewer: 'File download successfully, no app associated with this file type',
    failed: 'Not able to open file, please after some time.',
  },
  sent: {
    noViewer: 'None of the apps on your phone can open this type of file',
    failed: 'Not able to open file, please try after some time.',
  },
} as const;

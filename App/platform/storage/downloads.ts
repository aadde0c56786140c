import ReactNativeBlobUtil from 'react-native-blob-util';
import { type DownloadJob, type DownloadRequest, NO_VIEWER } from './downloadJob';
import { phoneDownload } from './phoneDownload';

/** A public folder, so that the files stay with the user. */
export const documentsFolder = (): string =>
  `${ReactNativeBlobUtil.fs.dirs.LegacyDownloadDir}/Corvanite`;

/**
 * The system's download manager does the work, with a notification of its own. It goes on without
 * the app, and removes what it wrote when it is told to stop.
 */
export const startDownload = ({ path, ...request }: DownloadRequest): DownloadJob => {
  const { status, cancel } = phoneDownload(request, {
    path,
    overwrite: true,
    addAndroidDownloads: {
      useDownloadManager: true,
      notification: true,
      mediaScannable: true,
      path,
    },
  });
  // A refused link is a failure to the manager, so the status tells nothing more.
  return { done: status.then(() => {}), cancel };
};

/** Lets the user choose the app that opens the file. */
export const openFile = async (path: string, type: string): Promise<void> => {
  try {
    await ReactNativeBlobUtil.android.actionViewIntent(path, type, 'Open with');
  } catch (error) {
    const hasNoViewer = error instanceof Error && 'code' in error && error.code === 'ENOAPP';
    throw hasNoViewer ? new Error(NO_VIEWER) : error;
  }
};

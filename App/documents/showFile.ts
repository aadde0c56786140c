import MiscActions from '../core/MiscSlice';
import { appStore } from '../core/store/processSlots';
import SnackBarActions from '../core/store/SnackBarSlice';
import { isIos } from '../platform/device/deviceInfo';
import { shareFile } from '../platform/services/share';
import { NO_VIEWER } from '../platform/storage/downloadJob';
import { openFile } from '../platform/storage/downloads';
import { getMimeTypeFromExtension } from './documentFiles';
import type { WantedFile } from './downloadsSlice';
import { VIEWER_TEXTS } from './downloadTexts';

const fileNameOf = (path: string): string => path.slice(path.lastIndexOf('/') + 1);

const preview = (url: string): void => {
  appStore().dispatch(MiscActions.setShowFilePreviewOverlay(true, url));
};

/** iOS shares a document, or previews it from its link, and leaves an archive in the app's folder. */
const showOnIos = async (wanted: WantedFile, path: string, url: string): Promise<void> => {
  const { dispatch } = appStore();
  if (!wanted.document) {
    dispatch(SnackBarActions.show(`File ${fileNameOf(path)} has been downloaded successfully`));
  } else if (wanted.isShared) {
    // A sheet that is closed or fails has shared nothing, which its user sees.
    await shareFile(path, getMimeTypeFromExtension(path)).catch(() => {});
  } else {
    preview(url);
  }
};

const openInViewer = async (path: string, kind: keyof typeof VIEWER_TEXTS): Promise<void> => {
  const texts = VIEWER_TEXTS[kind];
  try {
    await openFile(path, getMimeTypeFromExtension(path));
  } catch (error) {
    const message = error instanceof Error ? error.message : '';
    appStore().dispatch(
      message === NO_VIEWER
        ? SnackBarActions.show(texts.noViewer)
        : SnackBarActions.showErrorShort(message || texts.failed),
    );
  }
};

/** Hands a downloaded file to what shows it. */
export const showFile = (wanted: WantedFile, path: string, url: string): Promise<void> =>
  isIos()
    ? showOnIos(wanted, path, url)
    : openInViewer(path, wanted.document ? 'document' : 'archive');

/** The same for a file that belongs to no record. */
export const showSentFile = async (path: string, url: string): Promise<void> => {
  if (isIos()) preview(url);
  else await openInViewer(path, 'sent');
};

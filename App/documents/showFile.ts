import MiscActions from '../core/MiscSlice';
import { appStore } from '../core/store/processSlots';
import SnackBarActions from '../core/store/SnackBarSlice';
import { isIos } from '../platform/device/deviceInfo';
import { shareFile } from '../platform/services/share';
import { NO_VIEWER } from '../platform/storage/downloadJob';
import { openFile } from '../platform/storage/downloads';
import { getMimeTypeFromExtension } from './documentFiles';
import type { WantedFile } from './downloads/downloadsSlice';
import { VIEWER_TEXTS } from './downloads/downloadTexts';

const fileNameOf = (path: string): string => path.slice(path.lastIndexOf('/') + 1);

const preview = (url: string): void => {
  appStore().dispatch(MiscActions.setShowFilePreviewOverlay(true, url));
};

/**
 * iOS previews a document from its link. An archive has no preview, and nobody reaches the app's own
 * folder, so the share sheet takes it to where its user wants it.
 */
const showOnIos = async (
  { document, isShared }: WantedFile,
  path: string,
  url: string,
): Promise<void> => {
  if (document && !isShared) {
    preview(url);
    return;
  }
  if (!document) {
    const text = `File ${fileNameOf(path)} has been downloaded successfully`;
    appStore().dispatch(SnackBarActions.show(text));
  }
  // A sheet that is closed or fails has shared nothing, which its user sees.
  await shareFile(path, getMimeTypeFromExtension(path)).catch(() => {});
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

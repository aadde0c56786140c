import MiscActions from '../core/MiscSlice';
import { appStore } from '../core/store/processSlots';
import SnackBarActions from '../core/store/SnackBarSlice';
import { isIos } from '../platform/device/deviceInfo';
import { closeOverlays } from '../platform/layers/layers';
import { shareFile } from '../platform/services/share';
import { NO_VIEWER } from '../platform/storage/downloadJob';
import { openFile } from '../platform/storage/downloads';
import { showSnackbar } from '../platform/views/snackbar';
import { getMimeTypeFromExtension } from './documentFiles';
import type { WantedFile } from './downloads/downloadsSlice';
import { VIEWER_TEXTS } from './downloads/downloadTexts';

type Kind = keyof typeof VIEWER_TEXTS;

const savedText = (path: string): string =>
  `File ${path.slice(path.lastIndexOf('/') + 1)} has been downloaded successfully`;

/** Nobody reaches an iPhone's folder of the app; the sheet takes a file to where its user wants it. */
const share = async (path: string): Promise<void> => {
  // A sheet that is closed or fails has shared nothing, which its user sees.
  await shareFile(path, getMimeTypeFromExtension(path)).catch(() => {});
};

/** For these iOS has no preview, and shows an empty one without a word. */
const WITHOUT_PREVIEW = /\.(zip|rar|7z|dwg|dxf)$/i;

/** iOS previews a file from its link. */
const previewOrShare = async (kind: Kind, path: string, url: string): Promise<void> => {
  const { dispatch } = appStore();
  if (kind !== 'archive' && !WITHOUT_PREVIEW.test(path)) {
    dispatch(MiscActions.setShowFilePreviewOverlay(true, url));
    return;
  }
  dispatch(SnackBarActions.show(savedText(path)));
  await share(path);
};

const openInViewer = async (kind: Kind, path: string): Promise<void> => {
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

const open = (kind: Kind, path: string, url: string): Promise<void> =>
  isIos() ? previewOrShare(kind, path, url) : openInViewer(kind, path);

/** Hands a downloaded file to what shows it. */
export const showFile = (
  { document, isShared }: WantedFile,
  path: string,
  url: string,
): Promise<void> => (isShared ? share(path) : open(document ? 'document' : 'archive', path, url));

/** The same for a file that belongs to no record. */
export const showSentFile = (path: string, url: string): Promise<void> => open('sent', path, url);

/**
 * For a file that comes while its user is on another screen, over which nothing opens unasked. On
 * Android the phone's own notification leads to it.
 */
export const offerFile = (path: string, show: () => Promise<void>): void => {
  if (!isIos()) return;
  const onPress = () => {
    // Under an open sheet it would wait unseen.
    closeOverlays();
    void show();
  };
  showSnackbar({ text: savedText(path), duration: 'long', onPress });
};

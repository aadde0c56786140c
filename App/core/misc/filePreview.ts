/*
 * Holds whether the file preview is open and the address it shows, both set by one action. A call
 * without an address sends filePreviewUrl as undefined, so readers must expect that as well as the
 * initial text.
 */
import { type ActionsOf, createActions, createReducer, storeFields } from '../store/slices';

interface FilePreviewState {
  readonly showFilePreviewOverlay: boolean;
  readonly filePreviewUrl?: string;
}

export const INITIAL_STATE: FilePreviewState = {
  showFilePreviewOverlay: false,
  filePreviewUrl: '',
};

export const { creators, types } = createActions('misc', {
  setShowFilePreviewOverlay: (showFilePreviewOverlay: boolean, filePreviewUrl?: string) => ({
    showFilePreviewOverlay,
    filePreviewUrl,
  }),
});

export const reducer = createReducer<FilePreviewState, ActionsOf<typeof creators>>(
  INITIAL_STATE,
  { SET_SHOW_FILE_PREVIEW_OVERLAY: storeFields('showFilePreviewOverlay', 'filePreviewUrl') },
  { onSignOut: 'reset' },
);

/** Bound to the queue of downloads. The phone's own notifications show them, so it draws nothing. */
export const DownloadModal = () => null;

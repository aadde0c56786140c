import ReactNativeBlobUtil from 'react-native-blob-util';
import { type DownloadJob, type DownloadRequest, NO_VIEWER, refusedDownload } from './downloadJob';
import { phoneDownload } from './phoneDownload';

const { fs } = ReactNativeBlobUtil;

/** The app's own folder. */
export const documentsFolder = (): string => `${fs.dirs.DocumentDir}/Files`;

const removeFile = async (path: string): Promise<void> => {
  if (await fs.exists(path)) await fs.unlink(path);
};

const prepareFolderOf = async (path: string): Promise<void> => {
  const folder = path.slice(0, path.lastIndexOf('/'));
  if (!(await fs.exists(folder))) await fs.mkdir(folder);
};

let count = 0;

export const startDownload = ({ path, ...request }: DownloadRequest): DownloadJob => {
  count += 1;
  // A file of its own: the late end of one download can't touch what another one wrote.
  const partial = `${path}.${Date.now()}-${count}.part`;
  let isCancelled = false;
  let cancelTask = (): void => {};

  const run = async (): Promise<void> => {
    try {
      await prepareFolderOf(path);
      if (isCancelled) return;
      const { status, cancel } = phoneDownload(request, {
        path: partial,
        overwrite: true,
        indicator: true,
        IOSBackgroundTask: true,
      });
      cancelTask = cancel;
      // The page that refuses a link is written like any other file.
      const answer = await status;
      if (answer >= 400) throw refusedDownload(answer);
      if (isCancelled) return;
      await removeFile(path);
      await fs.mv(partial, path);
    } finally {
      await removeFile(partial);
    }
  };

  return {
    done: run(),
    cancel: () => {
      isCancelled = true;
      cancelTask();
    },
  };
};

/** iOS shows files in the app's own preview. */
export const openFile = async (_path: string, _type: string): Promise<void> => {
  throw new Error(NO_VIEWER);
};

import ReactNativeBlobUtil from 'react-native-blob-util';
import {
  type DownloadJob,
  type DownloadRequest,
  expectFile,
  NO_VIEWER,
  refusedDownload,
} from './downloadJob';
import { phoneDownload, startOfFile } from './phoneDownload';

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
  const stop = new AbortController();

  const run = async (): Promise<string> => {
    try {
      await prepareFolderOf(path);
      const config = { path: partial, overwrite: true, indicator: true, IOSBackgroundTask: true };
      const status = await phoneDownload(request, config, stop.signal);
      // The page that refuses a link is written like any other file.
      if (status >= 400) throw refusedDownload(status);
      expectFile(path, await startOfFile(partial));
      if (stop.signal.aborted) return path;
      await removeFile(path);
      await fs.mv(partial, path);
      return path;
    } finally {
      await removeFile(partial);
    }
  };

  return { done: run(), cancel: () => stop.abort() };
};

/** iOS shows files in the app's own preview. */
export const openFile = async (_path: string, _type: string): Promise<void> => {
  throw new Error(NO_VIEWER);
};

import ReactNativeBlobUtil, { type ReactNativeBlobUtilConfig } from 'react-native-blob-util';
import { isConnected } from '../device/network';
import { DownloadError, type DownloadRequest, PROGRESS_EVERY_MS, START_BYTES } from './downloadJob';

/** The library tells what went wrong in words of its own, the signed address among them. */
const errorOf = async (missing: number): Promise<DownloadError> => {
  if (!(await isConnected())) return new DownloadError('CONNECTION_LOST');
  const { free, external_free } = await ReactNativeBlobUtil.fs.df();
  return new DownloadError(Number(free ?? external_free) < missing ? 'NO_ROOM' : 'UNKNOWN');
};

let count = 0;

/** How a file begins, one character for each byte; nothing if that can't be read. */
export const startOfFile = async (path: string): Promise<string> => {
  const { fs } = ReactNativeBlobUtil;
  count += 1;
  const start = `${fs.dirs.CacheDir}/start-${count}`;
  try {
    await fs.slice(path, start, 0, START_BYTES);
    // Some are negative.
    const bytes: readonly number[] = await fs.readFile(start, 'ascii');
    return String.fromCharCode(...bytes.map((byte) => byte & 255));
  } catch {
    return '';
  } finally {
    await fs.unlink(start).catch(() => {});
  }
};

/** A download as the library runs it, up to the status of the server's reply. */
export const phoneDownload = async (
  { url, onProgress }: Pick<DownloadRequest, 'url' | 'onProgress'>,
  config: ReactNativeBlobUtilConfig,
  stopped: AbortSignal,
): Promise<number> => {
  if (stopped.aborted) throw new DownloadError('UNKNOWN');
  let missing = 1;
  const task = ReactNativeBlobUtil.config(config).fetch('GET', url);
  task.progress({ interval: PROGRESS_EVERY_MS }, (received, total) => {
    missing = Math.max(total - received, 1);
    onProgress(received, total);
  });
  stopped.addEventListener('abort', () => void task.cancel());
  try {
    return (await task).info().status;
  } catch {
    throw await errorOf(missing);
  }
};

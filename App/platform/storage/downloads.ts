import ReactNativeBlobUtil from 'react-native-blob-util';
import { type DownloadJob, type DownloadRequest, expectFile, NO_VIEWER } from './downloadJob';
import { phoneDownload, startOfFile } from './phoneDownload';

const { android, fs } = ReactNativeBlobUtil;

/** A public folder, so that the files stay with the user. */
export const documentsFolder = (): string => `${fs.dirs.LegacyDownloadDir}/Corvanite`;

const nextTo = (path: string, count: number): string =>
  path.replace(/(\.[^./]*)?$/, ` (download ${count})$&`);

/** The first free place for a file, and what stands in those before it. */
const findPlace = async (path: string) => {
  const older: string[] = [];
  let place = path;
  while (await fs.exists(place)) {
    older.push(place);
    place = nextTo(path, older.length + 1);
  }
  return { place, older };
};

const removeAll = async (paths: readonly string[]): Promise<void> => {
  // What an earlier installation of the app left isn't the app's to remove.
  for (const path of paths) await fs.unlink(path).catch(() => {});
};

/**
 * The system's download manager does the work, with a notification of its own. It goes on without
 * the app, and removes what it wrote when it is told to stop. Where a file stands already it writes
 * to a place that it tells nobody, so each download gets a free one.
 */
export const startDownload = ({ path, ...request }: DownloadRequest): DownloadJob => {
  const stop = new AbortController();
  const run = async (): Promise<string> => {
    const { place, older } = await findPlace(path);
    const addAndroidDownloads = {
      useDownloadManager: true,
      notification: true,
      mediaScannable: true,
      path: place,
    };
    // A refused link is a failure to the manager, so the status tells nothing more.
    await phoneDownload(request, { addAndroidDownloads }, stop.signal);
    try {
      expectFile(place, await startOfFile(place));
    } catch (error) {
      await removeAll([place]);
      throw error;
    }
    await removeAll(older);
    return place;
  };
  return { done: run(), cancel: () => stop.abort() };
};

/** Opens the file in an app, which the user chooses where several can. */
export const openFile = async (path: string, type: string): Promise<void> => {
  try {
    // With a title for the choice the library starts it in a way that Android refuses.
    await android.actionViewIntent(path, type);
  } catch (error) {
    const hasNoViewer = error instanceof Error && 'code' in error && error.code === 'ENOAPP';
    throw hasNoViewer ? new Error(NO_VIEWER) : error;
  }
};

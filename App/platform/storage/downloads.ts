import ReactNativeBlobUtil from 'react-native-blob-util';
import {
  DOWNLOADED_FILES,
  type DownloadJob,
  type DownloadRequest,
  expectFile,
  NO_VIEWER,
} from './downloadJob';
import { getText, setText } from './keyValueStore';
import { phoneDownload, startOfFile } from './phoneDownload';

const { android, fs } = ReactNativeBlobUtil;

/** A public folder, so that the files stay with the user. */
export const documentsFolder = (): string => `${fs.dirs.LegacyDownloadDir}/Corvanite`;

const nextTo = (path: string, count: number): string =>
  path.replace(/(\.[^./]*)?$/, ` (download ${count})$&`);

/** Where files are on their way to, which may not stand there yet. */
const awaited = new Set<string>();

/** The first free place for a file, which no other one gets meanwhile. */
const findPlace = async (path: string): Promise<string> => {
  let place = path;
  for (let count = 2; (await fs.exists(place)) || awaited.has(place); count += 1) {
    place = nextTo(path, count);
  }
  awaited.add(place);
  return place;
};

interface Copy {
  readonly document: string;
  readonly path: string;
  readonly writtenAt: number;
}

/** Without a readable entry, the phone knows of none. */
const knownCopies = (): readonly Copy[] => {
  try {
    const copies: unknown = JSON.parse(getText(DOWNLOADED_FILES) || '[]');
    return Array.isArray(copies) ? copies : [];
  } catch {
    return [];
  }
};

const writtenAt = async (path: string): Promise<number> => {
  try {
    return (await fs.stat(path)).lastModified;
  } catch {
    return 0;
  }
};

/**
 * Removes what the phone knows as older copies of a document. A file that its user has changed since,
 * or put in the place of one, is none.
 */
const replaceCopies = async (document: string, path: string, stopped: AbortSignal) => {
  const copy = { document, path, writtenAt: await writtenAt(path) };
  const others = () => knownCopies().filter((known) => known.path !== path);
  for (const older of others()) {
    const isCopy = older.document === document && older.writtenAt === (await writtenAt(older.path));
    if (isCopy) await fs.unlink(older.path).catch(() => {});
  }
  // Its user may have signed out meanwhile.
  if (stopped.aborted) return;
  const left = others().filter((known) => known.document !== document);
  setText(DOWNLOADED_FILES, JSON.stringify([...left, copy]));
};

/**
 * The system's download manager does the work, with a notification of its own. It goes on without
 * the app, and removes what it wrote when it is told to stop. Where a file stands already it writes
 * to a place that it tells nobody, so each download gets a free one.
 */
export const startDownload = ({ path, document, ...request }: DownloadRequest): DownloadJob => {
  const stop = new AbortController();
  const bringTo = async (place: string): Promise<void> => {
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
      await fs.unlink(place).catch(() => {});
      throw error;
    }
    await replaceCopies(document, place, stop.signal);
  };
  const run = async (): Promise<string> => {
    const place = await findPlace(path);
    try {
      await bringTo(place);
      return place;
    } finally {
      awaited.delete(place);
    }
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

import {
  DownloadError,
  type DownloadJob,
  type DownloadRequest,
  expectFile,
  NO_VIEWER,
  PROGRESS_EVERY_MS,
  refusedDownload,
  START_BYTES,
} from './downloadJob';

/** A browser keeps files in a folder of its own; this one only tells them apart. */
export const documentsFolder = (): string => 'Corvanite';

/** What is still to be opened, by path. */
const files = new Map<string, Blob>();

const read = async (
  { url, onProgress }: DownloadRequest,
  signal: AbortSignal,
): Promise<BlobPart[]> => {
  const reply = await fetch(url, { signal, credentials: 'omit', referrerPolicy: 'no-referrer' });
  if (!reply.ok) throw refusedDownload(reply.status);
  const total = Number(reply.headers.get('Content-Length') ?? -1);
  const reader = reply.body?.getReader();
  const parts: BlobPart[] = [];
  let received = 0;
  let toldAt = 0;
  while (reader) {
    const { done, value } = await reader.read();
    if (done) break;
    parts.push(value);
    received += value.length;
    if (Date.now() - toldAt < PROGRESS_EVERY_MS) continue;
    toldAt = Date.now();
    onProgress(received, total);
  }
  return parts;
};

const save = (path: string, file: Blob): void => {
  const link = document.createElement('a');
  link.href = URL.createObjectURL(file);
  link.download = path.slice(path.lastIndexOf('/') + 1);
  link.click();
  // The browser reads the file only after this turn.
  setTimeout(() => URL.revokeObjectURL(link.href), 60_000);
};

export const startDownload = (request: DownloadRequest): DownloadJob => {
  const abort = new AbortController();
  const run = async (): Promise<string> => {
    try {
      const file = new Blob(await read(request, abort.signal));
      expectFile(request.path, await file.slice(0, START_BYTES).text());
      files.set(request.path, file);
      save(request.path, file);
      return request.path;
    } catch (error) {
      throw error instanceof DownloadError ? error : new DownloadError('CONNECTION_LOST');
    }
  };
  return { done: run(), cancel: () => abort.abort() };
};

/** What a browser shows by itself, and in which no script can run as the app. */
const SHOWN = /^(application\/pdf|image\/(png|jpeg|gif))$/;

export const openFile = async (path: string, type: string): Promise<void> => {
  const file = files.get(path);
  files.delete(path);
  if (!file || !SHOWN.test(type)) throw new Error(NO_VIEWER);
  const address = URL.createObjectURL(new Blob([file], { type }));
  // A browser opens pages only right after a tap; the file is saved in any case.
  if (!window.open(address, '_blank')) throw new Error(NO_VIEWER);
};

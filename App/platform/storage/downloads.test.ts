/*
 * Tests downloads against a phone that exists only in memory. The mocked library writes the
 * requested URL as the text of the file, so the URL given to `show` is also the content expected
 * back. `mockFiles` holds what is on the phone, while the record of earlier downloads lives in
 * `localStorage`; the tests change either one between downloads to see which files are replaced
 * and which are left.
 */
import { DOWNLOADED_FILES } from './downloadJob';
import { documentsFolder, openFile, startDownload } from './downloads';

/** What stands where on the phone, and since when. */
const mockFiles = new Map<string, { readonly text: string; readonly lastModified: number }>();
/**
 * A counter in place of the clock: two writes within one millisecond still get different times.
 */
let mockTime = 0;
let mockShown: string | undefined;
let mockIsFailing = false;
const mockWrite = (path: string, text: string) => {
  mockTime += 1;
  mockFiles.set(path, { text, lastModified: mockTime });
};

/** As the library's Java sources do it, on the system's download manager. */
jest.mock('react-native-blob-util', () => ({
  fs: {
    dirs: { LegacyDownloadDir: '/Download', CacheDir: '/cache' },
    df: async () => ({ free: 1000 }),
    exists: async (path: string) => mockFiles.has(path),
    stat: async (path: string) => mockFiles.get(path) ?? Promise.reject(new Error('No such file')),
    unlink: async (path: string) => mockFiles.delete(path),
    // `start` is the path to write to, not an offset. The whole text is copied, which is enough
    // for texts as short as these.
    slice: async (path: string, start: string) => mockWrite(start, mockFiles.get(path)?.text ?? ''),
    readFile: async (path: string) =>
      [...(mockFiles.get(path)?.text ?? '')].map((character) => character.charCodeAt(0)),
  },
  config: ({ addAndroidDownloads: { path } }: { addAndroidDownloads: { path: string } }) => ({
    fetch: (_method: string, url: string) => {
      // A failing download throws before it writes anything. With `NIT7.pdf` already at the
      // requested path, the new file becomes `NIT7-1.pdf`.
      const run = async () => {
        if (mockIsFailing) throw new Error('Status Code = 16');
        // The manager leaves a file alone, and the library doesn't ask it for the new one's name.
        mockWrite(mockFiles.has(path) ? path.replace('.', '-1.') : path, url);
        return { info: () => ({}) };
      };
      // The library's task is a promise that also has methods, so both are joined here.
      return Object.assign(run(), { progress: () => {}, cancel: () => {} });
    },
  }),
  android: {
    actionViewIntent: async (path: string, _type: string, chooserTitle?: string) => {
      // Makes a test fail if `openFile` passes a title for the chooser.
      if (chooserTitle) throw new Error('Calling startActivity() requires FLAG_ACTIVITY_NEW_TASK');
      if (!mockFiles.has(path)) throw new Error('No such file');
      mockShown = mockFiles.get(path)?.text;
    },
  },
}));
jest.mock('../device/network', () => ({ isConnected: async () => true }));
// Lets the tests break or remove the stored record through `localStorage`.
jest.mock('./keyValueStore', () => jest.requireActual('./keyValueStore.web'));

const path = `${documentsFolder()}/NIT7.pdf`;
/**
 * A `Map` keeps the order of insertion, so the expected lists depend on which file was added
 * first.
 */
const contents = () => [...mockFiles.values()].map(({ text }) => text);

const show = async (url: string, document = 'one') => {
  const job = startDownload({ url, path, document, onProgress: () => {} });
  await openFile(await job.done, 'application/pdf');
  return mockShown;
};

// The other mock variables keep their values, so a test that sets `mockIsFailing` has to reset it.
beforeEach(() => {
  localStorage.clear();
  mockFiles.clear();
});

test('whoever downloads a document again sees the new one, and keeps the old until it is there', async () => {
  for (const version of ['first', 'second', 'third']) {
    expect(await show(version)).toBe(version);
    expect(contents()).toEqual([version]);
  }
  mockIsFailing = true;
  await expect(show('fourth')).rejects.toMatchObject({ problem: 'UNKNOWN' });
  mockIsFailing = false;
  // The line break before the tag matters: `expectFile` skips white space before it looks for `<`.
  // The page must be gone afterwards, with the third version still there.
  await expect(show('\n<html>Sign in to this network</html>')).rejects.toMatchObject({
    problem: 'LINK_REFUSED',
  });
  expect(contents()).toEqual(['third']);
  expect(await show('fifth')).toBe('fifth');
});

test('documents of one name leave each other alone, also when they come at the same time', async () => {
  await Promise.all([show('one'), show('two', 'two')]);
  expect(contents()).toEqual(['one', 'two']);
  expect(await show('newer two', 'two')).toBe('newer two');
  expect(await show('newer one')).toBe('newer one');
  expect(contents()).toEqual(['newer two', 'newer one']);
});

// The first record is JSON cut short, the second is valid but no list. The second download must
// still replace the first, so a usable record has to be written over either.
test.each(['[{"docu', '{}'])('a download needs no list of the earlier ones: %s', async (stored) => {
  localStorage.setItem(DOWNLOADED_FILES, stored);
  expect(await show('first')).toBe('first');
  expect(await show('second')).toBe('second');
  expect(contents()).toEqual(['second']);
});

// Each case acts between two downloads of the same document, after which the file at `path` is no
// longer known to be the app's own copy: it was rewritten, its record is gone, or another document
// has taken its name. Deleting by path alone would lose it.
test.each<[string, () => unknown, string]>([
  ['that its user has filled in', () => mockWrite(path, 'with rates'), 'with rates'],
  ['of a user who has signed out', () => localStorage.removeItem(DOWNLOADED_FILES), 'old'],
  [
    'that made room for another document',
    async () => {
      mockFiles.delete(path);
      await show('another', 'two');
    },
    'another',
  ],
])('a download leaves a file %s', async (_, act, left) => {
  await show('old');
  await act();
  await show('new');
  expect(contents()).toEqual([left, 'new']);
});

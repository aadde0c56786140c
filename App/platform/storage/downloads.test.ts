import { documentsFolder, openFile, startDownload } from './downloads';

/** What stands where on the phone. */
const mockFiles = new Map<string, string>();
let mockShown: string | undefined;
let mockIsFailing = false;

/** As the library's Java sources do it, on the system's download manager. */
jest.mock('react-native-blob-util', () => ({
  fs: {
    dirs: { LegacyDownloadDir: '/Download', CacheDir: '/cache' },
    df: async () => ({ free: 1000 }),
    exists: async (path: string) => mockFiles.has(path),
    unlink: async (path: string) => mockFiles.delete(path),
    slice: async (path: string, start: string) =>
      void mockFiles.set(start, mockFiles.get(path) ?? ''),
    readFile: async (path: string) =>
      [...(mockFiles.get(path) ?? '')].map((character) => character.charCodeAt(0)),
  },
  config: ({ addAndroidDownloads: { path } }: { addAndroidDownloads: { path: string } }) => ({
    fetch: (_method: string, url: string) => {
      const run = async () => {
        if (mockIsFailing) throw new Error('Status Code = 16');
        // The manager leaves a file alone, and the library doesn't ask it for the new one's name.
        mockFiles.set(mockFiles.has(path) ? path.replace('.', '-1.') : path, url);
        return { info: () => ({}) };
      };
      return Object.assign(run(), { progress: () => {}, cancel: () => {} });
    },
  }),
  android: {
    actionViewIntent: async (path: string, _type: string, chooserTitle?: string) => {
      if (chooserTitle) throw new Error('Calling startActivity() requires FLAG_ACTIVITY_NEW_TASK');
      if (!mockFiles.has(path)) throw new Error('No such file');
      mockShown = mockFiles.get(path);
    },
  },
}));
jest.mock('../device/network', () => ({ isConnected: async () => true }));

test('whoever downloads a document again sees the new one, and keeps the old until it is there', async () => {
  const path = `${documentsFolder()}/t1/Notice.pdf`;
  const show = async (url: string) => {
    await openFile(
      await startDownload({ url, path, onProgress: () => {} }).done,
      'application/pdf',
    );
    return mockShown;
  };
  const contents = () => [...mockFiles.values()];

  expect(await show('first')).toBe('first');
  expect(await show('second')).toBe('second');
  expect(contents()).not.toContain('first');
  mockIsFailing = true;
  await expect(show('third')).rejects.toMatchObject({ problem: 'UNKNOWN' });
  expect(contents()).toContain('second');
  mockIsFailing = false;
  await expect(show('\n<html>Sign in to this network</html>')).rejects.toMatchObject({
    problem: 'LINK_REFUSED',
  });
  expect(contents()).toEqual(['second']);
  expect(await show('fourth')).toBe('fourth');
});

import { processSlots } from '../core/store/processSlots';
import { startUrlListener } from './linkSources';
import { navigateToUrlIfExist } from './navigateToUrl';

jest.mock('../platform/device/buildSettings', () => ({
  buildSetting: (name: string) =>
    name === 'DYNAMIC_LINK_HOSTS' ? 'go.fe.test' : 'https://fe.test',
}));
jest.mock('./navigateToUrl', () => ({ navigateToUrlIfExist: jest.fn() }));

let arrive: (url: string) => void;
jest.mock('../platform/services/appLinks', () => ({
  onAppLink: (open: (url: string) => void) => {
    arrive = open;
    return () => {};
  },
}));
let tapFound: (identifier: string) => void;
jest.mock('../platform/services/phoneSearch', () => ({
  onFoundItem: (open: (identifier: string) => void) => {
    tapFound = open;
    return () => {};
  },
}));

const opened = () => jest.mocked(navigateToUrlIfExist).mock.calls.map(([{ url }]) => url);

beforeEach(() => {
  jest.mocked(navigateToUrlIfExist).mockClear();
  startUrlListener();
});

test('of the links that come before the app has started, the last one opens', () => {
  processSlots.isStartupFinished = false;
  arrive('corvanite://profile');
  tapFound('r1@TENDERS_RESULTS');
  expect(opened()).toEqual([]);
  processSlots.onStartupCallback?.();
  expect(opened()).toEqual(['https://fe.test/tender-results/detail/r1']);
});

test('a short link opens what it stands for, or else as a page', async () => {
  processSlots.isStartupFinished = true;
  const meant = 'https://fe.test/tender/detail/t1';
  jest
    .spyOn(globalThis, 'fetch')
    .mockResolvedValueOnce(Object.defineProperty(new Response(), 'url', { value: meant }))
    .mockRejectedValueOnce(new TypeError('Network request failed'));
  for (const short of ['https://go.fe.test/a', 'https://go.fe.test/b']) {
    arrive(short);
    await new Promise(process.nextTick);
  }
  expect(opened()).toEqual([meant, 'https://go.fe.test/b']);
});

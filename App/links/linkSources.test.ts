/*
 * Drives the link sources through mocked platform services and checks which addresses reach
 * navigateToUrlIfExist. The mocks keep the callbacks that startUrlListener registers, so a test
 * can play an arriving link or a tapped search result. The launch link is set by each start.
 */
import { keyValueStorage } from '../core/keyValueStorage';
import { processSlots } from '../core/store/processSlots';
import * as deviceInfo from '../platform/device/deviceInfo';
import { followLaunchLink, startUrlListener } from './linkSources';
import { navigateToUrlIfExist } from './navigateToUrl';

jest.mock('../platform/device/buildSettings', () => ({
  buildSetting: (name: string) =>
    name === 'DYNAMIC_LINK_HOSTS' ? 'go.fe.test' : 'https://fe.test',
}));
jest.mock('./navigateToUrl', () => ({ navigateToUrlIfExist: jest.fn() }));

let arrive: (url: string) => void;
/**
 * Jest lets a hoisted mock factory read an outer variable only if its name begins with "mock".
 */
let mockLaunchLink: string | undefined;
jest.mock('../platform/services/appLinks', () => ({
  launchLink: async () => mockLaunchLink,
  hideLaunchLink: () => {},
  onAppLink: (open: (url: string) => void) => {
    arrive = open;
  },
}));
let tapFound: (identifier: string) => void;
jest.mock('../platform/services/phoneSearch', () => ({
  onFoundItem: (open: (identifier: string) => void) => {
    tapFound = open;
  },
}));

const opened = () => jest.mocked(navigateToUrlIfExist).mock.calls.map(([{ url }]) => url);

beforeEach(() => {
  jest.mocked(navigateToUrlIfExist).mockClear();
  startUrlListener();
});

test('of the links that come before the app has started, the last one opens', () => {
  // Until startup ends there is one slot for a waiting link, so the tapped item replaces the
  // profile link.
  processSlots.isStartupFinished = false;
  arrive('corvanite://profile');
  tapFound('r1@TENDERS_RESULTS');
  expect(opened()).toEqual([]);
  processSlots.onStartupCallback?.();
  expect(opened()).toEqual(['https://fe.test/tender-results/detail/r1']);
});

test('a short link opens what it stands for, or else as a page', async () => {
  // The tests below rely on this staying set, so their links open at once.
  processSlots.isStartupFinished = true;
  const meant = 'https://fe.test/tender/detail/t1';
  // A Response made by hand has an empty, read-only url, so the property is defined over it. The
  // second fetch fails, and the short link itself opens.
  jest
    .spyOn(globalThis, 'fetch')
    .mockResolvedValueOnce(Object.defineProperty(new Response(), 'url', { value: meant }))
    .mockRejectedValueOnce(new TypeError('Network request failed'));
  for (const short of ['https://go.fe.test/a', 'https://go.fe.test/b']) {
    arrive(short);
    // The tick comes after the queued promise steps, so the fetch has settled by then.
    await new Promise(process.nextTick);
  }
  expect(opened()).toEqual([meant, 'https://go.fe.test/b']);
});

/** Starts the app in the same process again, and leaves it. */
const start = async (link?: string) => {
  mockLaunchLink = link;
  followLaunchLink();
  // Once early, and once as the first screen comes.
  const end = followLaunchLink();
  // Lets the storage and launch link promises finish before the app is left, which allows the next
  // start to ask again.
  await new Promise((resolve) => setTimeout(resolve, 0));
  end();
};

test('each start of the app opens its own link, once', async () => {
  await start('corvanite://profile');
  await start();
  await start('corvanite://account');
  expect(opened()).toEqual(['corvanite://profile', 'corvanite://account']);
});

test('a link that iOS has stored opens once, and never after another one that started the app', async () => {
  jest.spyOn(deviceInfo, 'isIos').mockReturnValue(true);
  await keyValueStorage.setValue('deepLinkUrl', 'corvanite://profile');
  await start();
  await keyValueStorage.setValue('deepLinkUrl', 'corvanite://profile');
  // The stored link is taken out even though the launch link wins, so the start after this one
  // finds nothing.
  await start('corvanite://account');
  await start();
  expect(opened()).toEqual(['corvanite://profile', 'corvanite://account']);
});

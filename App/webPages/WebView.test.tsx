/*
 * Tests how WebView answers the platform's page, with that page replaced by a stub that only keeps
 * its props. A test opens the component, calls onRequest or onNavigate as the platform would, and
 * reads the address and headers that the next render hands down. The back key, the store and the
 * build settings are replaced as well, so session and history are under the test's control.
 */
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { loginActions } from '../accounts/loginActions';
import type { PageProps } from '../platform/pages/webView';
import * as cookies from '../platform/storage/cookies';
import { WebView } from './WebView';

jest.mock('../platform/device/buildSettings', () => ({
  buildSetting: (name: string) =>
    name === 'FE_URL' ? 'https://www.moxlet.example' : 'https://api.moxlet.example',
}));

/**
 * The props of the latest render. Read them again after each act, since the handlers close over
 * the address of their render.
 */
let page: PageProps;
jest.mock('../platform/pages/webView', () => ({
  Page: (props: PageProps) => {
    page = props;
    return null;
  },
}));

/**
 * Set only while WebView listens: the function that the stub returns, run as the effect's cleanup,
 * empties it again.
 */
let backKey: (() => boolean) | undefined;
jest.mock('../platform/input/backKey', () => ({
  onBackKey: (goBack: () => boolean) => {
    backKey = goBack;
    return () => {
      backKey = undefined;
    };
  },
}));

const mockDispatch = jest.fn();
jest.mock('../core/store/processSlots', () => {
  const { INITIAL_STATE } = jest.requireActual('../accounts/loginState');
  return {
    processSlots: { apiHeaders: { 'X-QDX-TOKEN': 'secret' } },
    // The state stays at INITIAL_STATE whatever is dispatched, so a test looks at the calls alone.
    appStore: () => ({ getState: () => ({ login: INITIAL_STATE }), dispatch: mockDispatch }),
  };
});
beforeEach(() => mockDispatch.mockClear());

/**
 * WebView draws its page only after the cookies are cleared. Until the spinner has gone, `page`
 * may still hold the props of an earlier test.
 */
const open = async (props: Partial<Parameters<typeof WebView>[0]> = {}) => {
  render(<WebView url="/faq" {...props} />);
  await waitFor(() => expect(screen.queryByLabelText('Loading')).toBeNull());
};

test('every page is asked for with headers of its own', async () => {
  const onLoadUrl = jest.fn();
  await open({ onLoadUrl });
  expect([page.address, page.headers]).toEqual([
    'https://www.moxlet.example/faq',
    { 'X-QDX-TOKEN': 'secret' },
  ]);
  act(() => expect(page.onRequest('https://www.moxlet.example/terms')).toBe(false));
  expect(page.address).toBe('https://www.moxlet.example/terms');
  act(() => expect(page.onRequest('https://tenders.example/')).toBe(false));
  // The foreign address is asked for anew because an own page was shown, but it gets no session
  // headers and isn't told to onLoadUrl.
  expect([page.address, page.headers]).toEqual(['https://tenders.example/', {}]);
  expect(onLoadUrl.mock.calls).toEqual([['https://www.moxlet.example/terms']]);
});

test('a page that the back key has left is asked for with its headers again', async () => {
  await open();
  const terms = 'https://www.moxlet.example/terms';
  act(() => expect(page.onRequest(terms)).toBe(false));
  // The same address now counts as the shown one, so the request that follows from the new address
  // is let through.
  expect(page.onRequest(terms)).toBe(true);
  // Going back changes what is shown but not the address prop, which is still that of the terms.
  await act(async () =>
    page.onNavigate({ url: 'https://www.moxlet.example/faq', canGoBack: false }),
  );
  act(() => expect(page.onRequest(terms)).toBe(false));
  // The phone loads what differs from the last address, and asks about it first.
  expect([page.address, page.headers]).toEqual([`${terms}#`, { 'X-QDX-TOKEN': 'secret' }]);
  // The fragment is left out of the comparison, so the address with "#" is the shown page and
  // loads.
  expect(page.onRequest(page.address)).toBe(true);
});

test('pages that the app can show itself are handed over, all but the first', async () => {
  const onFrontEndLink = jest.fn((url: string) => url.includes('/tender/'));
  await open({ onFrontEndLink });
  // The page already shown loads before onFrontEndLink is asked.
  expect(page.onRequest('https://www.moxlet.example/faq')).toBe(true);
  expect(page.onRequest('https://www.moxlet.example/tender/1')).toBe(false);
  expect(page.address).toBe('https://www.moxlet.example/faq');
  act(() => expect(page.onRequest('https://www.moxlet.example/terms')).toBe(false));
  expect(page.address).toBe('https://www.moxlet.example/terms');
});

test('the back key is taken only while the page has a history', async () => {
  await open();
  expect(backKey).toBeUndefined();
  await act(async () => page.onNavigate({ url: page.address, canGoBack: true }));
  expect(backKey?.()).toBe(true);
  await act(async () => page.onNavigate({ url: page.address, canGoBack: false }));
  expect(backKey).toBeUndefined();
});

test.each([
  ['', false],
  ['secret', true],
])('the cookie "%s" signs in: %s', async (token, signsIn) => {
  jest.spyOn(cookies, 'readCookie').mockResolvedValue(token);
  await open();
  // Each navigation makes WebView look for the session cookie, so one call is enough to set off
  // the sign-in.
  await act(async () => page.onNavigate({ url: page.address, canGoBack: false }));
  expect(mockDispatch.mock.calls).toEqual(
    signsIn
      ? [
          [
            loginActions.loginFromWebView({
              token,
              accountExists: false,
              askToLogOutFromOtherDevice: false,
              profileIncomplete: false,
            }),
          ],
        ]
      : [],
  );
});

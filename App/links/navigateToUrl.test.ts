/*
 * Follows links through the launched app and checks what comes of them: the requests for lists,
 * the open screens, or the browser. Some links go through navigateIt, as those from outside do,
 * and others straight to navigateToUrlIfExist, as the app's own do. The difference shows in
 * whether a list already on screen is asked for again.
 */
import LoginActions from '../accounts/loginSlice';
import { openList } from '../lists/openList';
import { startNavigator } from '../navigation/navigatorForTest';
import { rootNavigation } from '../navigation/rootNavigation';
import * as linkOpener from '../platform/services/linkOpener';
import { launch, success } from '../root/launchForTest';
import { navigateIt } from './linkSources';
import { navigateToUrlIfExist } from './navigateToUrl';

jest.mock('../platform/device/buildSettings', () => ({
  buildSetting: (name: string) => (name === 'FE_URL' ? 'https://www.moxlet.example' : ''),
}));
jest.useFakeTimers();

const LISTS = '/api/tender/v2';

test('a link from outside brings new rows, also of the list on screen; one of the app itself leaves them', async () => {
  const page = success({ tenderData: { content: [{ tenderId: 't' }], number: 0 }, filter: {} });
  const { asked, pass } = await launch({ [LISTS]: page });
  // Counts only the list requests made within a second of fake time after the step, so earlier
  // ones don't matter.
  const askedBy = async (open: () => void) => {
    const before = asked.length;
    open();
    await pass(1000);
    return asked.slice(before).filter(({ path }) => path === LISTS).length;
  };
  // A list with its kind, one with the kind left empty, and the bare scheme of the app. The
  // outside link goes first, so the same list is on screen when the app's own link follows.
  for (const url of ['all-tenders/active', 'all-tenders/', 'corvanite://']) {
    expect([url, await askedBy(() => navigateIt(url))]).toEqual([url, 1]);
    expect([url, await askedBy(() => navigateToUrlIfExist({ url }))]).toEqual([url, 0]);
  }
});

test('a link that names nothing but a list keeps the user’s filters, one that names a filter has its own', async () => {
  const { asked, pass } = await launch({});
  openList({ tenderMode: 'ALL_TENDERS', filters: { CATEGORY: 'Roads' } });
  await pass(1000);
  // Each link starts from the state that the one before it left, so the order matters. The
  // category survives a new sort and a change to results, while "goa-tenders" names a state and
  // replaces it. The sort doesn't carry over: the third link is back at relevance.
  for (const [url, sort, filter] of [
    ['all-tenders/active', 'RELEVANCE:DESC', { CATEGORY: ['Roads'] }],
    ['all-tenders/active?sort=VALUE:DESC', 'VALUE:DESC', { CATEGORY: ['Roads'] }],
    ['tender-results/all-tenders/active', 'RELEVANCE:DESC', { CATEGORY: ['Roads'] }],
    ['goa-tenders/active', 'RELEVANCE:DESC', { LOCATION_STRING: ['Goa'] }],
  ] as const) {
    navigateIt(url);
    await pass(1000);
    expect([url, asked.at(-1)?.body]).toEqual([url, expect.objectContaining({ sort, filter })]);
  }
});

// In both cases the sign-in screen must be gone, leaving the record directly above the home
// screen.
test.each([
  ['waits for its account', true],
  ['has yet to begin', false],
])('a sign-in that %s gives way to the record of a link', async (_, isSignedIn) => {
  const { dispatch } = await launch({});
  const openScreens = startNavigator();
  if (isSignedIn) await dispatch(LoginActions.loginSuccess({ token: 's1' }));
  rootNavigation.navigate('LoginFlow');
  navigateIt('https://www.moxlet.example/tender/detail/100000001');
  expect(openScreens()).toEqual(['Home', 'Detail']);
  // The next test spies on rootNavigation itself, so earlier spies are undone first.
  jest.restoreAllMocks();
});

test('the phone’s browser shows the pages that the app may not load in a release', async () => {
  await launch({});
  const inBrowser = jest.spyOn(linkOpener, 'openLink').mockResolvedValue();
  const inApp = jest.spyOn(rootNavigation, 'open').mockReturnValue();
  const closed = jest.spyOn(rootNavigation, 'close');
  navigateToUrlIfExist({ url: 'http://tenders.example/1' });
  // No screen of the app has opened.
  expect(closed).not.toHaveBeenCalled();
  expect([inBrowser.mock.calls, inApp.mock.calls]).toEqual([[['http://tenders.example/1']], []]);
  // Only the scheme differs from the address before. The spies keep counting, so the single
  // browser call is still the earlier one.
  navigateToUrlIfExist({ url: 'https://tenders.example/1' });
  const route = { name: 'StaticPage', params: { url: 'https://tenders.example/1' } };
  expect([inBrowser.mock.calls.length, inApp.mock.calls]).toEqual([1, [[route]]]);
});

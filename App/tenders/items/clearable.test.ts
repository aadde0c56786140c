/*
 * Runs the launched app on scripted answers to check when followed tenders may be cleared, as
 * clearing takes those followed abroad with it. The first table follows the flag that is set once
 * the followed list has loaded, the second the question that is asked again on the press. The home
 * list has one row throughout; what varies is what is known of the tenders abroad.
 */
import LoginActions from '../../accounts/loginSlice';
import { type Answers, launch, refusal, success } from '../../root/launchForTest';
import TendersActions from '../slice/tendersSlice';

jest.useFakeTimers();

const mockShow = jest.fn();
// Jest lifts this call above the imports and lets its factory use outer variables whose names
// begin with mock. The arrow function reads mockShow only when a message is shown, after it has
// been set.
jest.mock('../../platform/views/snackbar', () => ({
  showSnackbar: ({ text }: { text: string }) => mockShow(text),
}));

const here = { tenderId: 'here' };
const abroad = { tenderId: 'abroad' };
const pageOf = (content: readonly object[]) =>
  success({ tenderData: { content, number: 0, totalElements: content.length } });

test.each([
  ['nothing', pageOf([]), [], true],
  ['something', pageOf([abroad]), [], false],
  ['who knows what', refusal(500, 'No'), [], false],
  ['something that the server lists only in a moment', pageOf([]), [abroad], false],
])(
  'where %s is followed abroad, only nothing leaves the followed tenders to be cleared',
  async (_, ...known) => {
    const [followedAbroad, active, isClearable] = known;
    const app = await launch({
      '/api/tender/v2': (body) => {
        const asked = JSON.stringify(body);
        // Home and abroad share one address, so the body has to tell them apart.
        if (!asked.includes('GLOBAL_TENDER')) return pageOf([here]);
        return asked.includes('ACTIVE') ? pageOf(active) : followedAbroad;
      },
      '/api/v1/user-preference/saved-tenders/v2/abroad': success(),
    });
    app.api.setToken('s1');
    await app.dispatch(LoginActions.loginSuccess({ token: 's1' }));
    await app.dispatch(TendersActions.tendersRequest('active', {}, false, 'GLOBAL_TENDERS'));
    // Only the last row has a tender to follow here. The server still counts 0 followed abroad,
    // but the app's own mark on the loaded record must keep the flag false.
    for (const tender of active)
      await app.dispatch(
        TendersActions.tendersToggleSaved(tender, true, 'listing', 0, 'GLOBAL_TENDERS'),
      );
    await app.dispatch(TendersActions.tendersRequest('saved', {}));
    expect(app.state().tenders.isClearable).toEqual({ ALL_TENDERS: isClearable });
    // Following something abroad has to withdraw the flag at once, without the followed list being
    // loaded again.
    await app.dispatch(
      TendersActions.tendersToggleSaved(abroad, true, 'detail', 0, 'GLOBAL_TENDERS'),
    );
    expect(app.state().tenders.isClearable).toEqual({ ALL_TENDERS: false });
  },
);

test.each([
  ['nothing', pageOf([]), [], 1],
  ['something', pageOf([abroad]), [/^Not cleared, as the Global Tenders/], 0],
  ['who knows what', refusal(500, 'No'), [/^Not able to clear/], 0],
])('where %s is followed abroad by the time of the press', async (_, ...known) => {
  const [followedByThen, messages, cleared] = known;
  const CLEAR = '/api/v1/user-preference/saved-tenders';
  // The answer is read anew at each request. It starts empty so that the flag becomes true, and is
  // swapped before the press.
  let followedAbroad = pageOf([]);
  const answers: Answers = {
    '/api/tender/v2': (body) =>
      JSON.stringify(body).includes('GLOBAL_TENDER') ? followedAbroad : pageOf([here]),
    [CLEAR]: success(),
  };
  const app = await launch(answers);
  app.api.setToken('s1');
  await app.dispatch(LoginActions.loginSuccess({ token: 's1' }));
  await app.dispatch(TendersActions.tendersRequest('saved', {}));
  expect(app.state().tenders.isClearable).toEqual({ ALL_TENDERS: true });
  followedAbroad = followedByThen;
  mockShow.mockClear();
  await app.dispatch(TendersActions.clearAllTenders('saved'));
  await app.pass(2000);
  // A refusal must stop the request itself, not just show a message.
  expect(app.asked.filter(({ path }) => path === CLEAR)).toHaveLength(cleared);
  expect(mockShow.mock.calls).toEqual(messages.map((text) => [expect.stringMatching(text)]));
  // The list must not be left loading, whether it was cleared or not.
  expect(app.state().tenders.fetching.ALL_TENDERS?.saved).toBe(false);
});

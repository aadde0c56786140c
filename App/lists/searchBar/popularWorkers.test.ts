/*
 * Runs the popular entries' requests through a launched app with a faked server reply.
 */
import Misc from '../../core/MiscSlice';
import { launch, refusal, success } from '../../root/launchForTest';

jest.useFakeTimers();

test('popular entries are kept by filter, also when a later request fails', async () => {
  const roads = [{ name: 'road', count: 3 }];
  let answer = success({ content: roads });
  // The handler reads answer at each request, so reassigning it below makes the second one fail.
  const app = await launch({ '/api/tenderCountByPurchaser': () => answer });
  await app.dispatch(Misc.fetchPopular('KEYWORDS', 'KEYWORD'));
  answer = refusal(500, 'Down');
  await app.dispatch(Misc.fetchPopular('CATEGORIES', 'CATEGORY'));
  expect(app.state().misc).toMatchObject({
    popularFilterEntries: { KEYWORD: roads },
    isFetchingPopularEntries: false,
  });
});

/*
 * Runs the authority lists through the store of a launched app whose replies are held back, so
 * that each test picks the order in which they arrive. `search` and `fetchAuthoritiesNext` make
 * the requests, `answer` settles one by its place in the order of asking, and `names` reads the
 * rows that result.
 */
import type { ApiResponse } from '../core/api/reply';
import { launch, refusal, success } from '../root/launchForTest';
import { DEFAULT_SEARCH } from './authorityLists';
import PreferencesActions from './preferencesSlice';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const { fetchAuthorities, fetchAuthoritiesNext } = PreferencesActions;

const page = (name: string, last = false): ApiResponse =>
  success({ content: [{ name, count: 1 }], last, totalElements: 9 });

/** Answers in the order in which the test lets it. */
const start = async () => {
  const open: ((reply: ApiResponse) => void)[] = [];
  const app = await launch({
    '/api/tenderCountByPurchaser': () => new Promise((resolve) => open.push(resolve)),
  });
  // Drops whatever the launch itself has asked, so that place 0 is the test's first request.
  open.length = 0;
  const search = (query: string, criteria = 'PURCHASER') =>
    app.dispatch(
      fetchAuthorities(
        'ALL_TENDERS',
        { ...DEFAULT_SEARCH, query, tenderMode: 'ALL_TENDERS' },
        criteria,
      ),
    );
  const answer = async (place: number, reply: ApiResponse) => {
    open[place]?.(reply);
    await app.pass(0);
  };
  const names = () => app.state().preferences.authorities.ALL_TENDERS?.map(({ name }) => name);
  return { ...app, search, answer, names };
};

test('a further page of an earlier search does not join the rows of the newest', async () => {
  const { search, answer, names, dispatch, state } = await start();
  await search('');
  await answer(0, page('Old 1'));
  await dispatch(fetchAuthoritiesNext('ALL_TENDERS'));
  await search('new');
  // Place 2 is the newest search, answered before the further page at place 1, whose rows must
  // then be dropped.
  await answer(2, page('New 1'));
  await answer(1, page('Old 2'));
  expect(names()).toEqual(['New 1']);
  expect(state().preferences.isFetchingAuthoritiesNext.ALL_TENDERS).toBe(false);
});

test('a further page that failed is asked for again, and then follows the first', async () => {
  const { search, answer, names, dispatch, state } = await start();
  await search('');
  await answer(0, page('1'));
  await dispatch(fetchAuthoritiesNext('ALL_TENDERS'));
  await answer(1, refusal(503, 'Down'));
  // The page number is still 0 after the failure, so the next try asks for page 1 again instead of
  // going on to 2.
  expect(state().preferences).toMatchObject({
    authoritiesNextError: { ALL_TENDERS: 'Down' },
    authoritiesSearch: { ALL_TENDERS: { pageNumber: 0 } },
    isFetchingAuthoritiesNext: { ALL_TENDERS: false },
  });
  await dispatch(fetchAuthoritiesNext('ALL_TENDERS'));
  // This page repeats the first row, which must not show twice.
  await answer(2, success({ content: [{ name: '1' }, { name: '2' }], last: true }));
  expect(names()).toEqual(['1', '2']);
});

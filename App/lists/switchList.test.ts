/*
 * Checks when moving between lists sends a request and which mode and rows remain afterwards. The
 * app is launched without screens against canned answers, steps call the list functions directly,
 * and fake time is passed so that replies arrive. Most expectations compare the number of list
 * requests, which includes the one sent at the start.
 */
import LoginActions from '../accounts/loginSlice';
import type { ApiResponse } from '../core/api/reply';
import type { ListKind } from '../core/Constants';
import { launch, refusal, success } from '../root/launchForTest';
import { addDays } from '../tenders/filters/dayTimes';
import { getSafeTenders } from '../tenders/slice/tendersSelectors';
import TendersActions from '../tenders/slice/tendersSlice';
import { renewOnReturn } from './listFetching';
import { openList } from './openList';
import { onItemPress, showKind, showModeOfCountry } from './switchList';

jest.useFakeTimers();

const TENDERS = '/api/tender/v2';
const RESULTS = '/api/bidaward/v2';

const page = (id: string): ApiResponse =>
  success({
    tenderData: { content: [{ tenderId: id }], number: 0, last: false, totalElements: 9 },
    filter: {},
    sort: 'RELEVANCE:DESC',
  });

/** The app without its screens. It asks for the first list as it starts. */
const open = async (
  tenders = (_body?: object): ApiResponse | Promise<ApiResponse> => page('t'),
) => {
  const app = await launch({ [TENDERS]: tenders, [RESULTS]: () => page('r') });
  return {
    ...app,
    // Counts requests for tenders and results together, leaving out whatever else the app asks
    // for.
    lists: () => app.asked.filter(({ path }) => path === TENDERS || path === RESULTS).length,
    // Without a mode in the second argument the rows are those of the mode on screen, so the same
    // call gives 't' or 'r' depending on the last press.
    rows: (tenderType: ListKind = 'active') =>
      getSafeTenders(app.state().tenders, { tenderType }).map(({ tenderId }) => tenderId),
  };
};

test('opening the home screen and pressing its tabs at once ends in one request for each list', async () => {
  const { lists, rows, pass } = await open();
  for (const step of [
    // The home screen has been drawn.
    renewOnReturn,
    () => onItemPress('TENDERS_RESULTS'),
    () => onItemPress('ALL_TENDERS'),
    () => showKind('archived'),
    () => showKind('active'),
  ]) {
    step();
    await pass(0);
  }
  await pass(1000);
  // The active tenders, the results and the archive make three; the returns to the active tenders
  // add none.
  expect(lists()).toBe(3);
  expect(rows()).toEqual(['t']);
  onItemPress('TENDERS_RESULTS');
  await pass(1000);
  expect(lists()).toBe(3);
  expect(rows()).toEqual(['r']);
});

test('the mode and the kind on screen are fetched anew when they are pressed', async () => {
  const { lists, pass } = await open();
  await pass(1000);
  onItemPress('ALL_TENDERS');
  showKind('active');
  await pass(1000);
  // One request at the start, one for pressing the mode on screen and one for pressing the kind on
  // screen.
  expect(lists()).toBe(3);
});

test('rows of another day are asked for by whoever goes to their list, and by nobody else', async () => {
  const { lists, pass } = await open();
  const ways = [
    () => onItemPress('TENDERS_RESULTS'),
    () => onItemPress('ALL_TENDERS'),
    () => showKind('archived'),
    () => showKind('active'),
    () => openList({ tenderMode: 'TENDERS_RESULTS', filters: {} }),
    () => openList({ tenderMode: 'ALL_TENDERS', filters: {} }),
  ];
  // Runs the steps one by one with time for their answers, and gives how many requests they added.
  const asked = async (steps: readonly (() => void)[]) => {
    const before = lists();
    for (const step of steps) {
      step();
      await pass(1000);
    }
    return lists() - before;
  };
  // The first round fills the three lists, so that the second can show that going to them again on
  // the same day costs nothing.
  await asked(ways);
  expect(await asked(ways)).toBe(0);
  jest.setSystemTime(addDays(Date.now(), 1));
  // Coming back to the home screen is not going to a list, so yesterday's rows stay.
  expect(await asked([renewOnReturn])).toBe(0);
  // Each list once: all tenders, the archive and the results.
  expect(await asked(ways)).toBe(3);
});

test('the newest question has the last word, whichever answer comes first', async () => {
  const answers: ((reply: ApiResponse) => void)[] = [];
  // Replies are held back here and released by hand, in the order in which the requests came.
  const { rows, pass, state } = await open(() => new Promise((resolve) => answers.push(resolve)));
  onItemPress('ALL_TENDERS');
  await pass(0);
  // The request of the press is answered before that of the start. The late reply must neither
  // replace the rows nor leave the list marked as fetching.
  answers[1]?.(page('new'));
  await pass(0);
  answers[0]?.(page('old'));
  await pass(0);
  expect(rows()).toEqual(['new']);
  expect(state().tenders.fetching.ALL_TENDERS?.active).toBe(false);
});

test('a search goes along from mode to mode, and its list is found as it was left', async () => {
  // The server repeats the keyword it was sent, so the applied filter keeps the search after the
  // reply.
  const { asked, dispatch, lists, pass, state } = await open((body) => {
    const { filter } = body as { filter?: { KEYWORD?: readonly string[] } };
    return success({
      tenderData: { content: [{ tenderId: 't' }], number: 0 },
      filter: filter?.KEYWORD ? { KEYWORD: filter.KEYWORD } : {},
      sort: 'RELEVANCE:DESC',
    });
  });
  await pass(1000);
  await dispatch(TendersActions.setSearchItem({ searchString: 'road' }, true, true));
  onItemPress('TENDERS_RESULTS');
  await pass(1000);
  expect(asked.at(-1)).toMatchObject({ path: RESULTS, body: { filter: { KEYWORD: ['road'] } } });
  const before = lists();
  onItemPress('ALL_TENDERS');
  await pass(1000);
  // The tenders found for 'road' still answer the question, so going back to them sends nothing.
  expect(lists()).toBe(before);
  expect(state().tenders.searchItem.searchString).toBe('road');
});

test('a list that failed is asked for again when it is shown again', async () => {
  const { lists, pass } = await open(() => refusal(500, 'Busy'));
  await pass(1000);
  onItemPress('TENDERS_RESULTS');
  await pass(1000);
  onItemPress('ALL_TENDERS');
  await pass(1000);
  // The start and the return both ask for the refused tenders, and the results are asked for once
  // in between.
  expect(lists()).toBe(3);
});

test('a list whose session ends while it is awaited is asked for again, with its search', async () => {
  // The first answer never arrives, which keeps the search waiting when the session ends. The
  // server looks this variable up at each request, so replacing it before the logout affects just
  // the requests that follow.
  let answer = (): ApiResponse | Promise<ApiResponse> => new Promise(() => {});
  const { asked, dispatch, rows } = await open(() => answer());
  await dispatch(TendersActions.setSearchItem({ searchString: 'road' }, true, true));
  answer = () => page('public');
  await dispatch(LoginActions.logout(false, false));
  expect(asked.filter(({ path }) => path === TENDERS).at(-1)).toMatchObject({
    body: { filter: { KEYWORD: ['road'] } },
  });
  expect(rows()).toEqual(['public']);
});

// The columns are the test's name, the mode expected abroad and the mode pressed before the
// country is known. TENDERS_RESULTS, for example, gives way to GLOBAL_TENDERS_RESULTS.
test.each([
  ['the mode that the app opened', 'GLOBAL_TENDERS', undefined],
  ['a chosen one', 'GLOBAL_TENDERS_RESULTS', 'GLOBAL_TENDERS_RESULTS'],
  ['the like of one that is not offered there', 'GLOBAL_TENDERS_RESULTS', 'TENDERS_RESULTS'],
] as const)('a country learned late leads to %s', async (_name, expected, chosen) => {
  const { pass, state } = await open();
  if (chosen) onItemPress(chosen);
  await pass(1000);
  showModeOfCountry(false);
  expect(state().tenders.tenderMode).toBe(expected);
  showModeOfCountry(true);
  // Back in India a chosen mode stays as it became, whereas an unchosen one follows the country to
  // ALL_TENDERS.
  expect(state().tenders.tenderMode).toBe(chosen ? expected : 'ALL_TENDERS');
});

test('a list that was named with its mode stays in a country learned late', async () => {
  const { asked, pass, state } = await open();
  openList({ tenderMode: 'ALL_TENDERS', filters: { LOCATION_STRING: 'Goa' } });
  await pass(1000);
  showModeOfCountry(false);
  await pass(1000);
  expect(state().tenders.tenderMode).toBe('ALL_TENDERS');
  expect(asked.at(-1)?.body).toMatchObject({ filter: { LOCATION_STRING: ['Goa'] } });
  // Pressing another mode ends the tie between the list and its named mode, so the country counts
  // again.
  onItemPress('TENDERS_RESULTS');
  showModeOfCountry(false);
  expect(state().tenders.tenderMode).toBe('GLOBAL_TENDERS_RESULTS');
});

test('so does one whose list the user has filtered by then', async () => {
  const { dispatch, pass, state } = await open();
  await pass(1000);
  // No mode is pressed or named in this test: the applied filter alone has to hold ALL_TENDERS in
  // place.
  await dispatch(TendersActions.takeFilterSnapshot());
  await dispatch(TendersActions.addFilterValue('LOCATION_STRING', 'Goa'));
  await dispatch(TendersActions.applyFiltersWithoutFormation());
  showModeOfCountry(false);
  expect(state().tenders.tenderMode).toBe('ALL_TENDERS');
});

test('nobody asks for the followed records of a signed-out user', async () => {
  const { lists, pass } = await open();
  showKind('saved');
  await pass(1000);
  // The one request is that of the start; going to 'saved' adds none.
  expect(lists()).toBe(1);
});

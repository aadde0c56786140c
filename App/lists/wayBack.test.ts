/*
 * Plays whole journeys through lists, indexes and the sign-in on a launched app with canned
 * answers, and checks what `goBack` restores. Each test calls `start`, then wraps its steps in
 * `act`, so that `keepWayBack` can bring the screens in line with the store. The store and the
 * navigator are shared state: assertions compare the stack of screens, the mode, the rows and the
 * log of requests.
 */
import LoginActions from '../accounts/loginSlice';
import type { ApiResponse } from '../core/api/reply';
import { appStore } from '../core/store/processSlots';
import { startNavigator } from '../navigation/navigatorForTest';
import { rootNavigation } from '../navigation/rootNavigation';
import { launch, refusal, success } from '../root/launchForTest';
import { addDays } from '../tenders/filters/dayTimes';
import { chosenValues } from '../tenders/filters/filterValues';
import { currentList, isListNarrowed } from '../tenders/slice/tendersSelectors';
import TendersActions from '../tenders/slice/tendersSlice';
import type { TenderMode } from '../tenders/tenderModes';
import { openList } from './openList';
import { commitSearch } from './searchBar/commitSearch';
import { onItemPress, showKind } from './switchList';
import { goBack, keepWayBack, openListAtHome } from './wayBack';

jest.useFakeTimers();
// One test stores a token, which must not reach the next.
beforeEach(() => localStorage.clear());

/**
 * The app is launched before the navigator starts. `answers` maps paths to replies, and the
 * helpers of the launch are passed on beside those added here.
 */
const start = async (answers: Parameters<typeof launch>[0] = {}) => {
  const phone = await launch(answers);
  const screens = startNavigator();
  return {
    ...phone,
    screens,
    // A function, so that each call reads the mode of that moment.
    mode: () => phone.state().tenders.tenderMode,
    /** The screens follow what happens within a moment. */
    act: <Result>(step: () => Result): Result => {
      // The step's own result is kept and returned after the screens have followed, which lets a
      // test read what `goBack` said.
      const result = step();
      keepWayBack();
      return result;
    },
  };
};

const index = { mode: 'ALL_TENDERS', subMode: 'STATE' } as const;
const openIndex = () => rootNavigation.navigate('TenderBy', index);
/**
 * Without a keyword the filters are empty, so the list is the plain one of its mode.
 */
const show = (tenderMode: TenderMode, KEYWORD?: string) =>
  openListAtHome({ tenderMode, filters: KEYWORD ? { KEYWORD } : {} });

// The first list is opened by `openList` and takes the place of the one at the start, which is why
// seven screens stand here and not eight.
test('each step back undoes one forward, through contracts, an index and the lists between them', async () => {
  const { act, mode, screens, state } = await start();
  act(() => openList({ tenderMode: 'TENDERS_RESULTS', filters: {} }));
  act(() => show('CONTRACTS'));
  act(() => show('MANAGE_CONTRACTS'));
  act(openIndex);
  act(() => show('ALL_TENDERS', 'road'));
  act(openIndex);
  act(() => show('ALL_TENDERS', 'dam'));
  expect(screens()).toEqual(['Home', 'Home', 'Home', 'TenderBy', 'Home', 'TenderBy', 'Home']);
  // Each round goes back first and reads afterwards, so a row tells where that step led. An index
  // reports the list beneath it: the first step lands on TenderBy with "road" already restored.
  const seen = Array.from({ length: 7 }, () => {
    const isBack = act(goBack);
    const { KEYWORD } = state().tenders.appliedFilters;
    return [isBack, screens().at(-1), mode(), chosenValues(KEYWORD).join()];
  });
  // Seven screens allow six steps. The seventh returns false and leaves screen and mode as they
  // were.
  expect(seen).toEqual([
    [true, 'TenderBy', 'ALL_TENDERS', 'road'],
    [true, 'Home', 'ALL_TENDERS', 'road'],
    [true, 'TenderBy', 'MANAGE_CONTRACTS', ''],
    [true, 'Home', 'MANAGE_CONTRACTS', ''],
    [true, 'Home', 'CONTRACTS', ''],
    [true, 'Home', 'TENDERS_RESULTS', ''],
    [false, 'Home', 'TENDERS_RESULTS', ''],
  ]);
});

/**
 * Returns a step to run later, since the table is built before any test has launched the app. Null
 * stands for "Reset All", an id for a saved filter.
 */
const reset = (filterId: string | null) => () =>
  appStore().dispatch(TendersActions.clearFiltersAndApply(false, filterId));

// A change within the mode keeps the index below the list, whereas another mode or a full reset
// leaves a single Home. The flag serves both checks: the stack, and whether `goBack` has somewhere
// to go.
test.each([
  ['a search', true, () => commitSearch({ searchString: 'road' })],
  ['another kind', true, () => showKind('archived')],
  ['a saved filter', true, reset('mine')],
  ['another list of the mode', true, () => show('ALL_TENDERS', 'dam')],
  ['another mode', false, () => onItemPress('TENDERS_RESULTS')],
  ['"Reset All"', false, reset(null)],
  ['an end of the session', true, () => appStore().dispatch(LoginActions.logoutSuccess())],
  [
    '"Reset All" among the filters',
    false,
    () => appStore().dispatch(TendersActions.clearFilters()),
  ],
])('after %s the way back is kept: %s', async (_, isKept, step) => {
  const { act, screens } = await start();
  act(openIndex);
  act(() => show('ALL_TENDERS', 'road'));
  act(step);
  expect(screens()).toEqual(isKept ? ['Home', 'TenderBy', 'Home'] : ['Home']);
  expect(act(goBack)).toBe(isKept);
});

// Two steps are needed, from the list to the index and on to the first list. Neither may send a
// request, although the date has changed.
test('who goes back on another day finds the rows that they left', async () => {
  const page = success({ tenderData: { content: [{ tenderId: 't' }], number: 0 }, filter: {} });
  const { act, asked, pass } = await start({ '/api/tender/v2': page });
  act(openIndex);
  act(() => show('ALL_TENDERS', 'road'));
  await pass(1000);
  jest.setSystemTime(addDays(Date.now(), 1));
  const before = asked.length;
  expect([act(goBack), act(goBack)]).toEqual([true, true]);
  await pass(1000);
  expect(asked.slice(before)).toEqual([]);
});

// The replies are used up in order. With an earlier row they are "first", one that never settles,
// and "above"; without one the hanging reply meets the very first request. After that the queue is
// empty and the refusal answers.
test.each([
  ['with its earlier rows', ['first'], ['first']],
  ['without any', [], []],
])(
  'a list that was left while it was loading comes back %s, and asks anew',
  async (_, answered, own) => {
    // Never settles, so the list below is still loading when it is covered.
    const never = new Promise<ApiResponse>(() => {});
    const page = (tenderId: string) =>
      success({ tenderData: { content: [{ tenderId }] }, filter: {} });
    const replies: (ApiResponse | Promise<ApiResponse>)[] = [...answered.map(page), never];
    const { act, asked, pass, state } = await start({
      '/api/tender/v2': () => replies.shift() ?? refusal(500, 'Busy'),
    });
    const rows = () => state().tenders.tenders.ALL_TENDERS?.active?.map(({ tenderId }) => tenderId);
    // The first request has used up "first", so this search is the one left hanging.
    if (answered.length) act(() => commitSearch({ searchString: 'road' }));
    await pass(1000);
    act(openIndex);
    // Queued only now, behind the hanging reply, so that the covering list gets it.
    replies.push(page('above'));
    act(() => show('ALL_TENDERS', 'dam'));
    await pass(1000);
    expect(rows()).toEqual(['above']);
    act(goBack);
    act(goBack);
    expect(rows()).toEqual(own);
    // The new request has been refused by now, and the failure must leave the earlier rows in
    // place.
    await pass(1000);
    expect(rows()).toEqual(own);
    expect(state().tenders.error.ALL_TENDERS?.active).toBe('Busy');
    // So nothing offers to clear what they are a part of.
    expect(isListNarrowed(state(), currentList(state().tenders))).toBe(true);
    // Three requests occur in both cases: the hanging one, the covering list's and the one asked
    // anew. A list with an earlier row adds the one that brought it, making four.
    expect(asked.filter(({ path }) => path === '/api/tender/v2')).toHaveLength(own.length + 3);
  },
);

// Every request to the path replaces `answer`, so calling it settles the latest one. Its row must
// land under ALL_TENDERS while CONTRACTS is on screen, and going back then finds it without
// another request.
test('rows that arrive under a list of another mode are there on the way back', async () => {
  let answer = (_: ApiResponse) => {};
  const { act, asked, pass, state } = await start({
    '/api/tender/v2': () => new Promise<ApiResponse>((resolve) => (answer = resolve)),
  });
  act(() => show('CONTRACTS'));
  await pass(1000);
  answer(success({ tenderData: { content: [{ tenderId: 'own' }] }, filter: {} }));
  await pass(1000);
  const before = asked.length;
  act(goBack);
  await pass(1000);
  expect(state().tenders.tenders.ALL_TENDERS?.active).toMatchObject([{ tenderId: 'own' }]);
  expect(asked).toHaveLength(before);
});

// The two lists with keywords were chosen, so "road" keeps its mode under the index and on its
// own. Only the opening list turns into GLOBAL_TENDERS, seen first beneath its index and then
// alone.
test('who turns out to be abroad meanwhile goes back to the tenders there, unless they chose others', async () => {
  const { act, mode } = await start();
  act(openIndex);
  act(() => show('ALL_TENDERS', 'road'));
  act(openIndex);
  act(() => show('ALL_TENDERS', 'dam'));
  act(() => appStore().dispatch(LoginActions.setCurrentCountry({ countryCode: '+33' })));
  const seen = Array.from({ length: 4 }, () => {
    act(goBack);
    return mode();
  });
  expect(seen).toEqual(['ALL_TENDERS', 'ALL_TENDERS', 'GLOBAL_TENDERS', 'GLOBAL_TENDERS']);
});

// There is just one Home here, yet the first step back succeeds by changing the list in place.
// Only the second has nowhere to go.
test('contracts with which the app was opened lead out to the tenders of the preferences', async () => {
  const { act, mode, state } = await start();
  act(() => openList({ tenderMode: 'CONTRACTS', filters: {} }));
  expect([act(goBack), mode(), act(goBack)]).toEqual([true, 'ALL_TENDERS', false]);
  expect(state().tenders.isPreference).toBe(true);
});

// The session ends while a further page has been asked for. Bringing the screens in line
// afterwards must not fetch the list again.
test('a list stays where its session ended at a further page', async () => {
  localStorage.setItem('token', 'own-token');
  const page = success({ tenderData: { content: [{ tenderId: 't' }], number: 0 }, filter: {} });
  const { act, asked, dispatch, pass } = await start({ '/api/tender/v2': page });
  appStore().dispatch(TendersActions.tendersRequestNext('active'));
  await dispatch(LoginActions.logoutSuccess());
  // Empties the log in place, so that only requests from here on count.
  asked.length = 0;
  // The empty step runs nothing but `keepWayBack`.
  act(() => {});
  await pass(1000);
  expect(asked).toEqual([]);
});

// LoginFlow is gone from the stack afterwards, so a step back from the list leads to the index and
// not to the sign-in.
test('a list takes the place of the sign-in that it is called from', async () => {
  const { act, screens } = await start();
  act(openIndex);
  act(() => rootNavigation.navigate('LoginFlow'));
  act(() => show('ALL_TENDERS', 'road'));
  expect(screens()).toEqual(['Home', 'TenderBy', 'Home']);
});

// Keywords alternate so that each list differs from the one it covers; a hundred steps forward
// must still leave fewer than twenty covered lists.
test('the way back has an end, since all on it stays open', async () => {
  const { act, screens, state } = await start();
  for (let step = 0; step < 50; step++) {
    act(openIndex);
    act(() => show('ALL_TENDERS', step % 2 ? 'road' : 'dam'));
  }
  const { coveredLists } = state().tenders;
  expect(coveredLists.length).toBeLessThan(20);
  // A kept state holds no covered lists of its own, or each would carry all those before it.
  expect(coveredLists.every(({ before }) => before.coveredLists.length === 0)).toBe(true);
  // Each covered list accounts for a Home and the TenderBy above it, and the list on top adds one:
  // three covered lists would make seven screens.
  expect(screens()).toHaveLength(2 * coveredLists.length + 1);
});

/*
 * Drives the list watchers through a real Redux store and saga middleware, with a scripted client
 * in place of the network. A test opens the lists, dispatches actions, looks at the requests
 * collected in sent, answers them in an order of its choosing and then reads rows, error and busy
 * state. A request stays open until its answer is called, which is how races between questions are
 * played out step by step. The store slot, the token, local storage and the recorded events are
 * shared by the whole process, so they are replaced or emptied between tests.
 */
import { waitFor } from '@testing-library/react-native';
import { applyMiddleware, legacy_createStore as createStore } from 'redux';
import createSagaMiddleware from 'redux-saga';
import { all } from 'typed-redux-saga';
import LoginActions from '../../accounts/loginSlice';
import { createClient } from '../../core/api/client';
import type { ApiResponse } from '../../core/api/reply';
import type { ListKind } from '../../core/Constants';
import { appStore, processSlots } from '../../core/store/processSlots';
import SnackBarActions from '../../core/store/SnackBarSlice';
import SaveFilterActions from '../../filters/saved/saveFilterSlice';
import { sentToEngagement } from '../../platform/services/engagement.web';
import { rootReducer } from '../../root/store';
import { makeCompleteFilterUrl } from '../addresses/webListAddresses';
import { updateFiltersFromDeepLink } from '../filters/filterTransformers';
import { followKey, startChange } from '../items/accountMarks';
import { searchEndpoints } from '../searchEndpoints';
import actions from '../slice/tendersSlice';
import type { TenderMode } from '../tenderModes';
import { listWatchers } from './listWatchers';
import { applyFilters } from './searchTransformers';
import type { TenderSearchRequest } from './tenderSearchRequest';

/**
 * One request as the backend would see it. Its answer settles the promise that a worker waits for,
 * and returns a promise that has to be awaited before the state is read, or the worker has not yet
 * taken the reply in.
 */
interface Sent {
  readonly path: string;
  readonly body: Partial<TenderSearchRequest>;
  readonly answer: (reply: unknown) => Promise<void>;
}

/**
 * Resolves in a later turn of the event loop, after the promise callbacks queued until then and
 * those that follow from them. It needs the real setImmediate, so beforeEach must keep that one
 * out of the fake timers, or each await on it would hang.
 */
const settled = () => new Promise<void>((resolve) => setImmediate(resolve));

/** The real slices and workers over a backend that answers when, and what, the test says. */
const openLists = async ({ signedIn = false, mode = 'ALL_TENDERS' as TenderMode } = {}) => {
  const sent: Sent[] = [];
  const client = createClient();
  // Stands for both post and delete, so sent holds the two kinds of request in one sequence, and
  // the tests' indexes count both. The reply is cast and not checked, which lets a test answer
  // with something malformed, such as a page of HTML.
  const send = <Payload>(path: string, body: object = {}) =>
    new Promise<ApiResponse<Payload>>((resolve) => {
      const answer = (reply: unknown) => {
        resolve(reply as ApiResponse<Payload>);
        return settled();
      };
      sent.push({ path, body, answer });
    });
  // The endpoints are built over the scripted object and not over client, so that their requests
  // end up in sent as well.
  const scripted = { ...client, post: send, delete: send };
  const workers = createSagaMiddleware();
  const store = createStore(rootReducer, applyMiddleware(workers));
  // The slot holds one store for the process. A second openLists within a test takes it over, and
  // from then on appStore gives the newer store.
  processSlots.store = store;
  const watchers = listWatchers({ ...scripted, ...searchEndpoints(scripted) });
  // The middleware can run a saga only once createStore has applied it. The watchers start before
  // the dispatches below, so no action goes past them.
  workers.run(function* root() {
    yield* all(watchers.map((watch) => watch()));
  });
  if (signedIn) {
    client.setToken('s1');
    store.dispatch(LoginActions.loginSuccess({ token: 's1' }));
    store.dispatch(LoginActions.setAccount({ accountId: 'a1' }));
  }
  store.dispatch(actions.warmFilters());
  // The default mode is not set again, so the tests rely on a fresh store starting in ALL_TENDERS.
  if (mode !== 'ALL_TENDERS') store.dispatch(actions.setTenderMode(mode));

  const state = () => store.getState().tenders;
  return {
    sent,
    state,
    // Several actions in one call follow each other without a turn of the event loop between them.
    // Two awaited calls differ from that: the workers of the first get as far as they can before
    // the second action comes.
    dispatch: async (...dispatched: Parameters<typeof store.dispatch>[0][]) => {
      for (const action of dispatched) store.dispatch(action);
      await settled();
    },
    // Without a mode this reads the list of the mode that is current at the time of the call, so
    // after a change of mode the earlier list has to be named. A list that nothing is stored for
    // reads as empty, without error and idle. Busy covers the wait for a first page as well as for
    // a further one.
    list: (kind: ListKind = 'active', of: TenderMode = state().tenderMode) => ({
      rows: state().tenders[of]?.[kind]?.map((row) => row.tenderId) ?? [],
      error: state().error[of]?.[kind] ?? null,
      isBusy: Boolean(state().fetching[of]?.[kind] || state().fetchingNext[of]?.[kind]),
    }),
  };
};

/**
 * A successful reply; pages count from 0. The total is 60 however few ids are given, so it exceeds
 * the rows that the tests load. The filter and sort are the echo from which the filters on screen
 * are filled.
 */
const page = (number: number, ids: readonly string[], filter = {}, sort = 'RELEVANCE:DESC') => ({
  ok: true,
  data: {
    success: true,
    data: {
      tenderData: { number, totalElements: 60, content: ids.map((tenderId) => ({ tenderId })) },
      filter,
      sort,
    },
  },
});

/**
 * Without a message readListReply falls back to the text of the worker, so a test can choose which
 * of the two is shown.
 */
const failure = (errorMessage?: string) => ({ ok: false, data: { errorMessage } });
const firstPage = actions.tendersRequest('active', {});
const search = (searchString: string) => actions.setSearchItem({ searchString });

beforeEach(() => {
  // Events leave a little later; what one test recorded must not arrive in the next.
  jest.useFakeTimers({ doNotFake: ['setImmediate'] });
  // These outlast a test. The store needs no such reset, as each openLists makes a new one.
  localStorage.clear();
  processSlots.token = undefined;
  sentToEngagement.length = 0;
});

afterEach(() => jest.useRealTimers());

test('a search is sent as filters, and its answer fills the list and the filters', async () => {
  const lists = await openLists();
  // One text becomes two keywords: it is split at the comma, and the blank after it is dropped.
  await lists.dispatch(actions.setSearchItem({ searchString: 'road, bridge' }, true, true));
  expect(lists.sent).toHaveLength(1);
  expect(lists.sent[0]).toMatchObject({
    path: '/api/tender/v2?searchBar=true',
    body: { filter: { KEYWORD: ['road', 'bridge'] }, pageNumber: 0, defaultFilter: false },
  });
  await lists.sent[0]?.answer(page(0, ['a'], { KEYWORD: ['road', 'bridge'] }));
  expect(lists.list()).toEqual({ rows: ['a'], error: null, isBusy: false });
  expect(lists.state().appliedFilters.KEYWORD?.value).toEqual(['road', 'bridge']);
});

test('only the last question fills the list, in whatever order the answers come', async () => {
  const lists = await openLists();
  await lists.dispatch(firstPage);
  await lists.dispatch(search('road'));
  await lists.dispatch(search('bridge'));
  // The first question comes from TENDERS_REQUEST, which is watched with 'every', so the searches
  // do not cancel its worker through 'latest'. Its late failure has to be ignored in another way,
  // and must not leave 'Too late' as the error of a list that has its rows.
  const [everything, road, bridge] = lists.sent;
  await bridge?.answer(page(0, ['bridge'], { KEYWORD: ['bridge'] }));
  await road?.answer(page(0, ['road'], { KEYWORD: ['road'] }));
  await everything?.answer(failure('Too late'));
  expect(lists.list()).toEqual({ rows: ['bridge'], error: null, isBusy: false });
  expect(lists.state().appliedFilters.KEYWORD?.value).toEqual(['bridge']);
});

test('a failed further page can be asked for again, with the filters of the first', async () => {
  const lists = await openLists();
  await lists.dispatch(actions.setStateExplicitly({ passthroughFilters: { FROM_A_LINK: 'x' } }));
  await lists.sent[0]?.answer(page(0, ['a']));
  await lists.dispatch(actions.tendersRequestNext('active'));
  await lists.sent[1]?.answer(failure('Server is busy'));
  expect(lists.list()).toEqual({ rows: ['a'], error: 'Server is busy', isBusy: false });

  await lists.dispatch(actions.tendersRequestNext('active'));
  // The failure leaves the count of pages as it was, so the second try asks for number 1 again.
  // The filter 'x' goes out as ['x'] both times, although the echo of the first page was empty: it
  // comes from what was asked and not from what was answered.
  const again = { pageNumber: 1, filter: { FROM_A_LINK: ['x'] } };
  expect(lists.sent.slice(1)).toMatchObject([{ body: again }, { body: again }]);
  await lists.sent[2]?.answer(page(1, ['b']));
  expect(lists.list()).toEqual({ rows: ['a', 'b'], error: null, isBusy: false });
});

test('rows that moved up since something was unfollowed come with the next page', async () => {
  const lists = await openLists({ signedIn: true });
  const next = () => lists.dispatch(actions.tendersRequestNext('saved'));
  // Keeps only the requests with the page size of this list, so that others sent meanwhile do not
  // shift the indexes.
  const asked = () => lists.sent.filter(({ body }) => body.pageSize === 20);
  const answer = (reply: unknown) => asked().at(-1)?.answer(reply);
  await lists.dispatch(actions.tendersRequest('saved', {}));
  await answer(page(0, ['a', 'b']));
  await next();
  await answer(page(1, ['c', 'd']));
  expect(lists.list('saved').rows).toEqual(['a', 'b', 'c', 'd']);

  // Before this the server holds a b, c d, e f; without a it holds b c, d e, f. Row e has moved
  // from page 2 to page 1, so asking for page 2 alone would skip it. Starting the change is enough
  // for the worker to reckon with that.
  startChange(followKey('a', false));
  await next();
  // Page 2 is asked for first and page 1 once more after it. When the second of these fails, the
  // rows of the first are not kept either, and the next try asks for both again.
  await answer(page(2, ['f']));
  await answer(failure('Server is busy'));
  expect(lists.list('saved')).toMatchObject({ error: 'Server is busy', isBusy: false });
  await next();
  await answer(page(2, ['f']));
  await answer(page(1, ['d', 'e']));
  // The rows of the repeated page 1 go in before those of page 2. Row d was there already and now
  // stands twice, so these rows can hold duplicates.
  expect(lists.list('saved').rows).toEqual(['a', 'b', 'c', 'd', 'd', 'e', 'f']);
  expect(asked().map(({ body }) => body.pageNumber)).toEqual([0, 1, 2, 1, 2, 1]);
});

test('what a search or "Followed" lies over is asked for first where only the server knows it', async () => {
  const lists = await openLists({ signedIn: true });
  // Taking the requests out of sent means that each call returns just those that came since the
  // last one.
  const asked = () =>
    lists.sent.splice(0).map(({ body, answer }) => {
      const { tenderType, filter, filterId, sort } = body;
      return { question: [tenderType, filterId, filter, sort], answer };
    });
  const saved = page(0, ['a'], { LOCATION_STRING: ['Goa'] }, 'VALUE:ASC');
  await lists.dispatch(actions.clearFiltersAndApply(false, 7), search('road'));
  // The first request belongs to clearFiltersAndApply, the second to the search for 'road'. Both
  // ask for saved filter 7 as it is: searchOver leaves the filter undefined until it is known what
  // the saved one comes to, so the word cannot be sent yet.
  const [plain, first] = asked();
  expect([plain?.question, first?.question]).toEqual(
    Array(2).fill(['ACTIVE', 7, null, 'RELEVANCE:DESC']),
  );
  // The next search takes the place of this one.
  await lists.dispatch(search('dam'));
  await first?.answer(saved);
  // The request left here is the one that 'dam' sent for itself. The answer to the replaced search
  // for 'road' must not lead to a request with its word, so there are no others.
  const [again, ...others] = asked();
  expect(others).toEqual([]);
  await again?.answer(saved);
  const [found] = asked();
  const both = { LOCATION_STRING: ['Goa'], KEYWORD: ['dam'] };
  // Now that the answer has told what filter 7 holds, its place and the word go out together. The
  // order VALUE:ASC, also learned from the answer, is asked for by name.
  expect(found?.question).toEqual(['ACTIVE', 7, both, 'VALUE:ASC']);
  await found?.answer(page(0, ['b'], both, 'VALUE:ASC'));
  expect(lists.list()).toEqual({ rows: ['b'], error: null, isBusy: false });

  // With the word gone, the plain filters of 7 remain. They are known from the earlier answers, so
  // the followed list is asked for with them and not with null.
  await lists.dispatch(actions.setSearchItem(), actions.setCurrentTenderType('saved'));
  expect(asked().at(-1)?.question).toEqual([
    'FOLLOWED',
    7,
    { LOCATION_STRING: ['Goa'] },
    'VALUE:ASC',
  ]);
});

test.each([
  ['the preferences with an order of their own', 'VALUE:ASC', true, null],
  ['a saved filter with an order of its own', 'VALUE:ASC', false, 7],
  ['the preferences without one', 'RELEVANCE:DESC', true, null],
  ['a saved filter without one', 'RELEVANCE:DESC', false, 7],
])('another order can be left in a list of %s', async (_, stored, isPreference, filterId) => {
  const lists = await openLists({ signedIn: true });
  const goa = { LOCATION_STRING: ['Goa'] };
  /** As the server does it: where no other order is asked for, it adds the stored one. */
  const answer = async () => {
    const { body, answer: reply } = lists.sent.at(-1) ?? {};
    const { filter, defaultFilter, filterId: id, sort = '' } = body ?? {};
    // Three things must come together: no filters in the request, a source to take the order from,
    // and the usual order. Asking for BID_DEADLINE:ASC, or sending the filters themselves, keeps
    // the stored order out.
    const isAdded = !filter && (defaultFilter || id) && sort === 'RELEVANCE:DESC';
    await reply?.(page(0, ['a'], goa, isAdded ? stored : sort));
    return { filter, defaultFilter, filterId: id, order: lists.state().appliedFilters.sort?.value };
  };
  await lists.dispatch(actions.clearFiltersAndApply(isPreference, filterId));
  const asked = await answer();
  expect(asked).toEqual({ filter: null, defaultFilter: isPreference, filterId, order: stored });

  // Only the order changes here. The list keeps its source, so the request still names the
  // preferences or filter 7 and sends no filters.
  await lists.dispatch(
    actions.takeFilterSnapshot(),
    actions.setFilterValue('sort', 'BID_DEADLINE:ASC'),
    actions.applyFiltersWithoutFormation(),
  );
  expect(await answer()).toEqual({ ...asked, order: 'BID_DEADLINE:ASC' });

  await lists.dispatch(actions.removeFilter('STRING', 'sort'));
  const own = { filter: goa, defaultFilter: false, filterId: null };
  // With VALUE:ASC stored, asking the same source for RELEVANCE:DESC would bring VALUE:ASC back.
  // The list therefore leaves its source and sends what that came to, here Goa, as the user's own
  // filters. With RELEVANCE:DESC stored there is nothing to escape, and the source stays.
  const isOwn = stored !== 'RELEVANCE:DESC';
  expect(await answer()).toEqual({ ...asked, ...(isOwn && own), order: 'RELEVANCE:DESC' });
});

test.each([
  ['keeps', 'no order of their own', 'RELEVANCE:DESC', true],
  ['leaves', 'one', 'VALUE:ASC', false],
])(
  'who %s the preferences by crossing out the order of their first answer, if they hold %s',
  async (...row) => {
    const [, , sort, defaultFilter] = row;
    const lists = await openLists({ signedIn: true });
    // The name equals defaultFilter, so withSavedSorts files this order under ALL_TENDERS and not
    // under the id 1.
    const savedFilters = { 'My Preference': { id: 1, sort } };
    await lists.dispatch(
      SaveFilterActions.fetchSavedFiltersSuccess(
        { savedFilters, defaultFilter: 'My Preference' },
        'ALL_TENDERS',
      ),
      actions.takeFilterSnapshot(),
      actions.setFilterValue('sort', 'BID_DEADLINE:ASC'),
      actions.applyFiltersWithoutFormation(),
    );
    // This first answer was asked for with another order, so withSourceSort learns nothing from it
    // about the stored one. The order saved with the filters has to decide: VALUE:ASC makes the
    // list leave the preferences, RELEVANCE:DESC lets it keep them.
    await lists.sent.at(-1)?.answer(page(0, ['a'], { KEYWORD: ['road'] }, 'BID_DEADLINE:ASC'));
    await lists.dispatch(actions.removeFilter('STRING', 'sort'));
    expect(lists.sent.at(-1)?.body).toMatchObject({ sort: 'RELEVANCE:DESC', defaultFilter });
  },
);

test('filters of a link that the app has no editor for stay until the user changes the filters', async () => {
  const lists = await openLists();
  const link = { filterInfo: { KEYWORD: 'road', FROM_A_LINK: 'x' } };
  // Here applyFilters is the function from searchTransformers, which turns one state into another,
  // and not the worker that the action of the same name starts.
  const opened = applyFilters(updateFiltersFromDeepLink(lists.state(), link));
  const echo = { KEYWORD: ['road'], FROM_A_LINK: ['x'] };
  const filterOf = () => lists.sent.at(-1)?.body.filter;
  const isInAddress = () => makeCompleteFilterUrl().includes('FROM_A_LINK:x');

  await lists.dispatch(actions.setStateExplicitly(opened));
  await lists.sent[0]?.answer(page(0, ['a'], echo));
  expect(isInAddress()).toBe(true);
  await lists.dispatch(firstPage);
  expect(filterOf()).toEqual(echo);
  // This echo leaves FROM_A_LINK out, and still the next list is asked for with it. An echo alone
  // must not drop a filter of the link.
  await lists.sent[1]?.answer(page(0, ['a'], { KEYWORD: ['road'] }));
  await lists.dispatch(actions.setCurrentTenderType('archived'));
  expect(filterOf()).toEqual(echo);
  await lists.sent[2]?.answer(page(0, ['b'], echo));

  // Applying the filters counts as a change by the user, even with nothing edited. KEYWORD stays
  // and FROM_A_LINK goes, from the request and from the address, and the failure that follows must
  // not bring it back.
  await lists.dispatch(actions.applyFilters());
  expect(filterOf()).toEqual({ KEYWORD: ['road'] });
  await lists.sent[3]?.answer(failure('Server is busy'));
  // Another try asks the same.
  expect(isInAddress()).toBe(false);
});

test('the last seven days are those before each new question, and stay chosen', async () => {
  const lists = await openLists();
  const DAY = 24 * 60 * 60 * 1000;
  const daysAsked = () => lists.sent.at(-1)?.body.filter?.DATE_PUBLISHED ?? [];
  const mode = () => lists.state().filters.DATE_PUBLISHED?.misc?.selectedMode;
  // Months count from 0, so this is 6 May at 23:00 local time. The days asked for run from 30
  // April at midnight to one millisecond before 7 May, which makes seven whole days with the
  // current one as the last.
  jest.setSystemTime(new Date(2026, 4, 6, 23));
  const misc = { selectedMode: 'LAST_SEVEN_DAYS' };
  // The bounds 1 and 2 must not reach the request. In this mode the days are worked out from the
  // clock when the question is asked.
  await lists.dispatch(
    actions.updateFilterValueAndErrors('DATE_PUBLISHED', { first: 1, second: 2 }, {}, misc),
    actions.applyFiltersWithoutFormation(),
  );
  const first = daysAsked();
  expect(first).toEqual([
    String(new Date(2026, 3, 30).getTime()),
    String(new Date(2026, 4, 7).getTime() - 1),
  ]);
  await lists.sent[0]?.answer(page(0, ['a'], { DATE_PUBLISHED: first }));
  expect(mode()).toBe('LAST_SEVEN_DAYS');

  jest.setSystemTime(new Date(2026, 4, 7, 1));
  // Two hours later it is another day, but a further page keeps the days of the first. Otherwise
  // one list would mix rows from two ranges.
  await lists.dispatch(actions.tendersRequestNext('active'));
  expect(daysAsked()).toEqual(first);
  await lists.sent[1]?.answer(page(1, ['b'], { DATE_PUBLISHED: first }));
  expect(mode()).toBe('LAST_SEVEN_DAYS');

  // A new first page starts from the new day, so both bounds move on by 24 hours, to 1 May and the
  // end of 7 May.
  await lists.dispatch(firstPage);
  expect(daysAsked()).toEqual(first.map((time) => String(Number(time) + DAY)));
  // Other days than those that were asked for are no longer the last seven.
  await lists.sent[2]?.answer(page(0, ['a'], { DATE_PUBLISHED: first }));
  expect(mode()).toBe('RANGE');
});

test('a page that arrives after a change of mode stays in its own list', async () => {
  const lists = await openLists();
  await lists.dispatch(firstPage);
  await lists.dispatch(actions.setTenderMode('TENDERS_RESULTS'));
  await lists.sent[0]?.answer(page(0, ['a'], { KEYWORD: ['road'] }));
  expect(lists.list('active', 'ALL_TENDERS').rows).toEqual(['a']);
  expect(lists.list().rows).toEqual([]);
  // The echo belongs to the list left behind, so 'road' must not show up among the filters of the
  // mode that is open now.
  expect(lists.state().filters.KEYWORD?.value).toEqual([]);
});

test('two lists wait for their next pages at a time, and both get them', async () => {
  const lists = await openLists();
  await lists.dispatch(firstPage);
  await lists.sent[0]?.answer(page(0, ['a']));
  await lists.dispatch(actions.tendersRequestNext('active'));
  // By their place in sent, 0 and 1 are the first and second page of ALL_TENDERS, 2 and 3 those of
  // TENDERS_RESULTS. Request 1 is still open when 3 goes out; if the watcher used 'latest', the
  // later one would cancel it and row b would not arrive.
  await lists.dispatch(actions.setTenderMode('TENDERS_RESULTS'), firstPage);
  await lists.sent[2]?.answer(page(0, ['r']));
  await lists.dispatch(actions.tendersRequestNext('active'));
  await lists.sent[1]?.answer(page(1, ['b']));
  await lists.sent[3]?.answer(page(1, ['s']));
  const idle = { error: null, isBusy: false };
  expect(lists.list('active', 'ALL_TENDERS')).toEqual({ rows: ['a', 'b'], ...idle });
  expect(lists.list()).toEqual({ rows: ['r', 's'], ...idle });
});

test('a list whose search gave way to one in another mode does not wait for ever', async () => {
  const lists = await openLists();
  await lists.dispatch(search('road'));
  await lists.dispatch(actions.setTenderMode('TENDERS_RESULTS'), search('road'));
  // The second search cancels the worker of the first, whose request is not answered in this test.
  // The flag is cleared by tendersAbandoned, which carries the search it was asked with and so
  // reaches the list of the earlier mode.
  expect(lists.list('active', 'ALL_TENDERS').isBusy).toBe(false);
  expect(lists.list().isBusy).toBe(true);
  await lists.dispatch(search('dam'));
  // This time both searches are for the same list. Giving up 'road' must not clear the flag that
  // now belongs to 'dam'.
  expect(lists.list().isBusy).toBe(true);
});

test('filters that cannot be right are left out of the filter screen, which the user is told', async () => {
  const lists = await openLists();
  await lists.dispatch(firstPage);
  const { filters } = lists.state();
  const told = jest.spyOn(appStore(), 'dispatch');
  // The bounds of EMD are the wrong way round, 2 before 1. One such range keeps the whole echo off
  // the filter screen, so the valid 'road' is not taken over either, while the rows are.
  await lists.sent[0]?.answer(page(0, ['a'], { KEYWORD: ['road'], EMD: ['2', '1'] }));
  expect(lists.list().rows).toEqual(['a']);
  expect(lists.state().filters.KEYWORD).toEqual(expect.objectContaining(filters.KEYWORD));
  const message = SnackBarActions.showErrorShort('Not a valid filter url');
  await waitFor(() => expect(told).toHaveBeenCalledWith(message));
});

test.each([
  ['no JSON', '<html>Bad gateway</html>'],
  ['nothing', null],
  ['no payload', { success: true }],
  ['no page', { success: true, data: { filter: {} } }],
  ['a page without a list', { success: true, data: { tenderData: { content: 'rows' } } }],
])('an answer with %s is a failure with a text', async (_, data) => {
  const lists = await openLists();
  await lists.dispatch(firstPage);
  // The transport reports success each time, so it is the missing or misshapen page that makes the
  // failure. None of these bodies has an errorMessage, which leaves the fallback text of the
  // worker.
  await lists.sent[0]?.answer({ ok: true, data });
  const error = 'Some error in fetching active tenders';
  expect(lists.list()).toEqual({ rows: [], error, isBusy: false });
});

test.each(['viewed', 'saved', 'interested'] as const)(
  'a signed-out user has no %s list, and nothing is sent for it',
  async (kind) => {
    const lists = await openLists();
    await lists.dispatch(actions.setCurrentTenderType(kind));
    expect(lists.sent).toHaveLength(0);
    const error = `Can not fetch ${kind} tenders`;
    expect(lists.list(kind)).toEqual({ rows: [], error, isBusy: false });
  },
);

test.each([
  {
    mode: 'CONTRACTS',
    signedIn: true,
    kind: 'interested',
    sent: ['ACTIVE', 'ARCHIVED', 'FOLLOWED'],
  },
  { mode: 'CONTRACTS', signedIn: false, kind: 'archived', sent: ['ARCHIVED'] },
  {
    mode: 'MANAGE_CONTRACTS',
    signedIn: true,
    kind: 'active',
    sent: [undefined, undefined, undefined],
  },
  { mode: 'TENDERS_RESULTS', signedIn: true, kind: 'archived', sent: [] },
  { mode: 'GLOBAL_TENDERS', signedIn: true, kind: 'archived', sent: ['ARCHIVED'] },
] as const)('in $mode the tab "$kind" fetches $sent', async ({ mode, signedIn, kind, sent }) => {
  const lists = await openLists({ signedIn, mode });
  await lists.dispatch(actions.setCurrentTenderType(kind));
  // The number of requests counts as well. MANAGE_CONTRACTS sends three that name no tenderType,
  // while the archive of TENDERS_RESULTS sends none. In CONTRACTS a signed-in user who opens
  // "interested" sets off three lists, none of them asked for under that name.
  expect(lists.sent.map(({ body }) => body.tenderType)).toEqual(sent);
});

test('the archive of another year is fetched in every mode, unless told otherwise', async () => {
  const lists = await openLists({ mode: 'TENDERS_RESULTS' });
  // The second argument holds the request back, so 2020 is not asked for. The year 2021 is,
  // although opening the archive tab in this mode fetches nothing.
  await lists.dispatch(actions.setArchivedYear(2020, true));
  await lists.dispatch(actions.setArchivedYear(2021));
  expect(lists.sent.map(({ body }) => [body.tenderType, body.year])).toEqual([['ARCHIVED', 2021]]);
});

describe('the lists of an account', () => {
  const MODES = ['ALL_TENDERS', 'TENDERS_RESULTS', 'GLOBAL_TENDERS', 'GLOBAL_TENDERS_RESULTS'];
  const everywhere = (lists: Awaited<ReturnType<typeof openLists>>) =>
    MODES.map((mode) => lists.list('viewed', mode as TenderMode));

  test('come from every mode, and one that fails fails alone', async () => {
    const lists = await openLists({ signedIn: true });
    await lists.dispatch(
      search('road'),
      actions.userTendersRequest({ tenderType: 'viewed', isIndianUser: true }),
    );
    // The search for 'road' sends a request too, so those of the account are picked out by their
    // type.
    const requests = lists.sent.filter(({ body }) => body.tenderType === 'VIEWED');
    expect(requests).toHaveLength(4);
    // The requests come in the order of MODES, so number 1, the one that fails, is
    // TENDERS_RESULTS. The third and fourth are answered after it and must still fill their lists.
    for (const [index, { answer }] of requests.entries()) {
      await answer(index === 1 ? failure() : page(0, [`row ${index}`]));
    }
    expect(everywhere(lists)).toEqual([
      { rows: ['row 0'], error: null, isBusy: false },
      { rows: [], error: 'Some error in fetching viewed tenders', isBusy: false },
      { rows: ['row 2'], error: null, isBusy: false },
      { rows: ['row 3'], error: null, isBusy: false },
    ]);
    expect(lists.state().searchItem.searchString).toBe('road');
  });

  test('leave nothing waiting when nobody is signed in or the mode has none', async () => {
    const lists = await openLists();
    await lists.dispatch(actions.userTendersRequest({ tenderType: 'viewed', isIndianUser: true }));
    expect(lists.sent).toHaveLength(0);
    for (const list of everywhere(lists)) {
      expect(list).toEqual({ rows: [], error: 'Can not fetch viewed tenders', isBusy: false });
    }

    // These lists have a store of their own, so the errors from the signed-out part above cannot
    // show up here.
    const contracts = await openLists({ signedIn: true });
    await contracts.dispatch(
      actions.userTendersRequest({ tenderType: 'viewed', tenderMode: 'CONTRACTS' }),
    );
    const error = 'Unsupported Tender Mode - CONTRACTS';
    expect(contracts.list('viewed', 'CONTRACTS')).toEqual({ rows: [], error, isBusy: false });
  });
});

test('a cleared list is fetched again after a second, even when clearing was refused', async () => {
  const lists = await openLists({ signedIn: true });
  await lists.dispatch(actions.clearAllTenders('viewed'));
  expect(lists.sent.map(({ path }) => path)).toEqual(['/api/v1/user-preference/viewed-tenders']);
  await lists.sent[0]?.answer(failure('Not now'));
  // The wait runs on the fake clock, so moving it a full second ends it at once. The turn after
  // that lets the worker send the request that is answered as sent[1].
  jest.advanceTimersByTime(1000);
  await settled();
  jest.useRealTimers();
  await lists.sent[1]?.answer(page(0, ['still here']));
  expect(lists.list('viewed')).toEqual({ rows: ['still here'], error: null, isBusy: false });
});

test('what a cleared list held is followed nowhere any more', async () => {
  const lists = await openLists({ signedIn: true });
  const content = [{ tenderId: 'by the server', saved: true }, { tenderId: 'never' }];
  const left = [{ tenderId: 'in a list left before', saved: true }];
  const before = { ...appStore().getState().tenders, tenders: { ALL_TENDERS: { active: left } } };
  // Each place that can hold a follow gets a tender of its own: a row marked by the server, a list
  // covered by the present one, a tender's page and a mark made in this run. Clearing has to reach
  // all four. The contract shares savedTenders with them and must keep its mark, as must the
  // result in followedBidAwards.
  await lists.dispatch(
    actions.setStateExplicitly(
      {
        tenders: {
          GLOBAL_TENDERS: { active: content },
          CONTRACTS: { active: [{ contractId: 'a contract' }] },
        },
        coveredLists: [{ before, home: 'under it', isSignedIn: true }],
      },
      true,
    ),
    actions.fetchDetailSuccess({ tenderId: 'on its page', saved: true }),
    LoginActions.markTenderAsFollowed('in this run', false, true),
    LoginActions.markTenderAsFollowed('a contract', false, true),
    LoginActions.markTenderAsFollowed('a result', true, true),
    actions.clearAllTenders('saved'),
  );
  await lists.sent[0]?.answer({ ok: true, data: { data: { tenderData: { totalElements: 0 } } } });
  await lists.sent[1]?.answer({ ok: true, data: { success: true } });
  expect(processSlots.store?.getState().login).toMatchObject({
    savedTenders: {
      'by the server': false,
      'in a list left before': false,
      'on its page': false,
      'in this run': false,
      'a contract': true,
    },
    followedBidAwards: { 'a result': true },
  });
  // The server's lists lag behind.
  jest.advanceTimersByTime(1000);
  await settled();
  await lists.sent[2]?.answer(page(0, []));
  await lists.dispatch(actions.tendersRequest('active', {}));
  const outdated = { number: 0, content: [{ tenderId: 'in this run', saved: true }] };
  await lists.sent[3]?.answer({
    ok: true,
    data: { success: true, data: { tenderData: outdated } },
  });
  // The late row still says that the tender is saved. The mark left by the clearing has to
  // outweigh it, or the tender would look followed again.
  expect(appStore().getState().login.savedTenders['in this run']).toBe(false);
});

test('only a search that was sent is recorded, with what it found', async () => {
  const lists = await openLists();
  // With false as the second argument nothing is sent, so sent[0] below is the search for 'road',
  // and 'later' must not be among the events. The 60 recorded there is the total of the reply, not
  // its single row.
  await lists.dispatch(actions.setSearchItem({ searchString: 'later' }, false));
  await lists.dispatch(search('road'));
  await lists.sent[0]?.answer(page(0, ['a'], { KEYWORD: ['road'] }));
  await waitFor(() => expect(sentToEngagement).not.toEqual([]));
  expect(sentToEngagement).toEqual([
    {
      name: 'Tender searched',
      properties: expect.objectContaining({
        Screen: 'listing',
        'Login state': 'Logged Out',
        'Search term': 'road',
        'Active result': 60,
      }),
    },
  ]);
});

test('typed words that were refused are searched for by the next try, and by no other', async () => {
  const lists = await openLists();
  const again = actions.tendersRequest('active', { searchItem: { searchString: 'road' } });
  // Takes what follows the equals sign in the path, the value of searchBar.
  const paths = () => lists.sent.map(({ path }) => path.split('=')[1]);
  await lists.dispatch(actions.setSearchItem({ searchString: 'road' }, true, true));
  await lists.sent[0]?.answer(failure());
  await lists.dispatch(again);
  await lists.sent[1]?.answer(page(0, ['a'], { KEYWORD: ['road'] }));
  // The words are the same in all three requests. The second still counts as typed because the
  // first was refused; once an answer has come, asking again is an ordinary reload and sends
  // false.
  await lists.dispatch(again);
  expect(paths()).toEqual(['true', 'true', 'false']);
});

/*
 * Runs sequences of actions through the tenders reducer and checks the rows, loading flags,
 * filters and next searches that come out. The ask helper plays the worker: it builds a search,
 * raises the flag and records the search as asked. That very object must then go into the success
 * or failure action, because the reducers compare searches by identity and drop an answer to any
 * other. The shared states warm and shown are reused by many tests, which relies on the reducer
 * not changing the state it is given.
 */
import type { ListKind } from '../../core/Constants';
import { isFilterChanged } from '../filters/filterEntries';
import type { ListRecord } from '../records/listRecords';
import { getFilters, nextPageSearchSelector, searchSelector } from '../slice/tendersSelectors';
import actions, { reducer } from '../slice/tendersSlice';
import { INITIAL_STATE, type TendersState } from '../slice/tendersState';
import { TENDER_ENTITY, type TenderMode } from '../tenderModes';
import type { FilterEcho, SearchInfo, ServerPage } from './searchTypes';

type Action = Parameters<typeof reducer>[1];

const run = (state: TendersState, ...dispatched: Action[]): TendersState =>
  dispatched.reduce(reducer, state);

const warm = run(INITIAL_STATE, actions.warmFilters(), actions.applyFilters());

/**
 * The total stays 60 however many ids are given, and page(0) is an empty page.
 */
const page = (number: number, ...ids: string[]): ServerPage => ({
  number,
  totalElements: 60,
  numberOfElements: ids.length,
  content: ids.map((tenderId) => ({ tenderId })),
});

/** What the list worker does up to the moment when the request leaves. */
const ask = (
  state: TendersState,
  { isNext = false, kind = 'active' as ListKind, tenderMode = state.tenderMode } = {},
): { state: TendersState; search: SearchInfo } => {
  const list = { tenderType: kind, tenderMode };
  const root = { tenders: state };
  // A further page repeats the search that brought the rows, with the next number. A first page
  // takes the list's current search and adds the typed words and number 0.
  const search: SearchInfo = isNext
    ? nextPageSearchSelector(root, list)
    : { ...searchSelector(root, list), searchItem: state.searchItem, number: 0, tenderMode };
  // The flag must come before tendersAsked. Setting it for a first page swaps the searches
  // recorded earlier for copies; done afterwards, it would swap this one too, and its own answer
  // would be dropped.
  const flag = isNext
    ? actions.tendersRequestNext(kind)
    : actions.setFetching(kind, true, tenderMode);
  return { state: run(state, flag, actions.tendersAsked(kind, search)), search };
};

const ids = (state: TendersState, mode: TenderMode = 'ALL_TENDERS', kind: ListKind = 'active') =>
  state.tenders[mode]?.[kind]?.map((row) => row.tenderId);

/**
 * The first flag stands for loading a first page, the second for loading a further one.
 */
const flags = (
  state: TendersState,
  mode: TenderMode = 'ALL_TENDERS',
  kind: ListKind = 'active',
) => [state.fetching[mode]?.[kind], state.fetchingNext[mode]?.[kind]];

/**
 * An empty filter object names no filter, so they return to their defaults, while undefined
 * confirms the filters that were asked for.
 */
const echo = (filter: FilterEcho['filter'], sort = 'RELEVANCE:DESC'): FilterEcho => ({
  filter,
  sort,
});

/** A list that shows the first page of a search for "road". */
const shown = (() => {
  const typed = run(warm, actions.setSearchItem({ searchString: 'road' }));
  const { state, search } = ask(typed);
  return run(
    state,
    actions.tendersSuccess('active', search, page(0, 'a', 'b'), echo({ KEYWORD: 'road' })),
  );
})();

const keywords = (search?: SearchInfo) => search?.filter?.KEYWORD;

describe('a first page', () => {
  test('replaces the rows and makes the filters show what the server applied', () => {
    expect(ids(shown)).toEqual(['a', 'b']);
    expect(flags(shown)).toEqual([false, false]);
    expect(shown.firstFetch.ALL_TENDERS?.active).toBe(true);
    expect(shown.appliedFilters.KEYWORD).toMatchObject({ value: ['road'], changed: true });

    // The word is cleared before asking, so nothing brings KEYWORD back when the answer names only
    // CATEGORY.
    const { state, search } = ask(run(shown, actions.setSearchItem()));
    const next = run(
      state,
      actions.tendersSuccess(
        'active',
        search,
        page(0, 'c'),
        echo({ CATEGORY: 'Civil' }, 'VALUE:ASC'),
      ),
    );
    expect(ids(next)).toEqual(['c']);
    expect(next.appliedFilters.KEYWORD?.value).toEqual([]);
    // No word is searched here, so the filters open to editing become the applied ones.
    expect(next.filters).toMatchObject({
      CATEGORY: { value: ['Civil'] },
      sort: { value: 'VALUE:ASC' },
    });
    // Only the active list has asked, yet the sort that the server applied reaches the search of
    // the saved list as well.
    expect(next.search.ALL_TENDERS?.saved?.sort).toBe('VALUE:ASC');
  });

  test.each(Object.values(TENDER_ENTITY()).map(({ name }) => name))(
    'may name every filter that %s offers',
    (mode) => {
      const { state, search } = ask(run(INITIAL_STATE, actions.setTenderMode(mode)));
      // The sort is left out because it travels in its own field of the echo, beside the filters.
      const offered = Object.entries(state.defaultFilters).filter(
        ([key]) => key !== 'sort' && key !== 'MORE_FILTERS',
      );
      // A RANGE filter needs two bounds with a bar between them; the others take plain text.
      const values = offered.map(([key, { filterInputType }]) => [
        key,
        filterInputType === 'RANGE' ? '100000|200000' : 'GEM',
      ]);
      const answer = echo(Object.fromEntries(values));
      const answered = run(state, actions.tendersSuccess('active', search, page(0), answer));
      const named = Object.entries(answered.filters).filter(([, entry]) => isFilterChanged(entry));
      expect(named.map(([key]) => key)).toEqual(offered.map(([key]) => key));
      // No name may end up outside the filters, where it would be carried along without being
      // shown as one of them.
      expect(answered.passthroughFilters).toEqual({});
    },
  );

  test('shows a searched word as it was typed, so that its chip takes it away', () => {
    const typed = run(warm, actions.setSearchItem({ searchString: 'roads' }));
    const { state, search } = ask(typed);
    const spelled = echo({ KEYWORD: 'road', CATEGORY: 'Civil' });
    const after = run(state, actions.tendersSuccess('active', search, page(0, 'a'), spelled));
    const { KEYWORD, CATEGORY } = after.appliedFilters;
    // The typed "roads" wins over the server's "road" because the keywords are rewritten from the
    // search item. CATEGORY was not typed, so the server's value stands.
    expect([KEYWORD?.value, CATEGORY?.value]).toEqual([['roads'], ['Civil']]);
    const without = run(after, actions.removeFilter('STRING_KEYWORDS', 'KEYWORD', 'roads'));
    expect(without.searchItem.searchString).toBe('');
  });

  test('leaves alone what was chosen while it was on its way', () => {
    const { state, search } = ask(run(shown, actions.takeFilterSnapshot()));
    // These edits fall between the question and its answer, with a snapshot taken just before the
    // question.
    const edited = run(
      state,
      actions.addFilterValue('CATEGORY', 'Civil'),
      actions.removeFilterValue('KEYWORD', 'road'),
    );
    const answer = echo({ KEYWORD: 'road', MFA: 'x' }, 'VALUE:ASC');
    // Each reply runs on the same edited state, not on the result of the other.
    for (const reply of [
      actions.tendersSuccess('active', search, page(0, 'c'), answer),
      actions.tendersFailure('active', search, 'No network'),
    ]) {
      const { filters, appliedFilters } = run(edited, reply);
      expect(filters).toMatchObject({ CATEGORY: { value: ['Civil'] } });
      expect(filters.KEYWORD?.value).toEqual([]);
      expect(appliedFilters).toMatchObject({ KEYWORD: { value: ['road'] } });
      expect(appliedFilters.CATEGORY?.value).toEqual([]);
    }
    // Going back to the snapshot must give the filters of the rows now shown. The sort VALUE:ASC
    // came only with the answer, after the snapshot was taken, and still has to be in it.
    const left = run(
      edited,
      actions.tendersSuccess('active', search, page(0, 'c'), answer),
      actions.applyFilterSnapshot(),
    );
    expect(getFilters({ tenders: left })).toMatchObject({
      KEYWORD: { value: ['road'] },
      sort: { value: 'VALUE:ASC' },
    });
  });

  test('that a saved filter brought names on its further pages what that holds', () => {
    const { state, search } = ask(run(shown, actions.clearFiltersAndApply(false, 'id')));
    const after = run(
      state,
      actions.addFilterValue('CATEGORY', 'Civil'),
      actions.tendersSuccess(
        'active',
        search,
        page(0, 'a'),
        echo({ VALUE: '500|900', KEYWORD: 'dam' }, 'VALUE:ASC'),
      ),
    );
    // The answer's own filters and sort are stored with the rows, and the next page is built from
    // them. CATEGORY was chosen before the answer came but was not part of it, so it stays empty.
    expect(ask(after, { isNext: true }).search).toMatchObject({
      sort: 'VALUE:ASC',
      filter: { VALUE: '500|900', KEYWORD: ['dam'], CATEGORY: [] },
    });
  });

  test('without filters applies none that were chosen while it was on its way', () => {
    const { state, search } = ask(warm);
    // The echo names no filters, so the applied ones are read from the search that was asked. That
    // search left before CATEGORY was chosen.
    const after = run(
      state,
      actions.takeFilterSnapshot(),
      actions.addFilterValue('CATEGORY', 'Civil'),
      actions.tendersSuccess('active', search, page(0, 'a'), echo(undefined)),
    );
    expect(after.filters.CATEGORY?.value).toEqual(['Civil']);
    expect(after.appliedFilters.CATEGORY?.value).toEqual([]);
  });

  test('lands in the mode that asked, and leaves the filters of the current one alone', () => {
    const { state, search } = ask(warm);
    const switched = run(state, actions.setTenderMode('TENDERS_RESULTS'));
    const after = run(
      switched,
      actions.tendersSuccess('active', search, page(0, 'a'), echo({ KEYWORD: 'road' })),
    );
    expect(ids(after)).toEqual(['a']);
    expect(ids(after, 'TENDERS_RESULTS')).toEqual([]);
    // The check is for the same object: an answer to a list that is not on screen doesn't read its
    // echo into the filters at all.
    expect(after.filters).toBe(switched.filters);
  });

  test('of an account list fills the named mode without touching the home search', () => {
    const { state, search } = ask(shown, { kind: 'downloaded' });
    // The last argument marks the answer as that of an account list. Without this, the empty echo
    // could reset the filters of the home list.
    const after = run(
      state,
      actions.tendersSuccess('downloaded', search, page(0, 'd'), echo({}), 'ALL_TENDERS'),
    );
    expect(ids(after, 'ALL_TENDERS', 'downloaded')).toEqual(['d']);
    expect(after.appliedFilters).toBe(shown.appliedFilters);
    expect(after.search.ALL_TENDERS?.active).toBe(shown.search.ALL_TENDERS?.active);
  });

  test('answers only the last question, whichever answer comes first', () => {
    const old = ask(warm);
    const typed = run(old.state, actions.setSearchItem({ searchString: 'road' }));
    const last = ask(typed);
    const late = actions.tendersSuccess('active', old.search, page(0, 'old'), echo({}));
    const good = actions.tendersSuccess('active', last.search, page(0, 'new'), echo({}));

    // The second question has replaced the first in the record, so the late answer changes nothing
    // and the list goes on loading.
    const lateFirst = run(last.state, late);
    expect(ids(lateFirst)).toEqual([]);
    expect(flags(lateFirst)).toEqual([true, false]);
    for (const state of [run(lateFirst, good), run(last.state, good, late)]) {
      expect(ids(state)).toEqual(['new']);
      expect(flags(state)).toEqual([false, false]);
    }
    // A failure is held to the same rule as a success: one that belongs to an older search returns
    // the state untouched, without an error.
    const failedLate = run(last.state, actions.tendersFailure('active', old.search, 'late'));
    expect(failedLate).toBe(last.state);
    // Before a request leaves, the phone may still look for the session.
    const leaving = run(typed, actions.setFetching('active', true), late);
    // The typed state still has the old search on record, but setFetching swaps it for a copy, so
    // the late answer no longer matches. Taken in, its echo without filters would wipe out "road".
    expect(ask(leaving).search.filter).toEqual(typed.search.ALL_TENDERS?.active?.filter);
  });
});

describe('a further page', () => {
  test('follows the rows, with the search that fetched them', () => {
    // Typing and choosing without searching must not change what the next page asks.
    const edited = run(
      shown,
      actions.setSearchItem({ searchString: 'dam' }, false),
      actions.removeFilterValue('KEYWORD', 'road'),
    );
    const { state, search } = ask(edited, { isNext: true });
    expect(search.number).toBe(1);
    expect(keywords(search)).toEqual(['road']);
    expect(flags(state)).toEqual([false, true]);

    // The page calls itself 0 although page 1 was asked for. The number in the search counts, so 1
    // is stored and the next request asks for 2.
    const after = run(state, actions.tendersSuccessNext('active', search, page(0, 'c')));
    expect(ids(after)).toEqual(['a', 'b', 'c']);
    expect(after.data.ALL_TENDERS?.active?.number).toBe(1);
    expect(flags(after)).toEqual([false, false]);
    expect(ask(after, { isNext: true }).search.number).toBe(2);
  });

  test('follows the first one also where the server counts from 1', () => {
    const { state, search } = ask(warm);
    // The server calls its first page 1, but it is stored under the 0 that was asked for.
    // Otherwise the next request would ask for 2 and skip a page.
    const first = run(state, actions.tendersSuccess('active', search, page(1, 'a'), echo({})));
    expect(ask(first, { isNext: true }).search.number).toBe(1);
  });

  test('is kept under its own mode', () => {
    const { state, search } = ask(shown, { isNext: true });
    // The mode is read from the search, not from the state, so switching before the answer comes
    // doesn't move the rows.
    const after = run(
      state,
      actions.setTenderMode('TENDERS_RESULTS'),
      actions.tendersSuccessNext('active', search, page(1, 'c'), echo({ KEYWORD: 'road' })),
    );
    expect(ids(after)).toEqual(['a', 'b', 'c']);
    expect(ids(after, 'TENDERS_RESULTS')).toEqual([]);
  });

  test('is dropped once the list has asked something else, or when it came before', () => {
    const further = ask(shown, { isNext: true });
    const reply = actions.tendersSuccessNext('active', further.search, page(1, 'c'));
    // Asking for a first page forgets the further one that was awaited, so its reply is dropped
    // whether it comes before or after the new rows.
    const renewed = ask(run(further.state, actions.setSearchItem({ searchString: 'dam' })));
    const first = actions.tendersSuccess('active', renewed.search, page(0, 'x'), echo({}));
    for (const state of [run(renewed.state, reply, first), run(renewed.state, first, reply)]) {
      expect(ids(state)).toEqual(['x']);
      expect(flags(state)).toEqual([false, false]);
    }
    // The second copy of the reply still matches the record, but by then page 2 is expected and it
    // brings page 1. It only lowers the flag, so "c" is not added twice.
    expect(ids(run(further.state, reply, reply))).toEqual(['a', 'b', 'c']);
  });
});

describe('a failure', () => {
  test('keeps the rows, and the question for another try', () => {
    const { state, search } = ask(run(shown, actions.setSearchItem({ searchString: 'dam' })));
    // An Error is stored by its message; other values are turned into text, as the plain strings
    // in the next tests are.
    const failed = run(state, actions.tendersFailure('active', search, new Error('No network')));
    expect(ids(failed)).toEqual(['a', 'b']);
    expect(failed.error.ALL_TENDERS?.active).toBe('No network');
    expect(flags(failed)).toEqual([false, false]);
    expect(failed.searchItem.searchString).toBe('dam');
    expect(keywords(ask(failed).search)).toEqual(['dam']);
  });

  test('of a further page lets the list ask for it again', () => {
    const { state, search } = ask(shown, { isNext: true });
    const failed = run(state, actions.tendersFailure('active', search, 'No network'));
    expect(flags(failed)).toEqual([false, false]);
    // The failure doesn't advance the stored page number, so the next try asks for page 1 again
    // with equal contents, though in a new object.
    expect(ask(failed, { isNext: true }).search).toEqual(search);
  });

  test('belongs to the mode that asked', () => {
    const { state, search } = ask(warm);
    const switched = ask(run(state, actions.setTenderMode('TENDERS_RESULTS'))).state;
    const failed = run(switched, actions.tendersFailure('active', search, 'No network'));
    // The failed list stops loading in its own mode, while the request of the mode on screen goes
    // on and shows no error.
    expect(flags(failed)).toEqual([false, false]);
    expect(flags(failed, 'TENDERS_RESULTS')).toEqual([true, false]);
    expect(failed.error.TENDERS_RESULTS?.active).toBeNull();
    expect(failed.filters).toBe(switched.filters);
  });
});

// Each row gives whether the user is Indian, the mode asked for and the modes that should load.
// Without a named mode, an Indian user's request covers four modes and another user's only the two
// global ones.
test.each<[boolean, TenderMode | undefined, TenderMode[]]>([
  [true, undefined, ['ALL_TENDERS', 'TENDERS_RESULTS', 'GLOBAL_TENDERS', 'GLOBAL_TENDERS_RESULTS']],
  [false, undefined, ['GLOBAL_TENDERS', 'GLOBAL_TENDERS_RESULTS']],
  [true, 'TENDERS_RESULTS', ['TENDERS_RESULTS']],
])(
  'account lists, Indian user %s, mode %s: only what is fetched spins',
  (isIndianUser, tenderMode, modes) => {
    const state = run(
      warm,
      actions.userTendersRequest({ tenderType: 'downloaded', isIndianUser, tenderMode }),
    );
    const spinning = Object.entries(state.fetching).filter(([, kinds]) => kinds.downloaded);
    // Both sides are sorted because the order of the modes doesn't matter; the copy keeps the
    // table's own array as it is.
    expect(spinning.map(([mode]) => mode).sort()).toEqual([...modes].sort());
  },
);

describe('storing a further page of a long list', () => {
  const rowsOf = (pages: number, row: (index: number) => ListRecord) =>
    Array.from({ length: pages * 20 }, (_, index) => row(index));

  // All the rows come in one first page, so a list of 499 pages needs a single reply. The further
  // page that is then asked for has number 1, whatever the length.
  const listOf = (pages: number, row: (index: number) => ListRecord) => {
    const { state, search } = ask(warm);
    const content = rowsOf(pages, row);
    const first = actions.tendersSuccess('active', search, { content }, echo({}));
    return ask(run(state, first), { isNext: true });
  };

  test('looks into no row', () => {
    // Reading the id throws, and because the property is enumerable, copying a row by spreading it
    // would throw as well. Only the references to the rows may be moved.
    const sealed = (): ListRecord =>
      Object.defineProperty({}, 'tenderId', {
        enumerable: true,
        get: () => {
          throw new Error('A row was read');
        },
      });
    const { state, search } = listOf(2, sealed);
    const content = rowsOf(1, sealed);
    const after = run(state, actions.tendersSuccessNext('active', search, { content }, echo({})));
    // Two pages of 20 and the added one make 60.
    expect(after.tenders.ALL_TENDERS?.active).toHaveLength(60);
  });

  test('costs about the same on page 500 as on page 2', () => {
    const plain = (index: number): ListRecord => ({ tenderId: String(index), location: {} });
    const content = rowsOf(1, plain);
    // The lists hold 20 and 9,980 rows, and each gets the same 20 added.
    const lists = [listOf(1, plain), listOf(499, plain)].map(({ state, search }) => ({
      state,
      action: actions.tendersSuccessNext('active', search, { content }, echo({ KEYWORD: 'road' })),
      best: Number.POSITIVE_INFINITY,
    }));
    // The best of many interleaved runs: pauses of the machine only ever make a run longer.
    for (let round = 0; round < 200; round++) {
      for (const list of lists) {
        const start = process.hrtime.bigint();
        // The result is thrown away, so each round measures the same step from the same state.
        reducer(list.state, list.action);
        list.best = Math.min(list.best, Number(process.hrtime.bigint() - start));
      }
    }
    const [second = 0, late = 0] = lists.map(({ best }) => best);
    expect(second).toBeGreaterThan(0);
    // The long list has 499 times the rows, so work done on each row would go far beyond a factor
    // of 3, which leaves room for copying the references.
    expect(late).toBeLessThan(second * 3);
  });
});

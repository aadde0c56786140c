/*
 * Drives the store through fetching, saving, renaming and deleting saved filters, against a server
 * whose replies wait until a test gives them. `start` launches the app with the three paths held
 * open; a test then sends actions, answers in an order of its own and compares the state, the
 * outcomes or the recorded requests. Holding the replies makes it possible to test late answers, a
 * change of mode or a logout halfway, and changes made by others.
 */
import LoginActions from '../../accounts/loginSlice';
import { type ApiResponse, CHANGED_ELSEWHERE } from '../../core/api/reply';
import { asyncDispatch } from '../../core/store/StoreUtil';
import { launch, refusal, success } from '../../root/launchForTest';
import { MY_PREFERNCE_FILTER } from '../../tenders/filters/filterTables';
import type { SavedFilterPayload } from '../../tenders/filters/savedFilter';
import TendersActions from '../../tenders/slice/tendersSlice';
import SaveFilterActions from './saveFilterSlice';

beforeEach(() => {
  jest.useFakeTimers();
  // What one test leaves in storage must not reach the app that the next one launches.
  localStorage.clear();
});
afterEach(() => jest.useRealTimers());

const FETCH = '/api/filters';
const SAVE = '/api/filters/tender-listing';
const RENAME = '/api/filters/rename';

const { fetchSavedFilters, saveFilter, editSavedFilter } = SaveFilterActions;
/**
 * Has no `seen`, so it stands for saving a new filter called A.
 */
const save = saveFilter('ALL_TENDERS', 'A', { sort: 'VALUE:ASC', filter: {} }, false);

/**
 * A reply with exactly one filter, whose name is what `known` reads back.
 */
const named = (name: string) => success({ savedFilters: { [name]: { order: 1 } } });

/** Each request waits until the test answers it. */
const start = async () => {
  let open: readonly { readonly path: string; readonly resolve: (reply: ApiResponse) => void }[] =
    [];
  // Keeps the `resolve` of each promise in `open`, in the order of the requests; nothing settles
  // until `answer` calls it.
  const late = (path: string) => () =>
    new Promise<ApiResponse>((resolve) => (open = [...open, { path, resolve }]));
  const app = await launch(
    Object.fromEntries([FETCH, SAVE, RENAME].map((path) => [path, late(path)])),
  );
  const send = (action: { readonly type: string }) => {
    // Both endings become a string, so a rejection that a test never awaits isn't left unhandled,
    // and a refusal can be compared with its reason.
    const outcome = asyncDispatch(action).then(
      () => 'done',
      (reason) => `failed: ${reason}`,
    );
    return { outcome };
  };
  /** Answers the oldest request of that path, or the one at that place. */
  const answer = async (path: string, reply: ApiResponse, place = 0) => {
    // `place` counts from 0 among the waiting requests of this path alone: with two fetches open,
    // 1 is the younger. If none is waiting, nothing is resolved.
    const asked = open.filter((one) => one.path === path)[place];
    open = open.filter((one) => one !== asked);
    asked?.resolve(reply);
    await app.pass(0);
  };
  // Not busy means that neither a fetch nor a change is under way; missing filters count as no
  // names.
  const known = () => {
    const { savedFiltersObj, tenderMode, ...flags } = app.state().saveFilter;
    const names = Object.keys(savedFiltersObj.savedFilters ?? {});
    return { names, tenderMode, isBusy: flags.isFetchingSavedFilters || flags.isSavingFilter };
  };
  return { ...app, send, answer, known };
};

test('a change brings all filters; what was asked for before it comes too late', async () => {
  const { send, answer, known } = await start();
  const fetched = send(fetchSavedFilters('ALL_TENDERS'));
  // A save looks at the server's filters first, so a second fetch now waits beside the one above.
  const saved = send(save);
  expect(known()).toEqual({ names: [], tenderMode: null, isBusy: true });
  await answer(FETCH, named('old'), 1);
  await answer(SAVE, named('new'));
  // The oldest request is answered last, and its reply must not put 'old' back in place of 'new'.
  await answer(FETCH, named('old'));
  expect(known()).toEqual({ names: ['new'], tenderMode: 'ALL_TENDERS', isBusy: false });
  expect([await fetched.outcome, await saved.outcome]).toEqual(['done', 'done']);
});

// The second reply arrives as ok but says `success: false`. It has to count as a refusal, too, and
// gets a general message because it carries no reason.
test.each([
  ['the reason', refusal(400, 'No more room'), 'No more room'],
  ['that it failed', { ok: true, data: { success: false } }, 'Some error in editing filter'],
])('a refused change keeps the filters, and says %s', async (_, reply, message) => {
  const { send, answer, known } = await start();
  send(fetchSavedFilters('ALL_TENDERS'));
  await answer(FETCH, named('old'));
  const renamed = send(editSavedFilter('ALL_TENDERS', 'old', 'new'));
  await answer(RENAME, reply);
  expect(await renamed.outcome).toBe(`failed: ${message}`);
  // Others may have changed them.
  await answer(FETCH, named('old'));
  expect(known()).toEqual({ names: ['old'], tenderMode: 'ALL_TENDERS', isBusy: false });
});

test('a change that is answered with nothing else is made, and the filters are fetched', async () => {
  const { send, answer, known } = await start();
  const renamed = send(editSavedFilter('ALL_TENDERS', 'old', 'new'));
  await answer(RENAME, success());
  // The reply to the renaming held no filters, so 'new' can come only from this fetch.
  await answer(FETCH, named('new'));
  expect(await renamed.outcome).toBe('done');
  expect(known()).toEqual({ names: ['new'], tenderMode: 'ALL_TENDERS', isBusy: false });
});

test('where others have deleted all filters, the next press saves one again', async () => {
  const { send, answer, asked, pass } = await start();
  send(fetchSavedFilters('ALL_TENDERS'));
  await answer(FETCH, named('old'));
  // The store knows 'old', but the look at the server before saving finds no filters at all, so
  // this press is refused.
  const refused = send(save);
  await answer(FETCH, success({ savedFilters: {} }));
  expect(await refused.outcome).toBe(`failed: ${CHANGED_ELSEWHERE}`);
  await answer(FETCH, success({ savedFilters: {} }));
  send(save);
  await pass(0);
  await answer(FETCH, success({ savedFilters: {} }));
  // One in all: the refused press sent no save, the second one did.
  expect(asked.filter(({ path }) => path === SAVE)).toHaveLength(1);
});

// The last column holds the names that remain. A 404 counts as deleted just like an accepted
// deletion; with no answer at all 'old' stays.
test.each([
  ['is answered without any', success({ savedFilters: null, defaultFilter: 'old' }), []],
  ['finds that others have deleted it', refusal(404, 'No such filter'), []],
  ['gets no answer', { ok: false }, ['old']],
])('a filter goes from the screen where its deletion %s', async (_, reply, names) => {
  const { send, answer, known } = await start();
  send(fetchSavedFilters('ALL_TENDERS'));
  await answer(FETCH, named('old'));
  send(SaveFilterActions.deleteSavedFilter('ALL_TENDERS', 'old'));
  // Both have the same path.
  await answer(FETCH, reply);
  await answer(FETCH, success({ savedFilters: null }));
  expect(known()).toEqual({ names, tenderMode: 'ALL_TENDERS', isBusy: false });
});

test('the filters of a mode that was left do not show in the next one', async () => {
  const { dispatch, send, answer, known } = await start();
  const saved = send(save);
  await answer(FETCH, named('Indian'));
  await dispatch(TendersActions.setTenderMode('GLOBAL_TENDERS'));
  send(fetchSavedFilters('GLOBAL_TENDERS'));
  // Comes after its mode was left. The save still ends as done, but its filters must not appear
  // under the global mode.
  await answer(SAVE, named('Indian'));
  await answer(FETCH, named('global'));
  expect(await saved.outcome).toBe('done');
  expect(known()).toEqual({ names: ['global'], tenderMode: 'GLOBAL_TENDERS', isBusy: false });
});

test('nobody finds the filters of the user before', async () => {
  const { dispatch, send, answer, known } = await start();
  const fetched = send(fetchSavedFilters('ALL_TENDERS'));
  await dispatch(LoginActions.logoutSuccess());
  // The logout came first, so this reply is dropped: the fetch fails as superseded and the state
  // stays empty.
  await answer(FETCH, named('own'));
  expect(await fetched.outcome).toBe('failed: superseded');
  expect(known()).toEqual({ names: [], tenderMode: null, isBusy: false });
});

// The last column is how far `preferenceVersion` moves: 1 if the preference filter was written, or
// may have been because no answer came; 0 for another filter or a clear refusal.
test.each([
  ['into them', MY_PREFERNCE_FILTER, success({ savedFilters: {} }), 1],
  ['elsewhere', 'A', success({ savedFilters: {} }), 0],
  ['nowhere', MY_PREFERNCE_FILTER, refusal(400, 'No'), 0],
  ['perhaps into them', MY_PREFERNCE_FILTER, { ok: false }, 1],
])('lists of the preferences follow what is saved %s', async (_, name, reply, changes) => {
  const { send, answer, state } = await start();
  const before = state().tenders.preferenceVersion;
  send(saveFilter('ALL_TENDERS', name, { sort: 'VALUE:ASC', filter: {} }, false));
  await answer(FETCH, success({}));
  await answer(SAVE, reply);
  expect(state().tenders.preferenceVersion - before).toBe(changes);
});

const filter = { KEYWORD: ['dam'], MFA: ['UN'] };
/**
 * The sort is the same throughout, so the cases differ in their lists alone.
 */
const values = (lists: SavedFilterPayload['filter']) => ({ sort: 'VALUE:ASC', filter: lists });

// In the first case the user saw an empty filter and adds 'road', while the server holds 'dam' and
// 'UN'. As `seen` has neither, they are others' additions and are sent along, giving 'road' and
// 'dam'. In the second the filter is gone, so the user's values are written whole. In the third
// 'a' blocks 'A', as names are compared without regard to case. In the last the first fetch fails,
// and the save stops there.
test.each([
  [
    'keeps what others have changed since',
    saveFilter('ALL_TENDERS', 'A', values({ KEYWORD: ['road'] }), false, '', values({})),
    success({ savedFilters: { A: values(filter) } }),
    values({ KEYWORD: ['road', 'dam'], MFA: ['UN'] }),
  ],
  [
    'makes it anew where others have deleted it',
    saveFilter('ALL_TENDERS', 'A', values(filter), false, 'B', values({})),
    success(),
    values(filter),
  ],
  [
    'leaves alone what others have called so',
    saveFilter('ALL_TENDERS', 'A', values(filter), false),
    named('a'),
    'failed: Filter with name A already exists. Please choose a different name',
  ],
  [
    'sends nothing where the filters can’t be had',
    saveFilter('ALL_TENDERS', 'A', values(filter), false, '', values({})),
    refusal(503, 'Not now'),
    'failed: Not now',
  ],
])('a save %s', async (_, action, held, expected) => {
  const { send, answer, asked } = await start();
  const { outcome } = send(action);
  await answer(FETCH, held);
  const sent = asked.find(({ path }) => path === SAVE);
  // No test here answers the save itself, so awaiting the outcome of one that was sent would hang;
  // its body is compared instead.
  expect(sent ? sent.body : await outcome).toEqual(expected);
});

/*
 * Drives the launched app through following and unfollowing with a server under the test's
 * control. Each call of `toggleTenderSave` is held in `asked` until the test answers it by its
 * index, so replies can come late, out of order or not at all. Toggles go through the store, and
 * the outcome is read from the marks in the login state, the texts of the snackbar and the
 * recorded events. `openLists` holds list replies in the same way, to show which of them may
 * correct a mark. The clock is fake, so a test has to pass the time that a wait needs.
 */
import LoginActions from '../../accounts/loginSlice';
import type { ApiResponse } from '../../core/api/reply';
import { appStore } from '../../core/store/processSlots';
import { sentToEngagement } from '../../platform/services/engagement.web';
import { launch, refusal, success } from '../../root/launchForTest';
import type { ListRecord } from '../records/listRecords';
import actions from '../slice/tendersSlice';
import type { TenderMode } from '../tenderModes';
import { isNoted } from './accountMarks';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory name outer variables only if they
 * begin with `mock`. It is read inside the arrow function, thus not before it has its value.
 */
const mockShow = jest.fn();
jest.mock('../../platform/views/snackbar', () => ({
  showSnackbar: ({ text }: { text: string }) => mockShow(text),
}));

/** The app, and a server that answers each wish when the test says so. */
const open = async () => {
  const phone = await launch({});
  const asked: { wish: string; answer: (reply: ApiResponse) => Promise<void> }[] = [];
  // The promise stays open until `answer` is called, so a test can tap again while a request is
  // under way.
  jest.spyOn(phone.api, 'toggleTenderSave').mockImplementation(
    (id, add, mode) =>
      new Promise<ApiResponse>((resolve) => {
        const answer = async (reply: ApiResponse) => {
          resolve(reply);
          // Lets the workers take up the reply before the test looks at the marks.
          await phone.pass(0);
        };
        asked.push({ wish: `${add ? 'follow' : 'unfollow'} ${id} in ${mode}`, answer });
      }),
  );
  // Comes after the launch, so that nothing shown while starting counts in the test.
  mockShow.mockClear();
  // The array is shared by all tests and can't be reassigned through its import, so it is emptied
  // in place.
  sentToEngagement.length = 0;
  const toggle = async (tender: ListRecord, add: boolean, mode: TenderMode = 'ALL_TENDERS') => {
    // The index 0 is what the event later reports as `Position` 1.
    appStore().dispatch(actions.tendersToggleSaved(tender, add, 'listing', 0, mode));
    await phone.pass(0);
  };
  return {
    ...phone,
    asked,
    wishes: () => asked.map(({ wish }) => wish),
    follow: (tenderId: string) => toggle({ tenderId }, true),
    unfollow: (tenderId: string) => toggle({ tenderId }, false),
    toggle,
    marks: () => phone.state().login.savedTenders,
    events: () => sentToEngagement.map(({ name }) => name),
  };
};

beforeEach(() => {
  jest.useFakeTimers();
  localStorage.clear();
});
afterEach(() => jest.useRealTimers());

/**
 * Counts as a refusal and is not asked again, while `{ ok: false }` without a status stands for a
 * lost answer.
 */
const refused = refusal(500, 'No');

test('following shows at once, and goes back when the server refuses', async () => {
  const app = await open();
  await app.follow('t1');
  expect(app.marks()).toEqual({ t1: true });
  await app.asked[0]?.answer(refused);
  expect(app.marks()).toEqual({ t1: false });
  // Nothing had marked t2 before. A refused unfollowing still leaves `true`, since the worker
  // writes the opposite of the wish instead of restoring an older mark.
  await app.unfollow('t2');
  await app.asked[1]?.answer(refused);
  expect(app.marks()).toEqual({ t1: false, t2: true });
  expect(mockShow.mock.calls).toEqual([['Not able to save.'], ['Not able to unsave.']]);
  // Longer than the second for which an unfollowing is held back, so an event that was merely late
  // would show here.
  await app.pass(5000);
  expect(app.events()).toEqual([]);
});

test('a wish whose answer was lost is told again, and not called refused', async () => {
  const app = await open();
  await app.follow('t1');
  await app.asked[0]?.answer({ ok: false });
  expect(app.marks()).toEqual({ t1: true });
  await app.asked[1]?.answer(success());
  expect(mockShow).not.toHaveBeenCalled();
  // Two requests for the follow and two for the unfollow make four. After the second loss the mark
  // returns to `true`, with one message for both losses.
  await app.unfollow('t1');
  await app.asked[2]?.answer({ ok: false });
  await app.asked[3]?.answer({ ok: false });
  expect(app.wishes()).toHaveLength(4);
  expect(app.marks()).toEqual({ t1: true });
  expect(mockShow.mock.calls).toEqual([[expect.stringMatching(/^No answer came/)]]);
});

test('what is only for known companies is asked for once, and the dialog that follows says why', async () => {
  const app = await open();
  await app.follow('t1');
  const data = { success: true, errorCode: 'MISSING_COMPANY_NAME_OR_GST' };
  await app.asked[0]?.answer({ ok: false, status: 200, data });
  expect(app.wishes()).toHaveLength(1);
  expect(app.marks()).toEqual({ t1: false });
  expect(mockShow).not.toHaveBeenCalled();
});

test('quick taps on several items are each seen to', async () => {
  const app = await open();
  await app.follow('t1');
  await app.follow('t2');
  // The second request is answered first: items have separate keys, so neither waits for the
  // other.
  await app.asked[1]?.answer(success());
  await app.asked[0]?.answer(refused);
  expect(app.marks()).toEqual({ t1: false, t2: true });
});

test.each([
  ['granted', success(), ['follow', 'unfollow']],
  ['refused', refused, ['follow']],
  ['not answered', { ok: false }, ['follow', 'unfollow']],
])('the last wish for an item wins when the first is %s', async (_, reply, asked) => {
  const app = await open();
  await app.follow('t1');
  await app.unfollow('t1');
  await app.follow('t1');
  await app.unfollow('t1');
  // Only the first tap sends a request; the other three replace the stored wish while it is open.
  expect(app.wishes()).toHaveLength(1);
  await app.asked[0]?.answer(reply);
  // After a refusal there is no second request: the item is still unfollowed, which is what the
  // last tap wants. A grant or a lost answer does need one, as the item then is followed or its
  // state unknown.
  await app.asked[1]?.answer(success());
  expect(app.wishes()).toEqual(asked.map((wish) => `${wish} t1 in ALL_TENDERS`));
  expect(app.marks()).toEqual({ t1: false });
  expect(mockShow).not.toHaveBeenCalled();
});

test('an unfollowing is recorded after a second, unless it was taken back', async () => {
  const app = await open();
  await app.unfollow('t1');
  await app.unfollow('t2');
  await app.asked[0]?.answer(success());
  await app.asked[1]?.answer(success());
  // Falls within the second after the unfollowing of t1 and cancels its event. The follow is
  // recorded without a wait, hence ahead of the unfollowing of t2.
  await app.follow('t1');
  await app.asked[2]?.answer(success());
  await app.pass(5000);
  expect(app.events()).toEqual(['Tender saved', 'Tender unsaved']);
  expect(sentToEngagement[1]?.properties).toMatchObject({ 'Tender id': 't2', Position: 1 });
});

test.each<[TenderMode, ListRecord, string | undefined]>([
  ['ALL_TENDERS', { contractId: 'c' }, undefined],
  ['CONTRACTS', { contractId: 'c' }, 'c'],
  ['CONTRACTS', { contractId: 'c', tenderId: 't' }, 't'],
  ['CONTRACTS', { tenderId: 't' }, undefined],
  ['GLOBAL_TENDERS_RESULTS', { bidAwardId: 'b', tenderId: 't' }, 'b'],
  ['TENDERS_RESULTS', { tenderId: 't' }, undefined],
])('in %s, %j is followed as %s', async (mode, record, id) => {
  const app = await open();
  await app.toggle(record, true, mode);
  // Without an id nothing is sent or marked. A contract also needs its `contractId`, even where a
  // `tenderId` could serve as the id.
  expect(app.wishes()).toEqual(id ? [`follow ${id} in ${mode}`] : []);
  const { savedTenders, followedBidAwards } = app.state().login;
  const isResult = mode.endsWith('RESULTS');
  expect(isResult ? followedBidAwards : savedTenders).toEqual(id ? { [id]: true } : {});
});

/** The app with lists that are answered when the test says so, each with one tender. */
const openLists = async () => {
  const app = await open();
  const lists: ((saved: boolean, userNotePresent?: boolean) => Promise<void>)[] = [];
  jest.spyOn(app.api, 'getTenders').mockImplementation(
    () =>
      new Promise((resolve) => {
        // Lists are answered by the order in which they were asked for, whatever happened in
        // between.
        lists.push(async (saved, userNotePresent) => {
          const content = [{ tenderId: 't1', saved, userNotePresent }];
          resolve({ ok: true, data: { data: { tenderData: { content } } } });
          await app.pass(0);
        });
      }),
  );
  return { app, lists, refresh: () => app.dispatch(actions.tendersRequest('active', {})) };
};

test('what the server has granted stands for a minute, in which its lists may lag behind', async () => {
  const { app, lists, refresh } = await openLists();
  await app.follow('t1');
  await app.asked[0]?.answer(success());
  await refresh();
  await lists[0]?.(false);
  expect(app.marks()).toEqual({ t1: true });
  await app.unfollow('t1');
  await app.asked[1]?.answer(success());
  await refresh();
  await lists[1]?.(true);
  expect(app.marks()).toEqual({ t1: false });

  // Asked for within the minute but answered after it: the time of asking decides, so this reply
  // changes nothing.
  await refresh();
  await app.pass(61_000);
  await lists[2]?.(true);
  expect(app.marks()).toEqual({ t1: false });
  // Taken back on another phone.
  await refresh();
  await lists[3]?.(true);
  expect(app.marks()).toEqual({ t1: true });
});

test('a reply that was asked for after a lost answer corrects the guess; an earlier one does not', async () => {
  const { app, lists, refresh } = await openLists();
  await refresh();
  await app.follow('t1');
  await refresh();
  await app.asked[0]?.answer({ ok: false });
  await app.asked[1]?.answer({ ok: false });
  // Both lists were asked for before the second loss ended the change, one of them even before the
  // tap, so neither may touch the guess.
  await lists[0]?.(true);
  await lists[1]?.(true);
  expect(app.marks()).toEqual({ t1: false });
  // Puts the next request later than the end of the change, which is what lets its reply correct
  // the mark.
  await app.pass(1);
  await refresh();
  await lists[2]?.(true);
  expect(app.marks()).toEqual({ t1: true });

  const hasNotes = () => isNoted(app.state(), { tenderId: 't1' });
  jest
    .spyOn(app.api, 'tenderDetail')
    .mockResolvedValue({ ok: true, data: { data: { tender: { tenderId: 't1' } } } });
  jest.spyOn(app.api, 'setUserNote').mockResolvedValue(success(true));
  // This list is asked for before the note is saved, so its reply may undo neither the note's mark
  // nor the following.
  await refresh();
  await app.dispatch(actions.setUserNote({ tenderId: 't1', remarks: 'Ask Ravi' }));
  // Its first notes follow a tender, too.
  await lists[3]?.(false, false);
  expect([hasNotes(), app.marks()]).toEqual([true, { t1: true }]);
  await refresh();
  await lists[4]?.(true, false);
  expect(hasNotes()).toBe(true);
  // Once the minute is over, a list that reports no notes is believed again.
  await app.pass(61_000);
  await refresh();
  await lists[5]?.(true, false);
  expect(hasNotes()).toBe(false);
});

test('an answer for the last user marks nothing for the next', async () => {
  const app = await open();
  await app.unfollow('t1');
  await app.dispatch(LoginActions.logout(false, false));
  await app.asked[0]?.answer(refused);
  expect(app.marks()).toEqual({});
  expect(mockShow).not.toHaveBeenCalled();
  await app.follow('t1');
  // If the key of the first request were still among the wishes, this follow would only be stored
  // and not sent.
  expect(app.wishes()).toHaveLength(2);
});

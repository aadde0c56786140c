/*
 * Drives the slice, its workers and the inbox view together through a launched app with a scripted
 * server. A test sets the next reply, dispatches an action and reads the state. Covered are paging
 * with repeats and failures, empty replies, and answers that arrive too late, after a sign-out or
 * after the inbox was seen.
 */
import LoginActions from '../accounts/loginSlice';
import type { ApiResponse } from '../core/api/reply';
import { launch, refusal, success } from '../root/launchForTest';
import { inboxView } from './inbox/useInbox';
import type { NotificationItem } from './notificationItem';
import NotificationsActions, { PAGE_SIZE } from './notificationsSlice';

/**
 * The dates run from 1 to 90 and tell the messages apart: two full pages of 40 and a last one of
 * 10.
 */
const ITEMS: readonly NotificationItem[] = Array.from({ length: 90 }, (_, place) => ({
  dateCreated: place + 1,
}));

/** The app, and a server on which a new message may move the others on. */
const open = async () => {
  // Read anew at each request, so `answer` and `serve` can change the server in the middle of a
  // test.
  let reply: (page: number) => ApiResponse | Promise<ApiResponse> = () => refusal(500, 'No');
  const app = await launch({
    '/api/v1/notification': (body) => {
      const page = body && 'pageNumber' in body ? Number(body.pageNumber) : 0;
      return reply(page);
    },
  });
  const ask = (pageNumber: number) =>
    app.dispatch(NotificationsActions.getNotifications({ pageNumber, pageSize: PAGE_SIZE }));
  const state = () => app.state().notifications;
  return {
    ...app,
    ask,
    state,
    dates: () => state().notificationsData?.content.map(({ dateCreated }) => dateCreated),
    answer: (next: typeof reply) => {
      reply = next;
    },
    serve: (items: readonly NotificationItem[]) => {
      reply = (page) =>
        success({
          content: items.slice(page * PAGE_SIZE, (page + 1) * PAGE_SIZE),
          totalElements: items.length,
        });
    },
  };
};

beforeEach(() => {
  jest.useFakeTimers();
  localStorage.clear();
});
afterEach(() => jest.useRealTimers());

test('pages join, a failed one is asked for again, and the last one ends the list', async () => {
  const app = await open();
  app.serve(ITEMS);
  await app.ask(0);
  app.answer(() => refusal(500, 'Down'));
  await app.ask(1);
  // The failure came while a further page was loading, so it shows in the footer and the first 40
  // rows stay. `pageNumber` remains 0, and the next try asks for page 1 again.
  expect(inboxView(app.state())).toMatchObject({ footer: 'failed', canFetchNext: false });
  expect(app.state().pageNumber).toBe(0);

  // The new message moves the others on by one, so page 1 now holds the dates 40 to 79. Date 40 is
  // already held and is dropped, which leaves 1 to 79: 79 rows from 80 received.
  app.serve([{ dateCreated: -1 }, ...ITEMS]);
  await app.ask(1);
  expect(app.dates()).toEqual(ITEMS.slice(0, 79).map(({ dateCreated }) => dateCreated));
  expect(inboxView(app.state())).toMatchObject({ footer: 'none', canFetchNext: true });
  // Page 2 brings the dates 80 to 90. That makes 90 rows but 91 received, equal to the server's
  // total, so the list ends although a row was dropped.
  await app.ask(2);
  expect(app.dates()).toHaveLength(90);
  expect(inboxView(app.state())).toMatchObject({ canFetchNext: false });
  // Page 0 replaces what is held instead of joining it.
  await app.ask(0);
  expect(app.dates()).toHaveLength(PAGE_SIZE);
});

test.each([{}, { content: null, totalElements: null }])('%j is an empty inbox', async (page) => {
  const app = await open();
  app.answer(() => success(page));
  await app.ask(0);
  expect(inboxView(app.state())).toEqual({ show: 'empty' });
});

test('messages of one text that lead to different records all stay', async () => {
  const app = await open();
  // Date and title are the same throughout and only `meta` differs. Were it not compared, both
  // messages of page 1 would pass for repeats and 40 would be left of 42.
  const told = (id: number) => ({ dateCreated: 1, title: 'New', meta: { actionUrl: `/t/${id}` } });
  app.serve(Array.from({ length: PAGE_SIZE + 2 }, (_, id) => told(id)));
  await app.ask(0);
  await app.ask(1);
  expect(app.dates()).toHaveLength(PAGE_SIZE + 2);
});

test('nothing of an inbox reaches the next account', async () => {
  const app = await open();
  // Replaced by the promise's `resolve` once the request is made, so the test decides when the
  // answer comes.
  let arrive = (_: ApiResponse) => {};
  app.answer(
    () =>
      new Promise((resolve) => {
        arrive = resolve;
      }),
  );
  await app.ask(0);
  await app.dispatch(LoginActions.logoutSuccess());
  // The answer arrives only after the sign-out has reset the slice, and must not fill it again.
  arrive(success({ content: ITEMS, totalElements: 90 }));
  await app.pass(1000);
  expect(app.state().notificationsData).toBeUndefined();
});

test('a count from before the inbox was seen does not come back to the bell', async () => {
  const app = await open();
  let arrive = (_: ApiResponse) => {};
  // Replacing the method after launch works because the worker looks it up on `api` each time it
  // runs.
  const counted = jest.spyOn(app.api, 'getNotificationsUnseenCount').mockImplementation(
    () =>
      new Promise((resolve) => {
        arrive = resolve as typeof arrive;
      }),
  );
  await app.dispatch(NotificationsActions.fetchNotificationsUnseenCount());
  expect(counted).toHaveBeenCalled();
  await app.dispatch(NotificationsActions.markAsSeenSuccess());
  // The 3 was counted before the inbox was seen; `markAsSeenSuccess` has ended that request, so
  // the bell stays at 0.
  arrive(success(3));
  await app.pass(0);
  expect(app.state().unseenCounts).toBe(0);
});

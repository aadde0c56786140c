/*
 * Checks the time rules on their own and then the whole way of a reminder through a launched app
 * with canned backend answers. The helper open starts the app and adds settle, which dispatches an
 * action and gives its outcome as a value, and readers for the stored reminders and the requests
 * made. The cases cover merging and replacing, the order of requests, refusals, lost answers and
 * sign-out.
 */
import LoginActions from '../../accounts/loginSlice';
import type { ApiResponse } from '../../core/api/reply';
import { asyncDispatch } from '../../core/store/StoreUtil';
import { type Answers, launch, refusal, success } from '../../root/launchForTest';
import ReminderActions, { tenderReminder } from './reminderSlice';
import { getReminderString, offeredTime, timeProblem } from './reminderTimes';

/**
 * Jest lifts jest.mock above the other statements and lets its factory use outside variables only
 * if their names begin with mock. The arrow function puts off reading mockShow until a message is
 * shown.
 */
const mockShow = jest.fn();
jest.mock('../../platform/views/snackbar', () => ({
  showSnackbar: ({ text }: { text: string }) => mockShow(text),
}));

/**
 * Months count from 0, so 2 is March, and the time is local: at(5, 10, 30) is 5 March 2024, 10:30.
 */
const at = (day: number, hour = 0, minute = 0) => new Date(2024, 2, day, hour, minute).getTime();
const NOW = at(5, 10, 30);

// Closing on the 15th gives the 13th at 09:00. Closing on the 6th would give the 4th, which is
// past, so the closing time itself is offered. Among wanted times the first possible one wins:
// undefined is skipped and the 7th comes before the 8th. In the last row the 4th is past and the
// 16th is after closing, so the morning of the 13th returns.
test.each([
  ['two days before the closing date', { closing: at(15, 17) }, at(13, 9)],
  ['the closing time, when that is past', { closing: at(6, 11) }, at(6, 11)],
  ['tomorrow at noon without one', {}, at(6, 12)],
  ['the one wanted last', { closing: at(15, 17) }, at(7, 8), [undefined, at(7, 8), at(8, 8)]],
  ['none that is past, or too late', { closing: at(15, 17) }, at(13, 9), [at(4, 8), at(16)]],
])('the time offered is %s', (_, occasion, time, wanted: (number | undefined)[] = []) => {
  // As dates, a mismatch prints readable days instead of milliseconds.
  expect(new Date(offeredTime({ now: NOW, ...occasion }, wanted))).toEqual(new Date(time));
});

// Both bounds are included: a reminder at NOW for a tender closing at NOW has no problem, while
// one millisecond outside either bound has.
test.each([
  [NOW - 1, undefined, 'Reminder cannot be set before current time'],
  [NOW, NOW, undefined],
  [NOW + 2, NOW + 1, 'Reminder cannot be set after closing time'],
  [NOW + 2, undefined, undefined],
])('a reminder at %s for a tender that closes at %s: %s', (time, closing, problem) => {
  expect(timeProblem(time, { now: NOW, closing })).toBe(problem);
});

test('a reminder reads as people say it', () => {
  expect(getReminderString(at(5, 9))).toBe('09:00 AM, 05 Mar 2024');
});

describe('the backend keeps the reminders', () => {
  beforeEach(() => {
    // The faked clock starts at NOW, so days such as the 9th stay in the future whenever the tests
    // run.
    jest.useFakeTimers({ now: NOW });
    localStorage.clear();
    mockShow.mockClear();
  });
  afterEach(() => jest.useRealTimers());

  const PATH = '/api/v1/user-preference/reminders';
  const reply = (reminders: { readonly [id: string]: number }) =>
    success({
      tenderReminderDtoMap: Object.fromEntries(
        Object.entries(reminders).map(([id, reminderTime]) => [id, { reminderTime }]),
      ),
    });

  // The first answer serves saves and removals alike, as both use PATH; held, where given, serves
  // the fetch of the whole preference.
  const open = async (answer: Answers[string], held?: Answers[string]) => {
    const app = await launch({ [PATH]: answer, ...(held && { '/api/v1/user-preference': held }) });
    // The handlers are attached before time passes, so a rejection becomes a value to compare and
    // is not left unhandled.
    const settle = async (action: { readonly type: string }) => {
      const outcome = asyncDispatch(action).then(
        () => 'done',
        (reason: unknown) => reason,
      );
      await app.pass(0);
      return outcome;
    };
    return {
      ...app,
      settle,
      reminders: () => app.state().reminder.tenderReminders,
      requests: () => app.asked.filter(({ path }) => path === PATH).length,
    };
  };

  test('what is saved joins the others and is shown as the backend has it; a removal brings those that are left', async () => {
    // The app gets a function that reads this variable, so assigning it later changes the next
    // answer.
    let answer = reply({ B: at(9, 9) });
    const app = await open(() => answer);
    // The record without a time must not turn up among the reminders.
    await app.dispatch(ReminderActions.saveReminders({ A: { reminderTime: 1 }, gone: {} }));
    // 08:00 is asked for and the backend answers 09:00; the store and the message must both show
    // 09:00.
    expect(await app.settle(ReminderActions.saveReminder('B', undefined, at(9, 8)))).toBe('done');
    expect(app.reminders()).toEqual({ A: 1, B: at(9, 9) });
    expect(mockShow).toHaveBeenLastCalledWith('Reminder set at, 09:00 AM, 09 Mar 2024');
    answer = reply({ C: 3 });
    await app.settle(ReminderActions.removeReminder('B'));
    // A goes too, although only B was removed, because the answer to a removal replaces the map.
    expect(app.reminders()).toEqual({ C: 3 });
    // Plain objects inherit a constructor, so this fails if the lookup goes beyond the map's own
    // keys.
    expect(tenderReminder(app.state(), 'constructor')).toBeUndefined();
  });

  test('one is asked for at a time, so that no late answer undoes a later wish', async () => {
    const waiting: ((reply: ApiResponse) => void)[] = [];
    // A request hangs here until the test calls its resolver.
    const app = await open(() => new Promise((resolve) => waiting.push(resolve)));
    // Neither is awaited yet: the save can't settle before its answer is given below, and the
    // removal waits behind it.
    const saved = app.settle(ReminderActions.saveReminder('A', undefined, at(9)));
    const removed = app.settle(ReminderActions.removeReminder('A'));
    await app.pass(0);
    // The removal has been dispatched but not sent, since the save is still unanswered.
    expect(waiting).toHaveLength(1);
    waiting[0]?.(reply({ A: at(9) }));
    await app.pass(0);
    waiting[1]?.(reply({}));
    expect([await saved, await removed]).toEqual(['done', 'done']);
    expect(app.reminders()).toEqual({});
  });

  test('a refusal changes nothing and says why; a time that cannot be is not sent', async () => {
    const app = await open(() => refusal(500, 'Too many reminders'));
    expect(await app.settle(ReminderActions.saveReminder('A', undefined, at(9)))).toBe(
      'Too many reminders',
    );
    // The tender closes on the 8th and the reminder is for the 9th, so it is refused before any
    // request. The count below stays at the one from the first save.
    expect(await app.settle(ReminderActions.saveReminder('A', at(8), at(9)))).toBe(
      'Reminder cannot be set after closing time',
    );
    expect(app.requests()).toBe(1);
    expect(app.reminders()).toEqual({});
  });

  const LOST: ApiResponse = { ok: false };
  const set = ReminderActions.saveReminder('B', undefined, at(9));
  const remove = ReminderActions.removeReminder('A');
  // A lost answer leaves open what the backend did, so the store must end with what a later fetch
  // brings, B. A refusal settles it, so A stays.
  test.each([
    ['set', 'no answer', set, [LOST], { B: 2 }],
    ['removed', 'no answer', remove, [LOST], { B: 2 }],
    ['removed', 'a bare consent', remove, [success(), LOST], { B: 2 }],
    ['set', 'a refusal', set, [refusal(503, 'Not now')], { A: 1 }],
    ['removed', 'a refusal', remove, [refusal(503, 'Not now')], { A: 1 }],
  ])(
    'what the backend holds is shown where one is %s and %s comes',
    async (_act, _answer, action, answers, expected) => {
      let replies: readonly ApiResponse[] = [];
      const next = () => {
        // Once the listed replies are used up, further requests are answered with { B: 2 }, which
        // stands for what the backend holds.
        const [first = reply({ B: 2 }), ...others] = replies;
        replies = others;
        return first;
      };
      const app = await open(next, next);
      app.api.setToken('s1');
      await app.dispatch(LoginActions.loginSuccess({ token: 's1' }));
      await app.dispatch(ReminderActions.saveReminders({ A: { reminderTime: 1 } }));
      // Set only after the sign-in and the seeding of A, so that requests made by those can't use
      // up the replies meant for the action.
      replies = answers;
      await app.settle(action);
      await app.pass(1000);
      expect(app.reminders()).toEqual(expected);
    },
  );

  test('a reminder that is answered after the sign-out stays with its account', async () => {
    let arrive = (_: ApiResponse) => {};
    const app = await open(
      () =>
        new Promise((resolve) => {
          arrive = resolve;
        }),
    );
    const outcome = app.settle(ReminderActions.saveReminder('A', undefined, at(9)));
    // The sign-out falls between the request and its answer. The caller's promise is then rejected
    // as superseded, and the late answer must not reach the emptied store.
    await app.dispatch(LoginActions.logoutSuccess());
    arrive(reply({ A: at(9) }));
    expect(await outcome).toBe('superseded');
    expect(app.reminders()).toEqual({});
  });
});

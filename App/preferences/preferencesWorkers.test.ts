/*
 * Runs the workers in a launched app and plays the server by hand: a change is sent and stays open
 * until the test answers it. Reads of the record are mocked apart from that and return what the
 * server holds at that moment. The cases cover the order of changes, what is sent when the app's
 * record is out of date, and what becomes of waiting changes when the session ends.
 */
import { type UserPreference, userPreference } from '../accounts/accountTypes';
import LoginActions from '../accounts/loginSlice';
import { type ApiResponse, CHANGED_ELSEWHERE } from '../core/api/reply';
import { shapedReply } from '../core/api/shapedReply';
import { asyncDispatch } from '../core/store/StoreUtil';
import { SUPERSEDED } from '../core/store/watchers';
import SaveFilterActions from '../filters/saved/saveFilterSlice';
import LocationActions from '../profile/location/locationSlice';
import { launch, refusal, success } from '../root/launchForTest';
import { MY_PREFERNCE_FILTER } from '../tenders/filters/filterTables';
import PreferencesActions from './preferencesSlice';

const PATH = '/api/v1/user-preference';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const adding = (name: string) => ({ add: [name], remove: [] });

/** A signed-in app whose changes are answered when the test lets them. */
const start = async (
  stored: ApiResponse = success({ keywords: ['road'] }),
  known: UserPreference = { keywords: ['road'] },
) => {
  // What a read finds, as opposed to known, which is what the app believes. Two different values
  // play a change made elsewhere.
  let held = stored;
  // The replies that are still owed, oldest first: wait appends to the list and answer takes from
  // its front.
  const open: ((reply: ApiResponse) => void)[] = [];
  const wait = () => new Promise<ApiResponse>((resolve) => open.push(resolve));
  // The empty kind is the address of the whole record, to which both applying and clearing post.
  const kinds = ['', '/location', '/value', '/keyword', '/authority'];
  const app = await launch(Object.fromEntries(kinds.map((kind) => [PATH + kind, wait])));
  app.api.setToken('token');
  await app.dispatch(LoginActions.loginSuccess({ token: 'token' }));
  await app.dispatch(LoginActions.fetchPrefsSuccess(known));
  // Reads share the address of the whole record, whose replies wait for the test. Answering them
  // from held leaves the open list to the changes.
  const fetched = jest
    .spyOn(app.api, 'getPreference')
    .mockImplementation(() => shapedReply(userPreference, Promise.resolve(held)));
  // Whatever launching and signing in have asked for is dropped, so that the first answer goes to
  // the test's own change.
  open.length = 0;
  app.asked.length = 0;
  return {
    ...app,
    // A good reply becomes what later reads find, as if the server had stored it; a refusal leaves
    // that alone. With no request open, this only sets what the next read returns.
    answer: async (reply: ApiResponse) => {
      if (reply.ok) held = reply;
      open.shift()?.(reply);
      await app.pass(0);
    },
    /** The changes that were sent, and not the lists that follow them. */
    sent: () =>
      app.asked.flatMap(({ path, body }) =>
        path.startsWith(PATH) ? [[path.slice(PATH.length + 1), body]] : [],
      ),
    fetched,
    preference: () => app.state().login.preference,
  };
};

// The third column is sent when the server holds more than the app knows, the last one when
// neither has anything: 'dam' saved over 'canal' sends both, over nothing just 'dam'.
test.each([
  ['keyword', PreferencesActions.saveKeywords(adding('dam')), ['dam', 'canal'], ['dam']],
  ['authority', PreferencesActions.saveAuthorities(adding('PWD')), ['NHAI', 'PWD'], ['PWD']],
  ['location', LocationActions.saveLocations(adding('GOA')), ['KERALA', 'GOA'], ['GOA']],
  [
    '',
    PreferencesActions.applyAllPreferences({ keywords: ['canal'] }),
    { keywords: [], authorities: ['NHAI'], locations: ['KERALA'] },
    {},
  ],
])(
  'a change of "%s" is made on what the server holds by now',
  async (kind, action, sent, first) => {
    const elsewhere = { keywords: ['canal'], authorities: ['NHAI'], locations: ['KERALA'] };
    const saveOver = async (stored: ApiResponse, known?: UserPreference) => {
      const app = await start(stored, known);
      // Turns a rejection into a value, so that it can be compared below and doesn't count as
      // unhandled.
      const saved = asyncDispatch(action).catch((reason) => reason);
      await app.pass(0);
      // The promise goes back inside an object, because an async function that returned it
      // directly would wait for an answer that isn't given.
      return { ...app, saved };
    };
    expect((await saveOver(success(elsewhere))).sent()).toEqual([[kind, sent]]);
    expect((await saveOver(success(), {})).sent()).toEqual([[kind, first]]);
    // The app knows a record but the server returns none, so nothing is sent that would rest on
    // either.
    expect((await saveOver(success(), elsewhere)).sent()).toEqual([]);
    // When the read itself fails, the change isn't attempted and the save fails with the server's
    // message.
    const unknown = await saveOver(refusal(503, 'Not now'));
    expect(await unknown.saved).toBe('Not now');
    expect(unknown.sent()).toEqual([]);
  },
);

test('changes go one after the other, so that the last answer holds them all', async () => {
  const { dispatch, answer, sent, preference, state } = await start();
  await dispatch(PreferencesActions.resetPreference('value', 'tender amount'));
  await dispatch(PreferencesActions.resetPreference('authorities', 'authority'));
  const saved = asyncDispatch(PreferencesActions.saveKeywords(adding('dam')));
  // Three changes are dispatched, but only the first has left; the others wait for its answer.
  expect(sent()).toEqual([['value', { first: 0, second: 0 }]]);
  await answer(refusal(500, 'Not now'));
  expect(preference()).toEqual({ keywords: ['road'] });
  expect(state().preferences.resettingPreference).toMatchObject({
    value: false,
    authorities: true,
  });
  // This is also what the next read finds, so the waiting save adds 'dam' to 'road' and sends
  // both, the new name first.
  await answer(success({ keywords: ['road'], authorities: [] }));
  // The answer has lost 'road' on purpose: the store must take over the server's record and not
  // the list that was sent.
  await answer(success({ keywords: ['dam'] }));
  await saved;
  expect(sent().slice(1)).toEqual([
    ['authority', []],
    ['keyword', ['dam', 'road']],
  ]);
  expect(preference()).toEqual({ keywords: ['dam'] });
});

test('what is crossed out goes from the record that an earlier change has left', async () => {
  const { dispatch, answer, sent } = await start();
  await dispatch(PreferencesActions.saveKeywords(adding('dam')));
  await dispatch(PreferencesActions.applyAllPreferences({ keywords: ['road'] }));
  // By its turn the removal finds 'road' and 'dam' and sends 'dam'. Worked out from the record
  // known at the press, which had only 'road', it would have sent an empty list.
  await answer(success({ keywords: ['road', 'dam'] }));
  expect(sent()[1]).toEqual(['', { keywords: ['dam'] }]);
});

test('an editor saves its own change alone, whatever an earlier one has made of the list', async () => {
  const { dispatch, answer, sent } = await start();
  await dispatch(PreferencesActions.applyAllPreferences({ keywords: ['road'] }));
  await dispatch(PreferencesActions.saveKeywords(adding('dam')));
  await dispatch(PreferencesActions.saveKeywords(adding('canal')));
  // The list is empty now, so the first save sends 'dam' alone and must not bring 'road' back. The
  // second then builds on that answer.
  await answer(success({ keywords: [] }));
  await answer(success({ keywords: ['dam'] }));
  expect(sent().slice(1)).toEqual([
    ['keyword', ['dam']],
    ['keyword', ['canal', 'dam']],
  ]);
});

test('what still waits for its turn when the session ends is never sent', async () => {
  const { dispatch, sent } = await start();
  // Stays unanswered, which keeps the next change waiting in the queue.
  await dispatch(PreferencesActions.resetPreference('location', 'location'));
  const saved = asyncDispatch(PreferencesActions.saveAuthorities(adding('PWD')));
  // The expectation is attached before signing out, so the rejection already has a handler when it
  // comes.
  const told = expect(saved).rejects.toBe(SUPERSEDED);
  await dispatch(LoginActions.logoutSuccess());
  await told;
  expect(sent().filter(([kind]) => kind === 'authority')).toEqual([]);
});

test('a record that comes after the end of the session that asked for it is sent to nobody', async () => {
  const { dispatch, fetched, sent } = await start();
  // Holds back the read instead of the change: the save has its turn and is waiting for the record
  // when the session ends.
  let arrive = (_: ApiResponse<UserPreference>) => {};
  fetched.mockReturnValueOnce(new Promise((resolve) => (arrive = resolve)));
  await dispatch(PreferencesActions.saveKeywords(adding('dam')));
  await dispatch(LoginActions.logoutSuccess());
  // Somebody is signed in again when the record arrives, so a check for a running session alone
  // wouldn't stop the save.
  await dispatch(LoginActions.loginSuccess({ token: 'next' }));
  arrive({ ok: true, data: { data: { keywords: ['road'] } } });
  await dispatch(LoginActions.resetOtpCounts());
  expect(sent().filter(([kind]) => kind === 'keyword')).toEqual([]);
});

test('a record that was asked for before a change does not undo it', async () => {
  const { dispatch, answer, preference } = await start();
  await dispatch(LoginActions.fetchPrefs());
  // Puts the changed record into the store directly, without a save. It has to outlast the read
  // that was asked for before it.
  await dispatch(LoginActions.fetchPrefsSuccess({ keywords: ['dam'] }));
  await answer(success({ keywords: ['road'] }));
  expect(preference()).toEqual({ keywords: ['dam'] });
});

test.each([
  ['leaves the one that is there', { keywords: ['road'] }],
  ['is that of a new account', {}],
])('a record that comes without anything %s', async (_, known) => {
  const { dispatch, answer, preference } = await start(success(), known);
  // No change is open here, so each answer just sets what the next read finds: first nothing at
  // all, then an empty record. Both leave the known one and add the flag.
  for (const reply of [success(), success({})]) {
    await answer(reply);
    await dispatch(LoginActions.fetchPrefs());
    expect(preference()).toEqual({ ...known, isPreferenceFromLoginFetched: true });
  }
});

test('what others have emptied is looked up before the next press changes it', async () => {
  const { pass, sent } = await start(success({ keywords: [] }));
  const press = async () => {
    const outcome = asyncDispatch(PreferencesActions.saveKeywords(adding('dam')));
    // Keeps a rejection that comes while time passes from counting as unhandled. The caller still
    // gets it through the returned promise.
    outcome.catch(() => {});
    await pass(0);
    return outcome;
  };
  // The app knows 'road' but the server's list is empty, so the first press is refused and nothing
  // is sent.
  await expect(press()).rejects.toBe(CHANGED_ELSEWHERE);
  // Not awaited, because this press does send its change and no answer follows. The request holds
  // 'dam' alone, so the emptied list was taken over.
  void press();
  await pass(1000);
  expect(sent()).toEqual([['keyword', ['dam']]]);
});

test('the saved filter that is made of the preferences is changed in turn with them', async () => {
  const { dispatch, answer, asked, sent } = await start();
  await dispatch(PreferencesActions.resetPreference('value', 'tender amount'));
  const filter = { sort: '', filter: { KEYWORD: ['dam'] } };
  await dispatch(SaveFilterActions.saveFilter('ALL_TENDERS', MY_PREFERNCE_FILTER, filter, false));
  const isAsked = () => asked.some(({ path }) => path === '/api/filters');
  // The filter goes to another address and still waits, as the reset ahead of it in the queue has
  // no answer yet.
  expect([sent().length, isAsked()]).toEqual([1, false]);
  await answer(success({ keywords: ['road'] }));
  expect(isAsked()).toBe(true);
});

test('the whole record goes back as it came, and clearing sends none', async () => {
  // Neither field is one that the cards show. They have to survive, since applying posts the whole
  // record and not just the lists in it.
  const record = { accountId: '7', plan: { level: 2 } };
  const { dispatch, answer, sent } = await start(success(record), record);
  await dispatch(PreferencesActions.applyAllPreferences({}));
  await answer(success(record));
  await dispatch(PreferencesActions.clearAllPreferences());
  expect(sent()).toEqual([
    ['', { accountId: '7', plan: { level: 2 } }],
    ['', undefined],
  ]);
});

test('preferences that were cleared are gone, also where no record of them is left', async () => {
  const { dispatch, answer, pass, preference } = await start();
  await dispatch(PreferencesActions.clearAllPreferences());
  // A reply without a record leaves the known one after a plain fetch, but after clearing it must
  // empty the store.
  await answer(success());
  await pass(1000);
  expect(preference()).toEqual({ isPreferenceFromLoginFetched: true });
});

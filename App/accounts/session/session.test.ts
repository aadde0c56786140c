/*
 * Runs the app as a whole through sign-in, sign-out and the end of a session, and checks what is
 * left of one user when the next one comes. A test launches the app on a table of server answers,
 * dispatches actions, and then reads the state, localStorage and the list of requests that were
 * asked. The table is looked up when a request is made, so a test changes the server's mind by
 * replacing an entry after the launch. Entries that are functions can hold an answer back, which
 * lets a test place it before or after another step.
 */
import MiscActions from '../../core/MiscSlice';
import { asyncDispatch } from '../../core/store/StoreUtil';
import { ownValue } from '../../core/textMap';
import SaveFilterActions from '../../filters/saved/saveFilterSlice';
import { renewOldRows } from '../../lists/listFetching';
import { listStatus, tenderListView } from '../../lists/tenderListView';
import * as searchIndex from '../../platform/services/phoneSearch';
import * as push from '../../platform/services/push';
import { DOWNLOADED_FILES } from '../../platform/storage/downloadJob';
import { type Answers, launch, refusal, success } from '../../root/launchForTest';
import { REDUCER_VERSION } from '../../root/persistence';
import { chosenValues } from '../../tenders/filters/filterValues';
import { DEFAULT_SORT } from '../../tenders/lists/defaultSearch';
import TendersActions from '../../tenders/slice/tendersSlice';
import { leaveSignIn } from '../loginGate';
import LoginActions, { INITIAL_STATE, isLoggedIn } from '../loginSlice';
import OtpActions from '../otpSlice';

/**
 * The search for marks in the first test looks for digits that begin with 98000, so another number
 * here has to keep that beginning or the pattern has to change with it.
 */
const MOBILE = '9800000002';
const NEPAL = { name: 'NEPAL', countryCode: '+977' };
const SIGN_OUT = '/api/v2/login/logout';
const ROLE_DETAIL = '/api/v1/login/account/roledetail';

/**
 * The id and the company name begin with "own-", as do the other values that belong to this user,
 * so that a search for that prefix finds them wherever they were copied to.
 */
const account = {
  accountId: 'own-account',
  mobile: MOBILE,
  appUserInfoDto: {
    country: { name: 'INDIA', countryCode: '+91' },
    companyName: 'own-company',
    email: 'own@example.com',
  },
};

/**
 * Shared by the helpers and the tests, and passed to launch by reference. A path without an entry
 * counts as one that can't be reached: the restart test uses an empty table for a phone that is
 * offline.
 */
let answers: Answers;

// The table is built anew for each test because tests overwrite its entries. The storage is
// emptied since a token left in it would bring the last test's session back at the next launch.
beforeEach(() => {
  jest.useFakeTimers();
  localStorage.clear();
  answers = {
    '/api/app/v1/otp': success({ accountExists: true }),
    '/api/v2/login/otplogin': success({ token: 'own-token' }),
    [ROLE_DETAIL]: success(account),
    '/api/filters/filter': success({ filter: { KEYWORD: ['own-keyword'] } }),
    '/api/v1/user-preference': success({
      keywords: ['own-keyword'],
      tenderReminderDtoMap: { 'own-tender': { reminderTime: 5 } },
    }),
    '/api/v1/notification/unseen/count': success(4),
    [SIGN_OUT]: success(),
  };
});

// Fake time is set for one test at a time. While it is in force, delays such as the one before a
// kept action pass only when a test moves the clock.
afterEach(() => jest.useRealTimers());

type Phone = Awaited<ReturnType<typeof launch>>;

/**
 * The code is requested first and then used, as in the sign-in flow. This also returns while an
 * answer is still held back, which the test of a sign-in that was left relies on.
 */
const signIn = async ({ dispatch }: Phone) => {
  await dispatch(OtpActions.otpRequest(MOBILE, '+91'));
  await dispatch(LoginActions.loginRequest(MOBILE, false, '+91', '123456'));
};
/**
 * Signs in with the answers as they stand at the call, so a test that needs another account or
 * filter for the first sign-in has to replace them before.
 */
const signedIn = async () => {
  const phone = await launch(answers);
  await signIn(phone);
  return phone;
};

/**
 * Asks the state, not the API's token. The two are cleared in separate steps of the sign-out, and
 * so some tests check both.
 */
const isSignedIn = ({ state }: Phone) => isLoggedIn(state().login);
const isFiltered = ({ state }: Phone) =>
  chosenValues(state().tenders.filters.KEYWORD).includes('own-keyword');
/**
 * Two steps: the value is first added to the filters and then applied. The list is no longer that
 * of the preferences afterwards, which the tests of isPreference build on.
 */
const filter = async ({ dispatch }: Phone) => {
  await dispatch(TendersActions.addFilterValues('KEYWORD', ['own-keyword']));
  await dispatch(TendersActions.applyFilters(false));
};

/** As if another list had been opened above the one on screen. */
const goOn = async ({ state, dispatch }: Phone) => {
  // The covered list holds the whole present state of the tenders, so whatever was filtered or
  // searched for is now there twice and has to be forgotten in both places.
  const coveredLists = [{ home: 'below', before: state().tenders, isSignedIn: true }];
  await dispatch(TendersActions.setStateExplicitly({ coveredLists }));
};

// Fills many places with values of the account, proves that they are there, and then signs out.
// Without the first check an empty result at the end could also mean that nothing had been filled
// in.
test('signing out leaves nothing of the account on the phone but who it was', async () => {
  const phone = await signedIn();
  // These spies have to be in place before the sign-out. They still call through to what they
  // watch.
  const emptied = jest.spyOn(searchIndex, 'deleteAllItems');
  const badge = jest.spyOn(push, 'setIconBadge');
  const tray = jest.spyOn(push, 'dismissNotifications');
  await filter(phone);
  await phone.dispatch(
    SaveFilterActions.fetchSavedFiltersSuccess({ savedFilters: { 'own-filter': {} } }),
  );
  await phone.dispatch(MiscActions.verifyGst('own-gst'));
  await phone.dispatch(
    MiscActions.verifyGstSuccess({ gstBasic: { companyName: 'own-company' } }, true),
  );
  await phone.dispatch(LoginActions.markTenderAsFollowed('own-tender', false, true));
  await phone.dispatch(LoginActions.setCurrentCountry(NEPAL));
  await goOn(phone);
  // Lies under a key of its own beside the token and the persisted state, and the sign-out has to
  // remove it separately.
  localStorage.setItem(DOWNLOADED_FILES, 'own-file');
  // Turns the value into text, so that marks are found at any depth, and drops duplicates. With no
  // match the result of match is null, and a Set made of null is empty, which is what the check
  // after the sign-out compares with.
  const marks = (value: unknown) => new Set(JSON.stringify(value).match(/own-\w+|98000\d+/g));
  // Walks the storage by index instead of by known keys, so a value saved under a key added later
  // is looked at too.
  const stored = () =>
    Array.from({ length: localStorage.length }, (_, index) =>
      localStorage.getItem(localStorage.key(index) ?? ''),
    );
  expect(marks(phone.state())).toEqual(
    new Set([
      'own-token',
      'own-account',
      'own-company',
      'own-keyword',
      'own-filter',
      'own-tender',
      'own-gst',
      MOBILE,
    ]),
  );

  expect(marks(stored())).toContain('own-token');
  // Without arguments this is the user's own wish: the server is told first, and its success is in
  // the table.
  await phone.dispatch(LoginActions.logout());
  expect(marks(phone.state())).toEqual(new Set());
  // The id and the number are the two values that forgetOnPhone writes back after it has removed
  // the rest, for the events of a signed-out user.
  expect(marks(stored())).toEqual(new Set(['own-account', MOBILE]));
  expect(phone.api.getToken()).toBeUndefined();
  expect(emptied).toHaveBeenCalled();
  expect(badge).toHaveBeenLastCalledWith(0);
  expect(tray).toHaveBeenCalled();
  // The country outlives the session, while the rest of the slice goes back to its initial values.
  // The count of 1 comes from the handover to the next person and makes the screens start anew.
  expect(phone.state().login).toEqual({
    ...INITIAL_STATE,
    userCount: 1,
    isIndianUser: false,
    currentCountry: NEPAL,
    intermediateSelectedCountry: NEPAL,
  });
});

// The last column says whether the user stays signed in. Status 0 and 500 leave it open whether
// the server has ended the session, so the sign-out is given up; 401 means that the token is void
// already, so it goes on as after a success.
test.each([
  ['no answer', refusal(0, ''), true],
  ['a failure', refusal(500, 'Down'), true],
  ['a token the server no longer knows', refusal(401, 'Unauthorized'), false],
])('a sign-out that meets %s', async (_, answer, staysSignedIn) => {
  const phone = await signedIn();
  await filter(phone);
  answers[SIGN_OUT] = answer;
  await phone.dispatch(LoginActions.logout());
  expect(isSignedIn(phone)).toBe(staysSignedIn);
  expect(isFiltered(phone)).toBe(staysSignedIn);
  // A user who signs in next gets the lists of their own preferences.
  expect(phone.state().tenders.isPreference).toBe(!staysSignedIn);
  // Has to be reset both ways, also where the sign-out has failed and the user may try again.
  expect(phone.state().login.isLogginOut).toBe(false);
});

// The first sign-out marks the user as leaving before it asks the server. The second one, such as
// a refusal starts, finds that mark and clears the filters, which it would keep for a session that
// merely ended.
test('a request refused during the sign-out ends the session, and the filters go all the same', async () => {
  const phone = await signedIn();
  await filter(phone);
  // A promise that never settles, so the first sign-out stays under way until the second overtakes
  // it.
  answers[SIGN_OUT] = () => new Promise(() => {});
  await phone.dispatch(LoginActions.logout());
  expect(isSignedIn(phone)).toBe(true);
  await phone.dispatch(LoginActions.logout(false, false));
  expect(isSignedIn(phone)).toBe(false);
  expect(isFiltered(phone)).toBe(false);
});

// Both tabs share one storage. The token in it is no longer that of this session, so forgetOnPhone
// removes neither the token nor the persisted state.
test('a session that ends leaves alone whoever has signed in since in another tab', async () => {
  const phone = await signedIn();
  localStorage.setItem('token', 'their-token');
  localStorage.setItem('persist:primary', 'their-state');
  await phone.dispatch(LoginActions.logout(false, false));
  // Makes the signed-out app go on working, to see that it neither picks up the other tab's token
  // nor writes over what is stored.
  await phone.dispatch(TendersActions.reFetchAllTendersTypes());
  expect(phone.api.getToken()).toBeUndefined();
  expect(localStorage.getItem('token')).toBe('their-token');
  expect(localStorage.getItem('persist:primary')).toBe('their-state');
});

test('after a sign-out the list waits for its next rows without the old ones', async () => {
  const phone = await signedIn();
  const rows = { ALL_TENDERS: { active: [{ tenderId: 't1' }] } };
  await phone.dispatch(TendersActions.setStateExplicitly({ tenders: rows }, true));
  // Set after the sign-in, so that the request that follows the sign-out stays open. An answer
  // would end the loading that is checked here.
  answers['/api/tender/v2'] = () => new Promise(() => {});
  await phone.dispatch(LoginActions.logout());
  const list = { tenderMode: 'ALL_TENDERS', tenderType: 'active' } as const;
  // Two things have to come together for this: the old rows are gone, and the list counts as being
  // fetched from the moment it is handed over. Without the second it could pass for an empty list.
  expect(tenderListView(listStatus(phone.state(), list))).toEqual({ show: 'loading' });
});

test('the filters go with a deleted account', async () => {
  answers['/api/v1/account/deletion/delete'] = success();
  const phone = await signedIn();
  await filter(phone);
  await phone.dispatch(LoginActions.accountDeletionRequest('123456', '+91', MOBILE));
  // Ends the session without a request to sign out. Unlike logout(false, false), which stands for
  // a session that the server ended, this form takes the filters along at once.
  await phone.dispatch(LoginActions.logout(false));
  expect(isFiltered(phone)).toBe(false);
  expect(phone.state().tenders.isPreference).toBe(true);
});

// At the end of the session the app remembers whose it was. The next sign-in compares that id with
// the new account: 'own-account' again changes nothing, while 'other-account' resets the filters,
// the search, the tab, the year and the covered lists.
test.each([
  ['the same account', account, true],
  ['another account', { ...account, accountId: 'other-account' }, false],
])(
  'an ended session keeps the filters and the way back until %s signs in',
  async (_, next, staysFiltered) => {
    const phone = await signedIn();
    await filter(phone);
    await phone.dispatch(TendersActions.setCurrentTenderType('saved'));
    await phone.dispatch(TendersActions.setArchivedYear(2019));
    await phone.dispatch(TendersActions.setSearchItem({ searchString: 'own-search' }));
    await goOn(phone);
    await phone.dispatch(LoginActions.logout(false, false));
    const isSearched = () => JSON.stringify(phone.state().tenders.search).includes('own-search');
    expect(isSearched()).toBe(true);
    answers[ROLE_DETAIL] = success(next);
    // Forgets the requests made so far, so that those counted below come from the second sign-in.
    phone.asked.length = 0;
    await signIn(phone);
    const lists = phone.asked.filter(({ path }) => path === '/api/tender/v2');
    // One request for either user: the handover itself doesn't ask for the list, but leaves that
    // to the set-up that follows.
    expect(lists).toHaveLength(1);
    expect(JSON.stringify(lists).includes('own-search')).toBe(staysFiltered);
    expect(isSearched()).toBe(staysFiltered);
    expect(phone.state().tenders.searchItem.searchString).toBe(staysFiltered ? 'own-search' : '');
    if (!staysFiltered) expect(isFiltered(phone)).toBe(false);
    // The screens that are open start anew for somebody else.
    expect(phone.state().login.userCount).toBe(staysFiltered ? 0 : 1);
    expect(phone.state().tenders.coveredLists).toHaveLength(staysFiltered ? 1 : 0);
    const { selectedTenderType, archivedYear } = phone.state().tenders;
    expect(selectedTenderType.ALL_TENDERS).toBe(staysFiltered ? 'saved' : 'active');
    expect(archivedYear === 2019).toBe(staysFiltered);
  },
);

test('another account finds nothing that was looked for before its sign-in, however late it is answered', async () => {
  const find = (body = {}) => {
    // The row's id repeats the filter that was asked for, so the rows on screen tell which
    // question they answer.
    const filter = ownValue(body, 'filter') ?? {};
    const content = [{ tenderId: JSON.stringify(filter) }];
    return success({ tenderData: { content, number: 0 }, filter, sort: ownValue(body, 'sort') });
  };
  answers['/api/tender/v2'] = find;
  const phone = await signedIn();
  await filter(phone);
  await phone.dispatch(LoginActions.logout(false, false));
  let arrive = () => {};
  // From here on a request for the list hangs until arrive is called. The search below starts one,
  // and the entry is put back right after it, so later requests are answered at once.
  answers['/api/tender/v2'] = (body) =>
    new Promise((resolve) => {
      arrive = () => resolve(find(body));
    });
  await phone.dispatch(TendersActions.setSearchItem({ searchString: 'new-search' }));
  answers['/api/tender/v2'] = find;
  // The default filter is asked for after the handover to the other account but before the new
  // list is requested. Letting the old answer in here hits the gap in which it could be taken for
  // the new user's rows.
  answers['/api/filters/filter'] = () => {
    arrive();
    return success({});
  };
  answers[ROLE_DETAIL] = success({ ...account, accountId: 'other-account' });
  await signIn(phone);
  const { tenders, isPreference, searchItem, appliedFilters } = phone.state().tenders;
  // An id of '{}' means that the row was found without a filter; the late answer would have
  // carried 'own-keyword' in it.
  expect(tenders.ALL_TENDERS?.active).toEqual([{ tenderId: '{}' }]);
  expect(isPreference).toBe(true);
  expect(JSON.stringify([searchItem, appliedFilters])).not.toMatch(/(own|new)-/);
});

const { clearFiltersAndApply } = TendersActions;
/**
 * The two arguments show up in the request as defaultFilter and filterId: this one asks for all
 * tenders, and the next for the saved filter 7.
 */
const whole = clearFiltersAndApply(false, null);
const saved = clearFiltersAndApply(false, 7);
const other = { ...account, accountId: 'other-account' };

// Each case gives the steps before the sign-in, the account that then signs in, and the
// defaultFilter and filterId that the list has to be asked for with.
test.each([
  ['that the app opened with is that of their preferences', [], account, true, null],
  ['of all tenders stays that', [whole], account, false, null],
  ['of a saved filter that a link named stays that', [saved], account, false, 7],
  [
    'of a saved filter stays that after the end of their session',
    [saved, LoginActions.logout(false, false)],
    account,
    false,
    7,
  ],
  [
    "of another user's saved filter gives way to that of their preferences",
    [saved, LoginActions.logout(false, false)],
    other,
    true,
    null,
  ],
  [
    'of all tenders that another user had opened gives way to that of their preferences',
    [whole, LoginActions.logout(false, false)],
    other,
    true,
    null,
  ],
  [
    'is that of their preferences after a sign-out',
    [saved, LoginActions.logout()],
    other,
    true,
    null,
  ],
])('when somebody signs in, a list %s', async (_, steps, next, defaultFilter, filterId) => {
  // Cases with two steps end a session and so need one to begin with; those with none or one start
  // signed out. A second step added to a signed-out case would change how it starts.
  const phone = steps.length > 1 ? await signedIn() : await launch(answers);
  for (const step of steps) await phone.dispatch(step);
  answers[ROLE_DETAIL] = success(next);
  phone.asked.length = 0;
  await signIn(phone);
  const lists = phone.asked.filter(({ path }) => path === '/api/tender/v2');
  // The array has to match in length too, so a second request for the list fails the test.
  expect(lists).toMatchObject([{ body: { defaultFilter, filterId } }]);
});

const changeOfNumber = LoginActions.changeMobile({
  changeMobileState: 'NEW_MOBILE_NUMBER',
  mobile: '9811111111',
  otp: '123456',
});

// The request is sent in one session and answered in the next. Its token must not replace
// 'next-token' in the state or in the API.
test.each([
  ['a change of number', '/api/v1/MobileChange', changeOfNumber],
  [
    'a deletion',
    '/api/v1/account/deletion/delete',
    LoginActions.accountDeletionRequest('123456', '+91', MOBILE),
  ],
])('%s that is answered after the sign-out leaves the next session alone', async (_, path, act) => {
  const phone = await signedIn();
  let arrive = () => {};
  answers[path] = () =>
    new Promise((resolve) => {
      arrive = () => resolve(success({ token: 'late-token' }));
    });
  await phone.dispatch(act);
  // Makes sure that the request is really under way. If it had not been sent, the rest would pass
  // without a late answer.
  expect(phone.asked.map((request) => request.path)).toContain(path);
  await phone.dispatch(LoginActions.logout());
  answers['/api/v2/login/otplogin'] = success({ token: 'next-token' });
  await signIn(phone);
  arrive();
  await phone.pass(1000);
  expect(phone.state().login.info?.token).toBe('next-token');
  expect(phone.api.getToken()).toBe('next-token');
});

test('who has left the sign-in is not signed in by a late answer', async () => {
  const phone = await launch(answers);
  let arrive = () => {};
  answers['/api/v2/login/otplogin'] = () =>
    new Promise((resolve) => {
      arrive = () => resolve(success({ token: 'late-token' }));
    });
  await signIn(phone);
  // Comes between the request and its answer. The answer then has to be dropped, and the sign-in
  // must not be left as fetching.
  leaveSignIn();
  arrive();
  await phone.pass(1000);
  expect(isSignedIn(phone)).toBe(false);
  expect(phone.state().login.fetching).toBe(false);
});

// The first launch leaves its session in localStorage, and the second one starts from it, as a
// restart does. An older stored version makes the app read a form that it no longer writes.
test.each([
  ['online', REDUCER_VERSION, true],
  ['offline', REDUCER_VERSION, false],
  ['online, after a change of the stored form', '1.12', true],
  ['offline, after a change of the stored form', '1.12', false],
])('a restart keeps the session: %s', async (_, version, isOnline) => {
  await signedIn();
  localStorage.setItem('reducerVersion', version);
  // The launch keeps hold of this very object, so filling it later brings the connection back
  // without another launch. The shared table stays untouched.
  const now: Answers = isOnline ? answers : {};
  const phone = await launch(now);
  if (!isOnline) {
    expect(phone.state().login.info?.token).toBe('own-token');
    // The connection is back when the next screen asks.
    Object.assign(now, answers);
    await phone.dispatch(LoginActions.getRoleDetail());
  }
  expect(isSignedIn(phone)).toBe(true);
  expect(phone.api.getToken()).toBe('own-token');
});

test('a failed request for the account keeps it, and answers whoever waits', async () => {
  const phone = await signedIn();
  answers[ROLE_DETAIL] = refusal(500, 'Down');
  // The expectation is attached before time passes, so that the rejection already has a handler
  // when it comes; it is awaited afterwards.
  const failed = expect(asyncDispatch(LoginActions.getRoleDetail())).rejects.toBe('Down');
  await phone.pass(1000);
  await failed;
  expect(isSignedIn(phone)).toBe(true);
  expect(phone.state().login).toMatchObject({ isGettingRoleDetail: false, fetchingPrefs: false });
});

// The code has been requested but not yet entered. Work that needs an account must end without
// clearing the answer for the code, and without leaving a fetch open.
test('requests of a signed-out user leave the sign-in under way alone', async () => {
  const phone = await launch(answers);
  await phone.dispatch(LoginActions.incrementDetailPageCountUnregistered());
  await phone.dispatch(OtpActions.otpRequest(MOBILE, '+91'));
  await phone.dispatch(TendersActions.reFetchAllTendersTypes());
  await phone.dispatch(LoginActions.fetchPrefs());
  expect(phone.state().otp.response).toEqual({ accountExists: true });
  expect(phone.state().login).toMatchObject({
    detailPageCountUnregistered: 1,
    fetchingPrefs: false,
  });
});

test('the place of a signed-out user counts until they pick a country', async () => {
  answers['/api/internal/address'] = success({ countryInfo: NEPAL, state: 'Bagmati' });
  const phone = await launch(answers);
  expect(phone.state().login).toMatchObject({ currentCountry: NEPAL, isIndianUser: false });
  // The first steps would propose the state to a new user.
  expect(phone.state().login.userIpLocation).toEqual({ countryInfo: NEPAL });

  const FRANCE = { name: 'FRANCE', countryCode: '+33' };
  answers['/api/internal/address'] = () => {
    // The user picks a country while the place is still being looked up. The answer says INDIA,
    // but the choice of FRANCE was made meanwhile and has to stand.
    phone.dispatch(LoginActions.setIntermediateSelectedCountry(FRANCE));
    return success({ countryInfo: { name: 'INDIA', countryCode: '+91' }, state: 'Goa' });
  };
  // The sign-out ends by looking up the country again, which is how the second answer is asked
  // for.
  await phone.dispatch(LoginActions.logout(false));
  expect(phone.state().login).toMatchObject({
    intermediateSelectedCountry: FRANCE,
    isIndianUser: false,
    userIpLocation: { state: 'Goa' },
  });
});

test('who signs in far down a list stays there, and finds their marks', async () => {
  const phone = await launch(answers);
  // Repeats the page number as the row's id and marks the row as viewed if somebody is signed in
  // when it is asked for. Set after the launch, since it reads the phone.
  answers['/api/tender/v2'] = (body) => {
    const number = Number(ownValue(body ?? {}, 'pageNumber'));
    const content = [{ tenderId: String(number), viewed: isSignedIn(phone) }];
    return success({ tenderData: { number, last: false, content } });
  };
  await phone.dispatch(whole);
  await phone.dispatch(TendersActions.tendersRequestNext('active'));
  await signIn(phone);
  // Both pages are still there in their order, and both carry marks that only a signed-in request
  // gets, so they were fetched again in place.
  expect(phone.state().tenders.tenders.ALL_TENDERS?.active).toEqual([
    { tenderId: '0', viewed: true },
    { tenderId: '1', viewed: true },
  ]);
});

test('who reads on while they sign in keeps the list when they leave its filters as they were', async () => {
  answers['/api/filters/filter'] = success({});
  const find = (number: number) => {
    const content = [{ tenderId: String(number) }];
    return success({
      tenderData: { number, last: false, content },
      filter: {},
      sort: DEFAULT_SORT,
    });
  };
  let arrive = () => {};
  answers['/api/tender/v2'] = (body) => {
    const number = Number(ownValue(body ?? {}, 'pageNumber'));
    // The order of the two conditions matters: the launch asks for page 0 before phone has a
    // value, and reading it then would throw. Page 1 is held back while signed out and answered at
    // once afterwards.
    if (number === 0 || isSignedIn(phone)) return find(number);
    return new Promise((resolve) => {
      arrive = () => resolve(find(number));
    });
  };
  const phone = await launch(answers);
  await phone.dispatch(TendersActions.tendersRequestNext('active'));
  await signIn(phone);
  arrive();
  await phone.pass(1000);
  // Page 1 may be answered twice, once for the signed-out user and once for the account, but it
  // has to count once: rows 0 and 1.
  expect(phone.state().tenders.tenders.ALL_TENDERS?.active).toHaveLength(2);
  phone.asked.length = 0;
  // Nothing is asked for, as the rows already count as fetched for this account.
  renewOldRows();
  await phone.pass(1000);
  expect(phone.asked).toEqual([]);
});

test.each([
  ['the same user reads on where the list was', 'own-account', ['0 a', '1 b', '2 c']],
  ['another user starts at the top', 'other-account', ['0 a']],
])('when a session ends at a further page, %s', async (_, accountId, rows) => {
  let isRefused = false;
  answers['/api/tender/v2'] = (body) => {
    const number = Number(ownValue(body ?? {}, 'pageNumber'));
    if (isRefused) return refusal(401, 'Unauthorized');
    // Gives each page a row that can be told apart: page 0 holds '0 a', page 1 '1 b' and page 2 '2
    // c'.
    const content = [{ tenderId: `${number} ${'abc'[number]}`, viewed: true }];
    return success({ tenderData: { number, last: false, content } });
  };
  const phone = await signedIn();
  const list = () => phone.state().tenders.tenders.ALL_TENDERS?.active ?? [];
  await phone.dispatch(TendersActions.tendersRequestNext('active'));
  expect(list()).toHaveLength(2);

  isRefused = true;
  // Not awaited, so that the session ends while page 2 is being asked for and refused.
  phone.dispatch(TendersActions.tendersRequestNext('active'));
  await phone.dispatch(LoginActions.logout(false, false));
  // The rows stay in place for a signed-out user, but without the marks of the account.
  expect(list()).toEqual([{ tenderId: '0 a' }, { tenderId: '1 b' }]);

  isRefused = false;
  answers[ROLE_DETAIL] = success({ ...account, accountId });
  await phone.dispatch(OtpActions.otpRequest(MOBILE, '+91'));
  await phone.dispatch(LoginActions.loginRequest(MOBILE, false, '+91', '123456'));
  // For the same user the page that was refused is fetched too, which makes three rows. Another
  // account begins again with page 0.
  expect(list()).toEqual(rows.map((tenderId) => ({ tenderId, viewed: true })));
});

// A missing record becomes an empty filter for a new account, which lets the step for keywords
// open. For any other account it stays unknown, and nothing is asked on the strength of it.
test.each([
  ['a new account is asked', { country: NEPAL }, undefined, true],
  ['any other is not', account.appUserInfoDto, undefined, false],
  ['nor is it by an empty record', account.appUserInfoDto, {}, false],
])('what to look for, where the server holds nothing of it: %s', async (_, info, held, isAsked) => {
  answers[ROLE_DETAIL] = success({ ...account, appUserInfoDto: info });
  answers['/api/filters/filter'] = success(held);
  const phone = await signedIn();
  expect(phone.state().misc.keywordCaptureModalOpen).toBe(isAsked);
});

/** What a list of the preferences names where it only fetches the marks of its rows, and where it starts. */
const MARKS = {};
/**
 * A null filter leaves the choice to the server, whereas the empty one above is a filter that is
 * already known.
 */
const ANEW = null;

// The last column lists the expected requests in order. With changed keywords there are two: the
// marks are fetched first, and the list starts anew once the preferences turn out to differ.
test.each([
  ['the same user keeps the list of the preferences', 'own-account', 'own-keyword', [MARKS]],
  ['other preferences make it anew', 'own-account', 'other-keyword', [MARKS, ANEW]],
  ['another user gets their own', 'other-account', 'other-keyword', [ANEW]],
])('after the end of a session %s', async (_, accountId, keyword, expected) => {
  answers['/api/tender/v2'] = () =>
    success({ tenderData: { content: [{ tenderId: '1' }] }, filter: {} });
  const phone = await signedIn();
  // Lets the work of the first sign-in run out, so that it doesn't mix with the requests counted
  // later.
  await phone.pass(3000);
  await phone.dispatch(LoginActions.logout(false, false));
  answers[ROLE_DETAIL] = success({ ...account, accountId });
  answers['/api/v1/user-preference'] = success({ keywords: [keyword] });
  phone.asked.length = 0;
  await signIn(phone);
  await phone.pass(3000);
  const lists = phone.asked.filter(({ path }) => path === '/api/tender/v2');
  expect(lists.map(({ body }) => body)).toEqual(
    expected.map((filter) => expect.objectContaining({ filter })),
  );
});

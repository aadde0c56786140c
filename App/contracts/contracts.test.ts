/*
 * Runs the launched app against a table of prepared answers and checks what the contract steps
 * leave in the state, show to the user and send to the server. `open` starts the app and adds
 * helpers; a test then dispatches actions and compares the state, the recorded messages and the
 * list of requests. The cases centre on failures, answers without a body, overlapping fetches and
 * changes of session, where a contract could be lost, saved twice or shown out of date.
 */
import LoginActions from '../accounts/loginSlice';
import { signInSlots } from '../accounts/signInSlots';
import type { ApiResponse } from '../core/api/reply';
import { asyncDispatch } from '../core/store/StoreUtil';
import { type Answers, launch, refusal, success } from '../root/launchForTest';
import { setTenderMode } from '../tenders/slice/modeTransformers';
import TendersActions from '../tenders/slice/tendersSlice';
import ContractActions, { contractInHand } from './contractSlice';
import { whenSignedIn } from './wizard/whenSignedIn';

const mockShow = jest.fn();
// Jest lifts this call above the imports. `mockShow` is read only when a message is shown, by
// which time it has been set; the prefix "mock" is what lets the factory refer to it.
jest.mock('../platform/views/snackbar', () => ({
  showSnackbar: ({ text }: { text: string }) => mockShow(text),
}));

beforeEach(() => {
  jest.useFakeTimers();
  // One test stores a token, which would otherwise reach the next one.
  localStorage.clear();
});
afterEach(() => jest.useRealTimers());

const open = async (answers: Answers) => {
  const app = await launch(answers);
  // Messages shown during the launch don't count towards those a test expects.
  mockShow.mockClear();
  const wait = async (action: { readonly type: string }) => {
    // Turns a rejection into an ordinary result, so a test can compare the reason of a failure
    // directly. The catch is attached before time passes, so the rejection never goes unhandled.
    const outcome = asyncDispatch(action).catch((reason) => reason);
    await app.pass(1000);
    return outcome;
  };
  // A function, so that each call reads the state of that moment and not the one at launch.
  return { ...app, wait, contract: () => app.state().contract };
};

const LABOUR = '/api/v1/contract/labourSkills';
const POPULAR = '/api/v1/aggregations/popularCategories';
const SEARCH = '/api/filter/tender-listing/data';
const OFFLINE = 'No network';
const ERROR = 'Some error occured';

// The columns are the name, the action, the path that goes bad, the bad answer and the message
// expected. Undefined in the last one means that nothing may be shown, as for an offer of
// categories that never got an answer.
test.each<[string, { readonly type: string }, string, ApiResponse, string | undefined]>([
  ['labour', ContractActions.fetchLabourSkills(), LABOUR, refusal(500, OFFLINE), OFFLINE],
  ['half of labour', ContractActions.fetchLabourSkills(), LABOUR, success({ first: ['a'] }), ERROR],
  ['no search', ContractActions.fetchCategories('x'), SEARCH, refusal(500, OFFLINE), OFFLINE],
  ['no offer', ContractActions.fetchPopularCategories(), POPULAR, success(null), ERROR],
  ['offline', ContractActions.fetchPopularCategories(), POPULAR, refusal(0, OFFLINE), undefined],
])('%s: a failure keeps what was there and is told', async (_, action, path, bad, message) => {
  // Kept in a variable because the test replaces one of its answers after the launch.
  const answers: Answers = {
    [LABOUR]: success({ first: ['Mason'], second: ['1-10'] }),
    [POPULAR]: success({ content: [{ name: 'Roads' }] }),
    [SEARCH]: success({ content: [{ name: 'Roads' }] }),
  };
  const app = await open(answers);
  // The first round succeeds and fills the state, so that the failure afterwards has something to
  // keep.
  await app.dispatch(action);
  const before = app.contract();
  answers[path] = bad;
  await app.dispatch(action);
  const { labourSkills, popularCategories, categories } = app.contract();
  expect({ labourSkills, popularCategories, categories }).toEqual({
    labourSkills: before.labourSkills,
    popularCategories: before.popularCategories,
    categories: before.categories,
  });
  // No field may still be true, which means that every running flag has been lowered.
  expect(Object.values(app.contract())).not.toContain(true);
  expect(mockShow.mock.calls).toEqual(message ? [[message]] : []);
});

// The first answer never comes, so the flags are still raised when the session ends; the second
// leaves an error behind. Both have to survive the sign-out unchanged.
test.each<[string, Answers[string]]>([
  ['are on their way', () => new Promise(() => {})],
  ['could not be had', refusal(503, 'Busy')],
])('categories that %s are no empty list once the session ends', async (_, answer) => {
  const app = await open({ [POPULAR]: answer, [SEARCH]: answer });
  await app.dispatch(ContractActions.fetchPopularCategories());
  await app.dispatch(ContractActions.fetchCategories('x'));
  const before = app.contract();
  await app.dispatch(LoginActions.logout(false));
  expect(app.contract()).toEqual(before);
});

test('the contract in hand is that of the last save, or the one fetched to be edited', async () => {
  // The reply about B writes the id as "b", and the one about C holds a tender where a contract is
  // expected, so C counts as a failure although the server answered.
  const answers: Answers = {
    '/api/v1/contract/create': success({ contractId: 'A' }),
    '/api/v1/contract/update': refusal(400, 'No'),
    '/api/v1/contract/meta/B': success({ contract: { contractId: 'b' } }),
    '/api/v1/contract/meta/C': success({ tender: { contractId: 'C' } }),
  };
  const app = await open(answers);
  const inHand = () => contractInHand(app.contract().contractInfo)?.contractId;
  expect(inHand()).toBeUndefined();
  expect(await app.wait(ContractActions.createContract({ sectors: ['Roads'] }))).toMatchObject({
    contractId: 'A',
  });
  // The refused update rejects with the server's reason, and A, the contract of the last
  // successful save, stays in hand.
  expect(await app.wait(ContractActions.updateContract(new FormData()))).toBe('No');
  expect(inHand()).toBe('A');
  await app.wait(ContractActions.fetchContractDetail('B'));
  expect(app.contract().contractInfo.contractId).toBe('b');
  // Filed under the id of the reply first and then under the one asked for, so both spellings find
  // it.
  expect(Object.keys(app.contract().editedContracts)).toEqual(['b', 'B']);
  expect(await app.wait(ContractActions.fetchContractDetail('C'))).toBe(
    'Some error occured fetching contract',
  );
  // The failed fetch of C has left the contract fetched before it in place.
  expect(inHand()).toBe('b');
  expect(app.contract().isFetchingContractDetailMap).toEqual({});
  // Without an id the contract could never be saved again.
  answers['/api/v1/contract/create'] = success({});
  expect(await app.wait(ContractActions.createContract())).toBe(ERROR);
});

test('a step that is answered by consent alone is saved, and its contract is fetched', async () => {
  const contract = { contractId: 'A', contractAmount: 5 };
  const app = await open({
    '/api/v1/contract/update': success(),
    '/api/v1/contract/meta/A': success({ contract }),
  });
  // The answer to the update has no body, so the result can only come from the second request,
  // made with the id "A".
  expect(await app.wait(ContractActions.updateContract(new FormData(), 'A'))).toEqual(contract);
  expect(contractInHand(app.contract().contractInfo)).toEqual(contract);
});

test('a contract whose beginning is answered by consent alone is looked up, not begun again', async () => {
  const contract = { contractId: 'A', sectors: [{ sectorName: 'Roads' }] };
  // What the search among the user's own contracts returns: a draft with the same sector as the
  // one being created. That is enough to find its id and fetch the whole contract.
  const row = { contractId: 'A', workflowStatus: 'DRAFT', sectorNames: ['Roads'] };
  const app = await open({
    '/api/v1/contract/create': success(),
    '/api/v1/contract/search/user': success({ tenderData: { content: [row] } }),
    '/api/v1/contract/meta/A': success({ contract }),
  });
  const begun = await app.wait(ContractActions.createContract({ sectors: ['Roads'] }));
  expect(begun).toMatchObject(contract);
  // Exactly one request to create, so the repeated attempt has not begun a second contract.
  expect(app.asked.filter(({ path }) => path === '/api/v1/contract/create')).toHaveLength(1);
});

test('two contracts are fetched side by side', async () => {
  // Replaced by the `resolve` of the pending request for B, which lets the test decide when B is
  // answered.
  let answer = (_: ApiResponse) => {};
  const app = await open({
    '/api/v1/contract/meta/A': success({ contract: { contractId: 'A' } }),
    '/api/v1/contract/meta/B': () =>
      new Promise((resolve) => {
        answer = resolve;
      }),
  });
  await app.dispatch(ContractActions.fetchContractDetail('B', true));
  // A save that still runs keeps nobody from editing another one.
  expect(app.contract().isAnyContractDetailIsFetching).toBe(false);
  await app.dispatch(ContractActions.fetchContractDetail('A'));
  // A has been answered and removed while B still waits, so each fetch is tracked by its own id.
  expect(app.contract().isFetchingContractDetailMap).toEqual({ B: true });
  // B fails after A has arrived, and must neither stay in the map nor push A out of
  // `contractInfo`.
  answer(refusal(500, 'No'));
  await app.pass(0);
  expect(app.contract().isFetchingContractDetailMap).toEqual({});
  expect(app.contract().contractInfo.contractId).toBe('A');
});

// The last column tells whether the list and the page are to be asked for again. A refusal is
// certain, so nothing has changed on the server; silence leaves it open, so both are fetched.
test.each<[string, ApiResponse, boolean]>([
  ['has saved', success({ contractId: 'A', contractAmount: 5 }), true],
  ['may have saved, since no answer came', { ok: false }, true],
  ['was refused', refusal(400, 'No'), false],
])(
  'after a step that %s, the own contracts and the open page are fetched only if it may have saved',
  async (_, reply, isAsked) => {
    localStorage.setItem('token', 's1');
    const app = await open({ '/api/v1/contract/update': reply });
    // The list is fetched again only in the mode for managing contracts, so the test has to set it
    // first.
    const managed = setTenderMode(app.state().tenders, { tenderMode: 'MANAGE_CONTRACTS' });
    await app.dispatch(TendersActions.setStateExplicitlyWithAllTendersCall(managed, true));
    // Makes A the page that is open; without a stored detail there would be nothing to refresh.
    await app.dispatch(TendersActions.fetchDetailSuccess({ contractId: 'A' }));
    // Empties the same array that the app goes on filling, so only requests made after this point
    // are looked at.
    app.asked.length = 0;
    await app.dispatch(ContractActions.updateContract(new FormData(), 'A'));
    const paths = app.asked.map(({ path }) => path);
    for (const path of ['/api/v1/contract/search/user', '/api/v1/contract/meta/A'])
      expect(paths.includes(path)).toBe(isAsked);
  },
);

// The first request gets no answer, yet the contract fetched afterwards shows in `told` that the
// owner has heard of it.
test.each([
  ['call', false, '/api/v1/contract/contact', { contactEnabled: false }],
  ['interest', true, '/api/v1/contract/interest', { interested: true }],
])(
  'a %s that its owner heard of without an answer is told once',
  async (_, isInterest, path, told) => {
    const app = await open({
      [path]: { ok: false },
      '/api/v1/contract/meta/c1': success({ contract: { contractId: 'c1', ...told } }),
    });
    const send = (message: string) =>
      app.wait(TendersActions.submitContact({ contractId: 'c1', isInterest, message }));
    const sent = () => app.asked.filter((request) => request.path === path).length;
    await send('Soon');
    expect(await send('Soon')).toBe(true);
    // Sending the same message again reports success without a second request. After that the
    // matter is closed: "Soon" counts as a new message and "On Monday" is another text, which
    // makes 1 + 1 + 1 = 3 requests.
    expect(sent()).toBe(1);
    await send('Soon');
    await send('On Monday');
    expect(sent()).toBe(3);
  },
);

test('the experience that an interest has declared is known to the next one', async () => {
  const contractProfile = { experienceInYears: '50+' };
  const app = await open({
    '/api/v1/contract/interest': success(),
    '/api/v1/login/account/roledetail': success({ appUserInfoDto: { contractProfile } }),
  });
  app.api.setToken('s1');
  await app.dispatch(LoginActions.loginSuccess({ token: 's1' }));
  // The account starts without any `appUserInfoDto`, so a profile found at the end must have come
  // with the interest.
  await app.dispatch(LoginActions.setAccount({ accountId: 'a1' }));
  await app.wait(
    TendersActions.submitContact({ contractId: 'c1', isInterest: true, ...contractProfile }),
  );
  expect(app.state().login.account?.appUserInfoDto).toMatchObject({ contractProfile });
});

// The session that ended belonged to a1. If the same account signs in, the waiting step is saved
// once; if a2 does, it is dropped and the user is told why.
test.each([
  ['a1', 1, []],
  ['a2', 0, ['This contract belongs to another account.']],
])(
  'a step pressed before the account has come waits for it: %s',
  async (accountId, saves, said) => {
    const app = await open({});
    signInSlots.endedAccountId = 'a1';
    app.api.setToken('s1');
    await app.dispatch(LoginActions.loginSuccess({ token: 's1' }));
    const save = jest.fn();
    whenSignedIn(save);
    // A token alone isn't enough, since it doesn't yet tell which account has signed in.
    expect(save).not.toHaveBeenCalled();
    await app.dispatch(LoginActions.setAccount({ accountId }));
    // Called by hand, and optional because there may be no callback left to run. The count that
    // follows also shows that the step isn't saved twice.
    signInSlots.loginCallBack?.();
    expect(save).toHaveBeenCalledTimes(saves);
    expect(mockShow.mock.calls.flat()).toEqual(said);
  },
);

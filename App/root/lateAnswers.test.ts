/*
 * Checks that the later of two changes wins, both on the scripted server and in the app, when the
 * first request is slower. Each entry of CHANGES says which paths take the change, how to make it,
 * what the server keeps and, where there is one, the place in the state that shows it. The test
 * signs in, opens a tender, dispatches First and Second, lets time run on and compares both sides.
 */
import LoginActions from '../accounts/loginSlice';
import ContractActions from '../contracts/contractSlice';
import type { AppState } from '../core/store/AppState';
import ProfileActions from '../profile/profileSlice';
import TendersActions from '../tenders/slice/tendersSlice';
import { type Answers, launch, success } from './launchForTest';

beforeEach(() => {
  jest.useFakeTimers();
  localStorage.clear();
});
afterEach(() => jest.useRealTimers());

interface Change {
  readonly paths: readonly string[];
  readonly make: (name: string) => { readonly type: string };
  /** What the server makes of a request. */
  readonly held: (body: object) => object;
  /** The name that the app holds; nothing where only the server has it. */
  readonly shown?: (state: AppState) => string | undefined;
}

const CHANGES: { readonly [name: string]: Change } = {
  'the profile': {
    paths: ['/api/v1/login/account/profile'],
    make: (name) => ProfileActions.profileRequest({ name }, 'profile', true),
    held: (appUserInfoDto) => ({ accountId: 'a1', appUserInfoDto }),
    shown: ({ login }) => login.account?.appUserInfoDto?.name,
  },
  'the notes on a tender': {
    paths: ['/api/v1/userNote'],
    make: (text) => TendersActions.setUserNote({ tenderId: 't1', text }),
    held: (note) => note,
    shown: ({ tenders }) => tenders.detail.t1?.userNote?.text,
  },
  'a contract that is written': {
    paths: ['/api/v1/contract/create', '/api/v1/contract/update'],
    // The first write creates and the second updates, so the two go to different paths but share
    // one delay counter.
    make: (name) =>
      name === 'First'
        ? ContractActions.createContract({ sectors: [name] })
        : ContractActions.updateContract(new FormData()),
    // FormData has no sectors property, which is how the second write is told apart.
    held: (body) => ({ contractId: 'c1', rawLocation: 'sectors' in body ? 'First' : 'Second' }),
    shown: ({ contract }) => contract.contractInfo.payload?.rawLocation,
  },
  'the address for push messages': {
    paths: ['/api/v2/login/app/info'],
    make: LoginActions.setPushToken,
    held: (body) => body,
  },
};

test.each(Object.entries(CHANGES))(
  'of two changes to %s the second stays, though the first takes longer',
  async (_, { paths, make, held, shown }) => {
    // What the server holds; it changes when an answer is given, not when the request arrives.
    let latest: object = {};
    let isFirst = true;
    const change = async (body: object = {}) => {
      // Dispatching First advances the clock by 1000 ms, so with both requests under way Second
      // would land near 1100 and First near 3000, and latest would end as First.
      const delay = isFirst ? 3000 : 100;
      isFirst = false;
      await new Promise((resolve) => setTimeout(resolve, delay));
      latest = held(body);
      return success(latest);
    };
    // A tender that is read again brings the note the server holds at that moment, so a stale one
    // would show.
    const answers: Answers = {
      ...Object.fromEntries(paths.map((path) => [path, change])),
      '/api/tender-listings/meta/t1': () =>
        success({ tender: { tenderId: 't1', userNote: latest } }),
    };
    const app = await launch(answers);
    app.api.setToken('s1');
    await app.dispatch(LoginActions.loginSuccess({ token: 's1' }));
    await app.dispatch(LoginActions.setAccount({ accountId: 'a1' }));
    await app.dispatch(TendersActions.fetchDetailSuccess({ tenderId: 't1' }));
    await app.dispatch(make('First'));
    await app.dispatch(make('Second'));
    await app.pass(10_000);
    expect(JSON.stringify(latest)).toContain('Second');
    if (shown) expect(shown(app.state())).toBe('Second');
  },
);

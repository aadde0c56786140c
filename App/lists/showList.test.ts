/*
 * Plays random sequences of list actions against a fake server that is slow and sometimes refuses,
 * and looks for a moment when the screen contradicts itself. The server writes the question into
 * the row it returns, so a row can be compared with the mode, kind and chips in the store. A walk
 * acts, checks at once, waits and checks again, and its seed makes a failure repeatable.
 */
import LoginActions from '../accounts/loginSlice';
import { getIsLoggedIn } from '../accounts/session/sessionSelectors';
import type { ApiResponse } from '../core/api/reply';
import { isSameDay } from '../core/CommonUtils';
import { LIST_KINDS } from '../core/listKinds';
import { isEmptyRecord } from '../core/textMap';
import { appliedChips } from '../filters/appliedChips';
import { startNavigator } from '../navigation/navigatorForTest';
import { rootNavigation } from '../navigation/rootNavigation';
import { launch, refusal, success } from '../root/launchForTest';
import { addDays } from '../tenders/filters/dayTimes';
import { isAccountList } from '../tenders/lists/accountList';
import { homeKinds } from '../tenders/lists/homeKinds';
import type { TenderSearchRequest } from '../tenders/lists/tenderSearchRequest';
import { currentList, getSafeData, getSafeTenders } from '../tenders/slice/tendersSelectors';
import TendersActions from '../tenders/slice/tendersSlice';
import { apiKeyOf, isAnyContractMode, isManageContractMode } from '../tenders/tenderModes';
import { openList } from './openList';
import { commitSearch } from './searchBar/commitSearch';
import { onItemPress, showKind, showModeOfCountry } from './switchList';
import { listStatus, tenderListView } from './tenderListView';
import { goBack, keepWayBack, openListAtHome } from './wayBack';

// The waits of all walks together stay within the day.
jest.useFakeTimers({ now: new Date(2026, 5, 1, 9) });
const SLOWEST_MS = 2000;

/**
 * A multiplicative generator with results between 0 and 1. The seed must not be a multiple of
 * 2147483647, as a state of 0 would stay 0. From 7919 the first state is 7919 * 48271 = 382258049,
 * which gives about 0.178. The products stay far below 2^53, so no digits are lost.
 */
const randomFrom = (seed: number) => {
  let state = seed;
  return () => {
    state = (state * 48271) % 2147483647;
    return state / 2147483647;
  };
};

/** Uses the lists at random over a bad network, until what is on screen doesn't belong together. */
const walk = async (seed: number, length: number): Promise<string | undefined> => {
  // Neighbouring seeds would begin with nearly the same number; the factor sets them apart: walk 1
  // starts at about 0.178, walk 2 at about 0.356.
  const random = randomFrom(seed * 7919);
  const pick = <Item>(...choices: readonly Item[]) =>
    choices[Math.floor(random() * choices.length)] as Item;

  /** Each row says what it answers, and so does their number. */
  const answer = async (body?: object): Promise<ApiResponse> => {
    const asked = body as TenderSearchRequest;
    // The delay is drawn per request, so a later question can be answered before an earlier one.
    await new Promise((resolve) => setTimeout(resolve, random() * SLOWEST_MS));
    if (random() < 0.15) return refusal(500, 'Busy');
    const preferred = asked.defaultFilter ? { KEYWORD: ['preferred'] } : {};
    const standing = asked.filterId ? { KEYWORD: ['saved'] } : preferred;
    // A filter sent with the request wins over a saved one, and a saved one over the preferences.
    // The reply names the one used, from which the app can learn what a saved filter contains.
    const filter = asked.filter && !isEmptyRecord(asked.filter) ? asked.filter : standing;
    const tenderId = JSON.stringify([asked.tenderEntity, asked.tenderType, filter]);
    return success({
      tenderData: {
        content: [{ tenderId, postingDate: Date.now() }],
        number: 0,
        last: true,
        totalElements: tenderId.length,
      },
      filter,
      sort: asked.sort,
    });
  };
  // Walks share one storage, so what the last one kept must go before the next launch.
  localStorage.clear();
  localStorage.setItem('token', 's1');
  const country = { name: 'INDIA', countryCode: '+91' };
  const account = { accountId: 'a', mobile: '9800000002', appUserInfoDto: { country } };
  const app = await launch({
    '/api/tender/v2': answer,
    '/api/bidaward/v2': answer,
    '/api/v1/contract/search': answer,
    '/api/v1/contract/search/user': answer,
    '/api/v1/login/account/roledetail': success(account),
  });
  // Twice the longest delay, 4000 ms, leaves time for the requests of the start to be answered.
  await app.pass(2 * SLOWEST_MS);
  startNavigator();

  // Gives the first contradiction found, or undefined. Waiting counts as one only when isSettled
  // says that enough time has passed, and rows under a notice are not compared.
  const problem = (isSettled: boolean, isNewWanted: boolean): string | undefined => {
    const state = app.state();
    const { tenders } = state;
    const list = currentList(tenders);
    const { tenderMode, tenderType } = list;
    const isLocked = isAccountList(list) && !getIsLoggedIn(state);
    const view = tenderListView(listStatus(state, list), isLocked);
    const isWaiting = view.show === 'loading' || (view.show === 'rows' && view.isReloading);
    if (isWaiting) return isSettled ? 'waits for ever' : undefined;
    // The fake server refuses with 'Busy' alone, so another message points to an error in the app.
    if (view.show === 'failed' && view.message !== 'Busy') return view.message;
    if (view.show !== 'rows' || view.notice) return undefined;
    const chips = Object.fromEntries(
      appliedChips(tenders.appliedFilters, tenderMode).map(({ name, chips: own }) => [
        name,
        own.map(({ value }) => value),
      ]),
    );
    // Where there is no kind, undefined turns into null inside the JSON array, just as a missing
    // tenderType does in the server's row.
    const kind = isManageContractMode(tenderMode) ? undefined : LIST_KINDS[tenderType].serverName;
    const named = JSON.stringify([apiKeyOf(tenderMode), kind, chips]);
    const { tenderId: rows, postingDate } = getSafeTenders(tenders, list)[0] ?? {};
    if (rows !== named) return `${rows} under ${named}`;
    if (isNewWanted && postingDate !== undefined && !isSameDay(postingDate, Date.now()))
      return 'rows of another day';
    // The server gives the length of the row's text as the total, so a count kept from a different
    // answer usually shows up here.
    if (getSafeData(tenders, list).totalElements !== rows.length) return `wrong count of ${rows}`;
    // An empty search passes, since every text includes the empty string.
    const { searchString = '' } = tenders.searchItem;
    return named.includes(searchString) ? undefined : `search for ${searchString} over ${named}`;
  };

  // Draws the arguments, builds the possible acts and runs one. The drawn arguments are part of
  // the names, so a reported path can be read without running it again.
  const act = (): string => {
    const { tenderMode } = app.state().tenders;
    const isSignedIn = getIsLoggedIn(app.state());
    const mode = pick('ALL_TENDERS', 'TENDERS_RESULTS', 'GLOBAL_TENDERS');
    const kind = pick(...homeKinds(tenderMode));
    const word = pick('road', 'bridge', '');
    const filters = { KEYWORD: pick('dam', 'road') };
    const acts: { readonly [name: string]: () => unknown } = {
      [`mode ${mode}`]: () => isAnyContractMode(tenderMode) || onItemPress(mode),
      [`kind ${kind}`]: () => showKind(kind),
      [`search "${word}"`]: () => commitSearch({ searchString: word }),
      [`search "${word}" in ${mode}`]: () => commitSearch({ searchString: word }, mode),
      [`menu ${mode}`]: () => openList({ tenderMode: mode, kind: 'active' }, { isOutdated: true }),
      [`link ${mode} ${filters.KEYWORD}`]: () => openList({ tenderMode: mode, filters }),
      [`index ${mode} ${filters.KEYWORD}`]: () => {
        rootNavigation.navigate('TenderBy', { mode, subMode: 'KEYWORDS' });
        openListAtHome({ tenderMode: mode, filters });
      },
      contracts: () =>
        openListAtHome({
          tenderMode: isSignedIn ? pick('CONTRACTS', 'MANAGE_CONTRACTS') : 'CONTRACTS',
          filters: {},
        }),
      back: goBack,
      'back again': goBack,
      'Reset All': () => app.dispatch(TendersActions.clearFiltersAndApply(false, null)),
      'saved filter': () => app.dispatch(TendersActions.clearFiltersAndApply(false, 'mine')),
      'chip away': () =>
        app.dispatch(TendersActions.removeFilter('STRING_KEYWORDS', 'KEYWORD', 'road')),
      'country known': () => showModeOfCountry(random() < 0.8),
      'a night passes': () => jest.setSystemTime(addDays(Date.now(), 1)),
      'session ends': () => random() < 0.2 && app.dispatch(LoginActions.logout(false, false)),
    };
    const name = pick(...Object.keys(acts));
    acts[name]?.();
    keepWayBack();
    return name;
  };

  const past: string[] = [];
  for (let step = 0; step < length; step++) {
    const name = act();
    past.push(name);
    // After these acts the rows must be of today; after the others, such as a night passing, older
    // rows may stay.
    const isNewWanted = /^(menu|link|index|contracts|kind)/.test(name);
    await app.pass(0);
    // Of the three waits only 4000 ms exceeds the slowest answer, so only then is a list that
    // still loads a problem. The shorter ones let the next act meet requests under way.
    const wait = pick(0, 300, 2 * SLOWEST_MS);
    let found = problem(false, isNewWanted);
    if (!found) {
      past.push(`${wait} ms`);
      await app.pass(wait);
      found = problem(wait > SLOWEST_MS, isNewWanted);
    }
    if (found) return `${past.slice(-10).join(', ')}: ${found}`;
  }
  return undefined;
};

test('whatever is pressed, mode, kind, chips, search, count and rows are of one list', async () => {
  const found: string[] = [];
  // With the longest waits a walk takes 4 + 40 * 4 = 164 seconds of fake time, so 25 walks take
  // about 68 minutes, apart from the nights. From 9 o'clock, somewhat over 300 such walks would
  // reach midnight, which matters when SEEDS is raised.
  for (let seed = 1; seed <= Number(process.env.SEEDS ?? 25); seed++) {
    const problem = await walk(seed, 40);
    if (problem) found.push(`${seed}: ${problem}`);
  }
  // Failures are gathered over the seeds, so one run shows them together, and the empty array is
  // compared to print them.
  expect(found).toEqual([]);
}, 600_000);

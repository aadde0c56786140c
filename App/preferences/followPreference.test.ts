/*
 * Runs the app against a small fake server and checks which filters the tender list ends up with
 * when preferences change. The server's state lives inside open, so each test starts afresh; start
 * also waits for the first answer. Tests change preferences with follow, which saves, or find,
 * which fetches, and then call shown, which lets time pass and reads the applied filters. Leaving
 * out that wait, or using open for start, is how a test acts while an answer is still on its way.
 */
import type { Action } from 'redux';
import LoginActions from '../accounts/loginSlice';
import { isEmptyRecord } from '../core/textMap';
import type { ListToOpen } from '../lists/openList';
import { onItemPress, showKind } from '../lists/switchList';
import { goBack, keepWayBack, openListAtHome } from '../lists/wayBack';
import { startNavigator } from '../navigation/navigatorForTest';
import { rootNavigation } from '../navigation/rootNavigation';
import { launch, refusal, success } from '../root/launchForTest';
import { chosenValues } from '../tenders/filters/filterValues';
import TendersActions from '../tenders/slice/tendersSlice';
import { listPart } from './preferenceKinds';
import PreferencesActions from './preferencesSlice';

const LIST = '/api/tender/v2';
const RESULTS = '/api/bidaward/v2';

// Time moves only when a test passes it, which makes the overlap of slow answers repeatable.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

interface Question {
  readonly filter?: { readonly [key: string]: readonly string[] } | null;
  readonly defaultFilter?: boolean;
}

/** As a server may write that no amounts are followed; its answer to a save leaves them out. */
const NO_AMOUNTS = { first: 0, second: 0 };

/**
 * Keywords and places share one list in this fake server, and the capital tells them apart: Goa is
 * a place, road a keyword.
 */
const isPlace = (name: string) => /^[A-Z]/.test(name);

/** The list of a signed-in user who follows these keywords and places, before it has answered. */
const open = async (...followed: readonly string[]) => {
  // The server's own copy of what is followed. A save replaces it, and so does find.
  let keywords = followed;
  let isAnswerLost = false;
  let isListRefused = false;
  const list = async (body?: object) => {
    const { filter, defaultFilter }: Question = body ?? {};
    // Preferences fill in only for a question that asks for the default, brings no filter of its
    // own and comes from an account that follows something. Any other question gets its own filter
    // back.
    const isPreferred = defaultFilter && isEmptyRecord(filter) && keywords.length > 0;
    const preferred = {
      KEYWORD: keywords.filter((name) => !isPlace(name)),
      LOCATION_STRING: keywords.filter(isPlace),
    };
    // Settled before the wait, so a save during those three seconds does not change an answer
    // already under way.
    const reply = { filter: isPreferred ? preferred : (filter ?? {}) };
    await new Promise((resolve) => setTimeout(resolve, 3000));
    // Looked at after the wait and then reset, so just the next answer to come due is refused.
    if (isListRefused) {
      isListRefused = false;
      return refusal(503, 'Down');
    }
    return success({ ...reply, tenderData: { content: [] }, bidAwardData: { content: [] } });
  };
  const phone = await launch({
    [LIST]: list,
    [RESULTS]: list,
    '/api/v1/user-preference': () => success({ keywords, value: NO_AMOUNTS }),
    '/api/v1/user-preference/keyword': (body) => {
      // The save takes effect even if its answer is lost, which leaves the server ahead of what
      // the app has been told.
      keywords = Object.values(body ?? []);
      return isAnswerLost ? { ok: false } : success({ keywords });
    },
  });
  phone.api.setToken('token');
  await phone.dispatch(LoginActions.loginSuccess({ token: 'token' }));
  await phone.dispatch(LoginActions.fetchPrefsSuccess({ keywords }));
  // Puts the list on the preferences. It has not answered when open returns, as no time is passed
  // here.
  await phone.dispatch(TendersActions.clearFiltersAndApply(true, null));
  return {
    ...phone,
    /** Saves other preferences; the list that this asks for takes a while. */
    follow: async (...others: readonly string[]) => {
      // The name added last is kept first, so the names are added in reverse: road, dam goes in as
      // dam, road and is shown as road, dam.
      const change = { add: [...others].reverse(), remove: keywords };
      // A name that is given again must not be removed as well. Going from road to road, dam
      // removes nothing.
      const remove = change.remove.filter((name) => !others.includes(name));
      await phone.dispatch(PreferencesActions.saveKeywords({ ...change, remove }));
    },
    /** A fetch finds others on the server: another phone has saved them, or this one has no answer yet. */
    find: async (...others: readonly string[]) => {
      // Changes the server behind the app's back, then fetches. The one second that follows is
      // shorter than a list answer, so a list asked for here is still open afterwards.
      keywords = others;
      await phone.dispatch(LoginActions.fetchPrefs());
      await phone.pass(1000);
    },
    refuseList: () => {
      isListRefused = true;
    },
    // Unlike the refusal of a list, this lasts: later saves go unanswered too.
    loseAnswers: () => {
      isAnswerLost = true;
    },
    // Seven seconds leave room for two list answers of three seconds, one after the other.
    shown: async () => {
      // A search may have to ask what it lies over first.
      await phone.pass(7000);
      const { KEYWORD, LOCATION_STRING } = phone.state().tenders.appliedFilters;
      // Keywords come before places here, whatever the order in which they were followed.
      return [KEYWORD, LOCATION_STRING].flatMap(chosenValues);
    },
  };
};

const start = async (...followed: readonly string[]) => {
  const phone = await open(...followed);
  // Longer than the three seconds that the first answer takes.
  await phone.pass(5000);
  return phone;
};

test('the list follows each change of the preferences, also one made before it has answered', async () => {
  const phone = await start('road');
  expect(await phone.shown()).toEqual(['road']);
  await phone.follow('road', 'dam');
  // This save comes while the list for the previous one is still unanswered, and the later one
  // must win.
  await phone.follow('road', 'dam', 'canal');
  expect(await phone.shown()).toEqual(['road', 'dam', 'canal']);
});

test('it follows a slow save, also one whose change a fetch has brought before its answer', async () => {
  const phone = await start('road');
  // The fetch brings dam first, so the save after it holds nothing new, yet the list must still
  // arrive at dam.
  await phone.find('dam');
  await phone.follow('dam');
  expect(await phone.shown()).toEqual(['dam']);
});

test('it follows another phone, and is asked for again only then', async () => {
  const phone = await start('road');
  // Counts only the questions to the tender list, not saves or fetches of preferences.
  const asked = () => phone.asked.filter(({ path }) => path === LIST).length;
  const before = asked();
  await phone.find('dam');
  expect([await phone.shown(), asked() - before]).toEqual([['dam'], 1]);
  await phone.find('dam');
  await phone.follow('canal');
  await phone.find('Canal');
  phone.loseAnswers();
  await phone.follow('canal', 'road');
  // Three questions in all: for dam, for canal, and for canal with road. Finding dam again is no
  // news, and Canal differs from canal only in its capital.
  expect([await phone.shown(), asked() - before]).toEqual([['canal', 'road'], 3]);
});

test('amounts from a sum on are others than those up to it', () => {
  // Both hold the same figure, so a result built from the amounts alone would be equal, and a
  // change from one to the other would go unnoticed.
  const sumAs = (end: 'first' | 'second') => listPart({ value: { [end]: 500_000 } });
  expect(sumAs('first')).not.toBe(sumAs('second'));
});

test('a list that was refused its answer is asked for again once it is on the screen again', async () => {
  const phone = await start('road');
  startNavigator();
  rootNavigation.navigate('Account');
  keepWayBack();
  // The refusal meets the question that the next save causes.
  phone.refuseList();
  await phone.follow('dam');
  // Seven seconds go by on the other screen without a second try, so the old keyword is still
  // applied.
  expect(await phone.shown()).toEqual(['road']);
  goBack();
  keepWayBack();
  expect(await phone.shown()).toEqual(['dam']);
});

test('it follows a save whose answer is lost', async () => {
  const phone = await start('road');
  phone.loseAnswers();
  await phone.follow('dam');
  expect(await phone.shown()).toEqual(['dam']);
});

/** What the filter screen does. */
const edit = (...edits: readonly Action[]) => [
  TendersActions.takeFilterSnapshot(),
  ...edits,
  TendersActions.applyFiltersWithoutFormation(),
];
const narrow = edit(TendersActions.addFilterValue('LOCATION_STRING', 'Goa'));

test.each([
  ['preferences', ['road']],
  ['none yet', []],
])('a list that the user has changed is their own from then on, with %s', async (_, keywords) => {
  const phone = await start(...keywords);
  for (const step of narrow) await phone.dispatch(step);
  expect(await phone.shown()).toEqual([...keywords, 'Goa']);
  // Taking Goa out again leaves just what the preferences gave, but does not hand the list back to
  // them: the later save of dam has no effect.
  await phone.dispatch(TendersActions.removeFilter('STRING', 'LOCATION_STRING', 'Goa'));
  expect(await phone.shown()).toEqual(keywords);
  await phone.follow('dam');
  expect(await phone.shown()).toEqual(keywords);
});

test('what is added before the first answer joins the preferences', async () => {
  const phone = await open('road', 'Goa');
  const [snapshot, ...then] = edit(TendersActions.addFilterValue('KEYWORD', 'water'));
  // The steps are sent one by one, so that the first answer can arrive between the edit and its
  // apply.
  if (snapshot) await phone.dispatch(snapshot);
  const [added, apply] = then;
  if (added) await phone.dispatch(added);
  // The first answer is in, while water waits for the apply.
  expect(await phone.shown()).toEqual(['road', 'Goa']);
  if (apply) await phone.dispatch(apply);
  expect(await phone.shown()).toEqual(['road', 'water', 'Goa']);
});

test('a list that the user has emptied stays empty', async () => {
  const phone = await start('road');
  // With false the list is cleared without falling back on the preferences, unlike the call in
  // open.
  await phone.dispatch(TendersActions.clearFiltersAndApply(false, null));
  await phone.follow('dam');
  expect(await phone.shown()).toEqual([]);
});

test('an order that the user has chosen stays, and cuts nothing off', async () => {
  const phone = await start('road');
  const sort = 'POSTING_DATE:ASC';
  // The order is set the way a filter is, yet it does not make the list the user's own, as adding
  // Goa does above.
  for (const step of edit(TendersActions.setFilterValue('sort', sort))) await phone.dispatch(step);
  await phone.follow('dam');
  expect(await phone.shown()).toEqual(['dam']);
  expect(phone.state().tenders.appliedFilters.sort?.value).toBe(sort);
});

test.each([
  ['after', start],
  ['before', open],
])('other modes show and follow the preferences, chosen %s the first answer', async (_, begin) => {
  const phone = await begin('road');
  onItemPress('TENDERS_RESULTS');
  expect(await phone.shown()).toEqual(['road']);
  onItemPress('ALL_TENDERS');
  await phone.follow('dam');
  expect(await phone.shown()).toEqual(['dam']);
  onItemPress('TENDERS_RESULTS');
  await phone.follow('canal');
  expect(await phone.shown()).toEqual(['canal']);
  // The save of canal was made in the results mode, so this list has to catch up when it is shown
  // again.
  onItemPress('ALL_TENDERS');
  expect(await phone.shown()).toEqual(['canal']);
});

test('a search in another mode is still narrowed by the preferences', async () => {
  const phone = await start('road', 'Goa');
  onItemPress('TENDERS_RESULTS');
  await phone.dispatch(TendersActions.setSearchItem({ searchString: 'dam' }));
  onItemPress('ALL_TENDERS');
  // The search word takes the place of the followed keyword, while the followed place goes on
  // narrowing.
  expect(await phone.shown()).toEqual(['dam', 'Goa']);
});

test('a first preference reaches the list that was left without any for another mode', async () => {
  // Nothing is followed at first, so the tender list is left with no filters at all.
  const phone = await start();
  onItemPress('TENDERS_RESULTS');
  await phone.follow('dam');
  expect(await phone.shown()).toEqual(['dam']);
  onItemPress('ALL_TENDERS');
  expect(await phone.shown()).toEqual(['dam']);
});

test.each<[string, readonly string[], Partial<ListToOpen>]>([
  ['another list', ['Goa'], { filters: { KEYWORD: 'road' } }],
  ['the same list', ['Goa'], { isPreference: true }],
  ['the same list, without any before', [], { isPreference: true }],
])('the way back finds the preferences that were changed above %s', async (_, before, above) => {
  const phone = await start(...before);
  startNavigator();
  rootNavigation.navigate('Account');
  // Lays a second list over the first, so that the save below happens while the first is out of
  // sight.
  openListAtHome({ tenderMode: 'ALL_TENDERS', filters: {}, ...above });
  await phone.shown();
  await phone.follow('bridge', ...before);
  await phone.shown();
  goBack();
  keepWayBack();
  expect(await phone.shown()).toEqual(['bridge', ...before]);
  // Once is enough.
  openListAtHome({ tenderMode: 'ALL_TENDERS', filters: { KEYWORD: 'dam' } });
  await phone.shown();
  // No preference changes from here on, so going back must show the same filters without one more
  // request of any kind.
  const asked = phone.asked.length;
  goBack();
  keepWayBack();
  expect([await phone.shown(), phone.asked.length]).toEqual([['bridge', ...before], asked]);
});

test('a search within the preferred list is found again over the new preferences', async () => {
  const phone = await start('Goa');
  startNavigator();
  await phone.dispatch(TendersActions.setSearchItem({ searchString: 'road' }));
  expect(await phone.shown()).toEqual(['road', 'Goa']);
  rootNavigation.navigate('Account');
  openListAtHome({ tenderMode: 'ALL_TENDERS', filters: { LOCATION_STRING: 'Goa' } });
  await phone.shown();
  await phone.follow('Goa', 'Kerala');
  // The list on top was opened with its own filter, so Kerala does not enter it.
  expect(await phone.shown()).toEqual(['Goa']);
  goBack();
  keepWayBack();
  expect(await phone.shown()).toEqual(['road', 'Goa', 'Kerala']);
  // Without the search word only the followed places are left, the new one included.
  await phone.dispatch(TendersActions.setSearchItem());
  expect(await phone.shown()).toEqual(['Goa', 'Kerala']);
});

test('the preferences narrow nothing that the account follows; what is searched for and chosen does', async () => {
  const phone = await start('road', 'Goa');
  // Reads what the app last sent, not what it shows: the filter values in one flat list, and
  // whether it asked for the default.
  const asked = async () => {
    await phone.pass(5000);
    const { body } = phone.asked.filter(({ path }) => path === LIST).at(-1) ?? {};
    const { filter, defaultFilter }: Question = body ?? {};
    return [Object.values(filter ?? {}).flat(), defaultFilter];
  };
  showKind('saved');
  expect(await asked()).toEqual([[], false]);
  await phone.dispatch(TendersActions.setSearchItem({ searchString: 'dam' }));
  expect(await asked()).toEqual([['dam'], false]);
  showKind('active');
  // Back on the active kind the followed place joins the search, and the default is asked for
  // again.
  expect(await asked()).toEqual([['dam', 'Goa'], true]);
  await phone.dispatch(TendersActions.setSearchItem());
  const add = edit(TendersActions.addFilterValue('CATEGORY', 'Civil'));
  for (const step of add) await phone.dispatch(step);
  // Adding a category makes the filters the user's own: the followed names are now sent as plain
  // values, without asking for the default.
  expect(await asked()).toEqual([['road', 'Civil', 'Goa'], false]);
  showKind('saved');
  // As the user's own, they narrow the saved kind too, where the bare preferences were left out
  // above.
  expect(await asked()).toEqual([['road', 'Civil', 'Goa'], false]);
});

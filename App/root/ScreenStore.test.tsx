/*
 * Checks which state a screen sees while a list covers it, and after that list has closed. Each
 * mocked screen notes its view of the store in maps outside React, and the tests compare these
 * notes with the real store. `open` starts each test with a new store and navigator;
 * `openListAtHome` and `goBack` cover the screens and uncover them.
 */
import { NavigationContainer, useIsFocused, useRoute } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Provider, useSelector, useStore } from 'react-redux';
import { legacy_createStore as createStore, type Store } from 'redux';
import LoginActions from '../accounts/loginSlice';
import { getIsLoggedIn } from '../accounts/session/sessionSelectors';
import MiscActions from '../core/MiscSlice';
import type { AppState } from '../core/store/AppState';
import { processSlots } from '../core/store/processSlots';
import { goBack, keepWayBack, openListAtHome } from '../lists/wayBack';
import { navigationContainer, openRoutes, rootNavigation } from '../navigation/rootNavigation';
import { AppNavigation } from './AppNavigation';
import { rootReducer } from './store';

/**
 * By route key and not by name, since the same route can be open twice.
 */
const seenBy = new Map<string, string>();
/**
 * One part from each of three areas of the state, so that a change in any of them shows in the
 * text.
 */
const summary = (state: AppState): string =>
  [
    state.tenders.tenderMode,
    state.misc.headerVisibility ? 'with bars' : 'without bars',
    getIsLoggedIn(state) ? 'signed in' : 'signed out',
  ].join(', ');
const stores = new Map<string, Store<AppState>>();
/** Whether each screen found somebody signed in when it was reached last. */
const signedInAt = new Map<string, boolean>();
/**
 * Uses `useStore` and `useSelector` like a real screen, so what it gets is the store that
 * `ScreenStore` provides.
 */
const mockScreen = () => {
  const { key, name } = useRoute();
  const store = useStore<AppState>();
  const isFocused = useIsFocused();
  seenBy.set(key, useSelector(summary));
  stores.set(key, store);
  // Runs again whenever the focus changes, and so reads the state at the moment the screen is
  // reached.
  useEffect(() => {
    if (isFocused) signedInAt.set(name, getIsLoggedIn(store.getState()));
  }, [isFocused, name, store]);
};

jest.mock('./screens', () => {
  const Screen = () => mockScreen();
  const load = async () => Screen;
  return { screens: { Home: { component: Screen }, Account: { load }, Keywords: { load } } };
});

/**
 * `keepWayBack` is attached by hand, because `NavigationShell`, which does it in the app, isn't
 * drawn here.
 */
const open = () => {
  const store = createStore(rootReducer);
  processSlots.store = store;
  render(
    <Provider store={store}>
      <NavigationContainer onStateChange={keepWayBack} ref={navigationContainer}>
        <AppNavigation />
      </NavigationContainer>
    </Provider>,
  );
  return store;
};

test('screens under a list see no change but the end of the session, until it is left', async () => {
  const store = open();
  const signIn = () => act(() => store.dispatch(LoginActions.loginSuccess({ token: 'token' })));
  await signIn();
  /** What each open screen shows after a step, from below. */
  const after = async (step: () => unknown) => {
    await act(async () => step());
    // A screen that didn't draw again keeps its last note, which is still what it shows.
    return openRoutes().map(({ key }) => seenBy.get(key));
  };
  await after(() => rootNavigation.navigate('Account'));
  await after(() => rootNavigation.navigate('Keywords'));
  await after(() => openListAtHome({ tenderMode: 'CONTRACTS', filters: {} }));

  const left = 'ALL_TENDERS, with bars, signed in';
  // The dispatch reaches only the list on top; the three screens below keep the bars.
  expect(await after(() => store.dispatch(MiscActions.setHeaderVisibility(false)))).toEqual([
    ...[left, left, left],
    'CONTRACTS, without bars, signed in',
  ]);
  const ended = 'ALL_TENDERS, with bars, signed out';
  await after(() => store.dispatch(LoginActions.logoutSuccess()));
  // The list on top is left out by `slice`. The three below have taken over the end of the
  // session, but not the new sign-in, which they see only after `goBack`.
  expect((await after(signIn)).slice(0, 3)).toEqual([ended, ended, ended]);
  expect(await after(goBack)).toEqual([left, left, left]);
});

test('a screen that is reached again goes by what has happened above it', async () => {
  const store = open();
  await act(async () => rootNavigation.navigate('Account'));
  expect(signedInAt.get('Account')).toBe(false);
  await act(async () => openListAtHome({ tenderMode: 'CONTRACTS', filters: {} }));
  await act(async () => store.dispatch(LoginActions.loginSuccess({ token: 'token' })));
  await act(async () => goBack());
  // Without a fresh look at the store on being reached, the screen would still find the `false`
  // from before it was covered.
  expect(signedInAt.get('Account')).toBe(true);
});

test('what a closed list still has to do goes by the list that came after it', async () => {
  const store = open();
  await act(async () => openListAtHome({ tenderMode: 'CONTRACTS', filters: {} }));
  // Taken while the list is still open, as its key is gone from the routes afterwards.
  const closed = stores.get(openRoutes().at(-1)?.key ?? '');
  await act(async () => goBack());
  // `toBe` asks for the very same object: a closed screen's store passes the current state through
  // and no longer holds an old one.
  expect(closed?.getState()).toBe(store.getState());
  expect(closed?.getState().tenders.tenderMode).toBe('ALL_TENDERS');
});

import { type ReactNode, useState } from 'react';
import { Provider, useStore } from 'react-redux';
import type { Store } from 'redux';
import LoginActions from '../accounts/loginSlice';
import { getIsLoggedIn } from '../accounts/session/sessionSelectors';
import type { AppState } from '../core/store/AppState';
import { isUnderHome } from '../navigation/rootNavigation';
import { rootReducer } from './store';

interface Screen {
  readonly route: { readonly key: string; readonly name: string };
  readonly navigation: {
    readonly isFocused: () => boolean;
    readonly addListener: (event: 'focus', listener: () => void) => () => void;
  };
}

const storeOfScreen = (store: Store<AppState>, { route, navigation }: Screen): Store<AppState> => {
  // It has to show its list as soon as the store holds that again, since workers go on filling it.
  const isHome = route.name === 'Home';
  let state = store.getState();
  let seen = state;
  let isResting = false;
  const getState = (): AppState => {
    const before = state;
    state = store.getState();
    if (state.tenders.coveredLists !== before.tenders.coveredLists) {
      isResting = isUnderHome(route.key) || (isResting && !isHome);
    }
    if (isResting && !isHome && navigation.isFocused()) isResting = false;
    if (!isResting) seen = state;
    else if (getIsLoggedIn(seen) && !getIsLoggedIn(state)) {
      seen = rootReducer(seen, LoginActions.logoutSuccess());
    }
    return seen;
  };
  const subscribe = (listener: () => void) => {
    const stops = [store.subscribe(listener), navigation.addListener('focus', listener)];
    return () => {
      for (const stop of stops) stop();
    };
  };
  return { ...store, getState, subscribe };
};

/**
 * The store as one screen sees it. Above a list that covers it, any screen may be opened once more,
 * and the store has room for one of each. So the covered one rests: until the way back reaches it, it
 * sees no change but the end of the session, and has no reason to draw or to ask for anything. What a
 * screen does after an `await` may find it covered: its `getState()` is old then, and `appStore()` has
 * the state as it is.
 */
export const ScreenStore = ({ children, ...screen }: Screen & { readonly children: ReactNode }) => {
  const store = useStore<AppState>();
  const [own] = useState(() => storeOfScreen(store, screen));
  return <Provider store={own}>{children}</Provider>;
};

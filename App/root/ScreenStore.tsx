import { type ReactNode, useState } from 'react';
import { Provider, useStore } from 'react-redux';
import type { Store } from 'redux';
import LoginActions from '../accounts/loginSlice';
import { getIsLoggedIn } from '../accounts/session/sessionSelectors';
import type { AppState } from '../core/store/AppState';
import { isUnderHome } from '../navigation/rootNavigation';
import { rootReducer } from './store';

interface Screen {
  readonly key: string;
  readonly name: string;
}

const storeOfScreen = (store: Store<AppState>, { key, name }: Screen): Store<AppState> => {
  let state = store.getState();
  let seen = state;
  let isResting = false;
  const getState = (): AppState => {
    const before = state;
    state = store.getState();
    // The store holds a list again a moment after the one above it has closed. The screens that show
    // none don't wait for that: what one does as soon as it is reached goes by the store as it is.
    const isMoved = state.tenders.coveredLists !== before.tenders.coveredLists;
    if (isMoved || (isResting && name !== 'Home')) isResting = isUnderHome(key);
    if (!isResting) seen = state;
    else if (getIsLoggedIn(seen) && !getIsLoggedIn(state)) {
      seen = rootReducer(seen, LoginActions.logoutSuccess());
    }
    return seen;
  };
  return { ...store, getState };
};

interface Props {
  readonly screen: Screen;
  readonly children: ReactNode;
}

/**
 * The store as one screen sees it. Above a list that covers it, any screen may be opened once more,
 * and the store has room for one of each. So the covered one rests: until that list is left, it sees
 * no change but the end of the session, and has no reason to draw or to ask for anything. What a
 * screen does after an `await` may find it covered: its `getState()` is old then, and `appStore()` has
 * the state as it is.
 */
export const ScreenStore = ({ screen, children }: Props) => {
  const store = useStore<AppState>();
  const [own] = useState(() => storeOfScreen(store, screen));
  return <Provider store={own}>{children}</Provider>;
};

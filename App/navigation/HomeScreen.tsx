import { useRoute } from '@react-navigation/native';
import { useEffect, useMemo } from 'react';
import { Provider, useStore } from 'react-redux';
import type { Store } from 'redux';
import MiscActions from '../core/MiscSlice';
import type { AppState } from '../core/store/AppState';
import { TabHolder } from './TabHolder';

/** The store as a home screen sees it: while another one covers it, its own list and bars stay. */
const storeOfHome = (store: Store<AppState>, home: string): Store<AppState> => {
  let state = store.getState();
  let seen = state;
  const getState = (): AppState => {
    const current = store.getState();
    if (current !== state) {
      state = current;
      const left = current.tenders.leftLists.find((list) => list.home === home);
      seen = left ? { ...current, tenders: left.before, misc: seen.misc } : current;
    }
    return seen;
  };
  return { ...store, getState };
};

/** One may lie above another, if a list was opened from a screen over it. */
export const HomeScreen = () => {
  const store = useStore<AppState>();
  const { key } = useRoute();
  useEffect(() => {
    // The user is on the list then, not on the record below it.
    store.dispatch(MiscActions.enterPage(''));
    return () => void store.dispatch(MiscActions.leavePage(''));
  }, [store]);
  return (
    <Provider store={useMemo(() => storeOfHome(store, key), [store, key])}>
      <TabHolder />
    </Provider>
  );
};

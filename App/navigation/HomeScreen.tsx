import { useRoute } from '@react-navigation/native';
import { useMemo } from 'react';
import { Provider, useStore } from 'react-redux';
import type { Store } from 'redux';
import type { AppState } from '../core/store/AppState';
import { TabHolder } from './TabHolder';

/** The store as a home screen sees it: while another one covers it, its own list stays. */
const storeOfHome = (store: Store<AppState>, home: string): Store<AppState> => {
  let state = store.getState();
  let seen = state;
  const getState = (): AppState => {
    const current = store.getState();
    if (current !== state) {
      state = current;
      const left = current.tenders.leftLists.find((list) => list.home === home);
      seen = left ? { ...current, tenders: left.before } : current;
    }
    return seen;
  };
  return { ...store, getState };
};

/** One may lie above another, if a list was opened from a screen over it. */
export const HomeScreen = () => {
  const store = useStore<AppState>();
  const { key } = useRoute();
  return (
    <Provider store={useMemo(() => storeOfHome(store, key), [store, key])}>
      <TabHolder />
    </Provider>
  );
};

/*
 * Checks that a mounted home screen sets the screen name for events, and that unmounting it brings
 * back the page below.
 */
import { render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';
import { getScreenName } from '../analytics/screenNames';
import MiscActions from '../core/MiscSlice';
import { processSlots } from '../core/store/processSlots';
import { rootReducer } from '../root/store';
import { HomeScreen } from './HomeScreen';

// Only the page effect matters here, so the lists are left out.
jest.mock('./TabHolder', () => ({ TabHolder: () => null }));

const start = () => {
  const store = createStore(rootReducer);
  // getScreenName takes no store, so the Provider alone wouldn't do.
  processSlots.store = store;
  const home = (
    <Provider store={store}>
      <HomeScreen />
    </Provider>
  );
  return { ...store, home };
};

test('events on a list above a record name the list', () => {
  const { dispatch, home } = start();
  dispatch(MiscActions.enterPage('Detail'));
  const { unmount } = render(home);
  expect(getScreenName()).toBe('listing');
  unmount();
  expect(getScreenName()).toBe('detail');
});

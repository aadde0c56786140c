import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider, useSelector } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';
import { getScreenName } from '../analytics/screenNames';
import MiscActions from '../core/MiscSlice';
import type { AppState } from '../core/store/AppState';
import { processSlots } from '../core/store/processSlots';
import { rootReducer } from '../root/store';
import { tenderModeSelector } from '../tenders/slice/tendersSelectors';
import TendersActions from '../tenders/slice/tendersSlice';
import { HomeScreen } from './HomeScreen';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useRoute: () => ({ key: 'first' }),
}));
const mockHome = () => {
  const mode = useSelector(tenderModeSelector);
  const hasBars = useSelector(({ misc }: AppState) => misc.headerVisibility);
  return <Text>{`${mode} ${hasBars ? 'with' : 'without'} bars`}</Text>;
};
jest.mock('./TabHolder', () => ({ TabHolder: () => mockHome() }));

const start = () => {
  const store = createStore(rootReducer);
  processSlots.store = store;
  const home = (
    <Provider store={store}>
      <HomeScreen />
    </Provider>
  );
  return { ...store, home };
};

test('a home screen that another one covers keeps its list and its bars', () => {
  const { dispatch, getState, home } = start();
  render(home);
  const left = { home: 'first', before: getState().tenders, isSignedIn: false };
  act(() => {
    dispatch(TendersActions.setStateExplicitly({ leftLists: [left] }, true));
    dispatch(TendersActions.setTenderMode('CONTRACTS'));
    dispatch(MiscActions.setHeaderVisibility(false));
  });
  screen.getByText('ALL_TENDERS with bars');
  act(() => void dispatch(TendersActions.setStateExplicitly({ leftLists: [] }, true)));
  screen.getByText('CONTRACTS without bars');
});

test('events on a list above a record name the list', () => {
  const { dispatch, home } = start();
  dispatch(MiscActions.enterPage('Detail'));
  const { unmount } = render(home);
  expect(getScreenName()).toBe('listing');
  unmount();
  expect(getScreenName()).toBe('detail');
});

/*
 * Checks that the header's spinner answers to the fetch of its own record and not to that of
 * another.
 */
import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { createStore } from 'redux';
import { rootReducer } from '../root/store';
import TendersActions from '../tenders/slice/tendersSlice';
import { TenderDetailLoader } from './TenderDetailLoader';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  // The route is fixed to record a; only the fetched id varies.
  useRoute: () => ({ params: { tender: { tenderId: 'a' } } }),
}));

test.each([
  ['a', true],
  ['b', false],
])('while record %s is fetched, the header of record a says so: %s', (tenderId, isSaid) => {
  // A store without middleware: no worker answers the fetch, so it stays pending.
  const store = createStore(rootReducer);
  store.dispatch(TendersActions.fetchDetail({ tenderId }));
  render(
    <Provider store={store}>
      <TenderDetailLoader />
    </Provider>,
  );
  expect(screen.queryByLabelText('Updating') !== null).toBe(isSaid);
});

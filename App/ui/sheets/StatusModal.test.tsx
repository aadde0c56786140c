/*
 * Drives the status card through a real store that holds just the `misc` slice, with fake timers
 * to run the transitions.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { combineReducers, createStore } from 'redux';
import MiscActions, { reducer as misc } from '../../core/MiscSlice';
import { StatusModal } from './StatusModal';

jest.useFakeTimers();
const settle = () => act(() => jest.advanceTimersByTime(1000));

test('any part of the app calls up the status card, also once more after it was closed', () => {
  const store = createStore(combineReducers({ misc }));
  render(
    <Provider store={store}>
      <StatusModal />
    </Provider>,
  );
  // The second round shows that closing resets the flag: had it stayed true, the next opening
  // would change nothing and the card's effect would not run.
  for (const title of ['Thank you!', 'Saved']) {
    act(() => store.dispatch(MiscActions.openStatusModal({ title, actionButtonText: 'Okay' })));
    settle();
    screen.getByText(title);
    fireEvent.press(screen.getByRole('button', { name: 'Okay' }));
    settle();
    expect(screen.queryByText(title)).toBeNull();
    expect(store.getState().misc.statusModalOpen).toBe(false);
  }
});

/*
 * Opens an overlay whose code fails to load and goes through both answers to the alert. A real
 * `misc` reducer decides when the overlay is needed, `mockLoad` decides whether it loads, and the
 * mocked `showAlert` keeps the buttons for `answer` to press.
 */
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { combineReducers, createStore } from 'redux';
import MiscActions, { reducer as misc } from '../core/MiscSlice';
import { showAlert } from '../platform/views/alert';
import { OverlayHost } from './OverlayHost';

jest.mock('../platform/views/alert');
jest.mock('../platform/services/crashReporting');

const mockLoad = jest.fn();
// The factory runs before `mockLoad` has its value, so `load` wraps the call and looks it up
// later.
jest.mock('./overlays', () => ({
  overlays: {
    Status: { ...jest.requireActual('./overlays').overlays.StatusModal, load: () => mockLoad() },
  },
}));

/** Answers the alert that came last. */
const answer = (text: string) => {
  // The buttons are the third argument of `showAlert`.
  const buttons = jest.mocked(showAlert).mock.lastCall?.[2];
  act(() => buttons?.find((button) => button.text === text)?.onPress?.());
};

test('an overlay that could not be shown can be tried again, or closed and called up anew', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  mockLoad.mockRejectedValue(new Error('No connection'));
  const store = createStore(combineReducers({ misc }));
  render(
    <Provider store={store}>
      <OverlayHost />
    </Provider>,
  );
  expect(mockLoad).not.toHaveBeenCalled();

  act(() => store.dispatch(MiscActions.openStatusModal({ title: 'Saved' })));
  await waitFor(() => expect(showAlert).toHaveBeenCalledTimes(1));
  answer('Close');
  // Closing has to reset the store too, or the next dispatch would change nothing.
  expect(store.getState().misc.statusModalOpen).toBe(false);

  act(() => store.dispatch(MiscActions.openStatusModal({ title: 'Saved' })));
  await waitFor(() => expect(showAlert).toHaveBeenCalledTimes(2));
  // Until here each load is rejected, so the second opening fails like the first; only the retry
  // finds a component.
  mockLoad.mockResolvedValue(() => <Text>Thank you</Text>);
  answer('Try again');
  await screen.findByText('Thank you');
});

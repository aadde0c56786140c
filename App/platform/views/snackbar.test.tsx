/*
 * Drives the snackbar host with fake timers through a replacement, a timeout and a close by hand.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { SnackbarHost, showSnackbar } from './snackbar';

const metrics = {
  frame: { x: 0, y: 0, width: 400, height: 800 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a newer snackbar takes the place of the older, for its whole time', () => {
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <SnackbarHost />
    </SafeAreaProvider>,
  );
  act(() => showSnackbar({ text: 'Saved', duration: 'short' }));
  // The older one has 500 ms left here. Were its timer not cleared, it would take the newer one
  // away in the next step.
  act(() => jest.advanceTimersByTime(2500));
  act(() => showSnackbar({ text: 'Removed', duration: 'short' }));
  act(() => jest.advanceTimersByTime(2500));
  expect(screen.queryByText('Saved')).toBeNull();
  screen.getByText('Removed');
  // Now 3100 ms have passed since it was shown, more than the 3000 of a short one.
  act(() => jest.advanceTimersByTime(600));
  expect(screen.queryByText('Removed')).toBeNull();

  act(() => showSnackbar({ text: 'No connection', duration: 'indefinite' }));
  // Ten times the longest timed duration, so only the button can have ended it.
  act(() => jest.advanceTimersByTime(60_000));
  fireEvent.press(screen.getByText('Close'));
  expect(screen.queryByText('No connection')).toBeNull();
});

/*
 * Presses a small form, or calls the bare hook, and checks what `useSubmit` draws, how often it
 * sends and what it dispatches. A store that only records stands in `processSlots`, so messages at
 * the foot of the screen are read from `dispatch.mock.calls`. Before each test that record is
 * cleared and the store put in place anew.
 */
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { processSlots } from '../../core/store/processSlots';
import SnackBarActions from '../../core/store/SnackBarSlice';
import { Button } from '../buttons/Button';
import { Text } from '../text/Text';
import { useSubmit } from './useSubmit';

const dispatch = jest.fn();
beforeEach(() => {
  dispatch.mockClear();
  processSlots.store = { getState: jest.fn(), dispatch };
});

const Form = ({ send }: { readonly send: () => Promise<void> }) => {
  const { isBusy, error, submit } = useSubmit();
  return (
    <>
      <Text>{error}</Text>
      <Button isBusy={isBusy} onPress={() => submit(send)} text="Save" />
    </>
  );
};

test('a form is sent once, also after it succeeded, and again only after a failure', async () => {
  // The first call rejects with a reason fit for people; later ones resolve.
  const send = jest.fn().mockRejectedValueOnce('No such place').mockResolvedValue(undefined);
  render(<Form send={send} />);
  const press = async () => {
    // Both presses use the props of one drawing, in which `isBusy` is still false, so only the
    // hook's own ref can stop the second.
    const { props } = screen.getByRole('button');
    // Two presses before the busy button is drawn.
    await act(async () => {
      props.onClick();
      props.onClick();
    });
  };
  await press();
  expect(send).toHaveBeenCalledTimes(1);
  screen.getByText('No such place');
  await press();
  // Success leaves the button busy, as this form doesn't pass `stays`, and the count below remains
  // 2.
  fireEvent.press(screen.getByRole('button', { busy: true }));
  expect(send).toHaveBeenCalledTimes(2);
  expect(screen.queryByText('No such place')).toBeNull();
});

// The first reason has the form of a code and becomes the general error; the second leaves `error`
// undefined, so the text is empty.
test.each([
  ['EMAIL_ID_NOT_VERIFIED', /^Some error/],
  ['superseded', /^$/],
])('what people cannot read is not shown to them: %s', async (reason, shown) => {
  render(<Form send={() => Promise.reject(reason)} />);
  await act(async () => fireEvent.press(screen.getByRole('button')));
  screen.getByText(shown);
});

test('a form that was left closes nothing else, and its end is still told', async () => {
  const onSent = jest.fn();
  for (const outcome of ['done', 'failed']) {
    const { result, unmount } = renderHook(() => useSubmit({ thanks: 'Thank you!' }));
    let answer = (): void => {};
    const send = () =>
      new Promise((resolve, reject) => {
        answer = () => (outcome === 'done' ? resolve(undefined) : reject('No such place'));
      });
    // `submit` calls `send` before it first waits, so `answer` is already the real one when the
    // form goes.
    act(() => void result.current.submit(send, onSent));
    unmount();
    await act(async () => answer());
  }
  expect(onSent).not.toHaveBeenCalled();
  expect(dispatch.mock.calls).toEqual([
    [SnackBarActions.show('Thank you!')],
    [SnackBarActions.showErrorShort('No such place')],
  ]);
});

test('a refusal is said again at the foot to who leaves before it can be read', async () => {
  jest.useFakeTimers();
  for (const ms of [200, 2000]) {
    const { unmount } = render(<Form send={() => Promise.reject(`No such place, ${ms}`)} />);
    await act(async () => fireEvent.press(screen.getByRole('button')));
    // Moves `Date.now()` too: 200 ms after the refusal is under the limit of 1000 and is told
    // again, 2000 ms is not.
    jest.advanceTimersByTime(ms);
    unmount();
  }
  expect(dispatch.mock.calls).toEqual([[SnackBarActions.showErrorShort('No such place, 200')]]);
  jest.useRealTimers();
});

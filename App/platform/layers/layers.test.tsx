/*
 * Runs sheets and system dialogs through the real layer queue on fake timers, and checks which
 * texts are on screen after each step. The queue is module state that outlives a test, so each
 * test closes its layers and lets the timers run before it ends.
 */
import { act, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { closedLayersGone, closeOverlays, endUnseenDialogs, openSystemDialog } from './layers';
import { ModalLayer } from './modalLayer';

jest.mock('../device/deviceInfo', () => ({ isIos: () => true }));
jest.useFakeTimers();
/**
 * Longer than the 100 and 500 ms for which a closed layer keeps its place, but shorter than the
 * 2000 ms after which a dialog counts as unseen.
 */
const settle = () => act(() => jest.advanceTimersByTimeAsync(1000));

const Sheet = (props: { readonly name: string; readonly inner?: string }) => {
  const [isOpen, setIsOpen] = useState(true);
  if (!isOpen) return null;
  return (
    <ModalLayer onBackKey={() => setIsOpen(false)}>
      <Text>{props.name}</Text>
      {props.inner && <Sheet name={props.inner} />}
    </ModalLayer>
  );
};

const shown = () => screen.queryAllByText(/./).map(({ props }) => props.children);

test('of two sheets the second comes when the first has gone, with what opened from it', async () => {
  render(
    <>
      <Sheet inner="Date" name="Profile" />
      <Sheet inner="Place" name="Keywords" />
    </>,
  );
  expect(shown()).toEqual(['Profile', 'Date']);
  act(closeOverlays);
  // Keywords still waits, since a sheet that was taken down holds its place for 100 ms.
  expect(shown()).toEqual([]);
  await settle();
  expect(shown()).toEqual(['Keywords', 'Place']);
  act(closeOverlays);
  await settle();
  expect(shown()).toEqual([]);
});

test("a dialog of the phone's own waits for a sheet that leaves, and the next sheet for the dialog", async () => {
  render(<Sheet name="Add document" />);
  let finish = (_name: string) => {};
  const pick = jest.fn(() => new Promise<string>((resolve) => (finish = resolve)));
  // The entry of a menu acts before the menu closes.
  const picked = openSystemDialog(pick);
  act(closeOverlays);
  // At 50 of those 100 ms the sheet still counts as leaving.
  await act(() => jest.advanceTimersByTimeAsync(50));
  expect(pick).not.toHaveBeenCalled();
  await settle();
  expect(pick).toHaveBeenCalledTimes(1);

  render(<Sheet name="Saved" />);
  await settle();
  expect(shown()).toEqual([]);
  finish('plan.pdf');
  expect(await picked).toBe('plan.pdf');
  await settle();
  expect(shown()).toEqual(['Saved']);
  act(closeOverlays);
  // `closedLayersGone` waits on timers that only `settle` moves on, so awaiting it first would
  // hang.
  await Promise.all([closedLayersGone(), settle()]);
});

test("a dialog of the phone's own that never comes up makes room when its user touches the app", async () => {
  void openSystemDialog(() => new Promise(() => {}));
  await settle();
  render(<Sheet name="Saved" />);
  // The second touch of a double tap.
  act(endUnseenDialogs);
  expect(shown()).toEqual([]);
  // This makes up the 2000 ms, so the next touch ends the dialog's turn.
  await settle();
  act(endUnseenDialogs);
  expect(shown()).toEqual(['Saved']);
  act(closeOverlays);
  await settle();
});

/*
 * Tests the modal sheet and the dialog under fake timers, so that a transition stands still until
 * `settle` moves the clock. Checks made between a change and `settle` show what holds during the
 * movement, those after it what holds at the end. The last test puts two sheets on the screens of
 * a navigation stack and checks which of them can be found as screens come and go.
 */
import {
  createNavigationContainerRef,
  NavigationContainer,
  StackActions,
} from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { createRef, useState } from 'react';
import { Text } from 'react-native';
import { createStack } from '../../platform/views/stack';
import { Dialog, type DialogHandle } from './Dialog';
import { Modal } from './Modal';

jest.useFakeTimers();
/**
 * One second outlasts the 350 ms that a sheet takes by default to come or go; `act` lets React
 * apply the updates that the timers cause.
 */
const settle = () => act(() => jest.advanceTimersByTime(1000));

test('a sheet stays until it has left the screen, and says so', () => {
  const onModalShow = jest.fn();
  const onModalHide = jest.fn();
  const sheet = (visible: boolean) => (
    <Modal onModalHide={onModalHide} onModalShow={onModalShow} visible={visible}>
      <Text>Sort by</Text>
    </Modal>
  );
  const { rerender } = render(sheet(false));
  expect(screen.queryByText('Sort by')).toBeNull();
  rerender(sheet(true));
  // The callback waits for the end of the entrance, not for the mount.
  expect(onModalShow).not.toHaveBeenCalled();
  settle();
  expect(onModalShow).toHaveBeenCalledTimes(1);
  rerender(sheet(false));
  // On its way out the content must still be mounted; `getByText` throws if it is gone too early.
  screen.getByText('Sort by');
  expect(onModalHide).not.toHaveBeenCalled();
  settle();
  expect(screen.queryByText('Sort by')).toBeNull();
  expect(onModalHide).toHaveBeenCalledTimes(1);
});

test('a dialog calls back once it stands and once it has gone, and not without a dialog', () => {
  const dialog = createRef<DialogHandle>();
  const calls: string[] = [];
  render(
    <Dialog height={200} ref={dialog} width={300}>
      <Text>Rate us</Text>
    </Dialog>,
  );
  // Nothing is open yet, so this callback is dropped and must not turn up in `calls` later either.
  act(() => dialog.current?.dismiss(() => calls.push('never shown')));
  act(() => dialog.current?.show(() => calls.push('shown')));
  expect(calls).toEqual([]);
  settle();
  act(() => dialog.current?.dismiss(() => calls.push('gone')));
  expect(calls).toEqual(['shown']);
  settle();
  expect(calls).toEqual(['shown', 'gone']);
  expect(screen.queryByText('Rate us')).toBeNull();
  act(() => dialog.current?.dismiss(() => calls.push('already gone')));
  settle();
  expect(calls).toEqual(['shown', 'gone']);
});

/**
 * Replaced whenever `Published` renders, so that the test can hide the sheet from outside while
 * another screen covers it.
 */
let close = () => {};
const onPublishedHide = jest.fn();
const Published = () => {
  const [isOpen, setIsOpen] = useState(true);
  close = () => setIsOpen(false);
  return (
    <Modal onModalHide={onPublishedHide} visible={isOpen}>
      <Text>Congratulations</Text>
    </Modal>
  );
};
const Record = () => (
  <Modal visible>
    <Text>Documents</Text>
  </Modal>
);

test('a sheet goes with the screen that another one covers, makes room there, and comes back with it', async () => {
  const Stack = createStack();
  const navigation = createNavigationContainerRef();
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen component={Published} name="Published" />
        <Stack.Screen component={Record} name="Record" />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  // Sends the action, lets the transition end and returns those of the two texts that are found,
  // in the order of the array.
  const go = async (action: ReturnType<typeof StackActions.push | typeof StackActions.pop>) => {
    act(() => navigation.dispatch(action));
    settle();
    return ['Congratulations', 'Documents'].filter((text) => screen.queryByText(text));
  };
  settle();
  screen.getByText('Congratulations');
  expect(await go(StackActions.push('Record'))).toEqual(['Documents']);
  expect(await go(StackActions.pop())).toEqual(['Congratulations']);

  await go(StackActions.push('Record'));
  // Being covered does not count as hiding, so the callback has not run. Closing the sheet now
  // runs it at once, without `settle`, as no time has to pass for a sheet that is already out of
  // sight.
  expect(onPublishedHide).not.toHaveBeenCalled();
  act(() => close());
  expect(onPublishedHide).toHaveBeenCalledTimes(1);
  // The covered screen kept its state, so the sheet closed in the meantime does not come back.
  expect(await go(StackActions.pop())).toEqual([]);
});

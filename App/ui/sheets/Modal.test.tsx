import { act, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Text } from 'react-native';
import { Dialog, type DialogHandle } from './Dialog';
import { Modal } from './Modal';

jest.useFakeTimers();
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
  expect(onModalShow).not.toHaveBeenCalled();
  settle();
  expect(onModalShow).toHaveBeenCalledTimes(1);
  rerender(sheet(false));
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

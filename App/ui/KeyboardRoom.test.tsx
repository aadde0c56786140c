/*
 * Checks how KeyboardRoom and useFootInset share the room at the bottom of a screen while the
 * keyboard comes and goes. Each test opens a screen with a foot, emits keyboard events by hand,
 * and reads the bottom paddings of the foot or of the views around it.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, StyleSheet, Text, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { useFootInset } from './footInset';
import { KeyboardRoom } from './KeyboardRoom';
import { Modal } from './sheets/Modal';

// KeyboardRoom calls useIsFocused, which needs navigation around it. None is rendered here, so the
// screen simply counts as focused.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}));
jest.useFakeTimers();

const phone = {
  frame: { x: 0, y: 0, width: 400, height: 800 },
  insets: { top: 28, left: 0, right: 0, bottom: 24 },
};

const Foot = () => <View style={{ paddingBottom: useFootInset() }} testID="foot" />;

type KeyboardStep = 'WillShow' | 'DidShow' | 'WillHide' | 'DidHide';

const moveKeyboard = (step: KeyboardStep) =>
  act(async () => {
    // The top edge at 500 plus the height of 300 makes 800, the height of the phone's frame, so
    // the keyboard covers exactly its lowest 300.
    const endCoordinates = { screenX: 0, screenY: 500, width: 400, height: 300 };
    DeviceEventEmitter.emit(`keyboard${step}`, { duration: 0, easing: 'keyboard', endCoordinates });
  });
const showKeyboard = () => moveKeyboard('DidShow');

type Drawn = ReturnType<typeof screen.getByTestId>;

const paddingOf = ({ props }: Drawn) => StyleSheet.flatten(props.style)?.paddingBottom;

/**
 * Climbs from the view to the root and collects the bottom paddings of its ancestors, nearest
 * first. The view's own is left out, and an ancestor without one gives undefined.
 */
const paddingsAround = (view: Drawn): readonly unknown[] =>
  view.parent ? [paddingOf(view.parent), ...paddingsAround(view.parent)] : [];

const open = async (hasSheet: boolean) => {
  render(
    <SafeAreaProvider initialMetrics={phone}>
      <KeyboardRoom>
        <Foot />
      </KeyboardRoom>
      <Modal visible={hasSheet}>
        <Text>Sheet</Text>
      </Modal>
    </SafeAreaProvider>,
  );
  const foot = screen.getByTestId('foot', { includeHiddenElements: true });
  // No native layout runs in a test, and KeyboardAvoidingView needs its frame to work out the
  // overlap: 0 + 800 - 500 = 300. The foot has no layout handler, so the event climbs to an
  // ancestor that has one.
  await act(async () => {
    fireEvent(foot, 'layout', { persist: () => {}, nativeEvent: { layout: phone.frame } });
  });
  return foot;
};

test('a screen ends at the keyboard, and its foot needs no more room for the edge', async () => {
  const foot = await open(false);
  expect(paddingOf(foot)).toBe(24);
  await showKeyboard();
  expect(paddingOf(foot)).toBe(0);
  expect(paddingsAround(foot)).toContain(300);
});

test('what is typed in a sheet moves nothing on the screen below', async () => {
  const foot = await open(true);
  await showKeyboard();
  expect(paddingOf(foot)).toBe(24);
  expect(paddingsAround(foot)).not.toContain(300);
});

test('a screen that opens while the keyboard leaves an iPhone sees it go', async () => {
  const before = await open(false);
  await moveKeyboard('WillShow');
  expect(paddingOf(before)).toBe(0);
  await moveKeyboard('DidShow');
  await moveKeyboard('WillHide');
  // This second screen mounts between WillHide and DidHide, so its own listeners have seen none of
  // the earlier steps.
  const foot = await open(false);
  await moveKeyboard('DidHide');
  expect(paddingOf(foot)).toBe(24);
});

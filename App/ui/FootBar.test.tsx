/*
 * Checks that the foot bar leaves the bottom inset free exactly once, and that a button stays the
 * same element while the buttons around it change. The first test adds up styles from the text to
 * the root; the second compares elements between renders.
 */
import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { FootBar } from './FootBar';
import { Modal } from './sheets/Modal';

/**
 * If two views both left the bottom inset free, the sum would be 68 instead of 34.
 */
const phone = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 59, left: 0, right: 0, bottom: 34 },
};

/** The space below a text that the views around it leave for the system's bar. */
const spaceBelow = (text: string): number => {
  let space = 0;
  for (let view = screen.getByText(text).parent; view; view = view.parent) {
    // A component and the native view it renders can carry the same style, so only native ones,
    // whose type is a string, are counted.
    if (typeof view.type !== 'string') continue;
    const { marginBottom, paddingBottom } = StyleSheet.flatten(view.props.style) ?? {};
    space += Number(marginBottom ?? 0) + Number(paddingBottom ?? 0);
  }
  return space;
};

test("the buttons at a foot stand clear of the system's bar once, on a screen and in a sheet", () => {
  const foot = <FootBar buttons={[{ text: 'Save', onPress: () => {} }]} />;
  const { rerender } = render(<SafeAreaProvider initialMetrics={phone}>{foot}</SafeAreaProvider>);
  expect(spaceBelow('Save')).toBe(34);
  rerender(
    <SafeAreaProvider initialMetrics={phone}>
      <Modal visible>{foot}</Modal>
    </SafeAreaProvider>,
  );
  expect(spaceBelow('Save')).toBe(34);
});

test('a button at a foot keeps its place, and so the focus, when another one comes before it or goes', () => {
  const save = { text: 'Save', onPress: () => {} };
  const skip = { text: 'Skip', onPress: () => {} };
  const { rerender } = render(<FootBar buttons={[save]} />);
  const button = screen.getByRole('button', { name: 'Save' });
  // Keys count from the end, so Save has key 1 each time: 1 - 0 alone, 2 - 1 after Skip.
  for (const buttons of [[skip, save], [{ ...save, isBusy: true }]]) {
    rerender(<FootBar buttons={buttons} />);
    // Identity matters here: a remounted button would look the same but have lost the focus.
    expect(screen.getByRole('button', { name: 'Save' }) === button).toBe(true);
  }
});

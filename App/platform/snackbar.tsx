import { useSyncExternalStore } from 'react';
import { AccessibilityInfo, Pressable, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isIos } from './deviceInfo';

export interface Snackbar {
  readonly text: string;
  readonly duration?: 'short' | 'long' | 'indefinite';
  readonly backgroundColor?: string;
}

const SHOWN_MS = { short: 3000, long: 6000 } as const;

let current: Snackbar | undefined;
let footHeight = 0;
const listeners = new Set<() => void>();

const tellHosts = (): void => {
  for (const listener of listeners) listener();
};

const put = (snackbar: Snackbar | undefined): void => {
  current = snackbar;
  tellHosts();
};

/** Keeps snackbars above the buttons at the foot of a screen. Gives the step that ends it. */
export const keepFootClear = (height: number): (() => void) => {
  footHeight = height;
  tellHosts();
  return () => keepFootClear(0);
};

const subscribe = (listener: () => void): (() => void) => {
  listeners.add(listener);
  return () => listeners.delete(listener);
};

let timer: ReturnType<typeof setTimeout> | undefined;

const dismiss = (): void => {
  clearTimeout(timer);
  put(undefined);
};

/** Shows one line at the bottom of the screen, in place of the one that stands there. */
export const showSnackbar = (snackbar: Snackbar): void => {
  dismiss();
  put({ ...snackbar });
  // iOS has no live regions.
  if (isIos()) AccessibilityInfo.announceForAccessibility(snackbar.text);
  const duration = snackbar.duration ?? 'short';
  if (duration !== 'indefinite') timer = setTimeout(dismiss, SHOWN_MS[duration]);
};

/** Draws the snackbars above everything else, and once more in each layer that covers the rest. */
export const SnackbarHost = () => {
  const shown = useSyncExternalStore(subscribe, () => current);
  const foot = useSyncExternalStore(subscribe, () => footHeight);
  const { bottom } = useSafeAreaInsets();

  // The region stays mounted: screen readers only announce what changes inside one they know.
  return (
    <View
      aria-live="polite"
      pointerEvents="box-none"
      style={[styles.region, { bottom: bottom + foot }]}
    >
      {shown && (
        <Pressable
          accessibilityHint="Tap to dismiss"
          onPress={dismiss}
          style={[
            styles.bar,
            shown.backgroundColor ? { backgroundColor: shown.backgroundColor } : null,
          ]}
        >
          <Text style={styles.text}>{shown.text}</Text>
        </Pressable>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  region: { position: 'absolute', left: 0, right: 0, alignItems: 'center', padding: 12 },
  bar: {
    width: '100%',
    maxWidth: 560,
    minHeight: 48,
    justifyContent: 'center',
    borderRadius: 6,
    paddingHorizontal: 16,
    paddingVertical: 12,
    backgroundColor: '#323232',
    boxShadow: '0 3px 8px rgba(0, 0, 0, 0.25)',
  },
  text: { color: 'white', fontFamily: 'Inter-Medium', fontSize: 15, lineHeight: 20 },
});

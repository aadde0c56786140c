import { useSyncExternalStore } from 'react';
import { AccessibilityInfo, Pressable, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isIos } from '../device/deviceInfo';

export interface Snackbar {
  readonly text: string;
  readonly duration?: 'short' | 'long' | 'indefinite';
  readonly backgroundColor?: string;
  /** Where a tap leads; it takes the snackbar away in any case. */
  readonly onPress?: () => void;
}

const SHOWN_MS = { short: 3000, long: 6000 } as const;

let current: Snackbar | undefined;
const listeners = new Set<() => void>();

const put = (snackbar: Snackbar | undefined): void => {
  current = snackbar;
  for (const listener of listeners) listener();
};

const subscribe = (listener: () => void): (() => void) => {
  listeners.add(listener);
  return () => listeners.delete(listener);
};

let timer: ReturnType<typeof setTimeout> | undefined;

export const dismissSnackbar = (): void => {
  clearTimeout(timer);
  put(undefined);
};

/** Shows one line over the screen, in place of the one that stands there. */
export const showSnackbar = (snackbar: Snackbar): void => {
  dismissSnackbar();
  put({ ...snackbar });
  // iOS has no live regions.
  if (isIos()) AccessibilityInfo.announceForAccessibility(snackbar.text);
  const duration = snackbar.duration ?? 'short';
  if (duration !== 'indefinite') timer = setTimeout(dismissSnackbar, SHOWN_MS[duration]);
};

/**
 * Draws the snackbars above everything else, and once more in each layer that covers the rest. They
 * stand over the title of the screen, between the way back and the screen's own action: there they
 * cover no card, field or button that a message could be about, and the keyboard doesn't reach.
 */
export const SnackbarHost = () => {
  const shown = useSyncExternalStore(subscribe, () => current);
  const { top, left, right } = useSafeAreaInsets();
  // The region stays mounted: screen readers only announce what changes inside one they know.
  return (
    <View pointerEvents="box-none" style={styles.screen}>
      <View
        aria-live="polite"
        pointerEvents="box-none"
        style={[styles.region, { marginTop: top, marginLeft: left, marginRight: right }]}
      >
        {shown && (
          <Pressable
            accessibilityHint={shown.onPress ? 'Tap to open' : 'Tap to dismiss'}
            onPress={() => {
              dismissSnackbar();
              shown.onPress?.();
            }}
            style={[
              styles.bar,
              shown.backgroundColor ? { backgroundColor: shown.backgroundColor } : null,
            ]}
          >
            <Text numberOfLines={3} style={styles.text}>
              {shown.text}
            </Text>
          </Pressable>
        )}
      </View>
    </View>
  );
};

/** Of the buttons at both ends of a header. */
const END_WIDTH = 52;

const styles = StyleSheet.create({
  screen: { position: 'absolute', inset: 0 },
  region: { alignItems: 'center', paddingTop: 3, paddingHorizontal: END_WIDTH },
  bar: {
    width: '100%',
    maxWidth: 560,
    minHeight: 44,
    justifyContent: 'center',
    borderRadius: 6,
    paddingHorizontal: 14,
    paddingVertical: 4,
    backgroundColor: '#323232',
    boxShadow: '0 3px 8px rgba(0, 0, 0, 0.25)',
  },
  text: { color: 'white', fontFamily: 'Inter-Medium', fontSize: 14, lineHeight: 18 },
});

import { useSyncExternalStore } from 'react';
import { AccessibilityInfo, Pressable, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isIos } from '../device/deviceInfo';
import { useIsWindowLow } from '../device/windowShape';
import { useIsTyping } from '../input/keyboard';

export interface Snackbar {
  readonly text: string;
  readonly duration?: 'short' | 'long' | 'indefinite';
  readonly backgroundColor?: string;
  /** Where a tap leads; it takes the snackbar away in any case. */
  readonly onPress?: () => void;
}

const SHOWN_MS = { short: 3000, long: 6000 } as const;

let current: Snackbar | undefined;
/** Of the screens that are open, the one on top last. */
const feet: { readonly height: number }[] = [];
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
  const foot = { height };
  feet.push(foot);
  tellHosts();
  return () => {
    feet.splice(feet.indexOf(foot), 1);
    tellHosts();
  };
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

/** Draws the snackbars above everything else, and once more in each layer that covers the rest. */
export const SnackbarHost = () => {
  const shown = useSyncExternalStore(subscribe, () => current);
  const foot = useSyncExternalStore(subscribe, () => feet.at(-1)?.height ?? 0);
  const isTyping = useIsTyping();
  const { top, bottom } = useSafeAreaInsets();
  // Little room is left there, and the field in use needs it.
  const isAtTop = useIsWindowLow() || isTyping;
  // The region stays mounted: screen readers only announce what changes inside one they know.
  return (
    <View pointerEvents="box-none" style={styles.screen}>
      <View
        aria-live="polite"
        pointerEvents="box-none"
        style={[
          styles.region,
          isAtTop ? { marginTop: top, marginBottom: 'auto' } : { marginBottom: bottom + foot },
        ]}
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
            <Text style={styles.text}>{shown.text}</Text>
          </Pressable>
        )}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { position: 'absolute', inset: 0, justifyContent: 'flex-end' },
  region: { alignItems: 'center', padding: 12 },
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

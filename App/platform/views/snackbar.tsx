import { useSyncExternalStore } from 'react';
import {
  AccessibilityInfo,
  KeyboardAvoidingView,
  Pressable,
  StyleSheet,
  Text,
  View,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isIos } from '../device/deviceInfo';
import { useIsTyping } from '../input/keyboard';

export interface Snackbar {
  readonly text: string;
  readonly duration?: 'short' | 'long' | 'indefinite';
  readonly backgroundColor?: string;
  /** Where its button leads; that takes the snackbar away in any case. */
  readonly onPress?: () => void;
}

const SHOWN_MS = { short: 3000, long: 6000 } as const;

let current: Snackbar | undefined;
/** The heights of the bars at the foot of what is on screen. */
let feet: readonly { readonly height: number }[] = [];
const listeners = new Set<() => void>();

const tellHosts = (): void => {
  for (const listener of listeners) listener();
};

const put = (snackbar: Snackbar | undefined): void => {
  current = snackbar;
  tellHosts();
};

const subscribe = (listener: () => void): (() => void) => {
  listeners.add(listener);
  return () => listeners.delete(listener);
};

/** Keeps snackbars above a bar at the foot of the screen. Gives the step that ends it. */
export const keepFootClear = (height: number): (() => void) => {
  const foot = { height };
  feet = [...feet, foot];
  tellHosts();
  return () => {
    feet = feet.filter((other) => other !== foot);
    tellHosts();
  };
};

let height = 0;

/** How much the message that is shown covers, above the bar at the foot. */
export const useCoveredHeight = (): number =>
  useSyncExternalStore(subscribe, () => (current ? height : 0));

const highestFoot = (): number => Math.max(0, ...feet.map(({ height }) => height));

let timer: ReturnType<typeof setTimeout> | undefined;

export const dismissSnackbar = (): void => {
  clearTimeout(timer);
  put(undefined);
};

/** Shows a few words over the screen, in place of those that stand there. */
export const showSnackbar = (snackbar: Snackbar): void => {
  dismissSnackbar();
  put({ ...snackbar });
  // iOS has no live regions.
  if (isIos()) AccessibilityInfo.announceForAccessibility(snackbar.text);
  const duration = snackbar.duration ?? 'short';
  if (duration !== 'indefinite') timer = setTimeout(dismissSnackbar, SHOWN_MS[duration]);
};

const Bar = ({ text, duration, backgroundColor, onPress }: Snackbar) => {
  const action = onPress ? 'Open' : duration === 'indefinite' ? 'Close' : undefined;
  return (
    <View pointerEvents="box-none" style={styles.bar}>
      {/* What lies beneath takes the taps, all but those on the button. */}
      <View pointerEvents="none" style={[styles.tint, { backgroundColor }]} />
      <View pointerEvents="none" style={styles.words}>
        <Text numberOfLines={3} style={styles.text}>
          {text}
        </Text>
      </View>
      {action && (
        <Pressable
          onPress={() => {
            dismissSnackbar();
            onPress?.();
          }}
          role="button"
          style={styles.button}
        >
          <Text style={styles.action}>{action}</Text>
        </Pressable>
      )}
    </View>
  );
};

/**
 * Draws the snackbars at the foot of the screen, above its bar and the keyboard. Each layer over the
 * screen has one more, since it covers the rest.
 */
export const SnackbarHost = () => {
  const shown = useSyncExternalStore(subscribe, () => current);
  const foot = useSyncExternalStore(subscribe, highestFoot);
  const { bottom, left, right } = useSafeAreaInsets();
  // The keyboard covers the system's bar.
  const inset = useIsTyping() ? 0 : bottom;
  return (
    <KeyboardAvoidingView behavior="padding" pointerEvents="box-none" style={styles.screen}>
      {/* It stays: screen readers only announce what changes inside a region that they know. */}
      <View
        aria-live="polite"
        onLayout={({ nativeEvent }) => {
          height = nativeEvent.layout.height;
          tellHosts();
        }}
        pointerEvents="box-none"
        style={[
          styles.region,
          { marginBottom: inset + foot, marginLeft: left, marginRight: right },
        ]}
      >
        {shown && <Bar {...shown} />}
      </View>
    </KeyboardAvoidingView>
  );
};

const RADIUS = 6;
const TEXT = { color: 'white', fontSize: 14, lineHeight: 19 };

const styles = StyleSheet.create({
  screen: { position: 'absolute', inset: 0, justifyContent: 'flex-end' },
  region: { alignItems: 'center', padding: 10 },
  bar: {
    flexDirection: 'row',
    width: '100%',
    maxWidth: 560,
    minHeight: 44,
    borderRadius: RADIUS,
    backgroundColor: '#323232',
    boxShadow: '0 3px 8px rgba(0, 0, 0, 0.25)',
  },
  // Some colours are see-through, and would mix with what lies beneath.
  tint: { ...StyleSheet.absoluteFill, borderRadius: RADIUS },
  words: { flex: 1, justifyContent: 'center', paddingHorizontal: 14, paddingVertical: 10 },
  text: { ...TEXT, fontFamily: 'Inter-Medium' },
  button: { minWidth: 64, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 14 },
  action: { ...TEXT, fontFamily: 'Inter-Bold' },
});

/*
 * Pull to refresh for the browser, built on touch events around the scrolled children. The
 * effect's listeners turn the finger's path into `pulled`, from which the render derives the place
 * and opacity of the disc. Letting go far enough calls `onRefresh`; from then on the caller's
 * `refreshing` decides whether the disc stays.
 */
import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { RefreshControlProps } from './refreshControl';

type Props = RefreshControlProps & { readonly children?: ReactNode };

/** How far the finger goes for a refresh, and how far the spinner follows at most. */
const ENOUGH = 120;
const LOWEST = 60;

const SIZE = 40;

/** What Android shows: a disc that follows the finger down, and turns until the list is there. */
export const RefreshControl = (props: Props) => {
  const { refreshing, onRefresh, enabled = true, progressViewOffset = 0 } = props;
  const frame = useRef<View>(null);
  const [pulled, setPulled] = useState(0);
  // Calls the newest `onRefresh` without the listeners being attached again at each render.
  const refresh = useEffectEvent(() => onRefresh?.());

  useEffect(() => {
    const element: unknown = frame.current;
    if (!enabled || !(element instanceof HTMLElement)) return;
    let from: number | undefined;
    // Kept beside the state, since `end` would see only the `pulled` of the render that attached
    // it.
    let distance = 0;
    const begin = ({ touches }: TouchEvent) => {
      // The last child is taken for the scroller, as the disc comes before it when seen. A pull
      // counts only from the scroller's top and with one finger.
      const isAtTop = (element.lastElementChild?.scrollTop ?? 0) <= 0;
      from = isAtTop && touches.length === 1 ? touches[0]?.clientY : undefined;
    };
    const move = ({ touches }: TouchEvent) => {
      if (from === undefined) return;
      distance = Math.max(0, (touches[0]?.clientY ?? from) - from);
      setPulled(distance);
    };
    const end = () => {
      if (distance >= ENOUGH) refresh();
      // Without this a later tap, which has no move, would refresh again.
      distance = 0;
      setPulled(0);
    };
    const listeners = { touchstart: begin, touchmove: move, touchend: end, touchcancel: end };
    const entries = Object.entries(listeners) as [keyof typeof listeners, EventListener][];
    for (const [name, listener] of entries)
      element.addEventListener(name, listener, { passive: true });
    return () => {
      for (const [name, listener] of entries) element.removeEventListener(name, listener);
    };
  }, [enabled]);

  const isSeen = refreshing || pulled > 0;
  // Half the finger's way, up to 60: a pull of 80 gives 40, and from 120 on it stays at 60.
  const y = refreshing ? LOWEST : Math.min(LOWEST, pulled / 2);
  return (
    <View ref={frame} style={props.style}>
      {isSeen && (
        <View
          style={[
            styles.disc,
            { top: progressViewOffset - SIZE, transform: [{ translateY: y }] },
            !refreshing && { opacity: pulled / ENOUGH },
          ]}
        >
          <ActivityIndicator
            accessibilityLabel="Refreshing"
            animating={refreshing}
            color={props.tintColor ?? undefined}
            hidesWhenStopped={false}
          />
        </View>
      )}
      {props.children}
    </View>
  );
};

const styles = StyleSheet.create({
  disc: {
    position: 'absolute',
    alignSelf: 'center',
    zIndex: 1,
    width: SIZE,
    height: SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SIZE / 2,
    backgroundColor: 'white',
    boxShadow: '0 2px 6px rgba(16, 24, 40, 0.2)',
  },
});

/*
 * Slides the side menu in over a backdrop that fades with it, both driven by the one progress
 * value of useAppearance. The back key, a press on the backdrop and the menu itself call onClose,
 * which asks the owner to turn isOpen off. The owner must go on rendering this component after
 * that, or the way out isn't seen.
 */
import { Animated, Pressable, StyleSheet, useWindowDimensions } from 'react-native';
import { ModalLayer } from '../platform/layers/modalLayer';
import { SideMenu } from '../support/sideMenu/SideMenu';
import { Colors } from '../Themes/Colors';
import { columnWidths } from '../Themes/columns';
import { useAppearance } from '../ui/useAppearance';

interface Props {
  readonly isOpen: boolean;
  readonly onClose: () => void;
}

const WIDTH = 0.8;
const MOVE_MS = 250;

const nothing = (): void => {};

/** The side menu, which comes in from the left over the home screen. */
export const HomeDrawer = ({ isOpen, onClose }: Props) => {
  // In a window 360 wide this gives 288, unless columnWidths.menu is less.
  const width = Math.min(WIDTH * useWindowDimensions().width, columnWidths.menu);
  const { progress, isMounted, steps } = useAppearance(isOpen, {
    inMs: MOVE_MS,
    outMs: MOVE_MS,
    onShown: nothing,
    onHidden: nothing,
  });
  if (!isMounted) return null;
  // With a width of 288 the menu starts at -288, just outside the left edge, and is at -144
  // halfway.
  const translateX = progress.interpolate({ inputRange: [0, 1], outputRange: [-width, 0] });
  return (
    <ModalLayer label="Menu" onBackKey={onClose} steps={steps}>
      <Animated.View style={[StyleSheet.absoluteFill, styles.backdrop, { opacity: progress }]}>
        <Pressable
          accessible={false}
          onPress={onClose}
          style={StyleSheet.absoluteFill}
          tabIndex={-1}
        />
      </Animated.View>
      <Animated.View
        // The menu does one thing at a time, and then it goes.
        pointerEvents={isOpen ? 'auto' : 'none'}
        style={[styles.drawer, { width, transform: [{ translateX }] }]}
      >
        <SideMenu onClose={onClose} />
      </Animated.View>
    </ModalLayer>
  );
};

const styles = StyleSheet.create({
  backdrop: { backgroundColor: Colors.darkSlateBlueAlpha70 },
  drawer: { flex: 1, backgroundColor: Colors.white },
});

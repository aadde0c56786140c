/*
 * Draws a button with three dots and, while open, a menu in a layer of its own. A press measures
 * the button's place, and the resulting `spot` both mounts the menu and positions it. The back
 * key, a press beside the menu and a choice all lead to `onClose`, which clears `spot` and takes
 * the menu away.
 */
import { Pressable, type PressableStateCallbackType, StyleSheet, View } from 'react-native';
import { ModalLayer } from '../../platform/layers/modalLayer';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Metrics } from '../../Themes/Metrics';
import { newBoxShadow } from '../../Themes/shadows';
import { IconButton } from '../buttons/IconButton';
import { Text } from '../text/Text';
import { type Spot, useAnchor, usePlaceBeside } from './anchor';

interface MenuEntry {
  /**
   * Also the React key of the row, so titles must differ within one menu.
   */
  readonly title: string;
  readonly onPress: () => void;
}

interface MenuProps {
  readonly label: string;
  /** Worked out when the menu opens. */
  readonly entries: () => readonly MenuEntry[];
}

interface OpenMenuProps extends MenuProps {
  readonly spot: Spot;
  readonly onClose: () => void;
}

/**
 * Fixed, because the placement needs the width before layout to keep the menu within the screen.
 */
const WIDTH = 200;

/**
 * The pressable that fills the screen comes before the menu, so the menu lies over it and gets its
 * own presses. `entries` is called while rendering, so it must have no side effects and may run
 * again while the menu is open.
 */
const OpenMenu = ({ label, entries, spot, onClose }: OpenMenuProps) => (
  <ModalLayer label={label} onBackKey={onClose}>
    <Pressable accessible={false} onPress={onClose} style={StyleSheet.absoluteFill} tabIndex={-1} />
    <View
      role="menu"
      style={[styles.menu, usePlaceBeside(spot, { width: WIDTH, distance: Metrics.baseMargin })]}
    >
      {entries().map(({ title, onPress }) => (
        <Pressable
          key={title}
          onPress={() => {
            // Closing comes first, so the menu goes away even if the entry's own step throws.
            onClose();
            onPress();
          }}
          role="menuitem"
          style={entryStyle}
        >
          <Text style={styles.text}>{title}</Text>
        </Pressable>
      ))}
    </View>
  </ModalLayer>
);

/** Three dots that open a small menu. */
export const PopupMenu = (menu: MenuProps) => {
  const { anchor, spot, open, close } = useAnchor();
  return (
    <>
      <View collapsable={false} ref={anchor}>
        <IconButton
          fill={Colors.subText}
          label={menu.label}
          name="VerticalDots"
          onPress={open}
          size={24}
        />
      </View>
      {spot && <OpenMenu {...menu} onClose={close} spot={spot} />}
    </>
  );
};

const styles = StyleSheet.create({
  menu: {
    ...newBoxShadow,
    position: 'absolute',
    paddingVertical: 6,
    borderRadius: 8,
    backgroundColor: Colors.white,
  },
  entry: { minHeight: Metrics.touchTarget, justifyContent: 'center', paddingHorizontal: 16 },
  pressed: { backgroundColor: Colors.colorContainer },
  text: { ...Fonts.make({ size: 15 }), lineHeight: 20, color: Colors.textBlack },
});

/**
 * Gets the press state from `Pressable`, so the tint shows just while a finger is down; a `false`
 * in a style array is ignored.
 */
const entryStyle = ({ pressed }: PressableStateCallbackType) => [
  styles.entry,
  pressed && styles.pressed,
];

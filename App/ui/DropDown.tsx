import { type ReactNode, useEffect, useState } from 'react';
import { Keyboard, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { Colors } from '../Themes/Colors';
import { Fonts } from '../Themes/Fonts';
import { Metrics } from '../Themes/Metrics';
import { newBoxShadow } from '../Themes/shadows';
import { Text } from './Text';
import { useLater } from './useLater';

/** Pressing a row takes the focus from the field before it gives it to the row. */
const FOCUS_MOVES_MS = 50;

interface Props<Item> {
  /** The text field. */
  readonly children: ReactNode;
  readonly items: readonly Item[];
  readonly textOf: (item: Item) => string;
  readonly onPick: (item: Item) => void;
  readonly onEndReached?: () => void;
  /** Told when somebody begins to type, and when they have done. */
  readonly onOpenChange?: (isOpen: boolean) => void;
}

const nothing = (): void => {};

/** A text field with what it suggests under it, for as long as somebody types. */
export const DropDown = <Item,>({
  children,
  items,
  textOf,
  onPick,
  onEndReached = nothing,
  onOpenChange = nothing,
}: Props<Item>) => {
  const [isOpen, setIsOpen] = useState(false);
  const { later, cancel } = useLater(FOCUS_MOVES_MS);
  const change = (open: boolean) => {
    cancel();
    if (open === isOpen) return;
    setIsOpen(open);
    onOpenChange(open);
  };

  useEffect(() => {
    // A phone's back key hides the keyboard and leaves the focus in the field.
    const subscription = Keyboard.addListener('keyboardDidHide', () => Keyboard.dismiss());
    return () => subscription.remove();
  }, []);

  return (
    <View
      onBlur={() => later(() => change(false))}
      onFocus={() => change(true)}
      style={isOpen && styles.raised}
    >
      {children}
      {isOpen && items.length > 0 && (
        <View style={styles.place}>
          <ScrollView
            keyboardShouldPersistTaps="always"
            nestedScrollEnabled
            onScroll={({ nativeEvent: { contentOffset, contentSize, layoutMeasurement } }) => {
              const left = contentSize.height - contentOffset.y - layoutMeasurement.height;
              if (left < Metrics.touchTarget) onEndReached();
            }}
            persistentScrollbar
            role="menu"
            scrollEventThrottle={100}
            style={styles.panel}
            tabIndex={-1}
          >
            {items.map((item) => (
              <Pressable
                key={textOf(item)}
                onPress={() => {
                  onPick(item);
                  Keyboard.dismiss();
                  change(false);
                }}
                role="menuitem"
                style={styles.row}
              >
                <Text style={styles.text}>{textOf(item)}</Text>
              </Pressable>
            ))}
          </ScrollView>
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  // Over the fields that follow.
  raised: { zIndex: 1 },
  place: { position: 'absolute', top: '100%', left: 0, right: 0 },
  panel: {
    ...newBoxShadow,
    maxHeight: 200,
    marginTop: 4,
    borderWidth: 1,
    borderColor: Colors.formBorderColorGrey,
    borderRadius: 8,
    backgroundColor: Colors.white,
  },
  row: {
    minHeight: Metrics.touchTarget,
    justifyContent: 'center',
    paddingHorizontal: 14,
    paddingVertical: 8,
  },
  text: { ...Fonts.make({ size: 14 }), lineHeight: 20, color: Colors.textBlack },
});

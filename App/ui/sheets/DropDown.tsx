import {
  type ReactNode,
  type Ref,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { Keyboard, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { onBackKey } from '../../platform/input/backKey';
import { isPressing } from '../../platform/input/keepFocus';
import { goOnTyping } from '../../platform/input/leadFocus';
import type { Focusable } from '../../platform/input/takeFocus';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Metrics } from '../../Themes/Metrics';
import { newBoxShadow } from '../../Themes/shadows';
import { Text } from '../text/Text';
import { useLater } from '../useLater';
import { useToldSuggestions } from '../useToldSuggestions';

/** Pressing a row takes the focus from the field before it gives it to the row. */
const FOCUS_MOVES_MS = 50;

export interface DropDownHandle {
  /** Does nothing unless the field has the focus. */
  readonly open: () => void;
  /** Leaves the field as it is, for whoever goes on typing. */
  readonly close: () => void;
}

interface Props<Item> {
  /** The text field. */
  readonly children: ReactNode;
  readonly items: readonly Item[];
  readonly textOf: (item: Item) => string;
  readonly onPick: (item: Item) => void;
  readonly onEndReached?: () => void;
  /** Told when somebody begins to type, and when they have done. */
  readonly onOpenChange?: (isOpen: boolean) => void;
  /** Stands above the items. */
  readonly title?: string;
  /** Stands in place of the items; without it there is no list to see. */
  readonly whenEmpty?: ReactNode;
  readonly maxHeight?: number;
  readonly ref?: Ref<DropDownHandle>;
}

const nothing = (): void => {};

/**
 * A text field with what it suggests under it, for as long as somebody types. The list moves what
 * follows down: Android scrolls nothing that hangs out of its parent.
 */
export const DropDown = <Item,>({
  children,
  items,
  textOf,
  onPick,
  onEndReached = nothing,
  onOpenChange = nothing,
  title,
  whenEmpty,
  maxHeight = 200,
  ref,
}: Props<Item>) => {
  const [isOpen, setIsOpen] = useState(false);
  const { later, cancel } = useLater(FOCUS_MOVES_MS);
  const change = (open: boolean) => {
    cancel();
    if (open === isOpen) return;
    setIsOpen(open);
    onOpenChange(open);
  };
  const field = useRef<Focusable>(null);
  const endTyping = () => {
    Keyboard.dismiss();
    change(false);
  };
  const pick = (item: Item) => {
    onPick(item);
    if (!goOnTyping(field.current)) endTyping();
  };
  const isFocused = useRef(false);
  /** The focus has gone only now, and may come back. */
  const isJustLeft = useRef(false);
  /** What lies below the list moves up as that goes, and would miss a press. */
  const closeAfterPress = () => {
    if (isPressing()) return later(closeAfterPress);
    isJustLeft.current = false;
    change(false);
  };
  useImperativeHandle(ref, () => ({
    open: () => isFocused.current && change(true),
    close: () => change(false),
  }));

  useEffect(() => {
    // A phone's back key hides the keyboard and leaves the focus in the field.
    const subscription = Keyboard.addListener('keyboardDidHide', () => Keyboard.dismiss());
    return () => subscription.remove();
  }, []);

  useToldSuggestions(items.length, isOpen && items[0] ? textOf(items[0]) : undefined);

  const leave = useEffectEvent(() => {
    endTyping();
    return true;
  });
  useEffect(() => (isOpen ? onBackKey(() => leave()) : undefined), [isOpen]);

  return (
    <View
      onBlur={() => {
        isFocused.current = false;
        isJustLeft.current = true;
        later(closeAfterPress);
      }}
      onFocus={() => {
        isFocused.current = true;
        if (isJustLeft.current) cancel();
        else change(true);
        isJustLeft.current = false;
      }}
      style={styles.whole}
    >
      <View
        onFocus={({ target }) => {
          field.current = target;
        }}
      >
        {children}
      </View>
      {isOpen && (items.length > 0 || whenEmpty) && (
        <ScrollView
          keyboardShouldPersistTaps="always"
          nestedScrollEnabled
          onContentSizeChange={(_, height) => {
            // So few leave nothing to scroll.
            if (height <= maxHeight) onEndReached();
          }}
          onScroll={({ nativeEvent: { contentOffset, contentSize, layoutMeasurement } }) => {
            const left = contentSize.height - contentOffset.y - layoutMeasurement.height;
            if (left < Metrics.touchTarget) onEndReached();
          }}
          persistentScrollbar
          role="menu"
          scrollEventThrottle={100}
          style={[styles.panel, { maxHeight }]}
          tabIndex={-1}
        >
          {title ? <Text style={styles.title}>{title}</Text> : null}
          {items.length === 0 && whenEmpty}
          {items.map((item) => (
            <Pressable
              key={textOf(item)}
              onPress={() => pick(item)}
              role="menuitem"
              style={styles.row}
              // The arrow keys lead here, and Tab past them all.
              tabIndex={-1}
            >
              <Text style={styles.text}>{textOf(item)}</Text>
            </Pressable>
          ))}
        </ScrollView>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  // The list takes no more than a keyboard leaves.
  whole: { flexShrink: 1 },
  panel: {
    ...newBoxShadow,
    marginTop: 4,
    borderWidth: 1,
    borderColor: Colors.formBorderColorGrey,
    borderRadius: 8,
    backgroundColor: Colors.white,
  },
  title: {
    ...Fonts.make({ style: 'Italic', size: 12 }),
    paddingHorizontal: 14,
    paddingTop: 12,
    color: Colors.subText,
  },
  row: {
    minHeight: Metrics.touchTarget,
    justifyContent: 'center',
    paddingHorizontal: 14,
    paddingVertical: 8,
  },
  text: { ...Fonts.make({ size: 14 }), lineHeight: 20, color: Colors.textBlack },
});

/*
 * Draws the names of saved filters as a radio list, with an element at the side of each row and a
 * panel under the open one. The selection and the open name belong to the parent, which also
 * passes the panel ready-made; a press just reports the name back. Being selected and being open
 * are separate inputs, so a parent may tie them together or not.
 */
import { type ReactElement, type ReactNode, useRef } from 'react';
import { FlatList, Pressable, StyleSheet, View } from 'react-native';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Text } from '../../ui/text/Text';
import { useShowOpenRow } from '../useShowOpenRow';

interface RowProps {
  readonly name: string;
  readonly isSelected: boolean;
  readonly isDefault: boolean;
  /**
   * Already bound to this row's name by the list.
   */
  readonly onSelect: () => void;
  /** At the right end of the header. */
  readonly side: ReactNode;
  /** What stands open under the header. */
  readonly panel: ReactNode;
}

/**
 * Only the mark and the texts lie inside the Pressable. `side` and `panel` stand beside it, so
 * touching them doesn't select the row. Without a panel its box is left out altogether, or an
 * empty one would still show padding and a border.
 */
const Row = ({ name, isSelected, isDefault, onSelect, side, panel }: RowProps) => (
  <View style={[styles.row, isDefault && styles.default, isSelected && styles.selected]}>
    <View style={styles.header}>
      <Pressable
        aria-checked={isSelected}
        aria-label={name}
        onPress={onSelect}
        role="radio"
        style={styles.choice}
      >
        <View style={[styles.mark, isSelected && styles.marked]}>
          {isSelected && <View style={styles.dot} />}
        </View>
        <View style={styles.texts}>
          <Text style={[styles.name, isSelected && styles.selectedName]}>{name}</Text>
          {isDefault && !panel && (
            <Text style={styles.hint}>Add filters to get notifications alert</Text>
          )}
        </View>
      </Pressable>
      {side}
    </View>
    {panel ? <View style={styles.panel}>{panel}</View> : null}
  </View>
);

interface Props {
  /** In their order. */
  readonly names: readonly string[];
  /**
   * Its row has a background of its own, and a hint for as long as its panel is closed.
   */
  readonly defaultName?: string;
  readonly selected?: string;
  /**
   * Called for the selected row as well; whether that undoes the selection is up to the parent.
   */
  readonly onSelect: (name: string) => void;
  readonly renderSide: (name: string) => ReactNode;
  /** The one whose panel is open. */
  readonly openName?: string;
  /**
   * Goes to the row of `openName`; if no row has that name, it isn't shown.
   */
  readonly panel: ReactNode;
  readonly header?: ReactElement;
}

/**
 * Names serve as keys, so they must be unique within the list.
 */
const keyOf = (name: string): string => name;

/** The saved filters, of which one can be chosen and one stand open. */
export const SavedFilterList = ({ names, openName, header, ...list }: Props) => {
  const rows = useRef<FlatList<string>>(null);
  // -1 stands for no open row, and `indexOf` gives the same for a name that isn't listed: with A
  // and B, B gives 1 and C gives -1.
  useShowOpenRow(rows, openName === undefined ? -1 : names.indexOf(openName));
  // A FlatList throws when told to scroll to a row it hasn't measured, unless it has an
  // `onScrollToIndexFailed`; the empty handler turns that into no scroll.
  return (
    <FlatList
      aria-label="Saved filters"
      contentContainerStyle={styles.content}
      data={names}
      keyboardDismissMode="on-drag"
      keyboardShouldPersistTaps="handled"
      keyExtractor={keyOf}
      ListHeaderComponent={header}
      onScrollToIndexFailed={() => {}}
      ref={rows}
      renderItem={({ item }) => (
        <Row
          isDefault={item === list.defaultName}
          isSelected={item === list.selected}
          name={item}
          onSelect={() => list.onSelect(item)}
          panel={item === openName ? list.panel : null}
          side={list.renderSide(item)}
        />
      )}
      role="radiogroup"
      style={styles.list}
    />
  );
};

/**
 * The mark is 20 wide with a radius of 10, thus a circle, and the dot of 10 with a radius of 5
 * sits centred in it.
 */
const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: Colors.colorGreyBackground },
  content: { gap: 10, padding: 12 },
  row: {
    borderWidth: 1,
    borderColor: Colors.colorBorder,
    borderRadius: 10,
    backgroundColor: Colors.white,
  },
  default: { backgroundColor: Colors.colorBackground },
  selected: { borderColor: Colors.accentBlue },
  header: { flexDirection: 'row', alignItems: 'center', minHeight: 56, paddingRight: 14 },
  choice: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    paddingVertical: 10,
    paddingHorizontal: 14,
  },
  mark: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: Colors.subText,
    borderRadius: 10,
  },
  marked: { borderColor: Colors.accentBlue },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: Colors.accentBlue },
  texts: { flex: 1, gap: 2 },
  name: {
    ...Fonts.make({ weight: 'SemiBold', size: 15 }),
    lineHeight: 20,
    color: Colors.textBlack,
  },
  selectedName: { color: Colors.accentBlue },
  hint: { ...Fonts.make({ size: 12 }), lineHeight: 16, color: Colors.subText },
  panel: {
    gap: 14,
    padding: 14,
    borderTopWidth: 1,
    borderTopColor: Colors.colorBorder,
  },
});

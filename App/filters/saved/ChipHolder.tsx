/*
 * Draws the values of saved filters as chips that can be crossed off, in two layouts: foldable
 * boxes, one for each filter, and a single sideways scrolling row. No values are held here. A
 * cross reports the filter's name and the value to the caller, and the chip goes once the caller
 * passes groups without it. Both lists draw nothing at all, heading included, when there are no
 * groups.
 */
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Metrics } from '../../Themes/Metrics';
import { Chip } from '../../ui/buttons/Chip';
import { FoldArrow } from '../../ui/buttons/FoldArrow';
import { easeLayout } from '../../ui/easeLayout';
import { Text } from '../../ui/text/Text';
import type { AppliedChips } from '../appliedChips';

/** Takes one value from a filter; a range and the sort go as a whole. */
export type RemoveValue = (key: string, value: string) => void;

interface Props {
  /**
   * The name identifies the filter to onRemove, while the label is only shown. A label "State"
   * with two chips reads "State (2)", and the count stays visible when the box is folded.
   */
  readonly group: AppliedChips;
  readonly onRemove: RemoveValue;
}

/** The values that a saved filter has for one of the filters. They can be folded away. */
export const ChipHolder = ({ group: { name, label, chips }, onRemove }: Props) => {
  // Each box folds by itself and starts open. ExistingChips keys the boxes by filter name, so a
  // folded box stays folded when a chip is taken from it or from another box.
  const [isOpen, setIsOpen] = useState(true);
  const toggle = () => {
    // Comes before the state change, so that the layout change which follows is the one that is
    // eased.
    easeLayout();
    setIsOpen(!isOpen);
  };
  return (
    <View style={styles.box}>
      <Pressable aria-expanded={isOpen} onPress={toggle} role="button" style={styles.header}>
        <Text style={styles.title}>{`${label} (${chips.length})`}</Text>
        <FoldArrow isOpen={isOpen} />
      </Pressable>
      {isOpen && (
        <View style={styles.chips}>
          {chips.map(({ text, value }) => (
            <Chip
              containerStyle={styles.chip}
              key={value}
              onCross={() => onRemove(name, value)}
              text={text}
            />
          ))}
        </View>
      )}
    </View>
  );
};

/**
 * The groups are flattened into one row, where each chip carries its filter's label as an
 * annotation. Keys join the filter's name and the value, because two filters may hold the same
 * value and a key must be unique among siblings.
 */
interface AddedProps {
  readonly title: string;
  readonly groups: readonly AppliedChips[];
  /**
   * The row lets handled taps through while the keyboard is up, so a cross works on the first tap
   * even if a name is being typed.
   */
  readonly onRemove: RemoveValue;
}

/** The values that a saved filter is going to get. */
export const AddedChips = ({ title, groups, onRemove }: AddedProps) =>
  groups.length ? (
    <View>
      <Text style={styles.heading}>{title}</Text>
      <ScrollView
        contentContainerStyle={styles.row}
        horizontal
        keyboardShouldPersistTaps="handled"
        showsHorizontalScrollIndicator={false}
      >
        {groups.flatMap(({ name, label, chips }) =>
          chips.map(({ text, value }) => (
            <Chip
              annotation={label}
              containerStyle={[styles.chip, styles.added]}
              key={`${name} ${value}`}
              onCross={() => onRemove(name, value)}
              text={text}
            />
          )),
        )}
      </ScrollView>
    </View>
  ) : null;

interface ExistingProps {
  readonly groups: readonly AppliedChips[];
  readonly onRemove: RemoveValue;
}

/** What a saved filter holds. */
export const ExistingChips = ({ groups, onRemove }: ExistingProps) =>
  groups.length ? (
    <View style={styles.groups}>
      <Text style={styles.heading}>Existing Filters</Text>
      {groups.map((group) => (
        <ChipHolder group={group} key={group.name} onRemove={onRemove} />
      ))}
    </View>
  ) : null;

/**
 * The space between chips comes from the gap of their container, which is why the chip's own right
 * margin is set to 0. The colours of an added chip come after the common chip style in the array,
 * and so win over it.
 */
const styles = StyleSheet.create({
  groups: { gap: 8 },
  heading: { ...Fonts.make({ weight: 'SemiBold', size: 14 }), color: Colors.textBlack },
  box: {
    borderWidth: 1,
    borderColor: Colors.colorBorder,
    borderRadius: 8,
    backgroundColor: Colors.white,
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: Metrics.touchTarget,
    paddingHorizontal: 12,
  },
  title: { ...Fonts.make({ weight: 'Medium', size: 13 }), color: Colors.subText },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, padding: 12, paddingTop: 0 },
  row: { gap: 8, paddingTop: 8 },
  chip: { marginRight: 0, borderRadius: 6 },
  added: { borderColor: '#83B7FA', backgroundColor: '#E0F0FF' },
});

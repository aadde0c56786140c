/*
 * Lists the chosen values as removable chips under a header that counts them and folds them away.
 * The values and their removal belong to the parent; only the folding is kept here. With no values
 * nothing is drawn, not even the header.
 */
import { memo, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Metrics } from '../../Themes/Metrics';
import { Chip } from '../../ui/buttons/Chip';
import { FoldArrow } from '../../ui/buttons/FoldArrow';
import { easeLayout } from '../../ui/easeLayout';
import { Text } from '../../ui/text/Text';

interface ChosenChipProps {
  readonly text: string;
  readonly onRemove: (text: string) => void;
}

/**
 * Memoized, so a chip is drawn again only when its text or onRemove changes. That is why onRemove
 * takes the text instead of being made for each chip.
 */
const ChosenChip = memo(({ text, onRemove }: ChosenChipProps) => (
  <Chip containerStyle={styles.chip} onCross={() => onRemove(text)} text={text} />
));

interface Props {
  /** Such as "Selected Cities". */
  readonly title: string;
  /**
   * Each text is also the key of its chip, so none may occur twice.
   */
  readonly values: Iterable<string>;
  /** Must stay the same between drawings. */
  readonly onRemove: (text: string) => void;
}

/** What is chosen in a filter, the latest first. It can be folded away. */
export const ChosenChips = memo(({ title, values, onRemove }: Props) => {
  const [isOpen, setIsOpen] = useState(true);
  // The copy leaves the caller's values alone, as reverse works in place: a, b, c becomes c, b, a.
  // The latest comes first only if the values arrive in the order in which they were chosen.
  const latestFirst = [...values].reverse();
  // This comes after the hook, which must run at each drawing. The fold also outlasts an empty
  // list: values added later appear folded if the header was folded before.
  if (latestFirst.length === 0) return null;
  const toggle = () => {
    easeLayout();
    setIsOpen(!isOpen);
  };
  return (
    <View>
      <Pressable aria-expanded={isOpen} onPress={toggle} role="button" style={styles.header}>
        <Text style={styles.title}>{`${title} (${latestFirst.length})`}</Text>
        <FoldArrow color={Colors.accentBlue} isOpen={isOpen} />
      </Pressable>
      {isOpen && (
        <ScrollView
          contentContainerStyle={styles.chips}
          keyboardShouldPersistTaps="handled"
          nestedScrollEnabled
          style={styles.area}
        >
          {latestFirst.map((value) => (
            <ChosenChip key={value} onRemove={onRemove} text={value} />
          ))}
        </ScrollView>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: Metrics.touchTarget,
    // The frame of the keyboard's focus stands beside the text.
    marginHorizontal: -6,
    paddingHorizontal: 6,
  },
  title: { ...Fonts.make({ weight: 'SemiBold', size: 14 }), color: Colors.accentBlue },
  area: { maxHeight: 135, flexGrow: 0 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 8, paddingBottom: 8 },
  chip: { borderRadius: 6 },
});

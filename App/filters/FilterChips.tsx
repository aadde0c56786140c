/*
 * Shows the applied filters as one line of chips that scrolls sideways, with buttons to reset or
 * save them all. The groups, one for each filter, are flattened into single chips, of which only a
 * part is drawn at first. Crossing out a chip or resetting dispatches to the store and keeps
 * nothing here, so the line changes when the parent passes new groups.
 */
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { Colors } from '../Themes/Colors';
import { columns } from '../Themes/columns';
import { Fonts } from '../Themes/Fonts';
import TendersActions from '../tenders/slice/tendersSlice';
import { Chip } from '../ui/buttons/Chip';
import { useGrowingList } from '../ui/tabs/useGrowingList';
import { BarText } from '../ui/text/BarText';
import type { AppliedChips } from './appliedChips';

/** Some lists are about thousands of authorities. */
const STEPS = { first: 50, more: 100, most: 400 };

/**
 * An onEdit without a title shows nothing, as the Edit button stands only beside a title.
 */
interface Props {
  /** What the list is called, if it has a name of its own. */
  readonly title?: string;
  /** For a list made of the preferences: leads to them. */
  readonly onEdit?: () => void;
  readonly groups: readonly AppliedChips[];
  /** Without it the filters can't be saved. */
  readonly onSave?: () => void;
}

/** What the list is filtered and sorted by; each value can be taken away by itself. */
export const FilterChips = ({ title, onEdit, groups, onSave }: Props) => {
  const dispatch = useDispatch();
  // Each chip carries the fields of its filter, because removing it takes dataType, name and value
  // together. A filter with two values and one with three give five chips. Where both have a field
  // of the same name, the chip's own wins.
  const chips = groups.flatMap(({ chips: own, ...filter }) =>
    own.map((chip) => ({ ...filter, ...chip })),
  );
  // Only the drawn chips are limited. The badge and the conditions for Reset All and Save use
  // chips.length, so with 120 chips the badge says 120 however few are on screen.
  const { shown, hidden, showMore } = useGrowingList(chips, STEPS);
  // Save stands outside the ScrollView and so stays in place while the chips move. The key joins
  // name and value, since two filters may hold the same value. With keyboardShouldPersistTaps set
  // to handled, a tap on a chip works at once while the keyboard is up, instead of only closing
  // it.
  return (
    <View style={styles.bar}>
      <View style={[columns.cards, styles.line]}>
        <ScrollView
          contentContainerStyle={styles.chips}
          horizontal
          keyboardShouldPersistTaps="handled"
          showsHorizontalScrollIndicator={false}
        >
          {title && (
            <BarText role="heading" style={styles.title}>
              {title}
            </BarText>
          )}
          {title && onEdit && (
            <Pressable
              aria-label="Edit Preferences"
              onPress={onEdit}
              role="button"
              style={styles.action}
            >
              <BarText style={styles.actionText}>Edit</BarText>
            </Pressable>
          )}
          {chips.length > 0 && (
            <Pressable
              onPress={() => dispatch(TendersActions.clearFiltersAndApply(false, null))}
              role="button"
              style={styles.action}
            >
              <BarText style={styles.actionText}>Reset All</BarText>
              <View style={styles.badge}>
                <BarText style={styles.count}>{chips.length}</BarText>
              </View>
            </Pressable>
          )}
          {shown.map(({ name, label, dataType, text, value }) => (
            <Chip
              annotation={label}
              containerStyle={styles.chip}
              key={`${name} ${value}`}
              onCross={() => dispatch(TendersActions.removeFilter(dataType, name, value))}
              text={text}
              textStyle={styles.text}
            />
          ))}
          {hidden > 0 && (
            <Pressable onPress={showMore} role="button" style={styles.action}>
              <BarText style={styles.actionText}>{`${hidden} More`}</BarText>
            </Pressable>
          )}
        </ScrollView>
        {chips.length > 0 && onSave && (
          <Pressable aria-label="Save Filter" onPress={onSave} role="button" style={styles.save}>
            <BarText style={styles.saveText}>{'Save\nFilter'}</BarText>
          </Pressable>
        )}
      </View>
    </View>
  );
};

/**
 * The bottom border is part of this height, which leaves 51 for the content.
 */
export const CHIPS_BAR_HEIGHT = 52;

/**
 * The height equals that of the action buttons in the styles below, so chips and buttons line up.
 */
const CHIP = {
  height: 42,
  borderWidth: 1,
  borderColor: Colors.formBorderColorGrey,
  borderRadius: 8,
  backgroundColor: Colors.white,
};

/**
 * The badge hangs 4 above its button. A button 42 high, centred in 51, has 4.5 free above it, so
 * the badge just fits; a lower bar or a higher button would have the ScrollView cut it off. The
 * chips set marginRight to 0 because the gap of 6 already parts them, and maxWidth keeps one long
 * value from filling the line.
 */
const styles = StyleSheet.create({
  bar: {
    height: CHIPS_BAR_HEIGHT,
    backgroundColor: Colors.white,
    borderBottomWidth: 1,
    borderBottomColor: Colors.colorBorder,
  },
  line: { flexDirection: 'row', height: '100%' },
  // So narrow that the cross of a range of days is in sight on a small phone, too.
  chips: { alignItems: 'center', gap: 6, paddingHorizontal: 12 },
  title: { ...Fonts.make({ weight: 'SemiBold', size: 14 }), color: Colors.textBlack },
  chip: { ...CHIP, maxWidth: 260, marginRight: 0 },
  text: { ...Fonts.make({ size: 13 }), color: Colors.textBlack },
  action: { flexDirection: 'row', alignItems: 'center', gap: 5, height: 42, paddingHorizontal: 4 },
  actionText: { ...Fonts.make({ weight: 'Medium', size: 13 }), color: Colors.accentBlue },
  save: {
    justifyContent: 'center',
    paddingHorizontal: 10,
    borderTopLeftRadius: 8,
    borderBottomLeftRadius: 8,
    backgroundColor: Colors.accentBlue,
  },
  saveText: {
    ...Fonts.make({ weight: 'SemiBold', size: 13 }),
    lineHeight: 17,
    textAlign: 'center',
    color: Colors.white,
  },
  badge: {
    position: 'absolute',
    top: -4,
    right: -4,
    minWidth: 16,
    height: 16,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderRadius: 8,
    backgroundColor: '#E11D48',
  },
  count: { ...Fonts.make({ weight: 'SemiBold', size: 11 }), color: Colors.white },
});

/*
 * Draws one answer as a rounded chip with the role of a radio button, so it belongs inside a radio
 * group. It keeps no state: a press only calls onPress, and the mark follows isSelected.
 */
import { Pressable, StyleSheet } from 'react-native';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Text } from '../../ui/text/Text';

interface Props {
  readonly text: string;
  readonly isSelected: boolean;
  readonly onPress: () => void;
}

/** One of several ready-made answers. */
export const OptionChip = ({ text, isSelected, onPress }: Props) => (
  <Pressable
    aria-checked={isSelected}
    onPress={onPress}
    role="radio"
    style={[styles.chip, isSelected && styles.selected]}
  >
    <Text style={[styles.text, isSelected && styles.selectedText]}>{text}</Text>
  </Pressable>
);

/**
 * A least height instead of a fixed one lets the chip grow with larger text.
 */
const styles = StyleSheet.create({
  chip: {
    justifyContent: 'center',
    minHeight: 40,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderColor: '#CBD5E1',
    borderRadius: 20,
    backgroundColor: Colors.white,
  },
  selected: { borderColor: '#83B7FA', backgroundColor: '#E0F0FF' },
  text: { ...Fonts.make({ weight: 'Medium', size: 13 }), color: Colors.textBlack },
  selectedText: { color: Colors.accentBlue },
});

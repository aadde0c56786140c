/*
 * Shows an edit button at the foot of a card when isNoted finds notes for the record in the store,
 * and nothing otherwise. The selector returns only that answer, so other changes of the store do
 * not render the button again. A press hands the record and its index to openNotes.
 */
import { Pressable, type PressableStateCallbackType, StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import type { AppState } from '../../core/store/AppState';
import { Colors } from '../../Themes/Colors';
import { Metrics } from '../../Themes/Metrics';
import { isNoted } from '../../tenders/items/accountMarks';
import { Icon } from '../../ui/Icon';
import { openNotes } from '../openRecord';
import type { ItemPlace } from './itemActions';
import { RowStyles } from './RowStyles';

/** Leads to the notes that the user has on a card's tender, if there are any. */
export const CardNotes = ({ item, index }: ItemPlace) =>
  useSelector((state: AppState) => isNoted(state, item)) ? (
    <Pressable
      aria-label="Your notes"
      onPress={() => openNotes(item, index)}
      role="button"
      style={buttonStyle}
    >
      <Icon fill={Colors.greenDarkColor} name="Edit" width={16} />
    </Pressable>
  ) : null;

const styles = StyleSheet.create({
  button: {
    width: Metrics.touchTarget,
    alignItems: 'center',
    justifyContent: 'center',
    borderRightWidth: 1,
    borderRightColor: '#f1f5f9',
  },
});

/**
 * An unpressed button puts false in the list, which React Native skips.
 */
const buttonStyle = ({ pressed }: PressableStateCallbackType) => [
  styles.button,
  pressed && RowStyles.pressed,
];

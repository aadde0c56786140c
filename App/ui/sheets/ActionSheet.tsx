/*
 * Lists entries as buttons in a modal, with a Cancel button after them. It keeps no state: the
 * owner shows it through `isVisible` and has to hide it again when `onClose` runs.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Text } from '../text/Text';
import { Modal } from './Modal';

interface Props {
  readonly title: string;
  /**
   * Each text is the row's key, its label and what `onPick` receives, so no two may be equal.
   */
  readonly entries: readonly string[];
  readonly isVisible: boolean;
  readonly onPick: (entry: string) => void;
  /**
   * Runs after a pick as well as on Cancel, the back key and a tap beside the sheet, so it doesn't
   * mean that nothing was chosen.
   */
  readonly onClose: () => void;
}

/** Offers a few things to do, and to leave it. */
export const ActionSheet = ({ title, entries, isVisible, onPick, onClose }: Props) => (
  <Modal
    applyAppGradient={false}
    height="auto"
    label={title}
    onBackButtonPress={onClose}
    onBackdropPress={onClose}
    visible={isVisible}
  >
    <View style={styles.sheet}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {entries.map((entry) => (
        <Pressable
          key={entry}
          onPress={() => {
            // The pick comes first, so an owner that clears its state on closing still has it
            // here.
            onPick(entry);
            onClose();
          }}
          role="button"
          style={styles.entry}
        >
          <Text style={styles.text}>{entry}</Text>
        </Pressable>
      ))}
      <Pressable onPress={onClose} role="button" style={styles.entry}>
        <Text style={[styles.text, styles.cancel]}>Cancel</Text>
      </Pressable>
    </View>
  </Modal>
);

const styles = StyleSheet.create({
  sheet: { backgroundColor: Colors.white },
  title: {
    ...Fonts.make({ size: 13 }),
    padding: 16,
    textAlign: 'center',
    color: Colors.subText,
  },
  entry: {
    minHeight: 52,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: Colors.colorBorder,
  },
  text: { ...Fonts.make({ weight: 'Medium', size: 16 }), color: Colors.accentBlue },
  cancel: { color: Colors.secondaryRed },
});

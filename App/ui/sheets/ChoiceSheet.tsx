/*
 * Shows the choices as a radio group that scrolls under a fixed header. When the group reports
 * where the selected row was placed, the list jumps there without animation, less some room above.
 * The owner holds both the value and the visibility, and learns of a choice through `onPick`.
 */
import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Colors } from '../../Themes/Colors';
import { Metrics } from '../../Themes/Metrics';
import { RadioGroup } from '../buttons/RadioGroup';
import type { SelectChoice } from '../form/fieldProps';
import { Modal } from './Modal';
import { SheetHeader } from './SheetHeader';

interface Props {
  readonly title: string;
  readonly choices: readonly SelectChoice[];
  readonly value: string;
  readonly isVisible: boolean;
  readonly onPick: (value: string) => void;
  readonly onClose: () => void;
}

/** One choice out of many, in a list that opens at what is chosen. */
export const ChoiceSheet = ({ title, choices, value, isVisible, onPick, onClose }: Props) => {
  // Lets the radio group's report move the list around it. With a touch target of 48, a row at 500
  // would scroll the list to 380.
  const page = useRef<ScrollView>(null);
  return (
    <Modal
      applyAppGradient={false}
      height="60%"
      label={title}
      onBackButtonPress={onClose}
      onBackdropPress={onClose}
      visible={isVisible}
    >
      <View style={styles.sheet}>
        <SheetHeader onClose={onClose} title={title} />
        <ScrollView contentContainerStyle={styles.choices} ref={page}>
          <RadioGroup
            groups={choices}
            label={title}
            onSelect={(chosen) => {
              // Closing goes first, so where both callbacks set the same state, what `onPick` sets
              // is what remains.
              onClose();
              onPick(chosen);
            }}
            onSelectedPlaced={(top) => page.current?.scrollTo({ y: top - ABOVE, animated: false })}
            selected={value}
          />
        </ScrollView>
      </View>
    </Modal>
  );
};

/** Shows that there are choices before it, too. */
const ABOVE = 2.5 * Metrics.touchTarget;

const styles = StyleSheet.create({
  sheet: { flex: 1, backgroundColor: Colors.white },
  choices: { paddingHorizontal: 16, paddingVertical: 8 },
});

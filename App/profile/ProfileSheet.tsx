import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../Themes/Colors';
import { Modal } from '../ui/sheets/Modal';

interface Props {
  readonly label: string;
  readonly isOpen: boolean;
  /** The back key; without it the sheet stays. */
  readonly onLeave?: () => void;
  /** Runs when the sheet has gone, so that the next one may open. */
  readonly onGone?: () => void;
  readonly children: ReactNode;
}

/** A sheet for a form of the profile; it leaves only an edge of the screen below it in sight. */
export const ProfileSheet = ({ label, isOpen, onLeave, onGone, children }: Props) => (
  <Modal
    applyAppGradient={false}
    height="94%"
    label={label}
    onBackButtonPress={onLeave}
    onModalHide={onGone}
    visible={isOpen}
  >
    <View style={styles.sheet}>{children}</View>
  </Modal>
);

const styles = StyleSheet.create({
  sheet: { flex: 1, backgroundColor: Colors.white },
});

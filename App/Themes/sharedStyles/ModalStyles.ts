/*
 * Pushes a modal's content to the bottom edge, or centres it in a box no larger than its parent.
 */
import { StyleSheet } from 'react-native';
import { ApplicationStyles } from '../ApplicationStyles';

export const ModalStyles = {
  ...ApplicationStyles.screen,
  ...StyleSheet.create({
    bottomModal: { flex: 1, justifyContent: 'flex-end', margin: 0 },
    modalBox: { justifyContent: 'center', maxWidth: '100%', maxHeight: '100%' },
  }),
};

/*
 * Lays a card over a dimmed screen, with a close button, an optional icon, a heading, a
 * description and the caller's own fields. The modal is given `visible` as a constant, so the
 * parent shows and hides the card by mounting and unmounting it. The card takes 0.9 of the
 * screen's width: 360 of 400.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../Themes/Colors';
import { Fonts } from '../Themes/Fonts';
import { Metrics } from '../Themes/Metrics';
import { IconButton } from './buttons/IconButton';
import { Icon, type IconName } from './Icon';
import { Modal } from './sheets/Modal';
import { Text } from './text/Text';

interface Props {
  readonly icon?: IconName;
  /**
   * Serves as the heading and as the modal's label.
   */
  readonly title: string;
  readonly description: string;
  /**
   * The close button, the back button and a press on the backdrop all end here. The card doesn't
   * hide itself, so the parent has to stop rendering it.
   */
  readonly onClose: () => void;
  readonly children: ReactNode;
}

/** Asks for something that is missing, in the middle of the screen for as long as it is mounted. */
export const FormCard = ({ icon, title, description, onClose, children }: Props) => (
  <Modal
    animationType="fade"
    applyAppGradient={false}
    backdropColor="rgba(0, 57, 107, 0.7)"
    height="auto"
    hideModalContentWhileAnimating
    label={title}
    onBackButtonPress={onClose}
    onBackdropPress={onClose}
    style={styles.middle}
    visible
    width={0.9 * Metrics.screenWidth}
  >
    <View style={styles.card}>
      <View style={styles.close}>
        <IconButton label="Close" name="CloseBlackIcon" onPress={onClose} size={14} />
      </View>
      {icon && <Icon name={icon} width={56} />}
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      <Text style={styles.description}>{description}</Text>
      {children}
    </View>
  </Modal>
);

/**
 * The card centres its items at their own width, so the close button needs `alignSelf` to reach
 * the edge, and children that should fill the card must stretch themselves.
 */
const styles = StyleSheet.create({
  middle: { justifyContent: 'center' },
  card: {
    alignItems: 'center',
    gap: Metrics.baseMargin,
    padding: Metrics.doubleBasePadding,
    borderRadius: 10,
    backgroundColor: Colors.white,
  },
  close: { alignSelf: 'flex-end' },
  title: {
    ...Fonts.make({ weight: 'SemiBold', size: 18 }),
    textAlign: 'center',
    color: Colors.darkSlateBlue,
  },
  description: {
    ...Fonts.make({ size: 14 }),
    lineHeight: 20,
    textAlign: 'center',
    color: Colors.subText,
  },
});

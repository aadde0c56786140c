/*
 * Draws a title, a subtitle and its children in a `CardModal`, above one button that closes and
 * one that saves. The card's own state decides whether it is seen, and its owner opens it through
 * the `ref` that is passed on with the other card props. Closing runs through the function that
 * `CardModal` hands to its content, while saving only calls `onSave`.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Metrics } from '../../Themes/Metrics';
import { ActionModalStyles } from '../../Themes/sharedStyles/ActionModalStyles';
import { Button } from '../buttons/Button';
import { Loader } from '../states/Loader';
import { Text } from '../text/Text';
import { CardModal, type CardModalProps } from './CardModal';

interface Props extends CardModalProps {
  /**
   * Also names the card, unless a `label` is passed, which is spread later and wins.
   */
  readonly title?: string;
  readonly subTitle?: string;
  readonly closeButtonText?: string;
  readonly saveButtonText?: string;
  /** Doesn't close the card: its owner does, when the work is done. */
  readonly onSave: () => void;
  /**
   * Lays a `Loader` with a translucent white ground over the content, drawn last so that it comes
   * on top.
   */
  readonly isLoading?: boolean;
  readonly containerStyle?: StyleProp<ViewStyle>;
  readonly children?: ReactNode;
}

/** A card that asks for something and offers to save it. */
export const ActionModal = ({
  title,
  subTitle,
  closeButtonText = 'CANCEL',
  saveButtonText = 'SAVE',
  onSave,
  isLoading,
  containerStyle,
  children,
  ...card
}: Props) => (
  <CardModal label={title} {...card}>
    {(close) => (
      <View style={[ActionModalStyles.centerModalContent, containerStyle]}>
        {title ? (
          <Text role="heading" style={ActionModalStyles.centerModalTitle}>
            {title}
          </Text>
        ) : null}
        {subTitle ? <Text style={ActionModalStyles.centerModalSubTitle}>{subTitle}</Text> : null}
        {children}
        <View style={styles.buttons}>
          <Button isOutlined onPress={close} style={styles.button} text={closeButtonText} />
          <Button onPress={onSave} style={styles.button} text={saveButtonText} />
        </View>
        {isLoading && <Loader containerStyle={styles.loader} />}
      </View>
    )}
  </CardModal>
);

/**
 * Two buttons of at least 40% and the gap of 12 share a row where it is wide enough, and grow to
 * fill it.
 */
const styles = StyleSheet.create({
  buttons: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 12,
    marginTop: 'auto',
    paddingVertical: 15,
  },
  // Large letters take a row for each button.
  button: { flexGrow: 1, minWidth: '40%', paddingHorizontal: Metrics.basePadding },
  loader: { top: 0, left: 0, backgroundColor: 'rgba(255, 255, 255, 0.6)' },
});

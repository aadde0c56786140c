/*
 * Sets a failure's message and a button to try again side by side. It holds no state: both the
 * text and what a retry does come from the parent.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '../Themes/Colors';
import { Fonts } from '../Themes/Fonts';
import { Metrics } from '../Themes/Metrics';
import { Text } from './Text';
import { TryAgainButton } from './TryAgainButton';

interface Props {
  readonly message: string;
  readonly onRetry: () => void;
}

/** A failure beside rows that stay on screen. */
export const FailureLine = ({ message, onRetry }: Props) => (
  <View aria-live="polite" style={styles.line}>
    <Text style={styles.message}>{message}</Text>
    <TryAgainButton onPress={onRetry} />
  </View>
);

/**
 * `flex: 1` gives the message the width that the button leaves, so a long text wraps.
 */
const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Metrics.baseMargin,
    marginTop: 12,
    paddingHorizontal: 12,
  },
  message: { ...Fonts.make({ size: 14 }), flex: 1, lineHeight: 20, color: Colors.textBlack },
});

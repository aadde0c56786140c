/*
 * Shows a failure and a button to try again in one row. `useReconnect` tells whether there is a
 * connection, which picks between the message and the offline text.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Metrics } from '../../Themes/Metrics';
import { TryAgainButton } from '../buttons/TryAgainButton';
import { Text } from '../text/Text';
import { useReconnect } from './useReconnect';

interface Props {
  readonly message: string;
  /** What stands in its place as long as the phone has no connection. */
  readonly offline?: string;
  readonly onRetry: () => void;
}

/** A failure beside what stays on screen. */
export const FailureLine = ({
  message,
  offline = 'You are offline. The rest comes as soon as you are connected again.',
  onRetry,
}: Props) => {
  // The hook gets the same step as the button. The default offline text promises that the rest
  // comes without a press, so `onRetry` must work without further input.
  const isOnline = useReconnect(onRetry);
  return (
    <View aria-live="polite" style={styles.line}>
      <Text style={styles.message}>{isOnline ? message : offline}</Text>
      <TryAgainButton onPress={onRetry} />
    </View>
  );
};

/**
 * `flex: 1` gives the message the width that the button leaves, so long texts wrap.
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

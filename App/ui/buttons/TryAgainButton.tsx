import { Pressable, type PressableStateCallbackType, StyleSheet } from 'react-native';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Metrics } from '../../Themes/Metrics';
import { Text } from '../text/Text';

export const TryAgainButton = ({ onPress }: { readonly onPress: () => void }) => (
  <Pressable onPress={onPress} role="button" style={buttonStyle}>
    <Text style={styles.label}>Try again</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  button: {
    minHeight: Metrics.touchTarget,
    justifyContent: 'center',
    paddingHorizontal: Metrics.doubleBasePadding,
    borderRadius: 8,
    backgroundColor: Colors.accentBlue,
  },
  pressed: { opacity: 0.7 },
  label: { ...Fonts.make({ weight: 'SemiBold', size: 15 }), color: Colors.white },
});

const buttonStyle = ({ pressed }: PressableStateCallbackType) => [
  styles.button,
  pressed && styles.pressed,
];

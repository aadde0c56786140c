import {
  type ColorValue,
  Pressable,
  type PressableStateCallbackType,
  StyleSheet,
} from 'react-native';
import { Metrics } from '../../Themes/Metrics';
import { Icon, type IconName } from '../Icon';

interface Props {
  readonly name: IconName;
  /** What the button does, for screen readers. */
  readonly label: string;
  readonly size: number;
  readonly fill?: ColorValue;
  readonly onPress: () => void;
}

/** Takes the icon's room in the layout, and can be tapped well beyond it. */
export const IconButton = ({ name, label, size, fill, onPress }: Props) => (
  <Pressable
    aria-label={label}
    onPress={onPress}
    role="button"
    style={({ pressed }: PressableStateCallbackType) => [
      styles.target,
      { margin: (size - Metrics.touchTarget) / 2 },
      pressed && styles.pressed,
    ]}
  >
    <Icon fill={fill} name={name} width={size} />
  </Pressable>
);

const styles = StyleSheet.create({
  target: {
    width: Metrics.touchTarget,
    height: Metrics.touchTarget,
    alignItems: 'center',
    justifyContent: 'center',
  },
  pressed: { opacity: 0.5 },
});

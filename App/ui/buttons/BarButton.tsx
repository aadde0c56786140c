import type { ReactNode } from 'react';
import {
  Pressable,
  type PressableStateCallbackType,
  StyleSheet,
  useWindowDimensions,
} from 'react-native';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Icon, type IconName } from '../Icon';
import { Spinner } from '../states/Spinner';
import { BarText, MOST_BAR_GROWTH } from '../text/BarText';
import { busyPress } from './busyPress';

interface Props {
  readonly text: string;
  readonly icon?: IconName;
  /** Stands in the place of the icon. */
  readonly progress?: ReactNode;
  /** The bar's main action. */
  readonly isFilled?: boolean;
  readonly isBusy?: boolean;
  readonly onPress: () => void;
}

/** In a narrower window the words need the icon's room, to stay on one line. */
const LEAST_WIDTH_WITH_ICON = 350;

/** A button of a bar at the foot of a screen; those of a bar share its width. */
export const BarButton = ({
  text,
  icon,
  progress,
  isFilled = false,
  isBusy = false,
  onPress,
}: Props) => {
  const { width, fontScale } = useWindowDimensions();
  const hasIcon = width >= LEAST_WIDTH_WITH_ICON * Math.min(fontScale, MOST_BAR_GROWTH);
  const color = isFilled ? Colors.white : Colors.accentBlue;
  return (
    <Pressable
      {...busyPress({ isBusy, onPress })}
      aria-label={text}
      role="button"
      style={({ pressed }: PressableStateCallbackType) => [
        styles.action,
        isFilled && styles.filled,
        pressed && styles.pressed,
      ]}
    >
      {isBusy ? (
        <Spinner accessibilityLabel={text} color={color} size={22} />
      ) : (
        <>
          {progress ?? (icon && hasIcon && <Icon fill={color} name={icon} width={18} />)}
          <BarText numberOfLines={2} style={[styles.text, { color }]}>
            {text}
          </BarText>
        </>
      )}
    </Pressable>
  );
};

const styles = StyleSheet.create({
  action: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    paddingHorizontal: 4,
    backgroundColor: Colors.white,
  },
  filled: { backgroundColor: Colors.accentBlue },
  pressed: { opacity: 0.7 },
  text: { ...Fonts.make({ weight: 'SemiBold', size: 14 }), flexShrink: 1, textAlign: 'center' },
});

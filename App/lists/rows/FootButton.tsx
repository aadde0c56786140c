import type { ReactNode } from 'react';
import { Pressable, type PressableStateCallbackType, StyleSheet } from 'react-native';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Metrics } from '../../Themes/Metrics';
import { Icon, type IconName } from '../../ui/Icon';
import { BarText } from '../../ui/text/BarText';

const TONES = {
  plain: { color: Colors.secondaryBlue },
  /** The main action of its card. */
  filled: { color: Colors.white, backgroundColor: Colors.secondaryBlue },
  /** It has been done; another press may take it back. */
  chosen: { color: Colors.secondaryBlue, backgroundColor: '#E0F0FF' },
  done: { color: '#166534', backgroundColor: '#dcfce7' },
  off: { color: Colors.subText, backgroundColor: Colors.colorGreyBackground, opacity: 0.5 },
  filledOff: { color: Colors.white, backgroundColor: Colors.darkSlateBlueAlpha40 },
} as const;

interface Props {
  readonly text: string;
  readonly tone?: keyof typeof TONES;
  readonly icon?: IconName;
  /** Stands in the place of the icon. */
  readonly progress?: ReactNode;
  /** The button has a longer text than those beside it. */
  readonly isWide?: boolean;
  /** For a button that switches something on and off. */
  readonly isOn?: boolean;
  readonly isBusy?: boolean;
  readonly isDisabled?: boolean;
  readonly onPress: () => void;
}

/** A button at the foot of a card; those of a foot share its width. */
export const FootButton = ({
  text,
  tone = 'plain',
  icon,
  progress,
  isOn,
  isWide,
  ...button
}: Props) => {
  const { color, ...ground } = TONES[tone];
  const isDisabled = button.isDisabled || tone === 'off' || tone === 'filledOff';
  return (
    <Pressable
      aria-busy={button.isBusy}
      aria-pressed={isOn}
      disabled={isDisabled}
      onPress={button.onPress}
      role="button"
      style={({ pressed }: PressableStateCallbackType) => [
        styles.button,
        ground,
        isWide && styles.wide,
        pressed && styles.pressed,
      ]}
    >
      {progress ?? (icon && <Icon fill={color} name={icon} width={18} />)}
      <BarText numberOfLines={2} style={[styles.label, { color }]}>
        {text}
      </BarText>
    </Pressable>
  );
};

const styles = StyleSheet.create({
  button: {
    flex: 1,
    // Room for a long word in large letters.
    minWidth: '30%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    height: Metrics.touchTarget,
    paddingHorizontal: 2,
  },
  // At least a third, and room for the whole text; the others share the rest.
  wide: { flexGrow: 0, flexShrink: 1, flexBasis: 'auto', minWidth: '34%', paddingHorizontal: 8 },
  pressed: { opacity: 0.6 },
  label: { ...Fonts.make({ weight: 'Medium', size: 12 }), flexShrink: 1, textAlign: 'center' },
});

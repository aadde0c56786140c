import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { pressedBySpace } from '../../platform/input/spaceKey';
import { Colors } from '../../Themes/Colors';
import { Metrics } from '../../Themes/Metrics';
import { Icon } from '../Icon';

interface Props {
  readonly label: string;
  readonly isChecked: boolean;
  /** Stands for several, of which only some are chosen. */
  readonly isMixed?: boolean;
  readonly isDisabled?: boolean;
  readonly onChange: (isChecked: boolean) => void;
  /** The drawn label; a tap on it ticks the box too. */
  readonly children: ReactNode;
}

export const CheckBox = ({
  label,
  isChecked,
  isMixed = false,
  isDisabled,
  onChange,
  children,
}: Props) => {
  const toggle = () => onChange(!isChecked);
  return (
    <Pressable
      {...(isDisabled ? undefined : pressedBySpace(toggle))}
      aria-checked={isMixed ? 'mixed' : isChecked}
      aria-label={label}
      disabled={isDisabled}
      onPress={toggle}
      role="checkbox"
      style={[styles.row, isDisabled && styles.disabled]}
    >
      <Icon
        fill={isChecked || isMixed ? Colors.accentBlue : Colors.subText}
        name={isMixed ? 'CheckBoxMixed' : isChecked ? 'CheckBoxChecked' : 'CheckBoxUnchecked'}
        style={styles.box}
        width={20}
      />
      <View style={styles.label}>{children}</View>
    </Pressable>
  );
};

const styles = StyleSheet.create({
  row: {
    maxWidth: '100%',
    minHeight: Metrics.touchTarget,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
  },
  disabled: { opacity: 0.4 },
  box: { flexShrink: 0 },
  label: { flexShrink: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
});

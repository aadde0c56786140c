import type { ReactNode, Ref } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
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
  readonly ref?: Ref<View>;
}

export const CheckBox = ({
  label,
  isChecked,
  isMixed = false,
  isDisabled,
  onChange,
  children,
  ref,
}: Props) => {
  const toggle = () => onChange(!isChecked);
  const isMarked = isChecked || isMixed;
  return (
    <Pressable
      aria-checked={isMixed ? 'mixed' : isChecked}
      aria-label={label}
      disabled={isDisabled}
      onPress={toggle}
      ref={ref}
      role="checkbox"
      style={[styles.row, isDisabled && styles.disabled]}
    >
      <View style={[styles.box, isMarked && styles.marked]}>
        <Icon
          fill={isMarked ? Colors.accentBlue : 'transparent'}
          name={isMixed ? 'Minus' : 'Check'}
          width={10}
        />
      </View>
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
  // The mark is always there and only takes on colour, so that a tap moves nothing in a long list.
  box: {
    width: 17,
    height: 17,
    flexShrink: 0,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderColor: Colors.subText,
    borderRadius: 3,
  },
  marked: { borderColor: Colors.accentBlue },
  label: { flexShrink: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
});

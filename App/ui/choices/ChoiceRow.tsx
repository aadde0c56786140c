import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { decoded } from '../../core/decoded';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { CheckBox } from '../buttons/CheckBox';
import { Icon, type IconName } from '../Icon';
import { Text } from '../text/Text';
import { useChosen } from './chosenContext';
import { type Tick, tickOf } from './tickRules';

export interface Choice {
  /** The name under which the choice is kept. */
  readonly name: string;
  /** What people read, where that isn't the name. */
  readonly label?: string;
  /** A second line. */
  readonly detail?: string;
  readonly icon?: IconName;
}

interface TickRowProps extends Choice {
  readonly tick: Tick;
  readonly onPress: () => void;
  readonly isDisabled?: boolean;
  /** At the right end, beside what ticks the row. */
  readonly children?: ReactNode;
}

/** A line with a check box. The whole line ticks it. */
export const TickRow = ({
  name,
  label = decoded(name),
  detail,
  icon,
  tick,
  ...row
}: TickRowProps) => (
  <View style={[styles.row, tick === 'on' && styles.ticked]}>
    <View style={styles.choice}>
      <CheckBox
        isChecked={tick === 'on'}
        isDisabled={row.isDisabled}
        isMixed={tick === 'some'}
        label={label}
        onChange={row.onPress}
      >
        {icon && <Icon fill={Colors.subText} name={icon} style={styles.icon} width={20} />}
        <View style={styles.texts}>
          <Text style={styles.label}>{label}</Text>
          {detail ? <Text style={styles.detail}>{detail}</Text> : null}
        </View>
      </CheckBox>
    </View>
    {row.children}
  </View>
);

interface Props<C extends Choice> {
  readonly choice: C;
  readonly onPress: (choice: C) => void;
}

const Row = <C extends Choice>({ choice, onPress }: Props<C>) => {
  const tick = useChosen((chosen) => tickOf(chosen, choice.name));
  return <TickRow {...choice} onPress={() => onPress(choice)} tick={tick} />;
};

/** A choice that is on or off by itself. It knows from its list whether it is chosen. */
export const ChoiceRow = memo(Row) as typeof Row;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 48,
    paddingHorizontal: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.colorBorder,
  },
  ticked: { backgroundColor: Colors.titleBlueAlpha005 },
  choice: { flex: 1 },
  icon: { marginLeft: 4, marginRight: 8 },
  texts: { flexShrink: 1, paddingVertical: 6, paddingLeft: 4 },
  label: { ...Fonts.make({ size: 15 }), lineHeight: 20, color: Colors.textBlack },
  detail: {
    ...Fonts.make({ style: 'Italic', size: 12 }),
    lineHeight: 16,
    color: Colors.subText,
  },
});

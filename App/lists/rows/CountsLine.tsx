/*
 * Writes counts in a wrapping row with dividers between neighbours. Each count draws a divider at
 * its left, the line is shifted left by the gap of 8 plus the divider's 1, and the frame clips
 * what sticks out. So the first count of each wrapped line shows no divider, wherever the line
 * breaks.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Icon, type IconName } from '../../ui/Icon';
import { Text } from '../../ui/text/Text';

/** How many others did something with a record. */
export interface Count {
  readonly icon: IconName;
  readonly value: string;
  /**
   * Serves as the key too, so labels within one row must differ.
   */
  readonly label: string;
}

/**
 * An icon not listed here gets an undefined fill.
 */
const COLORS: { readonly [Name in IconName]?: string } = {
  Star: Colors.yellowDark,
  DownloadIcon: Colors.greenDarkColor,
};

const GAP = 8;

export const CountsLine = ({ counts }: { readonly counts: readonly Count[] }) =>
  counts.length > 0 && (
    <View style={styles.frame}>
      <View style={styles.line}>
        {counts.map(({ icon, value, label }) => (
          <View key={label} style={styles.count}>
            <Icon fill={COLORS[icon]} name={icon} width={12} />
            <Text style={styles.text}>
              <Text style={styles.value}>{value}</Text> {label}
            </Text>
          </View>
        ))}
      </View>
    </View>
  );

const styles = StyleSheet.create({
  // The first of each line has its divider outside.
  frame: { overflow: 'hidden' },
  line: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 4, marginLeft: -GAP - 1 },
  count: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    marginRight: GAP,
    paddingLeft: GAP,
    borderLeftWidth: 1,
    borderLeftColor: Colors.colorBorder,
  },
  text: { ...Fonts.make({ size: 12 }), lineHeight: 16, color: Colors.textBlack },
  value: Fonts.make({ weight: 'SemiBold' }),
});

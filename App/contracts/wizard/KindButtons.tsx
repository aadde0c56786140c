/*
 * Draws a radio group with one button for each entry of `RequirementType`. It keeps no selection
 * of its own: a press reports the entry's key through `onPick`, and the mark moves only when the
 * parent passes a new `current`.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Metrics } from '../../Themes/Metrics';
import { Icon } from '../../ui/Icon';
import { Text } from '../../ui/text/Text';
import { type RequirementKey, RequirementType } from '../contractRequirements';

interface Props {
  readonly current: RequirementKey;
  /**
   * Also runs for a press on the button that is already current, so the same kind may arrive twice
   * in a row.
   */
  readonly onPick: (kind: RequirementKey) => void;
}

/** What the contract is about: one of three kinds. */
export const KindButtons = ({ current, onPick }: Props) => (
  <View aria-label="Work Requirements" role="radiogroup" style={styles.kinds}>
    {Object.values(RequirementType).map(({ key, displayName }) => {
      const isCurrent = key === current;
      return (
        <Pressable
          aria-checked={isCurrent}
          key={key}
          onPress={() => onPick(key)}
          role="radio"
          style={[styles.kind, isCurrent && styles.current]}
        >
          <Text style={[styles.text, isCurrent && styles.currentText]}>{displayName}</Text>
          {isCurrent ? (
            <Icon fill={Colors.accentBlue} name="CheckBoxChecked" width={16} />
          ) : (
            <View style={styles.circle} />
          )}
        </Pressable>
      );
    })}
  </View>
);

/**
 * The empty circle is 16 wide, like the checked icon, so the label doesn't shift when the mark
 * changes. Its radius of 8 is half of that, which makes the square a circle.
 */
const styles = StyleSheet.create({
  kinds: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  kind: {
    flexGrow: 1,
    minHeight: Metrics.touchTarget,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    // All three stand in a line on a narrow phone.
    paddingHorizontal: 6,
    borderWidth: 1,
    borderColor: Colors.formBorderColorGrey,
    borderRadius: 6,
  },
  current: { borderColor: Colors.accentBlue, backgroundColor: Colors.titleBlueAlpha005 },
  text: { ...Fonts.make({ weight: 'Medium', size: 14 }), color: Colors.subText },
  currentText: { color: Colors.accentBlue },
  circle: {
    width: 16,
    height: 16,
    borderWidth: 1.5,
    borderColor: Colors.colorBorderDark,
    borderRadius: 8,
  },
});

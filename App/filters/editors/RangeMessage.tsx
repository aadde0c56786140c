import { StyleSheet, View } from 'react-native';
import type { FilterEntry } from '../../search/filters/filterTypes';
import { FILTER_MODE } from '../../search/filters/rangePresets';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Text } from '../../ui/text/Text';

interface Props {
  readonly filter: FilterEntry;
  readonly text?: string;
}

/** What is wrong with a range that was entered by hand. */
export const RangeMessage = ({ filter, text }: Props) => (
  <View aria-live="polite">
    {text && filter.misc?.selectedMode === FILTER_MODE.RANGE ? (
      <Text style={styles.error}>{text}</Text>
    ) : null}
  </View>
);

const styles = StyleSheet.create({
  error: {
    ...Fonts.make({ weight: 'Medium', size: 12 }),
    lineHeight: 18,
    color: Colors.secondaryRed,
  },
});

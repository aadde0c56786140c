/*
 * Shows a fixed icon and two texts, with no props or state. The polite live region lets a screen
 * reader announce them without interrupting what it is saying.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Icon } from '../Icon';
import { Text } from '../text/Text';

/** Stands in place of the rows when a search matches none. */
export const NothingFound = () => (
  <View aria-live="polite" style={styles.note}>
    <Icon name="SearchError" width={80} />
    <Text style={styles.title}>Sorry, no result found!</Text>
    <Text style={styles.text}>Please check the spelling or try searching for something else</Text>
  </View>
);

/**
 * `alignItems` centres the boxes; the longer text also needs `textAlign` to centre its lines once
 * it wraps.
 */
const styles = StyleSheet.create({
  note: { alignItems: 'center', gap: 12, padding: 24 },
  title: { ...Fonts.make({ weight: 'SemiBold', size: 18 }), color: Colors.textBlack },
  text: {
    ...Fonts.make({ size: 14 }),
    lineHeight: 20,
    color: Colors.subText,
    textAlign: 'center',
  },
});

/*
 * Draws one fixed line of text in the middle of the screen, and takes no props, so that any route
 * can use it.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '../Themes/Colors';
import { Fonts } from '../Themes/Fonts';
import { Metrics } from '../Themes/Metrics';
import { Text } from '../ui/Text';

/** What a route shows whose screen is still to be built. */
export const PlannedScreen = () => (
  <View style={styles.screen}>
    <Text style={styles.text}>This page is on its way.</Text>
  </View>
);

/**
 * `flex: 1` gives the view its full height; without it there would be no room to centre in.
 */
const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: Metrics.basePadding,
    backgroundColor: Colors.colorBackground,
  },
  text: { ...Fonts.make({ size: 15 }), color: Colors.subText },
});

/*
 * Renders two centred lines of small text, the first put together on each render from the version
 * name, the build number in brackets and the label of the running update. With no update, or none
 * with a label, that line ends after the bracket.
 */
import { StyleSheet, View } from 'react-native';
import { runningUpdate } from '../../platform/device/appUpdates';
import { buildNumber, versionName } from '../../platform/device/deviceInfo';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { useFootInset } from '../../ui/footInset';
import { Text } from '../../ui/text/Text';

/** Which version runs, for those who ask for help. */
export const VersionLines = () => (
  <View style={[styles.lines, { paddingBottom: useFootInset() + 16 }]}>
    <Text style={styles.text}>
      {`${versionName()} (${buildNumber()}) ${runningUpdate()?.label ?? ''}`}
    </Text>
    <Text style={styles.text}>Widest Tender Opportunities Desk</Text>
  </View>
);

const styles = StyleSheet.create({
  lines: { alignItems: 'center', gap: 4, paddingTop: 8 },
  text: { ...Fonts.make({ size: 13 }), textAlign: 'center', color: Colors.subText },
});

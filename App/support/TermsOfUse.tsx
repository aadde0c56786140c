/*
 * Shows the terms page in a web view beneath a header that holds a cross and the title. The cross
 * pops the screen through the root navigation, so the component takes no props. Header and page
 * share one column, in which the page gets the height that the header leaves.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { rootNavigation } from '../navigation/rootNavigation';
import { Colors } from '../Themes/Colors';
import { Fonts } from '../Themes/Fonts';
import { BarGround } from '../ui/BarGround';
import { IconButton } from '../ui/IconButton';
import { Text } from '../ui/Text';
import { WebView } from '../webPages/WebView';

const close = (): void => {
  rootNavigation.pop();
};

export const TermsOfUse = () => {
  // Becomes padding inside the header, not space above it, so that the header's ground also fills
  // the strip behind the status bar.
  const { top } = useSafeAreaInsets();
  return (
    <View style={styles.screen}>
      <BarGround style={[styles.header, { paddingTop: top }]}>
        <IconButton fill={Colors.white} label="Close" name="Cross" onPress={close} size={16} />
        <Text aria-level={1} role="heading" style={styles.title}>
          Terms of Use
        </Text>
      </BarGround>
      <View role="main" style={styles.screen}>
        <WebView url="/terms-and-conditions" />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white },
  header: { minHeight: 50, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 20 },
  // The width of the cross, so that the title stands in the middle.
  title: {
    ...Fonts.make({ weight: 'SemiBold', size: 17 }),
    flex: 1,
    marginRight: 16,
    textAlign: 'center',
    color: Colors.white,
  },
});

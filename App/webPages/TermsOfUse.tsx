/*
 * Shows the page at TERMS_URL under a bar whose cross takes the screen off through rootNavigation,
 * so the component needs no props or params. The part under the bar is padded by the foot inset.
 */
import { StyleSheet, View } from 'react-native';
import { rootNavigation } from '../navigation/rootNavigation';
import { buildSetting } from '../platform/device/buildSettings';
import { Colors } from '../Themes/Colors';
import { IconButton } from '../ui/buttons/IconButton';
import { useFootInset } from '../ui/footInset';
import { HeaderBar } from '../ui/HeaderBar';
import { WebView } from './WebView';

/** The terms, to be read during the sign-in and left with a cross. */
export const TermsOfUse = () => (
  <View style={styles.screen}>
    <HeaderBar
      right={
        <IconButton
          fill={Colors.white}
          label="Close"
          name="Cross"
          onPress={() => rootNavigation.pop()}
          size={16}
        />
      }
      title="Terms of Use"
    />
    <View role="main" style={[styles.screen, { paddingBottom: useFootInset() }]}>
      <WebView url={buildSetting('TERMS_URL')} />
    </View>
  </View>
);

/**
 * Used for the whole screen and again for the part under the bar, which takes the height that the
 * bar leaves.
 */
const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: Colors.white } });

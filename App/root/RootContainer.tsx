/*
 * Lays out the app's layers. Siblings are drawn in order, so the loader covers the navigator, and
 * overlays and snackbars come after it. Touches bubble up to the outer view, so `endUnseenDialogs`
 * is called for a touch on any of its children.
 */
import { NavigationContainer } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { navigationContainer } from '../navigation/rootNavigation';
import { endUnseenDialogs } from '../platform/layers/layers';
import { SnackbarHost } from '../platform/views/snackbar';
import { GlobalLoader } from './GlobalLoader';
import { NavigationShell } from './NavigationShell';
import { OverlayHost } from './OverlayHost';

/** Everything on the screen: the navigator, and above it what any screen may call up. */
export const RootContainer = () => (
  <View onTouchStart={endUnseenDialogs} style={styles.applicationView}>
    <NavigationContainer documentTitle={{ enabled: false }} ref={navigationContainer}>
      <NavigationShell />
    </NavigationContainer>
    <GlobalLoader />
    <OverlayHost />
    <SnackbarHost />
  </View>
);

const styles = StyleSheet.create({ applicationView: { flex: 1 } });

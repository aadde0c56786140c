/*
 * Lays out the root view, with the navigator first and the shared overlays after it; siblings that
 * come later are drawn over earlier ones. The ref makes the container reachable from outside the
 * component tree.
 */
import { NavigationContainer } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { NavigationShell } from '../navigation/NavigationShell';
import { navigationContainer } from '../navigation/rootNavigation';
import { SnackbarHost } from '../platform/snackbar';
import { StatusModal } from '../ui/StatusModal';
import { AppUpdateDialog } from './AppUpdateDialog';
import { GlobalLoader } from './GlobalLoader';

/** Everything on the screen: the navigator, and above it what any screen may call up. */
export const RootContainer = () => (
  <View style={styles.applicationView}>
    <NavigationContainer documentTitle={{ enabled: false }} ref={navigationContainer}>
      <NavigationShell />
    </NavigationContainer>
    <StatusModal />
    <AppUpdateDialog />
    <GlobalLoader />
    <SnackbarHost />
  </View>
);

/**
 * Fills the window; without it the navigator would have no height to grow into.
 */
const styles = StyleSheet.create({ applicationView: { flex: 1 } });

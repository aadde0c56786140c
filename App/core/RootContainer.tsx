import { NavigationContainer } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { AppNavigation } from '../navigation/AppNavigation';
import { navigationContainer } from '../navigation/rootNavigation';
import { SnackbarHost } from '../platform/snackbar';

/** Everything on the screen: the navigator, and above it what any screen may call up. */
export const RootContainer = () => (
  <View style={styles.applicationView}>
    <NavigationContainer documentTitle={{ enabled: false }} ref={navigationContainer}>
      <AppNavigation />
    </NavigationContainer>
    <SnackbarHost />
  </View>
);

const styles = StyleSheet.create({ applicationView: { flex: 1 } });

import { StyleSheet, View } from 'react-native';
import { TenderListScreen } from '../lists/TenderListScreen';
import { SnackbarHost } from '../platform/snackbar';

/** Everything on the screen: the navigator, and above it what any screen may call up. */
export const RootContainer = () => (
  <View style={styles.applicationView}>
    <TenderListScreen />
    <SnackbarHost />
  </View>
);

const styles = StyleSheet.create({ applicationView: { flex: 1 } });

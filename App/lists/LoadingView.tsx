import { StyleSheet, View } from 'react-native';
import { Spinner } from '../ui/Spinner';

/** The first rows are on their way. */
export const LoadingView = () => (
  <View style={styles.view}>
    <Spinner accessibilityLabel="Loading" size="large" />
  </View>
);

const styles = StyleSheet.create({
  view: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});

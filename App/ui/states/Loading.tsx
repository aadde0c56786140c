import { StyleSheet, View } from 'react-native';
import { Metrics } from '../../Themes/Metrics';
import { Spinner } from './Spinner';

/** Stands in the place of what can't be shown yet. */
export const Loading = ({ label = 'Loading' }: { readonly label?: string }) => (
  <View style={styles.place}>
    <Spinner accessibilityLabel={label} />
  </View>
);

const styles = StyleSheet.create({
  place: { flexGrow: 1, justifyContent: 'center', padding: Metrics.doubleBasePadding },
});

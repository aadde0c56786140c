import { StyleSheet, View } from 'react-native';
import { WebView } from '../webPages/WebView';

export const TermsOfUse = () => (
  <View role="main" style={styles.screen}>
    <WebView url="/terms-and-conditions" />
  </View>
);

const styles = StyleSheet.create({ screen: { flex: 1 } });

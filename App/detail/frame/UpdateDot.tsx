/*
 * Draws a small dot, round because its radius of 3 is half its side, labelled for screen readers.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '../../Themes/Colors';

/** Marks what the latest corrigendum changed. */
export const UpdateDot = () => <View aria-label="Updated" role="img" style={styles.dot} />;

const styles = StyleSheet.create({
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: Colors.secondaryRed },
});

/*
 * Draws a spinner and a message over the app for as long as the store holds a loading text.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { AppState } from '../core/store/AppState';
import { Colors } from '../Themes/Colors';
import { Fonts } from '../Themes/Fonts';
import { Metrics } from '../Themes/Metrics';
import { Spinner } from '../ui/states/Spinner';
import { Text } from '../ui/text/Text';

/**
 * The text is the switch as well: an empty one means that nothing is covered, so whoever sets it
 * also has to empty it again.
 */
const loadingText = ({ misc }: AppState): string => misc.globalOverLayLoading;

/** Covers the screen while something runs that the user has to wait for. */
export const GlobalLoader = () => {
  const text = useSelector(loadingText);
  if (!text) return null;
  return (
    <View aria-live="polite" aria-modal style={styles.cover}>
      <Spinner color={Colors.white} size="large" />
      <Text style={styles.text}>{text}</Text>
    </View>
  );
};

/**
 * Positioned absolutely, the cover takes no room from its siblings and lies over those drawn
 * before it.
 */
const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Metrics.basePadding,
    padding: Metrics.basePadding,
    backgroundColor: Colors.darkSlateBlueAlpha70,
  },
  text: { ...Fonts.make({ weight: 'Medium', size: 15 }), color: '#FFF', textAlign: 'center' },
});

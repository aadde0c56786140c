import type { ComponentPropsWithRef } from 'react';
import { Text as PlatformText, StyleSheet } from 'react-native';
import { Fonts } from '../../Themes/Fonts';

/** Text in the app's own font. */
export const Text = ({ style, ...props }: ComponentPropsWithRef<typeof PlatformText>) => (
  <PlatformText {...props} style={style ? [styles.text, style] : styles.text} />
);

// Browsers would let a long word keep its width in a row and run into its neighbour; phones break it.
const styles = StyleSheet.create({ text: { fontFamily: Fonts.fontFamily, minWidth: 0 } });

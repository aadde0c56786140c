import type { ComponentProps } from 'react';
import { Text as PlatformText, StyleSheet } from 'react-native';
import { Fonts } from '../../Themes/Fonts';

/** Text in the app's own font. */
export const Text = ({ style, ...props }: ComponentProps<typeof PlatformText>) => (
  <PlatformText {...props} style={style ? [styles.text, style] : styles.text} />
);

const styles = StyleSheet.create({ text: { fontFamily: Fonts.fontFamily } });

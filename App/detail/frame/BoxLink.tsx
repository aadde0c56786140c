import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextLink } from '../../ui/buttons/TextLink';

/** A link between the lines of a box. It is as easy to hit as others, but parts no lines for that. */
export const BoxLink = (props: ComponentProps<typeof TextLink>) => (
  <View style={styles.line}>
    <TextLink {...props} />
  </View>
);

const styles = StyleSheet.create({ line: { alignSelf: 'flex-start', marginVertical: -12 } });

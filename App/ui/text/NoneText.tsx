import { StyleSheet } from 'react-native';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Text } from './Text';

/** Says in a card of a page that the record has nothing for it. */
export const NoneText = ({ children }: { readonly children: string }) => (
  <Text style={styles.none}>{children}</Text>
);

const styles = StyleSheet.create({
  none: { ...Fonts.make({ size: 14 }), lineHeight: 20, color: Colors.subText },
});

import { StyleSheet } from 'react-native';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Text } from '../../ui/text/Text';
import { boldPieces } from './boldPieces';

/** A paragraph in which the server marks words as bold. */
export const BoldText = ({ text }: { readonly text: string }) => (
  <Text selectable style={styles.text}>
    {boldPieces(text).map((piece, place) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the pieces of a text never change places
      <Text key={place} style={place % 2 === 1 && styles.bold}>
        {piece}
      </Text>
    ))}
  </Text>
);

const styles = StyleSheet.create({
  text: { ...Fonts.make({ size: 14 }), lineHeight: 21, color: Colors.textBlack },
  bold: Fonts.make({ weight: 'SemiBold', size: 14 }),
});

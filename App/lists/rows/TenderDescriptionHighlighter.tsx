import { memo } from 'react';
import { type StyleProp, StyleSheet, type TextProps, type TextStyle } from 'react-native';
import { Colors } from '../../Themes/Colors';
import { Text } from '../../ui/text/Text';
import { highlightedPieces } from './highlights';

interface Props extends Pick<TextProps, 'numberOfLines' | 'ellipsizeMode'> {
  readonly text?: string | null;
  readonly style?: StyleProp<TextStyle>;
}

/** A description in which the words that a search found stand on a yellow ground. */
export const TenderDescriptionHighlighter = memo(({ text, ...props }: Props) => {
  const pieces = highlightedPieces(text ?? '');
  return (
    <Text {...props}>
      {pieces.length === 1
        ? pieces[0]
        : pieces.map((piece, place) =>
            place % 2 === 0 ? (
              piece
            ) : (
              // biome-ignore lint/suspicious/noArrayIndexKey: a word may be found twice
              <Text key={place} style={styles.found}>
                {piece}
              </Text>
            ),
          )}
    </Text>
  );
});

const styles = StyleSheet.create({ found: { backgroundColor: Colors.yellow } });

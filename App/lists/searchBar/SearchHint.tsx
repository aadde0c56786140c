import { StyleSheet } from 'react-native';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Text } from '../../ui/text/Text';

interface Props {
  /** The text whose suggestions were asked for. */
  readonly asked: string;
  readonly hasFailed: boolean;
  /** The answer is still on its way. */
  readonly isFetching?: boolean;
}

const hintText = ({ asked, hasFailed, isFetching }: Props): string => {
  const text = asked.trim();
  if (!text) return 'Search by work, authority or place.';
  if (isFetching) return `Looking for suggestions. Press search to look for “${text}” now.`;
  return hasFailed
    ? `Suggestions could not be loaded. You can still search for “${text}”.`
    : `No suggestions. Press search to look for “${text}”.`;
};

/** Stands where there is nothing to choose from, and says how to go on. */
export const SearchHint = (props: Props) => (
  <Text aria-live="polite" style={styles.hint}>
    {hintText(props)}
  </Text>
);

const styles = StyleSheet.create({
  hint: {
    ...Fonts.make({ size: 14 }),
    lineHeight: 20,
    padding: 16,
    color: Colors.subText,
    backgroundColor: Colors.white,
  },
});

/*
 * Chooses between two messages for an empty list: with keywords it suggests another search and a
 * button to clear this one, without them it only says that entries will come.
 */
import { Pressable, StyleSheet } from 'react-native';
import { Colors } from '../Themes/Colors';
import { Fonts } from '../Themes/Fonts';
import { Metrics } from '../Themes/Metrics';
import { Text } from '../ui/Text';
import { ListMessage } from './ListMessage';

interface Props {
  /**
   * Only the length counts: an empty array means that nobody has searched.
   */
  readonly keywords: readonly string[];
  readonly onClear: () => void;
}

/** Nothing was found. The way on is a wider search. */
export const EmptyView = ({ keywords, onClear }: Props) =>
  keywords.length ? (
    <ListMessage text="Check the spelling or try fewer words." title="Nothing found">
      <Pressable onPress={onClear} role="button" style={styles.button}>
        <Text style={styles.label}>Clear search</Text>
      </Pressable>
    </ListMessage>
  ) : (
    <ListMessage text="New entries appear here as they are published." title="Nothing here yet" />
  );

const styles = StyleSheet.create({
  button: { minHeight: Metrics.touchTarget, justifyContent: 'center', paddingHorizontal: 20 },
  label: { ...Fonts.make({ weight: 'SemiBold', size: 15 }), color: Colors.accentBlue },
});

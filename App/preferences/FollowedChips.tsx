import { StyleSheet, View } from 'react-native';
import { Chip } from '../ui/buttons/Chip';
import { MoreButton } from '../ui/buttons/MoreButton';
import { easeLayout } from '../ui/easeLayout';
import { useGrowingList } from '../ui/tabs/useGrowingList';

export interface FollowedChip {
  /** What is stored; tells the chips apart. */
  readonly name: string;
  readonly text: string;
}

interface Props {
  readonly chips: readonly FollowedChip[];
  readonly onRemove: (name: string) => void;
}

/** Some follow thousands of authorities. */
const STEPS = { first: 20, more: 40, most: 200 };

/** What somebody follows, each with a cross; a long list shows its head. */
export const FollowedChips = ({ chips, onRemove }: Props) => {
  const { shown, hidden, showMore } = useGrowingList(chips, STEPS);
  const remove = (name: string) => {
    easeLayout();
    onRemove(name);
  };
  return (
    <>
      <View style={styles.chips}>
        {shown.map(({ name, text }) => (
          <Chip key={name} onCross={() => remove(name)} text={text} />
        ))}
      </View>
      <MoreButton count={hidden} onPress={showMore} />
    </>
  );
};

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 10 },
});

/*
 * Draws the icons that share and follow a contract. Whether it is the user's own comes from the
 * answers in the store, and whether it is followed from a hook that also needs the mode of the
 * list. A press asks follow for the opposite of what is shown.
 */
import { StyleSheet, View } from 'react-native';
import { follow, type ItemPlace } from '../../lists/rows/itemActions';
import { useIsFollowed } from '../../lists/rows/useIsFollowed';
import { Colors } from '../../Themes/Colors';
import { shareContract } from '../../tenders/items/sharing';
import { IconButton } from '../../ui/buttons/IconButton';
import { useContractAnswers } from '../answers/contractAnswers';

/** Shares and follows a contract, at the right end of its name. Nobody follows their own. */
export const ContractMarks = (place: ItemPlace) => {
  const { item, tenderMode } = place;
  const { isOwn } = useContractAnswers(item);
  // Called for an own contract as well, because hooks must run in the same order at each render;
  // only the button is left out.
  const isFollowed = useIsFollowed(item, tenderMode);
  return (
    <View style={styles.marks}>
      <IconButton
        fill={Colors.subText}
        label="Share"
        name="Share"
        onPress={() => void shareContract(item, tenderMode)}
        size={18}
      />
      {!isOwn && (
        <IconButton
          fill={isFollowed ? Colors.secondaryRed : Colors.subText}
          label={isFollowed ? 'Unfollow' : 'Follow'}
          name={isFollowed ? 'Heart2' : 'Heart3'}
          onPress={() => follow(place, !isFollowed)}
          size={18}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  // The areas to tap don't overlap.
  marks: { flexDirection: 'row', alignSelf: 'flex-start', gap: 26, paddingTop: 2 },
});

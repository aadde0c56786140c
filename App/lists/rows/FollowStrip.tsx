/*
 * Offers to follow a record or to stop following it. The state from useIsFollowed picks icon, text
 * and tone, and a press passes follow its opposite.
 */
import { FootButton } from './FootButton';
import { follow, type ItemPlace } from './itemActions';
import { useIsFollowed } from './useIsFollowed';

/** The button that follows a card's record. */
export const FollowStrip = (place: ItemPlace) => {
  const isFollowed = useIsFollowed(place.item, place.tenderMode);
  return (
    <FootButton
      icon={isFollowed ? 'Heart2New' : 'Heart3New'}
      isOn={isFollowed}
      onPress={() => follow(place, !isFollowed)}
      text={isFollowed ? 'Followed' : 'Follow'}
      tone={isFollowed ? 'chosen' : 'plain'}
    />
  );
};

import { Pressable, type PressableStateCallbackType, StyleSheet } from 'react-native';
import { Colors } from '../../Themes/Colors';
import { Icon } from '../../ui/Icon';
import { Text } from '../../ui/Text';
import { follow, type ItemPlace } from './itemActions';
import { RowStyles } from './RowStyles';
import { useIsFollowed } from './useIsFollowed';

/** The button that follows a card's record. */
export const FollowStrip = (place: ItemPlace) => {
  const isFollowed = useIsFollowed(place.item, place.tenderMode);
  return (
    <Pressable
      aria-pressed={isFollowed}
      onPress={() => follow(place, !isFollowed)}
      role="button"
      style={isFollowed ? followedStyle : stripStyle}
    >
      <Icon fill={Colors.secondaryBlue} name={isFollowed ? 'Heart2New' : 'Heart3New'} width={18} />
      <Text style={RowStyles.footLabel}>{isFollowed ? 'Followed' : 'Follow'}</Text>
    </Pressable>
  );
};

const styles = StyleSheet.create({
  strip: { borderBottomLeftRadius: 10 },
  followed: { backgroundColor: '#E0F0FF' },
});

const stripStyle = ({ pressed }: PressableStateCallbackType) => [
  RowStyles.footButton,
  styles.strip,
  pressed && RowStyles.footPressed,
];
const followedStyle = (state: PressableStateCallbackType) => [stripStyle(state), styles.followed];

import { Pressable, type PressableStateCallbackType, StyleSheet } from 'react-native';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Metrics } from '../../Themes/Metrics';
import { Icon } from '../../ui/Icon';
import { Text } from '../../ui/Text';
import { follow, type ItemPlace } from './itemActions';
import { useIsFollowed } from './useIsFollowed';

/** The button at the foot of a card. */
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
      <Text style={styles.label}>{isFollowed ? 'Followed' : 'Follow'}</Text>
    </Pressable>
  );
};

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    height: Metrics.touchTarget,
    borderTopWidth: 1,
    borderTopColor: '#f1f5f9',
    borderBottomLeftRadius: 10,
    borderBottomRightRadius: 10,
  },
  followed: { backgroundColor: '#E0F0FF' },
  pressed: { opacity: 0.6 },
  label: { ...Fonts.make({ weight: 'Medium', size: 12 }), color: Colors.secondaryBlue },
});

const stripStyle = ({ pressed }: PressableStateCallbackType) => [
  styles.strip,
  pressed && styles.pressed,
];
const followedStyle = ({ pressed }: PressableStateCallbackType) => [
  styles.strip,
  styles.followed,
  pressed && styles.pressed,
];

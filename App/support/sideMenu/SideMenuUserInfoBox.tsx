/*
 * Draws the top bar of the side menu, which has two faces. A signed-in user sees an avatar and a
 * name that lead to the profile; anyone else sees a sign-up button, with a demo button before it
 * for Indian users. Both faces pass openProfile to closeAnd, because that action itself checks the
 * session and chooses between the profile and the sign-in. The cross calls onClose alone.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import { getIsLoggedIn } from '../../accounts/session/sessionSelectors';
import type { AppState } from '../../core/store/AppState';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { BarGround } from '../../ui/BarGround';
import { Button } from '../../ui/buttons/Button';
import { IconButton } from '../../ui/buttons/IconButton';
import { Icon } from '../../ui/Icon';
import { Text } from '../../ui/text/Text';
import { openProfile, requestDemo } from './menuActions';

/**
 * Side of the avatar and also the least height of the row that holds either face, so the bar
 * doesn't get lower when there is no avatar.
 */
const AVATAR = 44;

interface Props {
  readonly onClose: () => void;
  /** Closes the menu and then acts. */
  readonly closeAnd: (act: () => void) => () => void;
}

/** Who is signed in, or the ways to begin. */
export const SideMenuUserInfoBox = ({ onClose, closeAnd }: Props) => {
  // Added to the padding so that the content stays below the status bar while the bar's ground
  // reaches under it: an inset of 47 gives 61.
  const { top } = useSafeAreaInsets();
  const isSignedIn = useSelector(getIsLoggedIn);
  // Undefined without an account, and possibly empty; in both cases the label says 'the user' and
  // the text 'Hello, User'.
  const name = useSelector(({ login }: AppState) => login.account?.name);
  const isIndianUser = useSelector(({ login }: AppState) => login.isIndianUser);
  return (
    <BarGround style={[styles.box, { paddingTop: top + 14 }]}>
      {isSignedIn ? (
        <Pressable
          aria-label={`Profile of ${name || 'the user'}`}
          onPress={closeAnd(openProfile)}
          role="button"
          style={styles.person}
        >
          <View style={styles.avatar}>
            <Icon fill={Colors.accentBlue} name="UserIconFill" width={22} />
            <View style={styles.edit}>
              <Icon fill={Colors.white} name="Edit" width={10} />
            </View>
          </View>
          <Text numberOfLines={1} style={styles.name}>
            {name || 'Hello, User'}
          </Text>
        </Pressable>
      ) : (
        <View style={styles.person}>
          {isIndianUser && (
            <Button
              isOutlined
              onPress={closeAnd(requestDemo)}
              style={styles.button}
              text="Request Demo"
            />
          )}
          <Button isOutlined onPress={closeAnd(openProfile)} style={styles.button} text="Sign Up" />
        </View>
      )}
      <IconButton fill={Colors.white} label="Close menu" name="Cross" onPress={onClose} size={14} />
    </BarGround>
  );
};

/**
 * Half of AVATAR, 22, rounds the 44 by 44 square into a circle. The pencil is placed absolutely
 * and hangs 3 over its lower right corner, so it doesn't shift the icon in the centre.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 18,
    paddingHorizontal: 16,
    paddingBottom: 14,
  },
  person: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: AVATAR },
  avatar: {
    width: AVATAR,
    height: AVATAR,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: AVATAR / 2,
    backgroundColor: Colors.white,
  },
  edit: {
    position: 'absolute',
    right: -3,
    bottom: -3,
    padding: 4,
    borderWidth: 1,
    borderColor: Colors.white,
    borderRadius: 10,
    backgroundColor: Colors.accentBlue,
  },
  name: { ...Fonts.make({ weight: 'SemiBold', size: 16 }), flex: 1, color: Colors.white },
  button: { flexGrow: 1, paddingHorizontal: 8 },
});

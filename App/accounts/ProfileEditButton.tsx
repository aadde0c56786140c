/*
 * Shows an Edit link to a signed-in user and renders nothing for others. A press opens the
 * `Profile` route in its `Detailed` mode, and the touch area reaches 12 points beyond the link on
 * each side.
 */
import { Pressable, StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { rootNavigation } from '../navigation/rootNavigation';
import { Colors } from '../Themes/Colors';
import { Fonts } from '../Themes/Fonts';
import { Text } from '../ui/text/Text';
import { getIsLoggedIn } from './session/sessionSelectors';

/** The way from the account to the editor of its profile. */
export const ProfileEditButton = () =>
  useSelector(getIsLoggedIn) ? (
    <Pressable
      hitSlop={12}
      onPress={() => rootNavigation.navigate('Profile', { mode: 'Detailed' })}
      role="button"
    >
      <Text style={styles.text}>Edit</Text>
    </Pressable>
  ) : null;

const styles = StyleSheet.create({
  text: {
    ...Fonts.make({ weight: 'Medium', size: 16 }),
    lineHeight: 24,
    marginRight: 4,
    color: Colors.white,
  },
});

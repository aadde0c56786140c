import { Pressable, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { checkAndInitiateLogin } from '../accounts/loginGate';
import { getIsLoggedIn } from '../accounts/sessionSelectors';
import { listingScreen } from '../analytics/screenNames';
import MiscActions from '../core/MiscSlice';
import type { AppState } from '../core/store/AppState';
import { appStore } from '../core/store/processSlots';
import { setIconBadge } from '../platform/services/push';
import { Colors } from '../Themes/Colors';
import { columns } from '../Themes/columns';
import { Fonts } from '../Themes/Fonts';
import { IconButton } from '../ui/buttons/IconButton';
import { Picture } from '../ui/Picture';
import { Text } from '../ui/text/Text';
import { rootNavigation } from './rootNavigation';

export const HEADER_HEIGHT = 50;

const unseen = ({ notifications }: AppState): number => notifications.unseenCounts;

const openNotifications = (): void => {
  const screen = listingScreen(appStore().getState().tenders.tenderMode);
  const open = () => {
    setIconBadge(0);
    rootNavigation.navigate('Notifications');
  };
  checkAndInitiateLogin(open, { screen, loginFlowPersist: true });
};

const NotificationCount = () => {
  const count = useSelector(unseen);
  return count ? (
    <View pointerEvents="none" style={styles.badge}>
      <Text style={styles.badgeText}>{count}</Text>
    </View>
  ) : null;
};

const AccountButtons = () => (
  <>
    <View>
      <IconButton
        fill={Colors.white}
        label="Notifications"
        name="Notifications"
        onPress={openNotifications}
        size={20}
      />
      <NotificationCount />
    </View>
    <IconButton
      fill={Colors.white}
      label="Account"
      name="UserIcon"
      onPress={() => rootNavigation.navigate('Account')}
      size={20}
    />
  </>
);

const signIn = (): void => {
  appStore().dispatch(MiscActions.setRegistrationCtValue('Signin_header'));
  checkAndInitiateLogin();
};

const SignInButton = () => (
  <Pressable hitSlop={8} onPress={signIn} role="button" style={styles.signInBtn}>
    <Text style={styles.signInText}>Sign In</Text>
  </Pressable>
);

/** The top of the home screen: the way to the side menu and to the account. */
export const HomeHeader = ({ onMenu }: { readonly onMenu: () => void }) => (
  <View role="banner" style={[columns.list, styles.header]}>
    <IconButton fill={Colors.white} label="Menu" name="BurgerMenu" onPress={onMenu} size={24} />
    <Picture height={20} name="corvaniteNew" style={styles.logo} width={122} />
    {useSelector(getIsLoggedIn) ? <AccountButtons /> : <SignInButton />}
  </View>
);

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 22,
    height: HEADER_HEIGHT,
    paddingHorizontal: 16,
  },
  logo: { marginLeft: -8, marginRight: 'auto' },
  badge: {
    position: 'absolute',
    top: -7,
    left: -8,
    minWidth: 16,
    height: 16,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 3,
    borderRadius: 8,
    backgroundColor: '#ff3a09',
  },
  badgeText: { ...Fonts.make({ weight: 'SemiBold', size: 9 }), color: Colors.white },
  signInBtn: {
    paddingHorizontal: 22,
    paddingVertical: 6,
    borderRadius: 6,
    backgroundColor: Colors.white,
  },
  signInText: { ...Fonts.make({ weight: 'Bold', size: 12 }), color: Colors.secondaryBlue },
});

/*
 * Lays out the top row of the home screen and starts what its buttons lead to. The menu button and
 * the group at the end are built once and handed either to the search overlay or to a plain row
 * with the logo. Whether the user is signed in decides if that group holds the account buttons or
 * the sign-in button. The press handlers stand outside the components and read the store when they
 * run.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { checkAndInitiateLogin } from '../accounts/loginGate';
import { getIsLoggedIn } from '../accounts/session/sessionSelectors';
import { listingScreen } from '../analytics/screenNames';
import MiscActions from '../core/MiscSlice';
import type { AppState } from '../core/store/AppState';
import { appStore } from '../core/store/processSlots';
import { SearchOverlay } from '../lists/searchBar/SearchOverlay';
import { setIconBadge } from '../platform/services/push';
import { Colors } from '../Themes/Colors';
import { Fonts } from '../Themes/Fonts';
import { IconButton } from '../ui/buttons/IconButton';
import { Picture } from '../ui/Picture';
import { TopRow } from '../ui/TopRow';
import { BarText } from '../ui/text/BarText';
import { rootNavigation } from './rootNavigation';

const unseen = ({ notifications }: AppState): number => notifications.unseenCounts;

/**
 * The mode is read at the press, so the screen name given to the login gate is that of the list
 * shown then.
 */
const openNotifications = (): void => {
  const screen = listingScreen(appStore().getState().tenders.tenderMode);
  // Handed to the gate instead of being run here: the badge is cleared together with the opening
  // of the notifications, not by a press that ends at the sign-in.
  const open = () => {
    setIconBadge(0);
    rootNavigation.navigate('Notifications');
  };
  checkAndInitiateLogin(open, { screen, loginFlowPersist: true });
};

const NotificationCount = () => {
  const count = useSelector(unseen);
  // A plain "count && ..." would yield the number 0 here, and React Native fails on a number
  // outside a text.
  return count ? (
    <View pointerEvents="none" style={styles.badge}>
      <BarText style={styles.badgeText}>{count}</BarText>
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
  // Dispatched before the gate is called, so the value is in the store by the time the sign-in
  // starts.
  appStore().dispatch(MiscActions.setRegistrationCtValue('Signin_header'));
  checkAndInitiateLogin();
};

const SignInButton = () => (
  <Pressable onPress={signIn} role="button" style={styles.signIn}>
    <BarText style={styles.signInText}>Sign In</BarText>
  </Pressable>
);

interface Props {
  /** Without it the logo stands in the place of the search. */
  readonly hasSearch: boolean;
  /** The choice of the list, where it has no line of its own. */
  readonly lists: ReactNode;
  readonly onMenu: () => void;
}

/** The top of the home screen: the ways to the side menu and the account, and between them the search. */
export const HomeHeader = ({ hasSearch, lists, onMenu }: Props) => {
  const menu = (
    <IconButton fill={Colors.white} label="Menu" name="BurgerMenu" onPress={onMenu} size={24} />
  );
  const isSignedIn = useSelector(getIsLoggedIn);
  // The lists may be false, as they are in a window that isn't flat. Then no flexible view is put
  // in, and the search isn't folded.
  const rest = (
    <>
      {lists && <View style={styles.lists}>{lists}</View>}
      {isSignedIn ? <AccountButtons /> : <SignInButton />}
    </>
  );
  return hasSearch ? (
    <SearchOverlay after={rest} before={menu} isFolded={Boolean(lists)} />
  ) : (
    <TopRow>
      {menu}
      <Picture height={20} name="corvaniteNew" style={styles.logo} width={122} />
      {rest}
    </TopRow>
  );
};

/**
 * The badge hangs over the top left corner of the bell's view. It is round at 16 wide, and grows
 * once its digits need more than the 10 left between the paddings.
 */
const styles = StyleSheet.create({
  lists: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8, marginRight: 8 },
  logo: { marginRight: 'auto' },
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
  signIn: {
    height: 40,
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderRadius: 20,
    backgroundColor: Colors.white,
  },
  signInText: { ...Fonts.make({ weight: 'Bold', size: 12 }), color: Colors.secondaryBlue },
});

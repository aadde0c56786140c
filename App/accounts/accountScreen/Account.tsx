import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { AppState } from '../core/AppState';
import { rootNavigation } from '../navigation/rootNavigation';
import type { RootParams } from '../navigation/routes';
import { afterInteractions } from '../platform/afterInteractions';
import { shareUs } from '../search/items/sharing';
import { goToAppStore } from '../support/storePage';
import { Colors } from '../Themes/Colors';
import { Fonts } from '../Themes/Fonts';
import { Icon, type IconName } from '../ui/Icon';
import { Text } from '../ui/Text';
import type { RoleDetail } from './accountTypes';
import LoginActions from './loginSlice';
import { getIsLoggedIn } from './sessionSelectors';
import { WithAccount } from './WithAccount';

interface RowProps {
  readonly icon: IconName;
  readonly text: string;
  readonly onPress: () => void;
}

const Row = ({ icon, text, onPress }: RowProps) => (
  <Pressable onPress={onPress} role="button" style={styles.row}>
    <Icon fill={Colors.darkSlateBlueAlpha70} name={icon} width={20} />
    <Text style={styles.rowText}>{text}</Text>
    <Icon fill={Colors.darkSlateBlueAlpha40} name="RightArrow" width={10} />
  </Pressable>
);

const Person = ({ account }: { readonly account: RoleDetail }) => {
  const { name, email, companyName } = account.appUserInfoDto ?? {};
  const contact = account.mobile || email;
  const title = name || companyName || contact;
  return (
    <>
      <Text style={styles.name}>{title}</Text>
      {title !== contact && <Text style={styles.contact}>{contact}</Text>}
    </>
  );
};

const ACTION = { RATE_ON_PLAY_STORE: goToAppStore, SHARE_US: shareUs };

/** Does what the link asks for that opened the screen. */
const useLinkedAction = (): void => {
  const { params } = useRoute<RouteProp<RootParams, 'Account'>>();
  useEffect(() => {
    if (params?.action) afterInteractions(ACTION[params.action]);
  }, [params]);
};

/** Who is signed in, and what can be done with the account. */
export const Account = () => {
  useLinkedAction();
  const dispatch = useDispatch();
  const account = useSelector(({ login }: AppState) => login.account);
  const isSignedIn = useSelector(getIsLoggedIn);
  const leave = () => {
    dispatch(LoginActions.logout());
    rootNavigation.popToTop();
  };
  return (
    <View style={styles.screen}>
      <View style={styles.person}>
        <WithAccount>{(known) => <Person account={known} />}</WithAccount>
      </View>
      <Row
        icon="ViewedIcon"
        onPress={() => rootNavigation.navigate('AccountTendersScreen', { type: 'VIEWED_TENDERS' })}
        text="Viewed Tenders"
      />
      <Row
        icon="DownloadedIcon"
        onPress={() =>
          rootNavigation.navigate('AccountTendersScreen', { type: 'DOWNLOADED_TENDERS' })
        }
        text="Downloaded Tenders"
      />
      {account?.mobile && (
        <Row
          icon="Phone"
          onPress={() =>
            rootNavigation.navigate('ChangeMobileNumber', {
              accountMobile: { account: { mobile: account.mobile } },
            })
          }
          text="Change Mobile Number"
        />
      )}
      {account && (
        <Row
          icon="DeleteContact"
          onPress={() => rootNavigation.navigate('DeleteAccount')}
          text="Delete Account"
        />
      )}
      {isSignedIn && <Row icon="Logout" onPress={leave} text="Logout" />}
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1 },
  person: { gap: 4, padding: 20 },
  name: { ...Fonts.make({ weight: 'SemiBold', size: 18 }), color: Colors.darkSlateBlue },
  contact: { ...Fonts.make({ size: 14 }), color: Colors.subText },
  row: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingHorizontal: 20,
    borderBottomWidth: 1,
    borderBottomColor: Colors.colorBorder,
    backgroundColor: Colors.white,
  },
  rowText: { ...Fonts.make({ weight: 'Medium', size: 15 }), flex: 1, color: Colors.darkSlateBlue },
});

/*
 * Draws the account screen: a header, groups of options, a deletion link for signed-in users and
 * the version lines, with a loader over them during a logout. The options follow from two facts in
 * the store, `isLoggedIn` and `isIndianUser`, so the menu changes with them. A link may open the
 * screen with an `action`, which is carried out once interactions are over.
 */
import {
  type NavigationProp,
  type RouteProp,
  useNavigation,
  useRoute,
} from '@react-navigation/native';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { AppState } from '../../core/store/AppState';
import { rootNavigation } from '../../navigation/rootNavigation';
import type { RootParams } from '../../navigation/routes';
import { afterInteractions } from '../../platform/input/afterInteractions';
import { goToAppStore } from '../../support/storePage';
import { shareUs } from '../../tenders/items/sharing';
import { TextLink } from '../../ui/buttons/TextLink';
import { Loader } from '../../ui/states/Loader';
import { getIsLoggedIn } from '../session/sessionSelectors';
import { AccountHeader } from './AccountHeader';
import { accountOptions } from './accountOptions';
import { OptionGroup } from './OptionGroup';
import { VersionLines } from './VersionLines';

/**
 * An action named in the route's parameters needs an entry here, as it is looked up and called
 * without a check.
 */
const ACTION = { RATE_ON_PLAY_STORE: goToAppStore, SHARE_US: shareUs };

/** Does what the link asks for that opened the screen. */
const useLinkedAction = (): void => {
  const { setParams } = useNavigation<NavigationProp<RootParams, 'Account'>>();
  const action = useRoute<RouteProp<RootParams, 'Account'>>().params?.action;
  // Clearing the parameter runs this effect again, which then stops at the first check.
  useEffect(() => {
    if (!action) return;
    // What `afterInteractions` returns becomes the effect's cleanup, so a pending action is called
    // off when the screen goes.
    return afterInteractions(() => {
      // The screen may start anew, and the link has asked by then.
      setParams({ action: undefined });
      // Must stay in the same callback as the clearing: the cleanup which that sets off then comes
      // too late to stop it.
      ACTION[action]();
    });
  }, [action, setParams]);
};

/** The user's own menu. */
export const Account = () => {
  useLinkedAction();
  const isLoggedIn = useSelector(getIsLoggedIn);
  const isIndianUser = useSelector(({ login }: AppState) => login.isIndianUser);
  const isLoggingOut = useSelector(({ login }: AppState) => login.isLogginOut);
  // `stickyHeaderIndices` pins the first child, so nothing may be put before the header. The
  // loader stands outside the scroll view and so does not scroll away. Groups are keyed by the
  // text of their first option, which must differ between groups.
  return (
    <View role="main" style={styles.screen}>
      <ScrollView bounces={false} stickyHeaderIndices={[0]}>
        <AccountHeader />
        <View style={styles.groups}>
          {accountOptions(isLoggedIn, isIndianUser).map((options) => (
            <OptionGroup key={options[0]?.text} options={options} />
          ))}
        </View>
        {isLoggedIn && (
          <View style={styles.leave}>
            <TextLink
              onPress={() => rootNavigation.navigate('DeleteAccount')}
              text="Delete Account"
            />
          </View>
        )}
        <VersionLines />
      </ScrollView>
      {isLoggingOut && <Loader containerStyle={styles.cover} size="large" />}
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1 },
  groups: { gap: 12, padding: 12 },
  leave: { alignItems: 'center' },
  cover: { top: 0, left: 0, backgroundColor: 'rgba(255, 255, 255, 0.6)' },
});

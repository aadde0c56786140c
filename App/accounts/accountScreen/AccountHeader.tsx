/*
 * Draws the top of the account screen over a background picture. `Greeting` picks what stands
 * there: a sign-in button, the person's name and contacts, a spinner, or a failure line with a
 * retry. `AccountHeader` gives it a frame, measures that frame and passes the height to the
 * picture, which so grows with long texts. The details are asked for whenever the header appears
 * to a signed-in user, while an account already in the store is shown without waiting.
 */
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { AppState } from '../../core/store/AppState';
import { appStore } from '../../core/store/processSlots';
import { rootNavigation } from '../../navigation/rootNavigation';
import { afterInteractions } from '../../platform/input/afterInteractions';
import { Colors } from '../../Themes/Colors';
import { columnWidths } from '../../Themes/columns';
import { Fonts } from '../../Themes/Fonts';
import { Metrics } from '../../Themes/Metrics';
import { Button } from '../../ui/buttons/Button';
import { TextLink } from '../../ui/buttons/TextLink';
import { Icon } from '../../ui/Icon';
import { Picture } from '../../ui/Picture';
import { FailureLine } from '../../ui/states/FailureLine';
import { Spinner } from '../../ui/states/Spinner';
import { BarText } from '../../ui/text/BarText';
import { Text } from '../../ui/text/Text';
import type { RoleDetail } from '../accountTypes';
import { initiateLogin } from '../loginGate';
import LoginActions from '../loginSlice';
import { getIsLoggedIn } from '../session/sessionSelectors';
import { initials } from './initials';

const AVATAR = 56;
/**
 * Both the least height of the header and the picture's height until the first layout is measured,
 * so a short header keeps the picture as it first was.
 */
const LEAST_HEIGHT = 104;

const editDetails = () => rootNavigation.navigate('Profile', { mode: 'profile' });

const Person = ({ account }: { readonly account: RoleDetail }) => {
  const { name, email, companyName } = account.appUserInfoDto ?? {};
  // Takes the first contact that is filled. `||` passes over empty strings, which `??` would keep.
  const contact = account.mobile || account.email || email;
  const title = name || companyName || contact;
  // Keeps what the title does not say already. With no name but a company and a mobile, the
  // company is the title and only the mobile is left; with a mobile alone, nothing is left.
  const others = [companyName, contact].filter((text) => text && text !== title);
  // `initials` may find nothing to use in a name, hence the second test; the icon then takes their
  // place.
  return (
    <View style={[styles.line, styles.person]}>
      <View style={styles.avatar}>
        {name && initials(name) ? (
          <BarText style={styles.initials}>{initials(name)}</BarText>
        ) : (
          <Icon fill={Colors.accentBlue} name="UserIcon" width={26} />
        )}
      </View>
      <View style={styles.texts}>
        <Text aria-level={2} numberOfLines={2} role="heading" style={styles.name}>
          {title}
        </Text>
        {others.map((text) => (
          <Text key={text} numberOfLines={1} style={styles.detail}>
            {text}
          </Text>
        ))}
        <TextLink onPress={editDetails} style={styles.edit} text="Personal Details" />
      </View>
    </View>
  );
};

const Greeting = () => {
  const dispatch = useDispatch();
  const account = useSelector(({ login }: AppState) => login.account);
  const isComing = useSelector(({ login }: AppState) => login.isGettingRoleDetail);
  const isSignedIn = useSelector(getIsLoggedIn);
  const ask = useCallback(() => {
    // Reads the store at the moment of the call, because `ask` may run long after the render that
    // made it. Depending on `isComing` instead would make a new `ask` with each change and set off
    // the effect below again.
    if (!appStore().getState().login.isGettingRoleDetail) dispatch(LoginActions.getRoleDetail());
  }, [dispatch]);
  // Asks on mount and again after a sign-in. The effect's cleanup is what `afterInteractions`
  // returns, so a pending request is dropped if the header goes first.
  useEffect(() => (isSignedIn ? afterInteractions(ask) : undefined), [isSignedIn, ask]);

  if (!isSignedIn)
    return (
      <View style={styles.line}>
        <View style={styles.avatar}>
          <Icon fill={Colors.accentBlue} name="UserIcon" width={26} />
        </View>
        <Button isOutlined onPress={() => initiateLogin()} style={styles.signIn} text="Sign In" />
      </View>
    );
  // Stands before the check of `isComing`, so that a refresh does not replace the person with a
  // spinner.
  if (account) return <Person account={account} />;
  return isComing ? (
    <Spinner accessibilityLabel="Loading your details" color={Colors.white} />
  ) : (
    <View style={styles.failure}>
      <FailureLine message="Your details could not be loaded." onRetry={ask} />
    </View>
  );
};

/** Who is signed in, or the way to sign in. */
export const AccountHeader = () => {
  const { width } = useWindowDimensions();
  const [height, setHeight] = useState(LEAST_HEIGHT);
  // Narrower than the bar above, it is a card like those below.
  const isCard = width > columnWidths.form;
  // The picture lies absolutely behind the header and does not count in the measured height;
  // otherwise the height it is given would feed back into the layout. It is no wider than
  // `columnWidths.form`.
  return (
    <View style={isCard && styles.around}>
      <View
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        style={isCard && styles.card}
      >
        <Picture
          height={height}
          name="bgSmall"
          style={StyleSheet.absoluteFill}
          width={Math.min(width, columnWidths.form)}
        />
        <View style={styles.header}>
          <Greeting />
        </View>
      </View>
    </View>
  );
};

/**
 * `texts` takes the rest of the row beside the avatar, so long names wrap there. Half of `AVATAR`,
 * 28, as the radius makes the avatar a circle.
 */
const styles = StyleSheet.create({
  around: { paddingTop: 12, paddingHorizontal: 12, backgroundColor: Colors.colorBackground },
  card: { overflow: 'hidden', borderRadius: 10 },
  header: {
    minHeight: LEAST_HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: Metrics.doubleBasePadding,
    paddingTop: Metrics.doubleBasePadding,
    paddingBottom: 8,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  person: { alignItems: 'flex-start' },
  avatar: {
    width: AVATAR,
    height: AVATAR,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: AVATAR / 2,
    backgroundColor: Colors.white,
  },
  initials: { ...Fonts.make({ weight: 'SemiBold', size: 20 }), color: Colors.accentBlue },
  texts: { flex: 1, gap: 2 },
  name: {
    ...Fonts.make({ weight: 'SemiBold', size: 20 }),
    lineHeight: 26,
    color: Colors.white,
  },
  detail: { ...Fonts.make({ size: 14 }), lineHeight: 20, color: Colors.white },
  edit: { textDecorationLine: 'underline', color: Colors.white },
  signIn: { flex: 1 },
  failure: { paddingBottom: 12, borderRadius: 10, backgroundColor: Colors.white },
});

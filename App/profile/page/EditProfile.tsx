/*
 * Turns the profile route into one of two screens as soon as there is an account. A known `mode`
 * opens the form of the personal details; otherwise Page shows the completion, the tabs and the
 * sections in one scroll view. useSectionTabs receives the taps, the scrolling and the measured
 * places, and supplies the selected tab. Contacts and offerings hand a Deletion up to Page, whose
 * single sheet asks about it.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import type { RoleDetail } from '../../accounts/accountTypes';
import LoginActions from '../../accounts/loginSlice';
import { WithAccount } from '../../accounts/WithAccount';
import { oneOf } from '../../core/shapes';
import type { RootParams } from '../../navigation/routes';
import { useCloseScreen } from '../../navigation/useCloseScreen';
import { isIos } from '../../platform/device/deviceInfo';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Metrics } from '../../Themes/Metrics';
import { useFootInset } from '../../ui/footInset';
import { CircularProgress } from '../../ui/states/CircularProgress';
import { DetailsTabs } from '../../ui/tabs/DetailsTabs';
import { useSectionTabs } from '../../ui/tabs/useSectionTabs';
import { Text } from '../../ui/text/Text';
import { ProfileDetails } from '../details/ProfileDetails';
import type { DetailsMode } from '../details/personalDetails';
import { CompanyOverview } from './CompanyOverview';
import { getPercentage } from './completion';
import { DeleteAccountBox } from './DeleteAccountBox';
import { type Deletion, DeletionSheet } from './DeletionSheet';
import { KeyContacts } from './KeyContacts';
import { Offerings } from './Offerings';

/**
 * Tabs and sections are matched by their place, so the order here must be that of `sections` in
 * Page, and the condition for iOS must be the same in both. There are four on iOS and three
 * elsewhere.
 */
const TABS = [
  'Company Overview',
  'Key Contacts',
  'Company Offerings',
  ...(isIos() ? ['Delete Account'] : []),
];
/**
 * The section is simply the index: "Key Contacts" gets 1. Built once outside Page, so the hook
 * gets the same array on each render.
 */
const SECTION_TABS = TABS.map((title, section) => ({ title, section }));

const Page = ({ account }: { readonly account: RoleDetail }) => {
  // An account without these details still gets the page, as a profile with nothing filled in.
  const info = account.appUserInfoDto ?? {};
  const { list, selected, layout, select, follow } = useSectionTabs(SECTION_TABS);
  const dispatch = useDispatch();
  // Without an address there is nothing to verify, so a missing one does not count as unverified.
  const isUnverified = Boolean(info.email) && !info.emailVerified;
  // Depends on the boolean and not on `info`: the answer can bring a new `info` object, and an
  // effect that depended on it would then ask again after each answer. As it is, the account is
  // asked for once when the page opens with an unverified address, and again only if that state
  // comes back.
  useEffect(() => {
    // The link that verifies an address is opened outside the app.
    if (isUnverified) dispatch(LoginActions.getRoleDetail());
  }, [isUnverified, dispatch]);
  // Set by a section to open the sheet, and back to undefined to close it.
  const [deletion, setDeletion] = useState<Deletion>();
  // Each key is used again on the measured view around the section, and the place in this list is
  // what `layout.section` gets.
  const sections = [
    <CompanyOverview info={info} key="overview" />,
    <KeyContacts info={info} key="contacts" onDelete={setDeletion} />,
    <Offerings key="offerings" onDelete={setDeletion} />,
    ...(isIos() ? [<DeleteAccountBox key="deletion" />] : []),
  ];
  // stickyHeaderIndices counts the children of the scroll view: 0 is the head and 1 the tabs,
  // which therefore stay in sight. Anything placed before the tabs shifts that number. The sheet
  // stands outside the scroll view, as it belongs to no section.
  return (
    <>
      <ScrollView
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        onScroll={({ nativeEvent }) => follow(nativeEvent)}
        ref={list}
        scrollEventThrottle={16}
        stickyHeaderIndices={[1]}
      >
        <View onLayout={layout.head} style={styles.head}>
          <CircularProgress
            bgRingWidth={6}
            label="Profile completed"
            percent={getPercentage(info)}
            radius={34}
            ringBgColor={Colors.colorBorderShadowGrey}
            ringColor={Colors.primaryGreen}
            textFontColor={Colors.darkSlateBlue}
            textFontSize={15}
          />
          <Text style={styles.title}>Set Your Business Profile</Text>
        </View>
        <DetailsTabs items={TABS} onSelect={select} selected={selected} />
        {sections.map((section, place) => (
          <View key={section.key} {...layout.section(place)}>
            {section}
          </View>
        ))}
        <View style={[styles.end, { marginBottom: useFootInset() }]} />
      </ScrollView>
      <DeletionSheet deletion={deletion} onClose={() => setDeletion(undefined)} />
    </>
  );
};

/** These words open the form of the personal details; any other one means the whole page. */
const detailsMode = oneOf<DetailsMode>(['registration', 'profileIncomplete', 'profile']);

/** The business profile: how complete it is, and what it says. */
export const EditProfile = () => {
  const { params } = useRoute<RouteProp<RootParams, 'Profile'>>();
  const mode = detailsMode(params?.mode);
  const close = useCloseScreen();
  // The child is a function, so the form and the page are built with an account at hand and need
  // no case for a missing one.
  return (
    <WithAccount style={styles.needed}>
      {(account) =>
        mode ? (
          <ProfileDetails account={account} mode={mode} onLeave={close} />
        ) : (
          <Page account={account} />
        )
      }
    </WithAccount>
  );
};

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    padding: Metrics.doubleBasePadding,
    backgroundColor: Colors.white,
  },
  title: {
    ...Fonts.make({ weight: 'SemiBold', size: 18 }),
    flex: 1,
    lineHeight: 24,
    color: Colors.darkSlateBlue,
  },
  needed: { padding: Metrics.doubleBasePadding },
  end: { height: 24 },
});

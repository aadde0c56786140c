/*
 * Draws one lead offer on the detail page and handles the tap on it. The offer is chosen once,
 * when the component mounts, while the store decides on each render whether it still shows. A tap
 * goes to takeUp, which sets the store flag later, goes through the login gate to the web page and
 * records the event.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { checkAndInitiateLogin } from '../../accounts/loginGate';
import { EVENT_TYPES } from '../../analytics/analyticsEvents';
import { recordEvent } from '../../analytics/recordEvent';
import MiscActions from '../../core/MiscSlice';
import type { AppState } from '../../core/store/AppState';
import { appStore } from '../../core/store/processSlots';
import { rootNavigation } from '../../navigation/rootNavigation';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { BarGround } from '../../ui/BarGround';
import { Button } from '../../ui/buttons/Button';
import { Icon } from '../../ui/Icon';
import { Text } from '../../ui/text/Text';
import type { BoxProps } from '../frame/boxProps';
import { chooseLeadBanner, type LeadBanner, TENDER_DETAIL_BANNERS } from './leadBanner';

/** The page that the banner opens covers it by then. */
const GONE_AFTER_MS = 1000;

/**
 * Lives outside the component and so reaches the store through appStore() instead of a hook.
 */
const takeUp = ({ action, getUrl, lead, eventLabel }: LeadBanner): void => {
  // The timer isn't bound to the component, so the flag is set even if the banner has unmounted by
  // then.
  setTimeout(
    () => appStore().dispatch(MiscActions.setIsBannerTypeClicked(lead, true)),
    GONE_AFTER_MS,
  );
  // The address is built inside the callback, when the page opens, not at the tap.
  checkAndInitiateLogin(() => {
    rootNavigation.navigate('StaticPage', { url: getUrl(), title: action });
  });
  void recordEvent(EVENT_TYPES.SUBMIT_INTEREST, {
    'Event label': eventLabel,
    'Flow Action': 'Initiated',
    Screen: 'detail',
  });
};

/** Offers quotes or a loan to users in India, until they have asked for it. */
export const SubmitInterestBanner = ({ tenderMode }: BoxProps) => {
  const isIndianUser = useSelector(({ login }: AppState) => login.isIndianUser);
  const account = useSelector(({ login }: AppState) => login.account);
  const clicked = useSelector(({ misc }: AppState) => misc.isBannerTypeClicked);
  // The initializer runs only on mount. Choosing on each render could swap the offer at random
  // under the user's finger.
  const [name] = useState(() =>
    chooseLeadBanner(account?.appUserInfoDto?.submittedBanners ?? [], tenderMode),
  );
  const banner = name && TENDER_DETAIL_BANNERS[name];
  // The flag is kept per lead, so a tap on the 'FINANCE' offer doesn't hide a 'MATERIAL' one.
  if (!isIndianUser || !banner || clicked[banner.lead]) return null;
  return (
    <BarGround style={styles.banner}>
      <View style={styles.offer}>
        <Icon name={banner.icon} width={44} />
        <View style={styles.texts}>
          <Text style={styles.title}>{banner.title}</Text>
          <Text style={styles.description}>{banner.description}</Text>
        </View>
      </View>
      <Button isOutlined onPress={() => takeUp(banner)} text={banner.action} />
    </BarGround>
  );
};

const styles = StyleSheet.create({
  banner: { gap: 12, marginTop: 12, marginHorizontal: 12, padding: 14, borderRadius: 10 },
  offer: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 2 },
  title: { ...Fonts.make({ weight: 'Bold', size: 15 }), color: Colors.white },
  description: { ...Fonts.make({ weight: 'SemiBold', size: 12 }), color: Colors.white },
});

/*
 * Advertises quotes for raw material with a row of advantages that scrolls sideways and a button
 * that opens a web form. Pressing the button also marks the banner as clicked in the store, after
 * a delay, as it would otherwise vanish before the form is there. The component itself holds no
 * state and reads none.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import MiscActions from '../../core/MiscSlice';
import { appStore } from '../../core/store/processSlots';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { getMaterialLeadsUrl } from '../../tenders/addresses/webPageAddresses';
import { Button } from '../../ui/buttons/Button';
import { Icon, type IconName } from '../../ui/Icon';
import { Text } from '../../ui/text/Text';
import { cardFrame } from '../cards/cardFrame';
import { openLeadForm } from './leadBanners';

/**
 * The heading also serves as the key of the drawn card, so no two advantages may share one.
 */
interface Advantage {
  readonly heading: string;
  readonly subHeading: string;
  readonly icon: IconName;
  readonly backgroundColor: string;
}

const ADVANTAGES: readonly Advantage[] = [
  {
    heading: 'Wide Range of Brands',
    subHeading: 'All the major brands in each raw material category',
    icon: 'MagnifySearch',
    backgroundColor: '#FFF1F2',
  },
  {
    heading: 'Credit Facilities Available',
    subHeading: 'You can also purchase LC and BG',
    icon: 'CashCredit',
    backgroundColor: '#F0FDF4',
  },
  {
    heading: 'Pan India Orders',
    subHeading: 'We provide logistics support for the delivery',
    icon: 'Truck',
    backgroundColor: '#FFF8E8',
  },
];

/** The form covers the list by then, so that nobody sees the banner go. */
const GONE_AFTER_MS = 1000;

/**
 * The timer is started before the navigation and is never cancelled. It touches the store and no
 * component, so it may fire after the banner is unmounted. The store is looked up when the timer
 * fires, as a function outside a component can't use the hooks. What gets marked is the press,
 * whether or not the form is sent afterwards.
 */
const open = (): void => {
  setTimeout(
    () => appStore().dispatch(MiscActions.setIsBannerTypeClicked('MATERIAL', true)),
    GONE_AFTER_MS,
  );
  // The second argument is the title of the page, the third the label under which the event is
  // recorded.
  openLeadForm(getMaterialLeadsUrl(), 'Raw Material Quotes', 'Material Supply Interest Form');
};

/** Invites to ask suppliers for their prices. */
export const MaterialQuotesBanner = () => (
  <View style={styles.card}>
    <View style={styles.head}>
      <View style={styles.texts}>
        <Text style={styles.title}>Get Raw Material Quotes</Text>
        <Text style={styles.description}>100+ Product Categories</Text>
      </View>
      <Icon height={65} name="LowestPrice" style={styles.tilted} width={75} />
    </View>
    <ScrollView
      contentContainerStyle={styles.advantages}
      horizontal
      showsHorizontalScrollIndicator={false}
    >
      {ADVANTAGES.map(({ heading, subHeading, icon, backgroundColor }) => (
        <View key={heading} style={[styles.advantage, { backgroundColor }]}>
          <Text style={styles.heading}>{heading}</Text>
          <Text style={styles.subHeading}>{subHeading}</Text>
          <View style={styles.icon}>
            <Icon name={icon} width={28} />
          </View>
        </View>
      ))}
    </ScrollView>
    <Button onPress={open} style={styles.button} text="Get Me Quotes" />
  </View>
);

/**
 * The three advantages need 712 in width: 3 × 220, two gaps of 10 and 16 at each side. In a
 * narrower card they scroll; in a wider one flexGrow shares out the rest. The small icon lies over
 * the corner of its card and covers 10 to 38 from the right edge, so the text beside it ends at 44
 * (12 + 32). A turn of 340 degrees is one of 20 to the left.
 */
const styles = StyleSheet.create({
  card: {
    ...cardFrame,
    gap: 12,
    paddingVertical: 14,
    borderTopWidth: 4,
    borderTopColor: '#0070d2',
    backgroundColor: Colors.white,
  },
  head: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16 },
  texts: { flex: 1, gap: 4 },
  title: { ...Fonts.make({ weight: 'Bold', size: 17 }), color: Colors.darkSlateBlue },
  description: { ...Fonts.make({ size: 13 }), color: Colors.subText },
  tilted: { transform: [{ rotate: '340deg' }] },
  advantages: { flexGrow: 1, gap: 10, paddingHorizontal: 16 },
  advantage: { flexGrow: 1, width: 220, minHeight: 90, padding: 12, borderRadius: 8 },
  heading: { ...Fonts.make({ weight: 'SemiBold', size: 13 }), color: Colors.textBlack },
  subHeading: {
    ...Fonts.make({ size: 12 }),
    marginTop: 4,
    marginRight: 32,
    lineHeight: 16,
    color: Colors.subText,
  },
  icon: { position: 'absolute', right: 10, bottom: 10 },
  button: { marginHorizontal: 16 },
});

/*
 * Lists the bidders of a tender, each with facts, a link and a badge if awarded, and puts the
 * facts on the outcome below them. Both parts come from the same record, and either may be missing
 * without hiding the other.
 */
import { StyleSheet, View } from 'react-native';
import { rootNavigation } from '../../navigation/rootNavigation';
import { Colors } from '../../Themes/Colors';
import { getCompanyProfileUrl } from '../../tenders/addresses/webPageAddresses';
import type { BidderDetail } from '../../tenders/records/recordParts';
import type { TenderMode } from '../../tenders/tenderModes';
import { Icon } from '../../ui/Icon';
import { NoneText } from '../../ui/text/NoneText';
import { BoxLink } from '../frame/BoxLink';
import type { BoxProps } from '../frame/boxProps';
import { DetailBox } from '../frame/DetailBox';
import { Facts } from '../frame/Facts';
import { GrowingRows } from '../frame/GrowingRows';
import { HideDetailField } from '../frame/HideDetailField';
import { bidderFacts, biddingFacts } from './bidderFacts';

const TITLE = 'Bidder Details';
const STEPS = { first: 2, more: 10, most: 10 };
/**
 * One shared array stands in for missing bidders, so that GrowingRows doesn't get a new one on
 * each render.
 */
const NONE: readonly BidderDetail[] = [];

/**
 * Takes no bidder: the link opens the same address on each card.
 */
const openProfiles = () => rootNavigation.navigate('StaticPage', { url: getCompanyProfileUrl() });

interface BidderProps {
  readonly bidder: BidderDetail;
  readonly tenderMode: TenderMode;
}

/**
 * The badge is only a picture, so its wrapper carries the role and the label that a screen reader
 * needs.
 */
const Bidder = ({ bidder, tenderMode }: BidderProps) => (
  <View role="listitem" style={styles.bidder}>
    <Facts facts={bidderFacts(bidder, tenderMode)} />
    <BoxLink isLink onPress={openProfiles} text="Know More" />
    {bidder.awarded && (
      <View aria-label="Winner" role="img" style={styles.badge}>
        <Icon name="AwardBadge" width={17} />
      </View>
    )}
  </View>
);

/** Who bid for a tender, and how the bids ended. */
export const BidderDetailsBox = ({ record, tenderMode, access }: BoxProps) => {
  // Only an explicit false hides the box; an undefined flag goes on. This comes before the access
  // check, so that no locked box appears for bidders that the record says it doesn't have.
  if (record.bidderDetailPresent === false) return null;
  if (access !== 'full') return <HideDetailField title={TITLE} />;
  const outcome = biddingFacts(record);
  const bidders = record.bidderDetails ?? NONE;
  // The notice needs both lists to be empty: no bidders but two outcome facts make 2, and the
  // facts show alone. The lengths are compared, not used bare, since a bare 0 would be rendered as
  // text outside a Text.
  return (
    <DetailBox title={TITLE}>
      {bidders.length + outcome.length === 0 && <NoneText>No Bidder Details Available</NoneText>}
      <GrowingRows
        items={bidders}
        row={(bidder, place) => <Bidder bidder={bidder} key={place} tenderMode={tenderMode} />}
        steps={STEPS}
      />
      {outcome.length > 0 && <Facts facts={outcome} />}
    </DetailBox>
  );
};

const styles = StyleSheet.create({
  bidder: {
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.colorBorder,
  },
  badge: { position: 'absolute', top: 12, right: 12 },
});

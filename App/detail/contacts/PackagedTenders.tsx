/*
 * Shows the other tenders of a package as a wrapping row of pressable package numbers. The growing
 * list decides which are shown and how many are hidden, and the button below takes that count and
 * asks for more. Pressing a number opens that tender in the mode of the current page.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Metrics } from '../../Themes/Metrics';
import type { PackageSummary } from '../../tenders/records/recordParts';
import type { TenderMode } from '../../tenders/tenderModes';
import { MoreButton } from '../../ui/buttons/MoreButton';
import { useGrowingList } from '../../ui/tabs/useGrowingList';
import { Text } from '../../ui/text/Text';
import { openTender } from '../frame/recordLinks';

/**
 * Infinity as the step and as the limit means that one press asks for all the rest: of eight
 * tenders, three come first and then the other five.
 */
const THREE_THEN_ALL = {
  first: 3,
  more: Number.POSITIVE_INFINITY,
  most: Number.POSITIVE_INFINITY,
};

/**
 * The summaries carry no mode that is used here, so the page has to hand its own down for the
 * links.
 */
interface Props {
  readonly tenders: readonly PackageSummary[];
  /** That of the record on the page. */
  readonly tenderMode: TenderMode;
}

/** The tenders that the authority put into one package with the one on the page. */
export const PackagedTenders = ({ tenders, tenderMode }: Props) => {
  // isDrawing is passed to the button as its busy state. The tenderId serves as the React key, so
  // it must be unique within the list.
  const { shown, hidden, isDrawing, showMore } = useGrowingList(tenders, THREE_THEN_ALL);
  return (
    <View style={styles.packaged}>
      <Text style={styles.title}>Packaged Tenders</Text>
      <View style={styles.tenders}>
        {shown.map(({ tenderId, packageNo }) => (
          <Pressable
            key={tenderId}
            onPress={() => openTender({ tenderId }, tenderMode)}
            role="link"
            style={styles.tender}
          >
            <Text style={styles.number}>{packageNo}</Text>
          </Pressable>
        ))}
      </View>
      <MoreButton count={hidden} isBare isBusy={isDrawing} onPress={showMore} />
    </View>
  );
};

const styles = StyleSheet.create({
  packaged: { gap: 8 },
  title: { ...Fonts.make({ size: 12 }), lineHeight: 17, color: Colors.subText },
  tenders: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  tender: {
    justifyContent: 'center',
    minHeight: Metrics.touchTarget,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: Metrics.touchTarget / 2,
    borderColor: Colors.colorLighBorderBlue,
  },
  number: { ...Fonts.make({ weight: 'Medium', size: 13 }), color: Colors.accentBlue },
});

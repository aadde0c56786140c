import { StyleSheet, View } from 'react-native';
import { chipsOf } from '../../lists/rows/cardTexts';
import { RowOverflowActions } from '../../notifications/reminders/RowOverflowActions';
import type { ListRecord } from '../../search/records/listRecords';
import { getPurchaserName, getSafeTextFromHtml } from '../../search/records/recordHelpers';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Icon } from '../../ui/Icon';
import { Text } from '../../ui/Text';
import type { BoxProps } from '../frame/boxProps';
import { HeadCard } from './HeadCard';
import { contractHeadFacts, popularityOf, resultHeadFacts, tenderHeadFacts } from './headTexts';

const Popularity = ({ record }: Pick<BoxProps, 'record'>) => {
  const popularity = popularityOf(record);
  if (!popularity) return null;
  const { views, downloads } = popularity;
  return (
    <View style={styles.line}>
      <Icon fill={Colors.yellowDark} name="Star" width={12} />
      <Text numberOfLines={1} style={styles.text}>
        <Text style={styles.strong}>{views}</Text> Views
        {downloads && (
          <>
            {'  |  '}
            <Text style={styles.strong}>{downloads}</Text> Downloaded
          </>
        )}
      </Text>
    </View>
  );
};

/** A record without an authority is known by what it says. */
const titleOf = (record: ListRecord): string =>
  getPurchaserName(record) ||
  record.contractorName ||
  getSafeTextFromHtml(
    record.tenderDescription ?? record.aocDescription ?? record.workDescription ?? '',
  );

export const TenderHead = (box: BoxProps) => (
  <HeadCard
    {...box}
    chips={chipsOf(box.record)}
    factsAt={(now) => tenderHeadFacts(box.record, { ...box, now })}
    menu={<RowOverflowActions {...box} />}
    title={titleOf(box.record)}
  >
    <Popularity record={box.record} />
  </HeadCard>
);

export const ResultHead = (box: BoxProps) => {
  const { record } = box;
  return (
    <HeadCard
      {...box}
      chips={chipsOf(record)}
      factsAt={(now) => resultHeadFacts(record, { ...box, now })}
      title={titleOf(record)}
    >
      {record.aocDetailsAvailable !== undefined && (
        <Text style={styles.text}>
          AOC Document :{' '}
          <Text style={record.aocDetailsAvailable ? styles.there : styles.missing}>
            {record.aocDetailsAvailable ? 'Available' : 'Not Available'}
          </Text>
        </Text>
      )}
    </HeadCard>
  );
};

export const ContractHead = (box: BoxProps) => (
  <HeadCard
    {...box}
    chips={chipsOf(box.record)}
    factsAt={(now) => contractHeadFacts(box.record, { ...box, now })}
    title={titleOf(box.record)}
  />
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  text: { ...Fonts.make({ size: 13 }), lineHeight: 18, color: Colors.textBlack },
  strong: Fonts.make({ weight: 'SemiBold' }),
  there: { ...Fonts.make({ weight: 'SemiBold' }), color: '#15803d' },
  missing: { ...Fonts.make({ weight: 'SemiBold' }), color: Colors.secondaryRed },
});

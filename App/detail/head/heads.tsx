import { StyleSheet } from 'react-native';
import { ContractFoot } from '../../contracts/cards/ContractFoot';
import { ContractMarks } from '../../contracts/cards/ContractMarks';
import { contractChips, contractCounts } from '../../contracts/cards/contractTexts';
import { OwnContractCard } from '../../contracts/cards/RowManageContract';
import { CountsLine } from '../../lists/rows/CountsLine';
import { pageChipsOf } from '../../lists/rows/cardTexts';
import { corrigendumStrip } from '../../lists/rows/tenderTexts';
import { RowOverflowActions } from '../../notifications/reminders/RowOverflowActions';
import { lineOfText } from '../../search/records/lineOfText';
import type { ListRecord } from '../../search/records/listRecords';
import { getPurchaserName } from '../../search/records/recordHelpers';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Text } from '../../ui/text/Text';
import type { BoxProps } from '../frame/boxProps';
import { HeadCard, placeOf } from './HeadCard';
import { contractHeadFacts, popularityOf, resultHeadFacts, tenderHeadFacts } from './headTexts';

/** A record without an authority is known by what it says. */
const titleOf = (record: ListRecord): string =>
  getPurchaserName(record) ||
  record.contractorName ||
  lineOfText(record.tenderDescription ?? record.aocDescription ?? record.workDescription ?? '');

export const TenderHead = (box: BoxProps) => (
  <HeadCard
    {...box}
    chips={pageChipsOf(box.record)}
    factsAt={(now) => tenderHeadFacts(box.record, { ...box, now })}
    menu={<RowOverflowActions {...box} />}
    title={titleOf(box.record)}
  >
    <CountsLine counts={popularityOf(box.record)} />
  </HeadCard>
);

export const ResultHead = (box: BoxProps) => {
  const { record } = box;
  return (
    <HeadCard
      {...box}
      chips={pageChipsOf(record)}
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

export const ContractHead = (box: BoxProps) => {
  const { record } = box;
  const news = corrigendumStrip(record);
  return (
    <HeadCard
      {...box}
      chips={contractChips(record)}
      factsAt={(now) => contractHeadFacts(record, { ...box, now })}
      foot={ContractFoot}
      menu={<ContractMarks {...placeOf(box)} />}
      title={titleOf(record)}
    >
      <CountsLine counts={contractCounts(record, 'Downloaded')} />
      {news && <Text style={styles.text}>{news.text}</Text>}
    </HeadCard>
  );
};

export const OwnContractHead = ({ record }: BoxProps) => <OwnContractCard item={record} />;

const styles = StyleSheet.create({
  text: { ...Fonts.make({ size: 13 }), lineHeight: 18, color: Colors.textBlack },
  there: { ...Fonts.make({ weight: 'SemiBold' }), color: '#15803d' },
  missing: { ...Fonts.make({ weight: 'SemiBold' }), color: Colors.secondaryRed },
});

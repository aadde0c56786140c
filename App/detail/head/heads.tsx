/*
 * Builds the top card of a detail page, with one component for each kind of record. Apart from
 * OwnContractHead, the heads share a pattern: they spread the whole box into HeadCard, then add
 * chips, a subject and children worked out from the record. Facts go in as a function of the time,
 * so HeadCard supplies the moment they are worked out for. Nothing here keeps state; each head
 * follows from its box alone.
 */
import { StyleSheet } from 'react-native';
import { ContractPageFoot } from '../../contracts/cards/ContractFoot';
import { ContractMarks } from '../../contracts/cards/ContractMarks';
import { contractChips, contractCounts } from '../../contracts/cards/contractTexts';
import { OwnContractCard } from '../../contracts/cards/RowManageContract';
import { WorkDescription } from '../../contracts/page/WorkDescription';
import { CountsLine } from '../../lists/rows/CountsLine';
import { resultPageChips, tenderPageChips } from '../../lists/rows/cardTexts';
import { corrigendumStrip } from '../../lists/rows/tenderTexts';
import { RowOverflowActions } from '../../notifications/reminders/RowOverflowActions';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Text } from '../../ui/text/Text';
import type { BoxProps } from '../frame/boxProps';
import { HeadCard, placeOf } from './HeadCard';
import { contractHeadFacts, popularityOf, resultHeadFacts, tenderHeadFacts } from './headTexts';
import { Subject } from './Subject';

/**
 * The spread comes first in HeadCard, so the props named after it win over equal names in the box.
 * In factsAt the order matters in the same way: now stands last and replaces any now that the box
 * might carry.
 */
export const TenderHead = (box: BoxProps) => (
  <HeadCard
    {...box}
    chips={tenderPageChips(box.record)}
    factsAt={(now) => tenderHeadFacts(box.record, { ...box, now })}
    menu={<RowOverflowActions {...box} />}
    subject={
      <Subject
        access={box.access}
        text={box.record.tenderDescription}
        title="Summary"
        translatedText={box.record.translatedTenderDescription}
      />
    }
  >
    <CountsLine counts={popularityOf(box.record)} />
  </HeadCard>
);

/** Only its full record, which has banners, tells whether a result's document is there. */
export const ResultHead = (box: BoxProps) => {
  // Without detailBanners the line on the document is left out altogether, rather than saying "Not
  // Available" too early. Once they are there, an absent aocDetailsAvailable counts as false and
  // reads "Not Available".
  const { record } = box;
  return (
    <HeadCard
      {...box}
      chips={resultPageChips(record)}
      factsAt={(now) => resultHeadFacts(record, { ...box, now })}
      subject={
        <Subject
          access={box.access}
          isTeaser
          text={record.aocDescription}
          title="AOC Description"
          translatedText={record.translatedAocDescription}
        />
      }
    >
      {record.detailBanners && (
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

/**
 * The foot is handed over as a component, not as an element, so HeadCard renders it and chooses
 * its props. An empty or absent workDescription leaves the subject without a WorkDescription.
 */
export const ContractHead = (box: BoxProps) => {
  const { record } = box;
  // Kept in a variable because it is both tested and read: without a strip, no line is drawn under
  // the counts.
  const news = corrigendumStrip(record);
  return (
    <HeadCard
      {...box}
      chips={contractChips(record)}
      factsAt={(now) => contractHeadFacts(record, { ...box, now })}
      foot={ContractPageFoot}
      menu={<ContractMarks {...placeOf(box)} />}
      subject={record.workDescription && <WorkDescription html={record.workDescription} />}
    >
      <CountsLine counts={contractCounts(record, 'Downloaded')} />
      {news && <Text style={styles.text}>{news.text}</Text>}
    </HeadCard>
  );
};

/**
 * Takes only the record out of the box; access, page and the rest play no part in this card.
 */
export const OwnContractHead = ({ record }: BoxProps) => <OwnContractCard item={record} />;

/**
 * The styles there and missing dress the answer nested inside text, so they ask for a weight and a
 * colour but no size.
 */
const styles = StyleSheet.create({
  text: { ...Fonts.make({ size: 13 }), lineHeight: 18, color: Colors.textBlack },
  there: { ...Fonts.make({ weight: 'SemiBold' }), color: '#15803d' },
  missing: { ...Fonts.make({ weight: 'SemiBold' }), color: Colors.secondaryRed },
});

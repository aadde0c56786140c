/*
 * Draws one user who answered a contract: a name with date and badge, a few facts, and the
 * buttons. The kind of answer picks the name and, through factsOf, the facts, while the View
 * Contact button depends on whether the parent passes onView. Call Now hands the record, the kind
 * and the user to callResponder, which records the call and starts it. The card keeps no state of
 * its own.
 */
import { StyleSheet, View } from 'react-native';
import { type DetailFact, Facts } from '../../detail/frame/Facts';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { newBoxShadow } from '../../Themes/shadows';
import type { ListRecord } from '../../tenders/records/listRecords';
import { getDateString } from '../../tenders/records/recordHelpers';
import type { ContractResponder } from '../../tenders/records/recordParts';
import { Button } from '../../ui/buttons/Button';
import { Icon } from '../../ui/Icon';
import { Text } from '../../ui/text/Text';
import { callResponder } from './callResponder';
import type { ResponderKind } from './useResponders';

/**
 * An interested user is described by experience and past work, a called one by the ways to reach
 * them. The message is spread in from a list of one or none, so an empty or missing message leaves
 * no row behind: with one there are three facts, without it two.
 */
const factsOf = (responder: ContractResponder, page: ResponderKind): readonly DetailFact[] =>
  page === 'INTERESTED'
    ? [
        { title: 'Experience (In years)', value: responder.experienceInYears },
        { title: 'No of Contracts Done', value: responder.numberOfContractsDone },
        { title: 'Largest Contract Done', value: responder.sizeOfLargestContract, isWide: true },
      ]
    : [
        { title: 'Email Id', value: responder.contactEmail, isWide: true },
        { title: 'Contact Number', value: responder.contactNumber, isWide: true },
        // Their form asks for one, and it stands nowhere else.
        ...(responder.message
          ? [{ title: 'Message', value: responder.message, isWide: true }]
          : []),
      ];

/**
 * The card draws this only when the responder's verified flag is set.
 */
const Verified = () => (
  <View style={styles.badge}>
    <Icon name="ContractInterest" width={12} />
    <Text style={styles.verified}>Verified</Text>
  </View>
);

/**
 * What the parent hands over for one row; the card changes none of it.
 */
interface Props {
  /**
   * Not drawn on the card; it goes along to callResponder for the event recorded with a call.
   */
  readonly record: ListRecord;
  /**
   * Chooses between companyName and contactName as the heading: INTERESTED shows the company,
   * CALLED the person.
   */
  readonly page: ResponderKind;
  /**
   * Its contactNumber is what Call Now dials, for both kinds, though only the called kind shows
   * that number on the card.
   */
  readonly responder: ContractResponder;
  /** Shows all that the user has sent. */
  readonly onView?: () => void;
}

/** A user who answered a contract, and how to reach them. */
export const ResponderCard = ({ record, page, responder, onView }: Props) => (
  <View role="listitem" style={styles.card}>
    <View style={styles.head}>
      <Text style={styles.name}>
        {page === 'INTERESTED' ? responder.companyName : responder.contactName}
      </Text>
      <View style={styles.line}>
        <Text style={styles.date}>{getDateString(responder.dateCreated)}</Text>
        {responder.verified && <Verified />}
      </View>
    </View>
    <Facts facts={factsOf(responder, page)} />
    <View style={styles.buttons}>
      {onView && <Button isOutlined onPress={onView} style={styles.button} text="View Contact" />}
      <Button
        onPress={() => callResponder(record, page, responder)}
        style={styles.button}
        text="Call Now"
      />
    </View>
  </View>
);

/**
 * Both buttons get the same flex of 1, so two of them share the row evenly and Call Now alone
 * takes its full width.
 */
const styles = StyleSheet.create({
  card: {
    ...newBoxShadow,
    gap: 12,
    padding: 14,
    borderRadius: 10,
    backgroundColor: Colors.white,
  },
  head: { gap: 4 },
  name: {
    ...Fonts.make({ weight: 'SemiBold', size: 15 }),
    lineHeight: 21,
    color: Colors.darkSlateBlue,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  date: { ...Fonts.make({ size: 12 }), lineHeight: 17, color: Colors.subText },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 10,
    backgroundColor: 'rgba(204, 240, 208, 0.5)',
  },
  verified: { ...Fonts.make({ weight: 'Medium', size: 11 }), color: '#166534' },
  buttons: {
    flexDirection: 'row',
    gap: 10,
    paddingTop: 12,
    borderTopWidth: 1,
    borderTopColor: Colors.colorBorderShadowGrey,
  },
  button: { flex: 1, paddingHorizontal: 8 },
});

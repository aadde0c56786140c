/*
 * Draws the card with a contract's ID and, under a heading, one bordered box for each requirement
 * shown. The record goes through requirementFacts, which turns the entries into lists of titles
 * with values, and GrowingRows hands such a list to FactColumns for each row it draws. Nothing is
 * kept in state, so the card follows the record alone.
 */
import { StyleSheet, View } from 'react-native';
import type { BoxProps } from '../../detail/frame/boxProps';
import { FactColumns } from '../../detail/frame/FactColumns';
import { Facts } from '../../detail/frame/Facts';
import { GrowingRows } from '../../detail/frame/GrowingRows';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { pageCard } from '../../ui/TitledCard';
import { Text } from '../../ui/text/Text';
import { requirementFacts } from './requirementFacts';

/**
 * Takes just the record, and is a component of its own so that it can leave out the whole part,
 * heading included.
 */
const Requirements = ({ record }: Pick<BoxProps, 'record'>) => {
  const requirements = requirementFacts(record);
  // Without entries nothing is drawn, so the card ends after the contract ID.
  if (requirements.length === 0) return null;
  return (
    <View style={styles.part}>
      <Text aria-level={2} role="heading" style={styles.heading}>
        Requirements
      </Text>
      <GrowingRows
        items={requirements}
        row={(columns, place) => (
          <View key={place} role="listitem" style={styles.requirement}>
            <FactColumns columns={columns} />
          </View>
        )}
      />
    </View>
  );
};

/** What a contract takes. */
export const ContractOverview = ({ record }: BoxProps) => (
  <View style={styles.card}>
    <Facts facts={[{ title: 'Contract ID', value: record.contractId }]} />
    <Requirements record={record} />
  </View>
);

const styles = StyleSheet.create({
  card: { ...pageCard, gap: 18 },
  part: { gap: 8 },
  heading: {
    ...Fonts.make({ weight: 'SemiBold', size: 16 }),
    lineHeight: 22,
    color: Colors.darkSlateBlue,
  },
  requirement: {
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.colorBorder,
  },
});

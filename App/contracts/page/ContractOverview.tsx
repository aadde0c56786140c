import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BoxLink } from '../../detail/frame/BoxLink';
import type { BoxProps } from '../../detail/frame/boxProps';
import { FactColumns } from '../../detail/frame/FactColumns';
import { Facts } from '../../detail/frame/Facts';
import { GrowingRows } from '../../detail/frame/GrowingRows';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { easeLayout } from '../../ui/easeLayout';
import { pageCard } from '../../ui/TitledCard';
import { MarkupText } from '../../ui/text/MarkupText';
import { Text } from '../../ui/text/Text';
import { foldMarkup } from './foldMarkup';
import { requirementFacts } from './requirementFacts';

const Heading = ({ text }: { readonly text: string }) => (
  <Text aria-level={2} role="heading" style={styles.heading}>
    {text}
  </Text>
);

const Requirements = ({ record }: Pick<BoxProps, 'record'>) => {
  const requirements = requirementFacts(record);
  if (requirements.length === 0) return null;
  return (
    <View style={styles.part}>
      <Heading text="Requirements" />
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

const Description = ({ html }: { readonly html: string }) => {
  const [isOpen, setOpen] = useState(false);
  const { text, isFolded } = foldMarkup(html, isOpen);
  const open = () => {
    easeLayout();
    setOpen(true);
  };
  return (
    <View style={styles.part}>
      <Heading text="Work Description" />
      <MarkupText html={text} />
      {isFolded && (
        <View style={styles.more}>
          <BoxLink onPress={open} text="...more" />
        </View>
      )}
    </View>
  );
};

/** What a contract is about, and what it takes. */
export const ContractOverview = ({ record }: BoxProps) => (
  <View style={styles.card}>
    <Facts facts={[{ title: 'Contract ID', value: record.contractId }]} />
    <Requirements record={record} />
    {record.workDescription ? <Description html={record.workDescription} /> : null}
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
  more: { alignItems: 'flex-end' },
});

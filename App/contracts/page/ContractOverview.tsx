import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BoxLink } from '../../detail/frame/BoxLink';
import type { BoxProps } from '../../detail/frame/boxProps';
import { Facts } from '../../detail/frame/Facts';
import { GrowingRows } from '../../detail/frame/GrowingRows';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { easeLayout } from '../../ui/easeLayout';
import { MarkupText } from '../../ui/MarkupText';
import { Text } from '../../ui/Text';
import { pageCard } from '../../ui/TitledCard';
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
            {columns.map(({ title, value }) => (
              <View key={title} style={styles.column}>
                <Text style={styles.title}>{title}</Text>
                <Text style={styles.value}>{value}</Text>
              </View>
            ))}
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
    flexDirection: 'row',
    gap: 12,
    padding: 10,
    borderRadius: 6,
    backgroundColor: Colors.colorGreyBackground,
  },
  column: { flex: 1, gap: 2 },
  title: { ...Fonts.make({ size: 12 }), lineHeight: 17, color: Colors.subText },
  value: {
    ...Fonts.make({ weight: 'SemiBold', size: 14 }),
    lineHeight: 20,
    color: Colors.darkSlateBlue,
  },
  more: { alignItems: 'flex-end' },
});

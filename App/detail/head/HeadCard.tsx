import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SCREEN_NAMES } from '../../core/Constants';
import { ActionBar } from '../../lists/rows/ActionBar';
import { ChipLine } from '../../lists/rows/ChipLine';
import type { Chips } from '../../lists/rows/cardTexts';
import { useEmailModal } from '../../lists/useEmailModal';
import { TENDER_ENTITY } from '../../search/tenderModes';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Text } from '../../ui/Text';
import { pageCard } from '../../ui/TitledCard';
import type { BoxProps } from '../frame/boxProps';
import { type DetailFact, Facts } from '../frame/Facts';
import { UpdateDot } from '../frame/UpdateDot';
import { mailedPage } from './mailedPage';
import { Places } from './Places';

const Actions = ({ record, tenderMode, tenderIndex, page }: BoxProps) => {
  const { ask, modal } = useEmailModal(() => mailedPage(record.tenderId ?? ''));
  return (
    <View style={styles.actions}>
      <ActionBar
        index={tenderIndex}
        item={record}
        notesAction={page.showNotes}
        onEmailTender={ask}
        screenName={TENDER_ENTITY()[tenderMode].screenPrefix + SCREEN_NAMES.TENDER_DETAIL}
        tenderMode={tenderMode}
      />
      {modal}
    </View>
  );
};

interface Props extends BoxProps {
  readonly title: string;
  readonly chips: Chips;
  readonly factsAt: (now: number) => readonly DetailFact[];
  /** At the right end of the title. */
  readonly menu?: ReactNode;
  /** Between the places and the facts. */
  readonly children?: ReactNode;
}

/** The card that tells at the head of a page what the record is about. */
export const HeadCard = ({ title, chips, factsAt, menu, children, ...box }: Props) => {
  const { record, access } = box;
  // Days pass while a page is open, but nobody reads one for that long.
  const [now] = useState(() => Date.now());
  return (
    <View style={pageCard}>
      <View style={styles.titleLine}>
        {record.updatedFields?.length ? <UpdateDot /> : null}
        <Text aria-level={2} role="heading" selectable style={styles.title}>
          {title}
        </Text>
        {menu}
      </View>
      {(chips.type || chips.names.length > 0) && <ChipLine {...chips} />}
      <Places {...box} />
      {children}
      <Facts facts={factsAt(now)} />
      {access !== 'walled' && <Actions {...box} />}
    </View>
  );
};

const styles = StyleSheet.create({
  titleLine: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: {
    ...Fonts.make({ weight: 'SemiBold', size: 17 }),
    flex: 1,
    lineHeight: 24,
    color: Colors.darkSlateBlue,
  },
  // As wide as the card.
  actions: { marginHorizontal: -14, marginBottom: -14 },
});

import { type ComponentType, type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { cardScreen } from '../../analytics/screenNames';
import { SCREEN_NAMES } from '../../core/Constants';
import EmailSheetActions from '../../lists/email/emailSheetSlice';
import { ActionBar } from '../../lists/rows/ActionBar';
import { ChipLine } from '../../lists/rows/ChipLine';
import type { Chips } from '../../lists/rows/cardTexts';
import type { ItemPlace } from '../../lists/rows/itemActions';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { pageCard } from '../../ui/TitledCard';
import { Text } from '../../ui/text/Text';
import type { BoxProps } from '../frame/boxProps';
import { type DetailFact, Facts } from '../frame/Facts';
import { UpdateDot } from '../frame/UpdateDot';
import { isToldByTitle, titleOf } from './headTexts';
import { mailedPage } from './mailedPage';
import { Places } from './Places';

type ActionsProps = ItemPlace & Pick<BoxProps, 'page' | 'hasFloatingBar'>;

const Actions = ({ page, ...place }: ActionsProps) => {
  const dispatch = useDispatch();
  return (
    <ActionBar
      {...place}
      notesAction={page.showNotes}
      onEmailTender={({ title }) => {
        const mailed = mailedPage(place.item.tenderId ?? '');
        dispatch(EmailSheetActions.askForEmail({ title, page: mailed }));
      }}
    />
  );
};

/** What the actions of a card need to know of it. */
export const placeOf = ({ record, tenderMode, tenderIndex }: BoxProps): ItemPlace => ({
  item: record,
  index: tenderIndex,
  tenderMode,
  screenName: cardScreen(tenderMode, SCREEN_NAMES.TENDER_DETAIL),
});

interface Props extends BoxProps {
  /** What the work is. */
  readonly subject: ReactNode;
  readonly chips: Chips;
  readonly factsAt: (now: number) => readonly DetailFact[];
  /** At the right end of the title. */
  readonly menu?: ReactNode;
  /** Between the places and the facts. */
  readonly children?: ReactNode;
  /** What can be done with the record. */
  readonly foot?: ComponentType<ItemPlace>;
}

/** The card that tells at the head of a page what the record is about. */
export const HeadCard = ({
  subject,
  chips,
  factsAt,
  menu,
  children,
  foot: Foot,
  ...box
}: Props) => {
  const { record, access } = box;
  const place = placeOf(box);
  // Days pass while a page is open, but nobody reads one for that long.
  const [now] = useState(() => Date.now());
  return (
    <View style={pageCard}>
      <View style={styles.titleLine}>
        {record.updatedFields?.length ? (
          <View style={styles.dot}>
            <UpdateDot />
          </View>
        ) : null}
        <Text aria-level={2} role="heading" selectable style={styles.title}>
          {titleOf(record)}
        </Text>
        {menu}
      </View>
      {!isToldByTitle(record) && subject}
      {(chips.type || chips.names.length > 0) && <ChipLine {...chips} />}
      <Places {...box} />
      {children}
      <Facts facts={factsAt(now)} />
      {access !== 'walled' && (
        <View style={styles.actions}>
          {Foot ? (
            <Foot {...place} />
          ) : (
            <Actions {...place} hasFloatingBar={box.hasFloatingBar} page={box.page} />
          )}
        </View>
      )}
    </View>
  );
};

const TITLE_LINE = 24;

const styles = StyleSheet.create({
  titleLine: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  // Beside the first line of a long title.
  dot: { alignSelf: 'flex-start', height: TITLE_LINE, justifyContent: 'center' },
  title: {
    ...Fonts.make({ weight: 'SemiBold', size: 17 }),
    flex: 1,
    lineHeight: TITLE_LINE,
    color: Colors.darkSlateBlue,
  },
  // As wide as the card.
  actions: { marginHorizontal: -14, marginBottom: -14 },
});

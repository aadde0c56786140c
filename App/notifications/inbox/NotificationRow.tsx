/*
 * Draws one inbox message: an icon chosen by its event, title and date, the text if there is any,
 * and the buttons. It keeps no state of its own and hands presses back to the list through its
 * callbacks. Because it is memoized, a row is drawn again only when a prop or the window's size or
 * font scale changes, so the list has to pass callbacks that keep their identity.
 */
import { memo } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { formateDate } from '../../core/CommonUtils';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { linesOfText } from '../../tenders/records/markupTexts';
import { Button } from '../../ui/buttons/Button';
import { Icon } from '../../ui/Icon';
import { Text } from '../../ui/text/Text';
import type { NotificationItem } from '../notificationItem';
import { notificationIcon } from './notificationIcon';

interface Props {
  readonly item: NotificationItem;
  /**
   * The row's place in the list, which it only hands back with a download.
   */
  readonly index: number;
  readonly isDownloading: boolean;
  readonly onView: (item: NotificationItem) => void;
  readonly onDownload: (item: NotificationItem, index: number) => void;
}

/** Large letters leave it no such room beside the date, which then stands below it. */
const LEAST_TITLE_WIDTH = 110;

/** One message of the inbox, with the ways on. */
export const NotificationRow = memo(({ item, index, isDownloading, onView, onDownload }: Props) => {
  // The defaults stand in for undefined only, so that both texts can be turned into lines without
  // a check.
  const { dateCreated, title = '', message = '', meta, isRead, notificationEvent } = item;
  // Worked out before drawing, so that a message without text leaves no empty line and no extra
  // gap above the buttons.
  const text = linesOfText(message);
  // The title's starting width grows with the user's letters: at a scale of 1.5 it is 165 instead
  // of 110, and the date wraps below it sooner.
  const { fontScale } = useWindowDimensions();
  return (
    <View role="listitem" style={isRead ? styles.read : styles.row}>
      <View style={styles.icon}>
        <Icon {...notificationIcon(notificationEvent)} />
      </View>
      <View style={styles.body}>
        <View style={styles.head}>
          <Text style={[styles.title, { flexBasis: LEAST_TITLE_WIDTH * fontScale }]}>
            {linesOfText(title)}
          </Text>
          {dateCreated !== undefined && <Text style={styles.date}>{formateDate(dateCreated)}</Text>}
        </View>
        {text ? <Text style={styles.text}>{text}</Text> : null}
        <View style={styles.buttons}>
          <Button isOutlined onPress={() => onView(item)} style={styles.button} text="View Now" />
          {meta?.downloadData ? (
            <Button
              isBusy={isDownloading}
              isOutlined
              onPress={() => onDownload(item, index)}
              style={styles.button}
              text="Download"
            />
          ) : null}
        </View>
      </View>
    </View>
  );
});

/**
 * Kept outside the style sheet so that the style for read messages can spread it. "as const" keeps
 * values such as 'row' as literal types, which the style types ask for.
 */
const row = {
  flexDirection: 'row',
  gap: 12,
  padding: 14,
  borderBottomWidth: 1,
  borderBottomColor: Colors.colorBorderShadowGrey,
  backgroundColor: Colors.white,
} as const;

/**
 * The read style names its background after the spread, as the later key wins. In the head, the
 * title's starting width, the gap of 10 and the date must fit on one line, or the date wraps. Both
 * share a line height of 21, so that they line up when side by side.
 */
const styles = StyleSheet.create({
  row,
  read: { ...row, backgroundColor: '#EEF3FA' },
  icon: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: Colors.colorBorder,
    borderRadius: 8,
    backgroundColor: Colors.white,
  },
  body: { flex: 1, gap: 6 },
  head: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 10 },
  title: {
    ...Fonts.make({ weight: 'SemiBold', size: 15 }),
    // Phones would move nothing below a title that may shrink, too.
    flexGrow: 1,
    maxWidth: '100%',
    // So that a long word breaks.
    minWidth: 0,
    lineHeight: 21,
    color: Colors.textBlack,
  },
  date: { ...Fonts.make({ size: 12 }), lineHeight: 21, color: Colors.subText },
  text: { ...Fonts.make({ size: 14 }), lineHeight: 20, color: Colors.textBlack },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 10, marginTop: 4 },
  button: { minWidth: 116, paddingHorizontal: 14 },
});

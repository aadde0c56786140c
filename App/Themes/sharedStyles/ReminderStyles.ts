/*
 * Styles a reminder panel with a title, columns of content and a button, and a bar with a reminder
 * text. The shared screen styles come first, so general names such as `title` or `button` replace
 * shared entries of the same name. The title's band gets its height from the line height of 60, so
 * a second line of text would double it.
 */
import { StyleSheet } from 'react-native';
import { ApplicationStyles } from '../ApplicationStyles';
import { Colors } from '../Colors';
import { Fonts } from '../Fonts';
import { Metrics } from '../Metrics';

export const ReminderStyles = {
  ...ApplicationStyles.screen,
  ...StyleSheet.create({
    title: {
      ...Fonts.make({ size: 18 }),
      lineHeight: 60,
      textAlign: 'center',
      color: Colors.darkSlateBlue,
      backgroundColor: '#e9edf2',
    },
    subTitle: { ...Fonts.make({ size: 14 }), color: Colors.darkSlateBlueAlpha70 },
    container: { backgroundColor: Colors.white },
    content: { flexDirection: 'row', padding: Metrics.doubleBasePadding },
    contentCol: { flex: 1 },
    dateLabel: { ...Fonts.make({ size: 13 }), color: Colors.darkSlateBlueAlpha50 },
    buttonBox: { width: Metrics.screenWidth },
    button: { height: Metrics.buttonHeight },
    reminderBar: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      padding: Metrics.basePadding,
      backgroundColor: Colors.white,
    },
    reminderText: { ...Fonts.make({ size: 14 }), color: Colors.darkSlateBlueAlpha80 },
  }),
};

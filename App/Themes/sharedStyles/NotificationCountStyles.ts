/*
 * Draws a small count badge that hangs over the top left corner of its parent: the negative
 * offsets push it 5 up and 8 to the left. iOS takes the shadow's offset, opacity and radius, while
 * Android draws its shadow from `elevation`.
 */
import { StyleSheet } from 'react-native';
import { ApplicationStyles } from '../ApplicationStyles';
import { Colors } from '../Colors';
import { Fonts } from '../Fonts';

export const NotificationCountStyles = {
  ...ApplicationStyles.screen,
  ...StyleSheet.create({
    notificationsUnseenCounts: {
      position: 'absolute',
      top: -5,
      left: -8,
      width: 20,
      alignItems: 'center',
      justifyContent: 'center',
      paddingVertical: 2,
      borderRadius: 10,
      backgroundColor: '#ff3a09',
      shadowColor: 'rgba(0, 0, 0, 0.2)',
      shadowOffset: { width: 0, height: 1 },
      shadowOpacity: 1,
      shadowRadius: 4,
      elevation: 1,
    },
    notificationsUnseenCountsText: {
      ...Fonts.make({ size: 8 }),
      textAlign: 'center',
      color: Colors.white,
    },
  }),
};

/*
 * Styles a row of buttons 50 high. The button holder starts from the shared box shadow and sets
 * its alignment and fill after it, so these win over the shadow's own fields.
 */
import { StyleSheet } from 'react-native';
import { ApplicationStyles } from '../ApplicationStyles';
import { Colors } from '../Colors';
import { Fonts } from '../Fonts';

export const ListActionBarStyles = {
  ...ApplicationStyles.screen,
  ...StyleSheet.create({
    sortFilterButtonHolder: { flexDirection: 'row', height: 50 },
    sortButtonHolder: {
      ...ApplicationStyles.screen.boxShadow,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: Colors.accentBlue,
    },
    sortTitle: {
      ...Fonts.make({ weight: 'SemiBold', size: 14 }),
      textAlign: 'center',
      color: Colors.white,
    },
  }),
};

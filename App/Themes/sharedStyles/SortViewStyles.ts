/*
 * Styles a list of sort options, each row closed by a thin line. The title's height and line
 * height are both 50, which centres one line of text and gives the row its height, as the row pads
 * only its sides; change them together.
 */
import { StyleSheet } from 'react-native';
import { ApplicationStyles } from '../ApplicationStyles';
import { Colors } from '../Colors';
import { Fonts } from '../Fonts';
import { Metrics } from '../Metrics';

export const SortViewStyles = {
  ...ApplicationStyles.screen,
  ...StyleSheet.create({
    sortModal: { marginBottom: Metrics.baseMargin, backgroundColor: Colors.white },
    sortListContainer: { backgroundColor: Colors.white },
    sortRow: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      paddingHorizontal: Metrics.basePadding,
      borderBottomWidth: 1,
      borderBottomColor: Colors.colorBorder,
    },
    sortRowTitle: {
      ...Fonts.make({ size: 15 }),
      height: 50,
      lineHeight: 50,
      color: Colors.darkSlateBlueAlpha70,
    },
  }),
};

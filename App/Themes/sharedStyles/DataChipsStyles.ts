/*
 * Lays out a wrapping row of outlined chips. The shared screen styles are merged in first, so a
 * chip style wins over a shared one of the same name. A chip may grow as wide as its parent and no
 * wider.
 */
import { StyleSheet } from 'react-native';
import { ApplicationStyles } from '../ApplicationStyles';
import { Colors } from '../Colors';
import { Fonts } from '../Fonts';
import { Metrics } from '../Metrics';

export const DataChipsStyles = {
  ...ApplicationStyles.screen,
  ...StyleSheet.create({
    chipsWrapper: { flexDirection: 'row', flexWrap: 'wrap' },
    chipRoot: {
      minHeight: 35,
      maxWidth: '100%',
      justifyContent: 'center',
      marginRight: Metrics.baseMargin,
      borderWidth: 1,
      borderRadius: 2,
      borderColor: Colors.titleBlueAlpha50,
      backgroundColor: Colors.titleBlueAlpha005,
    },
    chip: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
    chipText: {
      ...Fonts.make({ size: 14 }),
      lineHeight: 18,
      color: Colors.darkSlateBlueAlpha70,
    },
  }),
};

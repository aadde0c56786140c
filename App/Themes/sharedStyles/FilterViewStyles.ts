/*
 * Styles a full-height filter panel: its header, its rows with count badges, and two buttons. The
 * shared screen styles are spread first, so entries here win on equal names. Both buttons grow
 * from one base object and differ in their fill.
 */
import { StyleSheet } from 'react-native';
import { ApplicationStyles } from '../ApplicationStyles';
import { Colors } from '../Colors';
import { Fonts } from '../Fonts';
import { Metrics } from '../Metrics';

/**
 * Kept as a plain object so that both buttons can spread it. Without `as const`, 'center' would
 * widen to `string`, which the style types refuse.
 */
const button = {
  minHeight: Metrics.touchTarget,
  alignItems: 'center',
  justifyContent: 'center',
  paddingHorizontal: Metrics.basePadding,
  borderWidth: 1,
  borderRadius: 4,
  borderColor: Colors.accentBlue,
} as const;

/**
 * In `filterCountStyle` a least width and a line height of 20 with a radius of 10 make a short
 * count a circle, and longer counts stretch it sideways. iOS needs `overflow: 'hidden'` to clip a
 * text's background to its round corners.
 */
export const FilterViewStyles = {
  ...ApplicationStyles.screen,
  ...StyleSheet.create({
    modal: { flex: 1, backgroundColor: Colors.white },
    fullViewFilterContainer: { flex: 1, backgroundColor: Colors.white },
    loggedInViewStyle: { padding: Metrics.basePadding },
    filterHeaderStyle: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      minHeight: 50,
      paddingHorizontal: Metrics.basePadding,
      borderBottomWidth: 1,
      borderBottomColor: Colors.colorBorder,
    },
    filterItemStyle: {
      flexDirection: 'row',
      alignItems: 'center',
      minHeight: Metrics.touchTarget,
      paddingHorizontal: Metrics.basePadding,
    },
    filterItemText: { ...Fonts.make({ size: 14 }), color: Colors.darkSlateBlue },
    headerTextStyle: {
      ...Fonts.make({ weight: 'SemiBold', size: 16 }),
      color: Colors.darkSlateBlue,
    },
    headerLabelName: { ...Fonts.make({ weight: 'Medium', size: 14 }), color: Colors.darkSlateBlue },
    filterCountStyle: {
      ...Fonts.make({ weight: 'SemiBold', size: 10 }),
      minWidth: 20,
      lineHeight: 20,
      overflow: 'hidden',
      textAlign: 'center',
      borderRadius: 10,
      color: Colors.white,
      backgroundColor: Colors.accentBlue,
    },
    savedFilterBtnStyle: { ...button, backgroundColor: Colors.white },
    savedFilterTextSTyle: {
      ...Fonts.make({ weight: 'SemiBold', size: 14 }),
      color: Colors.accentBlue,
    },
    viewTendersBtnStyle: { ...button, backgroundColor: Colors.accentBlue },
    viewTendersTExtStyle: { ...Fonts.make({ weight: 'SemiBold', size: 14 }), color: Colors.white },
  }),
};

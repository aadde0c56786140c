/*
 * Styles searchable lists: a bordered input with room for an icon and a loader, rows of a fixed
 * height, and a header with a cross. The screen sizes and the top margins from `below` are read
 * once, when the module loads, and stay the same from then on. The search box takes the screen's
 * width less its two margins of 8, which is 344 on a screen 360 wide.
 */
import { StyleSheet } from 'react-native';
import { isIos } from '../../platform/deviceInfo';
import { ApplicationStyles } from '../ApplicationStyles';
import { Colors } from '../Colors';
import { Fonts } from '../Fonts';
import { isXSeriesIphone } from '../isXSeriesIphone';
import { Metrics } from '../Metrics';

/**
 * Serves `rowTExt` as both height and line height, which centres a single line of text in its row.
 * Were the two to differ, the text would sit off the middle.
 */
const ROW = 44;

/** Android's headers start under the status bar; those of iPhones make their own room for it. */
const below = (android: number, iphone: number, notched: number): number => {
  // Anything but iOS leaves here, so the notch is asked about on iOS only. For
  // `explicitHeaderTitle`, `below(10, 27, 40)` gives 10 here, 40 with a notch and 27 without one.
  if (!isIos()) return android;
  return isXSeriesIphone() ? notched : iphone;
};

/** Searchable lists of places and authorities. */
export const LocationStyles = {
  ...ApplicationStyles.screen,
  ...StyleSheet.create({
    locationModal: { justifyContent: 'flex-start' },
    locationContainer: { height: Metrics.screenHeight, backgroundColor: Colors.white },
    locationSearchBox: {
      width: Metrics.screenWidth - 16,
      marginTop: 20,
      marginHorizontal: 8,
      borderRadius: 3,
    },
    locationInputBoxOuter: { height: 40 },
    locationInputBox: {
      flexDirection: 'row',
      alignItems: 'center',
      borderWidth: 1,
      borderRadius: 5,
      borderColor: Colors.formBorderColorGrey,
    },
    locationInputIcon: { marginHorizontal: Metrics.baseMargin },
    locationInputText: {
      ...Fonts.make({ size: 14 }),
      flex: 1,
      height: 40,
      color: Colors.darkSlateBlue,
    },
    locationInputLoader: { position: 'absolute', top: -6, right: 25 },
    fetchingFooter: { height: 60 },
    listItem: { flexDirection: 'row', alignItems: 'center', height: ROW },
    listItemText: { ...Fonts.make({ weight: 'Light', size: 15 }), color: Colors.darkSlateBlue },
    errorText: { ...Fonts.make({ size: 14 }), color: 'rgba(213, 0, 0, 1)' },
    checkBox: { width: Metrics.screenWidth, minHeight: 40 },
    stateRow: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 15 },
    rowTouch: { flex: 1 },
    rowTExt: {
      ...Fonts.make({ size: 14 }),
      height: ROW,
      lineHeight: ROW,
      color: Colors.darkSlateBlue,
    },
    rowCheckBox: { width: Metrics.screenWidth },
    tenderByheader: { flexDirection: 'row', alignItems: 'center' },
    crossButton: { height: 40, justifyContent: 'center', marginTop: below(0, 20, 32) },
    explicitHeaderTitle: {
      ...Fonts.make({ size: 17 }),
      flex: 1,
      marginTop: below(10, 27, 40),
      marginRight: 60,
      textAlign: 'center',
      color: Colors.white,
    },
    authoritiesRow: {
      flexDirection: 'row',
      alignItems: 'center',
      maxHeight: 110,
      borderBottomWidth: 1,
      borderBottomColor: Colors.colorBorder,
    },
    rowTitle: { ...Fonts.make({ weight: 'SemiBold', size: 14 }), color: Colors.darkSlateBlue },
    rowTitleCount: { ...Fonts.make({ weight: 'Light', size: 14 }), color: Colors.darkSlateBlue },
  }),
  /** How far the cross can be tapped beside its drawing. */
  crossTouchSlope: { top: 40, right: 40, bottom: 40, left: 40 },
};

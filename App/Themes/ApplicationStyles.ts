/*
 * Builds one style sheet of layout helpers, spacings, shadows, a header, bottom buttons and empty
 * states, and exports it under the key screen. Sizes come from Metrics, colours from Colors and
 * type from Fonts.make. All of it is computed once while the module loads, so a later change of
 * the window size does not alter these styles. Text styles spread the result of Fonts.make first,
 * so a fontSize or fontFamily written after the spread would replace the one it made. Other
 * sheets, such as ActionModalStyles, spread this one, so renaming an entry here also removes the
 * old name from them.
 */
import { StyleSheet } from 'react-native';
import { Colors } from './Colors';
import { Fonts } from './Fonts';
import { isXSeriesIphone } from './isXSeriesIphone';
import { Metrics } from './Metrics';
import { boxShadow, newBoxShadow } from './shadows';

/**
 * Fixed for the life of the app, because the styles below are built only once. With true, the
 * header starts at 44 and ends at 88; with false it starts at 20 and ends at 64. In button, the
 * paddingBottom of 24 wins over paddingVertical at the lower edge. Metrics.buttonHeight asks the
 * same function, so the two stay matched: 76 less 10 and 24 leaves 42 for the label, and 60 less
 * 10 and 10 leaves 40. A model that is not in the list gets the smaller values.
 */
const hasNotch = isXSeriesIphone();

/** The styles that many screens share; every style sheet starts from them. */
const screen = StyleSheet.create({
  // Layout
  flexOne: { flex: 1 },
  relative: { position: 'relative' },
  flexDirectionRow: { flexDirection: 'row' },
  textCenter: { textAlign: 'center' },
  floatBottom: { position: 'absolute', bottom: 0 },

  // Spacing: the size, what it is, the side
  smallMarginLeft: { marginLeft: Metrics.smallMargin },
  baseMarginBottom: { marginBottom: Metrics.baseMargin },
  doubleBaseMarginLeft: { marginLeft: Metrics.doubleBaseMargin },
  doubleBaseMarginTop: { marginTop: Metrics.doubleBaseMargin },
  doubleBaseMarginRight: { marginRight: Metrics.doubleBaseMargin },
  doubleBaseMarginVertical: { marginVertical: Metrics.doubleBaseMargin },
  basePadding: { padding: Metrics.basePadding },
  basePaddingVertical: { paddingVertical: Metrics.basePadding },
  doubleBasePaddingHorizontal: { paddingHorizontal: Metrics.doubleBasePadding },
  marginTop5: { marginTop: 5 },
  marginTop14: { marginTop: 14 },
  marginTop15: { marginTop: 15 },
  paddingLeft20: { paddingLeft: 20 },
  marginVertical5: { marginVertical: 5 },
  marginRight5: { marginRight: 5 },
  marginLeft10: { marginLeft: 10 },

  loadingOverLay: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    alignItems: 'center',
    justifyContent: 'center',
  },

  // Shadows
  boxShadow,
  newBoxShadow,
  noShadow: {
    shadowColor: Colors.clear,
    shadowRadius: 0,
    shadowOffset: { width: 0, height: 0 },
    elevation: 0,
  },

  // A header that the screen draws itself, its icon at the left
  header: {
    flexDirection: 'row-reverse',
    alignItems: 'center',
    justifyContent: 'center',
    height: 44,
    marginTop: hasNotch ? 44 : 20,
  },
  headerIcon: { flexBasis: 20, marginTop: Metrics.baseMargin },
  headerText: {
    ...Fonts.make({ weight: 'Bold', size: 17 }),
    flexGrow: 1,
    lineHeight: 44,
    marginRight: 40,
    color: Colors.white,
  },

  // The row of full-width buttons at the bottom of a screen
  buttonBox: {
    flexDirection: 'row',
    width: '100%',
    borderTopWidth: hasNotch ? 0.5 : 1,
    borderTopColor: Colors.darkSlateBlueAlpha22,
  },
  button: {
    flexGrow: 1,
    flexBasis: 0,
    alignItems: 'center',
    justifyContent: 'center',
    height: Metrics.buttonHeight,
    paddingVertical: Metrics.basePadding,
    borderRadius: 0,
    elevation: 0,
    ...(hasNotch ? { paddingBottom: 24 } : {}),
  },
  buttonText: Fonts.make({ size: 16 }),
  spinnerBox: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.accentBlue,
  },

  // An outlined button
  actionButtonNew: {
    paddingHorizontal: 26,
    paddingVertical: 5,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: Colors.secondaryBlue,
    backgroundColor: Colors.white,
    elevation: 4,
  },
  actionButtonText: { ...Fonts.make({ size: 14 }), color: Colors.secondaryBlue },

  // Nothing there, or not yet
  emptyViewHolder: { height: 350, alignItems: 'center', justifyContent: 'center' },
  fetchingHeader: { height: 55, alignItems: 'center', justifyContent: 'center' },
  emptyWhileFetching: {
    width: Metrics.screenWidth,
    height: Metrics.layoutHeight,
    alignItems: 'center',
    justifyContent: 'center',
  },
  emptyView: { alignItems: 'center', padding: Metrics.doubleBasePadding },
  emptyInfo: {
    ...Fonts.make({ weight: 'SemiBold', size: 16 }),
    textAlign: 'center',
    color: Colors.darkSlateBlue,
  },
  emptyDescription: {
    ...Fonts.make({ size: 14 }),
    marginTop: Metrics.smallMargin,
    textAlign: 'center',
    color: Colors.darkSlateBlueAlpha50,
  },
  noResultsEmptyView: { padding: Metrics.doubleBasePadding },
  noResultsContainer: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: Metrics.baseMargin,
    padding: Metrics.doubleBasePadding,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: 'rgba(0, 0, 0, 0.08)',
    backgroundColor: Colors.white,
  },
  noResultsImage: { width: 70, height: 70 },
  noResultsHeading: { ...Fonts.make({ weight: 'SemiBold', size: 20 }), color: '#334155' },
  noResultsSubHeading: { ...Fonts.make({ size: 14 }), color: '#64748B' },
  noResultsDescription: {
    ...Fonts.make({ size: 12 }),
    lineHeight: 18,
    textAlign: 'center',
    color: '#64748B',
  },
  noResultsActionText: { ...Fonts.make({ size: 12 }), textAlign: 'center', color: '#94A3B8' },
  chatWithUsButton: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Metrics.baseMargin,
    minHeight: Metrics.touchTarget,
    paddingHorizontal: Metrics.doubleBasePadding,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: Colors.accentBlue,
    backgroundColor: Colors.accentBlue,
  },
  chatWithUsText: { ...Fonts.make({ weight: 'SemiBold', size: 14 }), color: Colors.white },
});

/**
 * Sheets spread ApplicationStyles.screen first and add their own entries after it. An entry of the
 * same name then replaces the shared one as a whole and is not merged with it: a sheet that
 * defines its own button with just a colour loses the height, the padding and the centring given
 * here.
 */
export const ApplicationStyles = { screen };

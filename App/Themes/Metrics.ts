import { Dimensions } from 'react-native';
import { columnWidths } from './columns';
import { isXSeriesIphone } from './isXSeriesIphone';

const { width, height } = Dimensions.get('window');
const screenHeight = Math.max(width, height);
const headerHeight = 0;

/** Sizes in density-independent points, of the phone held upright; wider than one is no sheet. */
export const Metrics = {
  smallMargin: 5,
  baseMargin: 10,
  doubleBaseMargin: 20,
  basePadding: 10,
  doubleBasePadding: 20,
  /** The least size of anything that is tapped. */
  touchTarget: 44,
  screenWidth: Math.min(width, height, columnWidths.form),
  screenHeight,
  headerHeight,
  layoutHeight: screenHeight - headerHeight,
  /** Of the full-width buttons at the bottom of a screen. */
  buttonHeight: isXSeriesIphone() ? 76 : 60,
};

import { Dimensions } from 'react-native';

const { width, height } = Dimensions.get('window');

/** Sizes in density-independent points, of the phone held upright. */
export const Metrics = {
  smallMargin: 5,
  baseMargin: 10,
  doubleBaseMargin: 20,
  basePadding: 10,
  doubleBasePadding: 20,
  /** The least size of anything that is tapped. */
  touchTarget: 44,
  screenWidth: Math.min(width, height),
  screenHeight: Math.max(width, height),
} as const;

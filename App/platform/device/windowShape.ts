import { useWindowDimensions } from 'react-native';

const LOW = 500;
/** Two cards side by side are then as wide as on a phone. */
const WIDE = 720;

/** A phone on its side, or a browser whose keyboard is open: what stands at the foot is in the way. */
export const useIsWindowLow = (): boolean => useWindowDimensions().height < LOW;

/** A tablet or a browser: things to be compared stand side by side. */
export const useIsWindowWide = (): boolean => useWindowDimensions().width >= WIDE;

/** Low, but with room beside things: bars that lie one above another elsewhere share a line. */
export const useIsWindowFlat = (): boolean => {
  const isLow = useIsWindowLow();
  return useIsWindowWide() && isLow;
};

import { useWindowDimensions } from 'react-native';

const LOW = 500;

/** A phone on its side, or a browser whose keyboard is open: what stands at the foot is in the way. */
export const useIsWindowLow = (): boolean => useWindowDimensions().height < LOW;

import { LayoutAnimation } from 'react-native';
import { isMotionReduced } from '../platform/device/motion';

/** Moves everything to its next place instead of letting it jump. */
export const easeLayout = (): void => {
  if (!isMotionReduced()) LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
};

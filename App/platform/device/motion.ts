import { AccessibilityInfo } from 'react-native';

/** Phones run simple animations on a thread of their own. */
export const hasAnimationThread: boolean = true;

let isReduced = false;
const keep = (reduced: boolean): void => {
  isReduced = reduced;
};
void AccessibilityInfo.isReduceMotionEnabled().then(keep);
AccessibilityInfo.addEventListener('reduceMotionChanged', keep);

/** Whether the user asked the system for less motion. */
export const isMotionReduced = (): boolean => isReduced;

import { View } from 'react-native';
import { isMotionReduced } from '../device/motion';
import { SLIDE_MS, type SlidingViewProps } from './sliding';

export const SlidingView = ({ by, isAway, isGoneWhenAway, style, children }: SlidingViewProps) => {
  // The browser moves it beside the script, however busy that is.
  const place = {
    transform: [{ translateY: isAway ? -by : 0 }],
    // Only what slides away is seen until it has. Else it would outlast the screen that it is on.
    transitionProperty: isAway ? 'transform, visibility' : 'transform',
    transitionDuration: isMotionReduced() ? '0s' : `${SLIDE_MS}ms`,
    // Not simply visible: it would then show through whatever hides the screen that it is on.
    ...(isGoneWhenAway && { visibility: isAway ? 'hidden' : 'inherit' }),
  };
  return (
    <View pointerEvents="box-none" style={[style, place]}>
      {children}
    </View>
  );
};

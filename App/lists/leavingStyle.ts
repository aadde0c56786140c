import type { ViewStyle } from 'react-native';

/** For what still stands on the screen while something else is on its way to take its place. */
export const leavingStyle: ViewStyle = { opacity: 0.4 };

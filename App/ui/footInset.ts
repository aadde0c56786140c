import { createContext, useContext } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** Something keeps what is drawn inside clear of the system's bar at the foot, such as a sheet. */
export const IsFootClear = createContext(false);

/**
 * How much of the foot lies under the system's bar. Grounds and lists reach the edge all the same:
 * buttons stand above this space, and a list ends with it.
 */
export const useFootInset = (): number => {
  const { bottom } = useSafeAreaInsets();
  return useContext(IsFootClear) ? 0 : bottom;
};

import {
  type NavigationProp,
  type ParamListBase,
  StackActions,
  useNavigation,
  useRoute,
} from '@react-navigation/native';
import { useCallback } from 'react';

/** Closes the screen that asks for it, or the last of several, and none that has opened above it. */
export const useCloseScreen = (count = 1): (() => void) => {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { key } = useRoute();
  return useCallback(
    () =>
      navigation.dispatch((state) => ({
        ...StackActions.pop(count),
        source: key,
        target: state.key,
      })),
    [navigation, key, count],
  );
};

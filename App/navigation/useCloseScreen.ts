import {
  type NavigationProp,
  type ParamListBase,
  StackActions,
  useNavigation,
  useRoute,
} from '@react-navigation/native';
import { useCallback } from 'react';

/** Closes the screen that asks for it, and not another that has opened above it. */
export const useCloseScreen = (): (() => void) => {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { key } = useRoute();
  return useCallback(
    () =>
      navigation.dispatch((state) => ({ ...StackActions.pop(), source: key, target: state.key })),
    [navigation, key],
  );
};

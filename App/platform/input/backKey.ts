import { BackHandler } from 'react-native';

/**
 * Asks a function what the back key does, the newest one first; it says whether it did anything.
 * Gives the step that ends it.
 */
export const onBackKey = (goBack: () => boolean): (() => void) => {
  const subscription = BackHandler.addEventListener('hardwareBackPress', goBack);
  return () => subscription.remove();
};

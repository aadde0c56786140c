import { useEffect, useRef } from 'react';
import type { View } from 'react-native';
import { leadIntoScreen } from '../platform/input/leadFocus';

/** For the `ref` of what a screen reader says first of a screen that opens. */
export const useScreenTitle = <Part extends View>() => {
  const part = useRef<Part>(null);
  useEffect(() => leadIntoScreen(part.current), []);
  return part;
};

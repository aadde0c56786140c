import { useEffect, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { keepFootClear } from '../platform/views/snackbar';
import { useFootInset } from './footInset';

/** Keeps messages off the buttons at a screen's foot, which takes the handler as its `onLayout`. */
export const useClearFoot = () => {
  const [height, setHeight] = useState(0);
  const inset = useFootInset();
  useEffect(() => keepFootClear(Math.max(0, height - inset)), [height, inset]);
  return ({ nativeEvent }: LayoutChangeEvent) => setHeight(nativeEvent.layout.height);
};

import { type ComponentProps, useEffect, useState } from 'react';
import { View } from 'react-native';
import { useIsScreenInView } from '../platform/layers/modalLayer';
import { keepFootClear } from '../platform/views/snackbar';
import { useFootInset } from './footInset';

/** The ground of a bar at the foot of a screen or sheet. Messages stand above it. */
export const ClearFoot = (props: ComponentProps<typeof View>) => {
  const [height, setHeight] = useState(0);
  const inset = useFootInset();
  const isInView = useIsScreenInView();
  useEffect(
    () => (isInView && height > inset ? keepFootClear(height - inset) : undefined),
    [isInView, height, inset],
  );
  return <View {...props} onLayout={(event) => setHeight(event.nativeEvent.layout.height)} />;
};

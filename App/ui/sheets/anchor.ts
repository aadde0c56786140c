import { useRef, useState } from 'react';
import { useWindowDimensions, type View } from 'react-native';
import { Metrics } from '../../Themes/Metrics';

export interface Spot {
  readonly x: number;
  readonly y: number;
}

/** For what opens beside the view that bears `anchor`, and only exists while `spot` does. */
export const useAnchor = () => {
  const anchor = useRef<View>(null);
  /** The middle of the view. */
  const [spot, setSpot] = useState<Spot>();
  return {
    anchor,
    spot,
    open: () =>
      anchor.current?.measureInWindow((x, y, width, height) =>
        setSpot({ x: x + width / 2, y: y + height / 2 }),
      ),
    close: () => setSpot(undefined),
  };
};

interface Room {
  readonly width: number;
  /** How far it keeps from the spot. */
  readonly distance: number;
}

/** Below a spot, or above it in the lower half of the screen. */
export const usePlaceBeside = ({ x, y }: Spot, { width, distance }: Room) => {
  const screen = useWindowDimensions();
  const farthest = screen.width - width - Metrics.baseMargin;
  return {
    width,
    left: Math.max(Metrics.baseMargin, Math.min(x - width / 2, farthest)),
    ...(y < screen.height / 2 ? { top: y + distance } : { bottom: screen.height - y + distance }),
  };
};

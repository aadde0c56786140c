import { useEffect } from 'react';

let layers = 0;

/** Whether a sheet, a dialog or a menu lies over the screen. */
export const isScreenCovered = (): boolean => layers > 0;

/** Counts a layer for as long as it is mounted. */
export const useScreenCover = (): void =>
  useEffect(() => {
    layers += 1;
    return () => {
      layers -= 1;
    };
  }, []);

import { useEffect, useSyncExternalStore } from 'react';

let layers = 0;
const listeners = new Set<() => void>();

const add = (change: number): void => {
  layers += change;
  for (const listener of listeners) listener();
};

const subscribe = (listener: () => void): (() => void) => {
  listeners.add(listener);
  return () => listeners.delete(listener);
};

/** Whether a sheet, a dialog or a menu lies over the screen. */
export const isScreenCovered = (): boolean => layers > 0;

export const useIsScreenCovered = (): boolean => useSyncExternalStore(subscribe, isScreenCovered);

/** Counts a layer for as long as it is mounted. */
export const useScreenCover = (): void =>
  useEffect(() => {
    add(1);
    return () => add(-1);
  }, []);

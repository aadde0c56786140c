import {
  createContext,
  type ReactNode,
  useContext,
  useLayoutEffect,
  useState,
  useSyncExternalStore,
} from 'react';
import type { Chosen } from './tickRules';

const createSource = (first: Chosen) => {
  let chosen = first;
  const listeners = new Set<() => void>();
  return {
    get: () => chosen,
    set: (next: Chosen) => {
      if (next === chosen) return;
      chosen = next;
      for (const listener of listeners) listener();
    },
    subscribe: (listener: () => void) => {
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
      };
    },
  };
};

const Source = createContext(createSource(new Set()));

interface Props {
  readonly chosen: Chosen;
  readonly children: ReactNode;
}

/**
 * Tells the rows of a list what is chosen. A tap then draws the rows whose ticks it changes, and
 * not the list around them, however long that is.
 */
export const ChosenProvider = ({ chosen, children }: Props) => {
  const [source] = useState(() => createSource(chosen));
  useLayoutEffect(() => source.set(chosen), [source, chosen]);
  return <Source value={source}>{children}</Source>;
};

/** What a row needs to know of the choice, such as its tick: a plain value, not a new object. */
export const useChosen = <T extends string | number | boolean>(read: (chosen: Chosen) => T): T => {
  const source = useContext(Source);
  return useSyncExternalStore(source.subscribe, () => read(source.get()));
};

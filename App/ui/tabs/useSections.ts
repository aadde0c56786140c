import { useMemo, useRef } from 'react';
import type { LayoutChangeEvent, ScrollView } from 'react-native';

const MARGIN = 12;

/** Brings a section of a scrolled page into sight, such as one with a field that was refused. */
export const useSections = <Name extends string>() => {
  const page = useRef<ScrollView>(null);
  return useMemo(() => {
    const tops = new Map<Name, number>();
    return {
      page,
      place:
        (name: Name) =>
        ({ nativeEvent }: LayoutChangeEvent): void =>
          void tops.set(name, nativeEvent.layout.y),
      show: (name: Name): void =>
        page.current?.scrollTo({ y: Math.max(0, (tops.get(name) ?? 0) - MARGIN) }),
    };
  }, []);
};

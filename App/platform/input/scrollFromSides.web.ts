import type { View } from 'react-native';

const scrolls = (element: Element): boolean =>
  element.scrollHeight > element.clientHeight &&
  /auto|scroll/.test(getComputedStyle(element).overflowY);

/** For the `ref` of what holds a column: the wheel also works in the empty room beside it. */
export const scrollFromSides = (column: View | null): (() => void) | undefined => {
  if (!(column instanceof HTMLElement)) return;
  const scroll = ({ target, deltaY }: WheelEvent) => {
    if (target !== column) return;
    [...column.querySelectorAll('*')].find(scrolls)?.scrollBy(0, deltaY);
  };
  column.addEventListener('wheel', scroll, { passive: true });
  return () => column.removeEventListener('wheel', scroll);
};

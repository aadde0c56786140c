import { type ReactNode, useState } from 'react';
import { useSelector } from 'react-redux';
import type { AppState } from '../core/AppState';

interface Props {
  readonly when: (state: AppState) => boolean;
  /** A function, so that what it draws is loaded no earlier either. */
  readonly children: () => ReactNode;
}

/** Mounts an overlay when the store first asks for it, and keeps it: the start waits for none. */
export const OnFirstNeed = ({ when, children }: Props) => {
  const isNeeded = useSelector(when);
  const [isMounted, setIsMounted] = useState(isNeeded);
  if (isNeeded && !isMounted) setIsMounted(true);
  return isMounted ? children() : null;
};

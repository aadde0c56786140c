import { type ComponentType, useLayoutEffect, useSyncExternalStore } from 'react';
import type { Layer } from './layers';

/** The layers on screen in which something may open, the topmost last. */
let hosts: readonly Layer[] = [];
/** What lies above all else, and the layer that it opened from; the screen has none. */
let guest: { readonly Content: ComponentType; readonly host?: Layer } | undefined;
const listeners = new Set<() => void>();

const subscribe = (listener: () => void): (() => void) => {
  listeners.add(listener);
  return () => listeners.delete(listener);
};

const seat = (Content?: ComponentType): void => {
  guest = Content && { Content, host: hosts.findLast(({ isLeaving }) => !isLeaving) };
  for (const listener of listeners) listener();
};

const useGuestOf = (host?: Layer): ComponentType | undefined =>
  useSyncExternalStore(subscribe, () => (guest?.host === host ? guest?.Content : undefined));

/** Stands in each layer, since iOS lets a modal come up only from the one on top. */
export const GuestOf = ({ host }: { readonly host: Layer }) => {
  useLayoutEffect(() => {
    hosts = [...hosts, host];
    return () => {
      hosts = hosts.filter((other) => other !== host);
      if (guest?.host === host) seat(guest.Content);
    };
  }, [host]);
  const Content = useGuestOf(host);
  return Content ? <Content /> : null;
};

/**
 * Shows a modal over whatever is open, where any other would wait for that to close. For the one that
 * an open sheet can't go on without.
 */
export const Above = ({ Content }: { readonly Content: ComponentType }) => {
  useLayoutEffect(() => {
    seat(Content);
    return () => seat();
  }, [Content]);
  const Shown = useGuestOf();
  return Shown ? <Shown /> : null;
};

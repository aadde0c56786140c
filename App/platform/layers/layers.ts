import { useSyncExternalStore } from 'react';
import { isIos } from '../device/deviceInfo';

/** Something that lies over the screen: a sheet, a dialog, a menu. */
export interface Layer {
  /** The layer from which it opened. */
  readonly below: Layer | undefined;
  isLeaving: boolean;
  /** It has its first content, and what comes now takes the place of that. */
  isFilled?: boolean;
}

/** iOS says nothing of a sheet that is taken down with its owner; that takes it a frame or two. */
const TAKEN_DOWN_MS = 100;
/** The system's own dialogs answer while they still move out of sight. */
const MOVED_OUT_MS = 500;
/** They are in sight by then, if iOS shows them at all. */
const COMES_UP_MS = 2000;

let waiting: readonly Layer[] = [];
let up: readonly Layer[] = [];
const listeners = new Set<() => void>();
let closers: readonly (() => void)[] = [];

const tell = (): void => {
  for (const listener of listeners) listener();
};

export const subscribeToLayers = (listener: () => void): (() => void) => {
  listeners.add(listener);
  return () => listeners.delete(listener);
};

export const isUp = (layer: Layer): boolean => up.includes(layer);

/** Whether another layer lies on this one or, without one, on the screen. */
export const isCovered = (layer?: Layer): boolean => up.some(({ below }) => below === layer);

export const useIsScreenCovered = (): boolean =>
  useSyncExternalStore(subscribeToLayers, () => isCovered());

/**
 * Layers lie on the screen one at a time, and so do those that open from within another. iOS would
 * refuse a second one beside the first, and not show it later either.
 */
const giveTurns = (): void => {
  for (const layer of waiting) if (!isCovered(layer.below)) up = [...up, layer];
  waiting = waiting.filter((layer) => !isUp(layer));
  tell();
};

/** Lets a layer come up as soon as there is room. Gives the step that takes back the wish. */
export const askForTurn = (layer: Layer): (() => void) => {
  waiting = [...waiting, layer];
  giveTurns();
  return () => {
    waiting = waiting.filter((other) => other !== layer);
  };
};

export const setLeaving = (layer: Layer, isLeaving: boolean): void => {
  layer.isLeaving = isLeaving;
  tell();
};

const endTurn = (layer: Layer): void => {
  up = up.filter((other) => other !== layer);
  giveTurns();
};

const endTurnAfter = (layer: Layer, ms: number): void => {
  setLeaving(layer, true);
  setTimeout(endTurn, ms, layer);
};

/** Makes room for the next one. A layer that the phone may still show keeps its place for a moment. */
export const leave = (layer: Layer, isTakenDown: boolean): void => {
  if (isTakenDown || !isIos()) endTurn(layer);
  else endTurnAfter(layer, TAKEN_DOWN_MS);
};

/** Names what closes something that lies over a screen. Gives the step that ends it. */
export const onCloseOverlays = (close: () => void): (() => void) => {
  closers = [...closers, close];
  return () => {
    closers = closers.filter((other) => other !== close);
  };
};

let isClosing = false;

/** For a back key that does more than to leave: nobody has pressed it then. */
export const isClosingOverlays = (): boolean => isClosing;

/** Leaves whatever lies over the screen, as its back key would. What must be answered stays. */
export const closeOverlays = (): void => {
  isClosing = true;
  try {
    for (const close of closers.toReversed()) close();
  } finally {
    isClosing = false;
  }
};

const isAnyLeaving = (): boolean => up.some(({ isLeaving }) => isLeaving);

/** Comes when all that has been closed by now is out of sight. */
export const closedLayersGone = async (): Promise<void> => {
  // A user who closes a sheet may ask this first, and React draws that only afterwards.
  await new Promise((resolve) => setTimeout(resolve, 0));
  if (!isAnyLeaving()) return;
  await new Promise<void>((resolve) => {
    const stop = subscribeToLayers(() => {
      if (isAnyLeaving()) return;
      stop();
      resolve();
    });
  });
};

let systemDialogs: readonly Layer[] = [];

/**
 * Makes room again for dialogs of the system's own that never came up, and so never answer. No touch
 * reaches the app through one that did.
 */
export const endUnseenDialogs = (): void => {
  for (const dialog of systemDialogs) endTurn(dialog);
  systemDialogs = [];
};

/**
 * Opens a dialog of the system's own. iOS hangs it on the sheet on top. If that one were leaving, iOS
 * would take down the dialog in its place, and keep the sheet unseen and in the way.
 */
export const openSystemDialog = async <Answer>(open: () => Promise<Answer>): Promise<Answer> => {
  if (!isIos()) return open();
  await closedLayersGone();
  const dialog: Layer = { below: up.at(-1), isLeaving: false };
  up = [...up, dialog];
  tell();
  const timer = setTimeout(() => {
    systemDialogs = [...systemDialogs, dialog];
  }, COMES_UP_MS);
  try {
    return await open();
  } finally {
    clearTimeout(timer);
    systemDialogs = systemDialogs.filter((other) => other !== dialog);
    endTurnAfter(dialog, MOVED_OUT_MS);
  }
};

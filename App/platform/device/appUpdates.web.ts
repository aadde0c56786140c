import type { RunningUpdate } from './appUpdates';

/** A browser loads the newest version by itself. */
export const runningUpdate = (): RunningUpdate | undefined => undefined;
export const watchForUpdates =
  (_onUpToDate: () => void): (() => void) =>
  () => {};

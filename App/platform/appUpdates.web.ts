export interface RunningUpdate {
  readonly id: string;
  readonly label: string;
  readonly description: string;
}

/** A browser loads the newest version by itself. */
export const runningUpdate = (): RunningUpdate | undefined => undefined;
export const watchForUpdates =
  (_onUpToDate: () => void): (() => void) =>
  () => {};

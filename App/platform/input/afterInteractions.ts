/** Later than this the step comes even if the app is never idle. */
const LONGEST_WAIT_MS = 1000;

/**
 * Takes a step once running animations and touches leave time for it. Gives what calls it off.
 */
export const afterInteractions = (step: () => void): (() => void) => {
  if (typeof requestIdleCallback !== 'function') {
    const timer = setTimeout(step, 0);
    return () => clearTimeout(timer);
  }
  const request = requestIdleCallback(step, { timeout: LONGEST_WAIT_MS });
  return () => cancelIdleCallback(request);
};

/** The same for whoever waits for it. */
export const whenIdle = (): Promise<void> =>
  new Promise((resolve) => void afterInteractions(resolve));

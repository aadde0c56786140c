/** Later than this the step comes even if the app is never idle. */
const LONGEST_WAIT_MS = 1000;

/** Takes a step once running animations and touches leave time for it. */
export const afterInteractions = (step: () => void): void => {
  if (typeof requestIdleCallback === 'function')
    requestIdleCallback(step, { timeout: LONGEST_WAIT_MS });
  else setTimeout(step, 0);
};

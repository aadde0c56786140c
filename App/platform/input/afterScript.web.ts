/**
 * Takes a step as soon as the page's script has run. For an error on the way, even a caught one, a
 * browser looks up the place of each caller, and would read the whole script again to find its own.
 */
export const afterScript = (step: () => void): void => queueMicrotask(step);

/** A phone has to know the app's first component when its bundle has run. */
export const afterScript = (step: () => void): void => step();

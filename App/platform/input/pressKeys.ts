/** Phones press what has the focus by themselves. Gives the step that ends it. */
export const pressByKeys = (): (() => void) => () => {};

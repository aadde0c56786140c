/** Phones draw it themselves. */
export const provideFocusRing = (): void => {};

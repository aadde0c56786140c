/** A page on a phone is moved by fingers. */
export const isMovedByKeys = (): boolean => false;

/** How long ago a key moved the page. */
export const restedFromKeysMs = (): number => Number.POSITIVE_INFINITY;

/** A finger on something else leaves the focus in the field. */
export const isPressing = (): boolean => false;

/** Screen readers find the next control by themselves. Gives the step that ends it. */
export const keepFocus = (): (() => void) => () => {};

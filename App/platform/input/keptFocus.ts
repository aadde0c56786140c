import type { View } from 'react-native';

/** What was asked for is in sight, and a finger finds it there. */
export const leadFocus = (_part?: View | null): void => {};

/** Phones find the next control by themselves. Gives the step that ends it. */
export const keepFocus = (): (() => void) => () => {};

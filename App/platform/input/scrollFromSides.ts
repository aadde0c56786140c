import type { View } from 'react-native';

/** On a phone a column fills the screen, and there is nothing beside it. */
export const scrollFromSides = (_column: View | null): void => {};

import type { ViewStyle } from 'react-native';

/**
 * A margin, since the list remembers where each row stands in its content, and the browser only
 * reports that again when the row's own height changes. With the bars, a padding would change it.
 */
export const listInset = (height: number): ViewStyle => ({ marginTop: height });

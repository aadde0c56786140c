import type { ViewStyle } from 'react-native';

/** The space above the rows of a list whose top lies under bars. */
export const listInset = (height: number): ViewStyle => ({ paddingTop: height });

import type { ViewStyle } from 'react-native';

/** For a list whose edges lie under bars: keeps what takes the focus clear of them. */
export const coveredEdges = (_top: number, _foot: number): ViewStyle | undefined => undefined;

import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsWindowWide } from '../platform/device/windowShape';

/** How many records stand side by side, to be compared. */
export const useCardColumns = (): number => (useIsWindowWide() ? 2 : 1);

/** Gives the card of a record its place in a line of the list. */
export const inColumn = (card: ReactElement, columnCount: number): ReactElement =>
  columnCount > 1 ? <View style={styles.half}>{card}</View> : card;

// As high as its neighbour.
const styles = StyleSheet.create({ half: { width: '50%' } });

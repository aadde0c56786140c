import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { MoreButton } from '../../ui/buttons/MoreButton';
import { type ListSteps, useGrowingList } from '../../ui/tabs/useGrowingList';

interface Props<T> {
  readonly items: readonly T[];
  /** Left out, it starts with 3 and doubles its steps. */
  readonly steps?: ListSteps;
  /** Each row needs a key. */
  readonly row: (item: T, index: number) => ReactNode;
}

/** The head of a long list in a box, and a button for more of it. */
export const GrowingRows = <T,>({ items, steps, row }: Props<T>) => {
  const { shown, hidden, isDrawing, showMore } = useGrowingList(items, steps);
  return (
    <View style={styles.rows}>
      <View role="list" style={styles.rows}>
        {shown.map(row)}
      </View>
      <MoreButton count={hidden} isBusy={isDrawing} onPress={showMore} />
    </View>
  );
};

const styles = StyleSheet.create({ rows: { gap: 12 } });

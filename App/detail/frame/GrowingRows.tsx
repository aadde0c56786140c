import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Spinner } from '../../ui/Spinner';
import { TextLink } from '../../ui/TextLink';
import { type ListSteps, useGrowingList } from '../../ui/useGrowingList';

interface Props<T> {
  readonly items: readonly T[];
  readonly steps: ListSteps;
  /** Each row needs a key. */
  readonly row: (item: T, index: number) => ReactNode;
}

/** The head of a long list in a box, and a link to more of it. */
export const GrowingRows = <T,>({ items, steps, row }: Props<T>) => {
  const { shown, hidden, isDrawing, showMore } = useGrowingList(items, steps);
  return (
    <View style={styles.rows}>
      <View role="list" style={styles.rows}>
        {shown.map(row)}
      </View>
      {isDrawing && <Spinner size={20} style={styles.drawing} />}
      {!isDrawing && hidden > 0 && <TextLink onPress={showMore} text={`${hidden} More`} />}
    </View>
  );
};

const styles = StyleSheet.create({
  rows: { gap: 12 },
  drawing: { alignSelf: 'flex-start', marginVertical: 12 },
});

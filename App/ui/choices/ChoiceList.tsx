import { memo, type ReactElement, useCallback } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { keyboardOnDrag } from '../../platform/input/keyboardOnDrag';
import { drawRowsWhileBusy } from '../../platform/input/listPace';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { TryAgainButton } from '../buttons/TryAgainButton';
import { NothingFound } from '../states/NothingFound';
import { Spinner } from '../states/Spinner';
import { Text } from '../text/Text';
import { useFurtherRows } from '../useFurtherRows';
import { type Choice, ChoiceRow } from './ChoiceRow';
import { ChosenProvider } from './chosenContext';
import type { Chosen } from './tickRules';

drawRowsWhileBusy();

/** "more" shows that the list goes on; "failed" is a list whose next part didn't come. */
export type ChoicesState = 'loading' | 'more' | 'complete' | 'failed';

interface RowsProps<C extends Choice> {
  readonly choices: readonly C[];
  readonly state?: ChoicesState;
  /** Must stay the same between drawings, like the functions below. */
  readonly onPress: (choice: C) => void;
  /** Asks for the next part. While that is on its way, a further call must do nothing. */
  readonly onEndReached?: () => void;
  readonly onRetry?: () => void;
  readonly renderRow?: (choice: C) => ReactElement;
  readonly header?: ReactElement | null;
  /** Lies in another list, with which it scrolls. */
  readonly isInline?: boolean;
}

const NONE: readonly never[] = [];
const nothing = (): void => {};
const keyOf = ({ name }: Choice, index: number): string => `${index} ${name}`;

const Failed = ({ onRetry }: { readonly onRetry: () => void }) => (
  <View aria-live="polite" style={styles.note}>
    <Text style={styles.text}>The list could not be loaded.</Text>
    <TryAgainButton onPress={onRetry} />
  </View>
);

const Waiting = () => (
  <View style={styles.note}>
    <Spinner />
  </View>
);

const Rows = <C extends Choice>({
  choices,
  state = 'complete',
  onPress,
  onEndReached,
  onRetry = nothing,
  renderRow,
  header,
  isInline = false,
}: RowsProps<C>) => {
  const renderItem = useCallback(
    ({ item }: { readonly item: C }) =>
      renderRow ? renderRow(item) : <ChoiceRow choice={item} onPress={onPress} />,
    [renderRow, onPress],
  );
  const foot = {
    loading: <Waiting />,
    more: <Waiting />,
    failed: <Failed onRetry={onRetry} />,
    complete: choices.length ? null : <NothingFound />,
  };
  // What is being loaded takes the place of the rows before it.
  const shown: readonly C[] = state === 'loading' ? NONE : choices;
  const reachEnd = useFurtherRows(shown, state === 'more' ? onEndReached : undefined);
  return (
    <FlatList
      data={shown}
      initialNumToRender={15}
      {...keyboardOnDrag}
      keyboardShouldPersistTaps="handled"
      keyExtractor={keyOf}
      ListFooterComponent={foot[state]}
      ListHeaderComponent={header}
      maxToRenderPerBatch={15}
      onEndReached={reachEnd}
      onEndReachedThreshold={0.5}
      renderItem={renderItem}
      style={!isInline && styles.list}
      windowSize={7}
    />
  );
};

const MemoRows = memo(Rows) as typeof Rows;

/** A check list of any length, with what stands in its place while it has no rows. */
export const ChoiceList = <C extends Choice>({
  chosen,
  ...rows
}: RowsProps<C> & { readonly chosen: Chosen }) => (
  <ChosenProvider chosen={chosen}>
    <MemoRows {...rows} />
  </ChosenProvider>
);

const styles = StyleSheet.create({
  list: { flex: 1 },
  note: { alignItems: 'center', gap: 12, paddingHorizontal: 24, paddingVertical: 24 },
  text: {
    ...Fonts.make({ size: 14 }),
    lineHeight: 20,
    color: Colors.subText,
    textAlign: 'center',
  },
});

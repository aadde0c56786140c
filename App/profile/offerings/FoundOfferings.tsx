/*
 * Shows what an offering search has come to: nothing, a failure with a retry, a spinner, an empty
 * result or a scrolling list. Rows already held or picked say so instead of offering a button.
 * Adding is left to the owner, whose new `picked` list comes back as a prop and turns the button
 * into the word "Added". Long results are drawn in portions as the user scrolls.
 */
import { memo, useMemo } from 'react';
import { Pressable, ScrollView, StyleSheet } from 'react-native';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Metrics } from '../../Themes/Metrics';
import { Icon } from '../../ui/Icon';
import { FailureLine } from '../../ui/states/FailureLine';
import { NothingFound } from '../../ui/states/NothingFound';
import { Spinner } from '../../ui/states/Spinner';
import { useGrowingList } from '../../ui/tabs/useGrowingList';
import { Text } from '../../ui/text/Text';
import type { UserOffering } from '../profileTypes';
import { OfferingRow } from './OfferingRow';
import type { useOfferingSearch } from './useOfferingSearch';

interface RowProps {
  readonly offering: UserOffering;
  /** It is picked, or the company has it already. */
  readonly isAdded: boolean;
  /**
   * Gets the offering itself, so all rows can share one callback and the memo on `Row` holds as
   * long as the owner keeps that callback stable.
   */
  readonly onAdd: (offering: UserOffering) => void;
}

const Row = memo(({ offering, isAdded, onAdd }: RowProps) => (
  <OfferingRow offering={offering}>
    {isAdded ? (
      <Text style={styles.added}>Added</Text>
    ) : (
      <Pressable
        aria-label={`Add ${offering.offeringName}`}
        onPress={() => onAdd(offering)}
        role="button"
        style={styles.add}
      >
        <Icon fill={Colors.accentBlue} name="AddOffering" width={18} />
        <Text style={styles.addText}>Add</Text>
      </Pressable>
    )}
  </OfferingRow>
));

interface Props {
  readonly search: ReturnType<typeof useOfferingSearch>;
  readonly held: readonly UserOffering[];
  readonly picked: readonly UserOffering[];
  readonly onAdd: (offering: UserOffering) => void;
}

/**
 * Sizes for the growing list: 20 rows at first, 20 more at a time, up to 100.
 */
const LONG = { first: 20, more: 20, most: 100 };

/** The offerings that match the search, to pick from; what is picked stands in sight below them. */
export const FoundOfferings = ({ search, held, picked, onAdd }: Props) => {
  const { state, found, retry } = search;
  // Compared by id, since a search result is not the same object as the held or picked offering it
  // stands for. The set spares each row a walk through both lists.
  const added = useMemo(
    () => new Set([...held, ...picked].map(({ offeringId }) => offeringId)),
    [held, picked],
  );
  const { shown, showMore } = useGrowingList(found, LONG);
  // The order of these checks matters. A failure is told even if older results are still there,
  // and the spinner shows only when there is nothing to list, so results in hand stay visible
  // while a new search loads.
  if (state === 'idle') return null;
  if (state === 'failed')
    return <FailureLine message="The offerings could not be searched." onRetry={retry} />;
  if (found.length === 0) return state === 'loading' ? <Spinner /> : <NothingFound />;
  return (
    <ScrollView
      keyboardDismissMode="on-drag"
      keyboardShouldPersistTaps="handled"
      nestedScrollEnabled
      onScroll={({ nativeEvent: { contentOffset, contentSize, layoutMeasurement } }) => {
        // Asks for more once less than one visible height is left below the view. With 1000 of
        // content in a window of 300, that is past an offset of 400: 1000 - 400 is 600, twice the
        // window.
        if (contentSize.height - contentOffset.y < 2 * layoutMeasurement.height) showMore();
      }}
      scrollEventThrottle={100}
      style={[styles.list, picked.length > 0 && styles.shared]}
    >
      {shown.map((offering) => (
        <Row
          isAdded={added.has(offering.offeringId)}
          key={offering.offeringId}
          offering={offering}
          onAdd={onAdd}
        />
      ))}
    </ScrollView>
  );
};

/**
 * `shared` comes later in the style array, so its lower limit wins once something is picked. On a
 * screen 800 high the list shrinks from at most 416 to 176, which makes room for the picked
 * offerings below.
 */
const styles = StyleSheet.create({
  list: {
    flexGrow: 0,
    maxHeight: 0.52 * Metrics.screenHeight,
    borderWidth: 1,
    borderColor: Colors.colorBorder,
    borderRadius: 8,
  },
  shared: { maxHeight: 0.22 * Metrics.screenHeight },
  add: { flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: Metrics.touchTarget },
  addText: { ...Fonts.make({ weight: 'SemiBold', size: 13 }), color: Colors.accentBlue },
  added: { ...Fonts.make({ size: 13 }), color: Colors.subText },
});

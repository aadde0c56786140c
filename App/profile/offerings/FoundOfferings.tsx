import { memo, useMemo } from 'react';
import { FlatList, Pressable, StyleSheet, View } from 'react-native';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Metrics } from '../../Themes/Metrics';
import { Icon } from '../../ui/Icon';
import { FailureLine } from '../../ui/states/FailureLine';
import { NothingFound } from '../../ui/states/NothingFound';
import { Spinner } from '../../ui/states/Spinner';
import { Text } from '../../ui/text/Text';
import type { UserOffering } from '../profileTypes';
import { OfferingRow } from './OfferingRow';
import type { useOfferingSearch } from './useOfferingSearch';

interface RowProps {
  readonly offering: UserOffering;
  /** It is picked, or the company has it already. */
  readonly isAdded: boolean;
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

/** The offerings that match the search, to pick from. */
export const FoundOfferings = ({ search, held, picked, onAdd }: Props) => {
  const { state, found, retry } = search;
  const added = useMemo(
    () => new Set([...held, ...picked].map(({ offeringId }) => offeringId)),
    [held, picked],
  );
  if (state === 'idle') return null;
  if (state === 'failed')
    return <FailureLine message="The offerings could not be searched." onRetry={retry} />;
  if (found.length === 0) return state === 'loading' ? <Spinner /> : <NothingFound />;
  return (
    <View style={styles.list}>
      <FlatList
        data={found}
        extraData={added}
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        keyExtractor={({ offeringId }) => String(offeringId)}
        renderItem={({ item }) => (
          <Row isAdded={added.has(item.offeringId)} offering={item} onAdd={onAdd} />
        )}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  list: {
    flexGrow: 0,
    flexShrink: 1,
    borderWidth: 1,
    borderColor: Colors.colorBorder,
    borderRadius: 8,
  },
  add: { flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: Metrics.touchTarget },
  addText: { ...Fonts.make({ weight: 'SemiBold', size: 13 }), color: Colors.accentBlue },
  added: { ...Fonts.make({ size: 13 }), color: Colors.subText },
});

/*
 * Shows the users who answered a contract as a list of cards, in two variants that differ only in
 * the kind they pass down. The kind and the record go to useResponders, whose answer decides
 * between spinner, failure, empty note and list. The list is rendered from a function given to
 * WithAccount, so its hooks run only once that function's result is on the screen. A press on an
 * interested user's card puts the user into local state, which opens the contact sheet, and
 * closing the sheet clears that state.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { WithAccount } from '../../accounts/WithAccount';
import type { BoxProps } from '../../detail/frame/boxProps';
import { GrowingRows } from '../../detail/frame/GrowingRows';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import type { ContractResponder } from '../../tenders/records/recordParts';
import { Icon } from '../../ui/Icon';
import { FailureLine } from '../../ui/states/FailureLine';
import { Spinner } from '../../ui/states/Spinner';
import { pageCard } from '../../ui/TitledCard';
import { Text } from '../../ui/text/Text';
import { ResponderCard } from './ResponderCard';
import { ResponderContact } from './ResponderContact';
import { type ResponderKind, useResponders } from './useResponders';

interface Props extends Pick<BoxProps, 'record'> {
  readonly page: ResponderKind;
}

/**
 * Stands outside the component, so GrowingRows gets the same object at each render.
 */
const STEPS = { first: 10, more: 20, most: 100 };

/**
 * The hooks stand above the early returns, since React needs the same hooks in the same order at
 * each render.
 */
const Responders = ({ record, page }: Props) => {
  const { users, isFetching, error, fetch } = useResponders(record, page);
  const [contact, setContact] = useState<ContractResponder>();
  const { height } = useWindowDimensions();
  // Comes first because useResponders also reports fetching while the store holds another
  // contract's users, and neither those nor their error may be drawn here.
  if (isFetching) {
    return (
      // A short page would scroll back to its head, away from the tab that was pressed.
      <View style={{ minHeight: height }}>
        <View style={pageCard}>
          <Spinner accessibilityLabel="Loading the users" />
        </View>
      </View>
    );
  }
  // Asked before the empty list, or a failed fetch that left no users would read as a search
  // without results.
  if (error) return <FailureLine message={error} onRetry={fetch} />;
  if (users.length === 0) {
    return (
      <View style={[pageCard, styles.empty]}>
        <Icon name="SearchError" width={80} />
        <Text style={styles.message}>Sorry, no results found !</Text>
      </View>
    );
  }
  // Only interested users get onView, so the contact state stays undefined and the sheet closed
  // for those who were called.
  return (
    <View style={styles.list}>
      <GrowingRows
        items={users}
        row={(responder, place) => (
          <ResponderCard
            key={place}
            onView={page === 'INTERESTED' ? () => setContact(responder) : undefined}
            page={page}
            record={record}
            responder={responder}
          />
        )}
        steps={STEPS}
      />
      <ResponderContact onClose={() => setContact(undefined)} responder={contact} />
    </View>
  );
};

/** The users who answered one of the user's own contracts, in the one or the other way. */
const CalledInterestedPage = (props: Props) => (
  <WithAccount style={pageCard}>{() => <Responders {...props} />}</WithAccount>
);

export const CalledUsers = ({ record }: BoxProps) => (
  <CalledInterestedPage page="CALLED" record={record} />
);

export const InterestedUsers = ({ record }: BoxProps) => (
  <CalledInterestedPage page="INTERESTED" record={record} />
);

const styles = StyleSheet.create({
  list: { padding: 12 },
  empty: { alignItems: 'center', padding: 30 },
  message: { ...Fonts.make({ weight: 'SemiBold', size: 16 }), color: Colors.textBlack },
});

/*
 * Shows the company's offerings, one card for each, or an invitation to add the first one. The
 * list is read from the Redux store, while useRequest supplies the state of the load and the
 * function that repeats it. Adding opens a modal through a flag in the store. Deleting hands the
 * parent a title, a question and a function to run, so pressing the button removes nothing until
 * the parent calls that function.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { AppState } from '../../core/store/AppState';
import { asyncDispatch } from '../../core/store/StoreUtil';
import { useRequest } from '../../core/useRequest';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { IconButton } from '../../ui/buttons/IconButton';
import { TextLink } from '../../ui/buttons/TextLink';
import { Icon } from '../../ui/Icon';
import { FailureLine } from '../../ui/states/FailureLine';
import { Spinner } from '../../ui/states/Spinner';
import { TitledCard } from '../../ui/TitledCard';
import { Text } from '../../ui/text/Text';
import { codeOf, titleOf } from '../offerings/offeringPicks';
import ProfileActions from '../profileSlice';
import type { UserOffering } from '../profileTypes';
import type { Deletion } from './DeletionSheet';
import { EmptySection } from './EmptySection';
import { ProfileRows } from './ProfileRows';

const rowsOf = (offering: UserOffering) => {
  const code = codeOf(offering);
  // A missing name still gets a row with '-', whereas a missing code drops its row altogether.
  // ProfileRows uses the label as the key, so the labels within this list have to differ.
  return [
    { label: 'Offerings Name', value: offering.offeringName ?? '-' },
    ...(code ? [{ label: 'HSN Code', value: code }] : []),
  ];
};

interface CardProps {
  readonly offering: UserOffering;
  readonly onDelete: () => void;
}

const OfferingCard = ({ offering, onDelete }: CardProps) => (
  <View style={styles.card}>
    <View style={styles.facts}>
      <ProfileRows rows={rowsOf(offering)} />
      {offering.showUnderReview && (
        <View style={styles.review}>
          <Icon name="UnderReviewOffering" width={14} />
          <Text style={styles.reviewText}>This Offering is on under review</Text>
        </View>
      )}
    </View>
    <IconButton
      fill={Colors.secondaryRed}
      label={`Delete ${offering.offeringName}`}
      name="DeleteContact"
      onPress={onDelete}
      size={18}
    />
  </View>
);

const Failure = ({ onRetry }: { readonly onRetry: () => void }) => (
  <FailureLine message="Your offerings could not be loaded." onRetry={onRetry} />
);

/** What the company sells or does. */
export const Offerings = ({ onDelete }: { readonly onDelete: (deletion: Deletion) => void }) => {
  const dispatch = useDispatch();
  const offerings = useSelector(({ profile }: AppState) => profile.userOfferings);
  const { state, ask } = useRequest(ProfileActions.getUserOfferings);
  const add = () => dispatch(ProfileActions.setOfferingModalVisible(true));
  // The deletion is awaited before the list is asked for again, so the new answer can't predate
  // the removal. If the deletion rejects, ask is skipped and the error goes to whoever called this
  // function.
  const remove = (offering: UserOffering) => async () => {
    await asyncDispatch(ProfileActions.deleteUserOffering(offering));
    await ask();
  };
  // Bound to one offering while rendering; the press itself dispatches nothing and just passes the
  // sheet its contents.
  const askToDelete = (offering: UserOffering) => () =>
    onDelete({
      title: 'Delete Offerings',
      question: `Are you sure you want to delete ${titleOf(offering)} ?`,
      remove: remove(offering),
    });

  // Offerings already in the store win over the state of the request: they stay on screen during a
  // reload, and a failure adds its line below them instead of replacing them.
  if (offerings.length > 0) {
    return (
      <TitledCard aside={<TextLink onPress={add} text="Add Offering" />} title="Company Offerings">
        {offerings.map((offering) => (
          <OfferingCard
            key={offering.offeringId}
            offering={offering}
            onDelete={askToDelete(offering)}
          />
        ))}
        {state === 'failed' && <Failure onRetry={ask} />}
      </TitledCard>
    );
  }
  // With an empty list the state decides. The invitation waits for 'done', because before that an
  // empty list may just mean that the answer hasn't come.
  return (
    <TitledCard title="Company Offering">
      {state === 'loading' && <Spinner />}
      {state === 'failed' && <Failure onRetry={ask} />}
      {state === 'done' && (
        <EmptySection
          buttonText="Add Offerings"
          onPress={add}
          picture={<Icon name="AddCompanyDetails" width={40} />}
          text="This information will be shown to businesses who are looking for suppliers or partners and can help you grow your business"
          title="Add Company Offerings"
        />
      )}
    </TitledCard>
  );
};

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderColor: Colors.colorBorder,
    borderRadius: 8,
  },
  facts: { flex: 1, gap: 10 },
  review: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  reviewText: { ...Fonts.make({ size: 13 }), color: '#92600a' },
});

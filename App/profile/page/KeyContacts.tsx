/*
 * Shows the user's own contact card and below it one for each further contact of the company. The
 * own card is built from `info` and needs no request, while the others are read from the store and
 * asked for through useRequest. Editing opens a modal through the store. Deleting hands a Deletion
 * to the parent, which asks the user first and then runs the `remove` made here.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { AppUserInfo } from '../../accounts/accountTypes';
import MiscActions from '../../core/MiscSlice';
import type { AppState } from '../../core/store/AppState';
import SnackBarActions from '../../core/store/SnackBarSlice';
import { asyncDispatch } from '../../core/store/StoreUtil';
import { useRequest } from '../../core/useRequest';
import { rootNavigation } from '../../navigation/rootNavigation';
import { Colors } from '../../Themes/Colors';
import { TextLink } from '../../ui/buttons/TextLink';
import { FailureLine } from '../../ui/states/FailureLine';
import { Spinner } from '../../ui/states/Spinner';
import { TitledCard } from '../../ui/TitledCard';
import ProfileActions from '../profileSlice';
import type { CompanyLead } from '../profileTypes';
import { contactRows, contactTitle, ownContactRows } from './contactRows';
import type { Deletion } from './DeletionSheet';
import type { ProfileRow } from './overviewRows';
import { ProfileRows } from './ProfileRows';

interface CardProps {
  readonly rows: readonly ProfileRow[];
  /**
   * `text` is also the key of a link, so it must differ within a card. `label` tells apart the
   * links that read the same on several cards.
   */
  readonly actions: readonly Pick<ComponentProps<typeof TextLink>, 'text' | 'label' | 'onPress'>[];
}

const ContactCard = ({ rows, actions }: CardProps) => (
  <View style={styles.card}>
    <ProfileRows rows={rows} />
    <View style={styles.actions}>
      {actions.map((action) => (
        <TextLink key={action.text} {...action} />
      ))}
    </View>
  </View>
);

interface Props {
  readonly info: AppUserInfo;
  readonly onDelete: (deletion: Deletion) => void;
}

/** The user, and whoever else can be asked in the company. */
export const KeyContacts = ({ info, onDelete }: Props) => {
  const dispatch = useDispatch();
  const leads = useSelector(({ profile }: AppState) => profile.companyLeadDtoList);
  // `state` says only how the request went; the cards come from `leads`. The spinner shows while
  // there are none, so a repeated request leaves the cards standing, and a failure adds a line
  // below them instead of replacing them.
  const { state, ask } = useRequest(ProfileActions.getCompanyLead);

  // Called during the render and returns the handler for the press. Without an id the modal gets
  // an empty object, which is the user's own contact; with one it gets `isSecondary` and the id.
  // "Add More" passes `isSecondary` without an id, so the three cases stay distinct.
  const edit = (companyLeadId?: CompanyLead['companyLeadId']) => () =>
    dispatch(
      MiscActions.setKeyContactsModalOpen(
        true,
        companyLeadId ? { isSecondary: true, companyLeadId } : {},
      ),
    );
  // Offered on the own card alone, and only while `info` has no loginEmail.
  const changeNumber = () => rootNavigation.navigate('ChangeMobileNumber');
  // There is no catch here on purpose of the sheet: a rejection has to reach DeletionSheet, which
  // stays open and shows it. The message of success comes after the await, so a failed request
  // doesn't announce one.
  const remove = (lead: CompanyLead) => async () => {
    await asyncDispatch(ProfileActions.saveCompanyLead(lead, 'DELETE_SECONDARY'));
    dispatch(SnackBarActions.show('Profile details updated successfully'));
  };
  // Nothing is removed by this press. `remove(lead)` only makes the function that the sheet calls
  // once the user agrees, bound to the contact named in the question.
  const askToDelete = (lead: CompanyLead) => () =>
    onDelete({
      title: 'Delete Contact',
      question: `Are you sure want to delete ${contactTitle(lead)} from Contacts ?`,
      remove: remove(lead),
    });

  return (
    <TitledCard
      aside={
        <TextLink
          onPress={() => dispatch(MiscActions.setKeyContactsModalOpen(true, { isSecondary: true }))}
          text="Add More"
        />
      }
      title="Key Contacts"
    >
      <ContactCard
        actions={[
          { text: 'Edit Contact', onPress: edit() },
          ...(info.loginEmail ? [] : [{ text: 'Change Number', onPress: changeNumber }]),
        ]}
        rows={ownContactRows(info)}
      />
      {leads.map((lead) => (
        <ContactCard
          actions={[
            {
              text: 'Edit Contact',
              label: `Edit Contact ${lead.name ?? ''}`.trim(),
              onPress: edit(lead.companyLeadId),
            },
            {
              text: 'Delete',
              label: `Delete ${lead.name ?? ''}`.trim(),
              onPress: askToDelete(lead),
            },
          ]}
          key={lead.companyLeadId}
          rows={contactRows(lead)}
        />
      ))}
      {state === 'loading' && leads.length === 0 && <Spinner />}
      {state === 'failed' && (
        <FailureLine message="Your other contacts could not be loaded." onRetry={ask} />
      )}
    </TitledCard>
  );
};

const styles = StyleSheet.create({
  card: {
    paddingTop: 12,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: Colors.colorBorder,
    borderRadius: 8,
  },
  actions: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', columnGap: 24 },
});

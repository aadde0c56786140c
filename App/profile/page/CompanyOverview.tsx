/*
 * Shows what is known of the company as rows, or an invitation to add it while there is nothing.
 * The same test also decides on the "Update" link, so there is one way into the form at a time.
 * Both ways open the edit modal through the store and differ in the word they pass along. Nothing
 * is edited or loaded here: the details come in as `info`.
 */
import { useDispatch, useSelector } from 'react-redux';
import type { AppUserInfo } from '../../accounts/accountTypes';
import { recordEvent } from '../../analytics/recordEvent';
import { SCREEN_NAMES } from '../../core/Constants';
import MiscActions from '../../core/MiscSlice';
import type { AppState } from '../../core/store/AppState';
import { TextLink } from '../../ui/buttons/TextLink';
import { Picture } from '../../ui/Picture';
import { InfoTip } from '../../ui/sheets/InfoTip';
import { TitledCard } from '../../ui/TitledCard';
import { useNameTables } from '../useNameTables';
import { EmptySection } from './EmptySection';
import { isOverviewEmpty, overviewRows } from './overviewRows';
import { ProfileRows } from './ProfileRows';

const PRIVACY =
  'We respect your privacy. No one else will be able to see this information. This will be used to match with suppliers, partners, financiers who can help you expand your business';

export const CompanyOverview = ({ info }: { readonly info: AppUserInfo }) => {
  const dispatch = useDispatch();
  const tables = useNameTables();
  const isIndianUser = useSelector(({ login }: AppState) => login.isIndianUser);
  // Asked once for each render, so that the link in the corner and the body of the card can't
  // disagree.
  const isEmpty = isOverviewEmpty(info);
  // The start from an empty overview is recorded as an event, while `update` opens the modal
  // without one. `void` leaves the recording to itself, so the modal doesn't wait for it.
  const add = () => {
    dispatch(MiscActions.setEditProfileModalOpen(true, 'add_new'));
    void recordEvent('PROFILE_UPDATE', {
      'Profile source': 'Manual',
      'Flow action': 'Initiated',
      Screen: SCREEN_NAMES.PROFILE,
    });
  };
  const update = () => dispatch(MiscActions.setEditProfileModalOpen(true, 'profileIncomplete'));
  return (
    <TitledCard
      aside={
        <>
          <InfoTip text={PRIVACY} />
          {!isEmpty && <TextLink onPress={update} text="Update" />}
        </>
      }
      title="Company Overview"
    >
      {isEmpty ? (
        <EmptySection
          buttonText="Add Details"
          onPress={add}
          picture={<Picture name="emptyProfile" width={96} />}
          title="Add Your Company Overview"
        />
      ) : (
        <ProfileRows rows={overviewRows(info, isIndianUser, tables, new Date().getFullYear())} />
      )}
    </TitledCard>
  );
};

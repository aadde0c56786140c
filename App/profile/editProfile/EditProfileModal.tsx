import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import MiscActions from '../../core/MiscSlice';
import type { AppState } from '../../core/store/AppState';
import { ProfileSheet } from '../ProfileSheet';
import { CompanyForm } from './CompanyForm';
import { RegistrationForm } from './RegistrationForm';

/** The sheet in which a user completes the profile, whatever screen is open. */
export const EditProfileModal = () => {
  const dispatch = useDispatch();
  const isOpen = useSelector(({ misc }: AppState) => misc.editProfileModalOpen);
  const mode = useSelector(({ misc }: AppState) => misc.editProfileMode);
  const isRegistration = mode === 'registration';
  const [isRegistering, setIsRegistering] = useState(isRegistration);
  // It keeps its form while it leaves the screen, when there is no mode any more.
  if (isOpen && isRegistering !== isRegistration) setIsRegistering(isRegistration);
  const close = () => dispatch(MiscActions.setEditProfileModalOpen(false));
  const Content = isRegistering ? RegistrationForm : CompanyForm;
  return (
    <ProfileSheet
      isOpen={isOpen}
      label={isRegistering ? 'Your Business profile' : 'Add Company Overview'}
      onLeave={isRegistering ? undefined : close}
    >
      <Content onClose={close} />
    </ProfileSheet>
  );
};

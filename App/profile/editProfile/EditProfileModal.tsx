import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { AppState } from '../../core/AppState';
import MiscActions from '../../core/MiscSlice';
import { Colors } from '../../Themes/Colors';
import { forgetDrafts } from '../../ui/form/drafts';
import { Modal } from '../../ui/Modal';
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
  const close = () => {
    forgetDrafts();
    dispatch(MiscActions.setEditProfileModalOpen(false));
  };
  const Content = isRegistering ? RegistrationForm : CompanyForm;
  return (
    <Modal
      applyAppGradient={false}
      avoidKeyboard={false}
      height="94%"
      label={isRegistering ? 'Your Business profile' : 'Add Company Overview'}
      onBackButtonPress={isRegistering ? undefined : close}
      visible={isOpen}
    >
      <View style={styles.sheet}>
        <Content onClose={close} />
      </View>
    </Modal>
  );
};

const styles = StyleSheet.create({
  sheet: {
    flex: 1,
    overflow: 'hidden',
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: Colors.white,
  },
});

import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { AppState } from '../../core/AppState';
import MiscActions from '../../core/MiscSlice';
import { Colors } from '../../Themes/Colors';
import { Modal } from '../../ui/Modal';
import { RegistrationForm } from './RegistrationForm';

/** The sheet in which a user completes the profile, whatever screen is open. */
export const EditProfileModal = () => {
  const dispatch = useDispatch();
  const isOpen = useSelector(({ misc }: AppState) => misc.editProfileModalOpen);
  return (
    <Modal
      applyAppGradient={false}
      avoidKeyboard={false}
      height="94%"
      label="Your Business profile"
      visible={isOpen}
    >
      <View style={styles.sheet}>
        <RegistrationForm onClose={() => dispatch(MiscActions.setEditProfileModalOpen(false))} />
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

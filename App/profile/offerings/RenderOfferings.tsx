import { useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import LoginActions from '../../accounts/loginSlice';
import MiscActions from '../../core/MiscSlice';
import type { AppState } from '../../core/store/AppState';
import { isClosingOverlays } from '../../platform/layers/layers';
import { ProfileSheet } from '../ProfileSheet';
import ProfileActions from '../profileSlice';
import { OfferingPicker } from './OfferingPicker';

/** The sheet in which a company says what it offers. The user is welcomed to the network after it. */
export const RenderOfferings = () => {
  const dispatch = useDispatch();
  const isOpen = useSelector(({ profile }: AppState) => profile.offeringModalVisible);
  /** Neither a message nor the end of a session has hidden the sheet. */
  const isLeft = useRef(false);

  const close = () => {
    isLeft.current = !isClosingOverlays();
    dispatch(ProfileActions.setOfferingModalVisible(false));
    dispatch(MiscActions.setEditProfileModalOpen(false));
  };
  const goOn = () => {
    dispatch(ProfileActions.resetSearchedOfferings());
    if (isLeft.current) dispatch(LoginActions.setGstConfirmationModalOpen(true));
    isLeft.current = false;
  };
  return (
    <ProfileSheet isOpen={isOpen} label="Add Company Offerings" onGone={goOn} onLeave={close}>
      <OfferingPicker onClose={close} />
    </ProfileSheet>
  );
};

import { useEffect, useEffectEvent, useState } from 'react';
import { Keyboard } from 'react-native';
import { useSelector } from 'react-redux';
import type { AppState } from '../../core/store/AppState';
import { ProfileDetails } from './ProfileDetails';

interface Props {
  readonly showProfileModal: boolean;
  /** Runs when the form closes, saved or not. */
  readonly callback?: () => void;
}

/**
 * Asks for the personal details that a step needs. A user who doesn't want to give them may close
 * it.
 */
export const ProfileModal = ({ showProfileModal, callback }: Props) => {
  const account = useSelector(({ login }: AppState) => login.account);
  const [isOpen, setIsOpen] = useState(showProfileModal);
  const close = () => {
    if (!isOpen) return;
    Keyboard.dismiss();
    setIsOpen(false);
    callback?.();
  };
  const withdraw = useEffectEvent(close);
  useEffect(() => {
    if (!showProfileModal) withdraw();
  }, [showProfileModal]);
  return isOpen && account ? (
    <ProfileDetails
      account={account}
      mode="profileIncomplete"
      onClose={close}
      onLeave={close}
      title="Complete your profile details to proceed ahead"
    />
  ) : null;
};

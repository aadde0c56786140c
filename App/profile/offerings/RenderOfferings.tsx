import { useCallback, useRef, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import LoginActions from '../../accounts/loginSlice';
import MiscActions from '../../core/MiscSlice';
import type { AppState } from '../../core/store/AppState';
import { ProfileSheet } from '../ProfileSheet';
import ProfileActions from '../profileSlice';
import type { UserOffering } from '../profileTypes';
import { OfferingPicker } from './OfferingPicker';

interface Picks {
  readonly accountId?: number | string;
  readonly offerings: readonly UserOffering[];
}

const NONE: readonly UserOffering[] = [];

/** Picks that a message or an end of the session closed are there again for the same account. */
const usePicks = () => {
  const accountId = useSelector(({ login }: AppState) => login.account?.accountId);
  const [{ accountId: owner, offerings }, setPicks] = useState<Picks>({ offerings: NONE });
  const picked = owner === accountId ? offerings : NONE;
  const change = useCallback(
    (step: (picked: readonly UserOffering[]) => readonly UserOffering[]) =>
      setPicks((before) => ({
        accountId,
        offerings: step(before.accountId === accountId ? before.offerings : NONE),
      })),
    [accountId],
  );
  return { picked, change };
};

/** The sheet in which a company says what it offers. The user is welcomed to the network after it. */
export const RenderOfferings = () => {
  const dispatch = useDispatch();
  const isOpen = useSelector(({ profile }: AppState) => profile.offeringModalVisible);
  const { picked, change } = usePicks();
  const isLeft = useRef(false);
  const isCalledAway = useRef(false);
  const callAway = useCallback(() => {
    isCalledAway.current = true;
  }, []);

  const close = () => {
    isLeft.current = true;
    dispatch(ProfileActions.resetSearchedOfferings());
    dispatch(ProfileActions.setOfferingModalVisible(false));
    dispatch(MiscActions.setEditProfileModalOpen(false));
  };
  const goOn = () => {
    // The end of a session hides the sheet, too.
    const isDone = isLeft.current && !isCalledAway.current;
    isLeft.current = false;
    isCalledAway.current = false;
    if (!isDone) return;
    change(() => NONE);
    dispatch(LoginActions.setGstConfirmationModalOpen(true));
  };
  return (
    <ProfileSheet isOpen={isOpen} label="Add Company Offerings" onGone={goOn} onLeave={close}>
      <OfferingPicker onCalledAway={callAway} onClose={close} onPick={change} picked={picked} />
    </ProfileSheet>
  );
};

/*
 * Shows one of two steps, chosen by the state of the change in the store and by the proof held in
 * this component. The first step hands its proof up through onSubmit, and the second appears once
 * the store has moved on to the new number as well. The screen closes itself when the session
 * ends.
 */
import { useEffect, useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { ChangeMobileStates } from '../../core/Constants';
import type { AppState } from '../../core/store/AppState';
import { useCloseScreen } from '../../navigation/useCloseScreen';
import { Colors } from '../../Themes/Colors';
import LoginActions, { accountMobile } from '../loginSlice';
import OtpActions from '../otpSlice';
import { getIsLoggedIn } from '../session/sessionSelectors';
import { recordOpened } from '../signIn/signInEvents';
import { NewNumberStep } from './NewNumberStep';
import { type NumberProof, OldNumberStep } from './OldNumberStep';

/** Moves the account to another number: the old one is proved first, then the new one. */
export const ChangeMobileNumber = () => {
  const dispatch = useDispatch();
  const ownMobile = useSelector(({ login }: AppState) => accountMobile(login));
  const step = useSelector(({ otp }: AppState) => otp.mobileNumberChangeState);
  // Lost when the screen goes, while the step in the store may outlast it. So both are checked
  // below: without a proof the second step would have nothing to submit for the old number.
  const [proof, setProof] = useState<NumberProof>();

  // A layout effect runs before the first paint, so the user doesn't see what an earlier sign-in
  // or change left in the store.
  useLayoutEffect(() => {
    dispatch(OtpActions.reset());
    dispatch(LoginActions.resetOtpCounts());
    dispatch(LoginActions.checkExistingUser('', true));
    recordOpened();
  }, [dispatch]);

  const isSignedIn = useSelector(getIsLoggedIn);
  const close = useCloseScreen();
  useEffect(() => {
    // The passwords of a sign-in and those of a change of number share their place in the store.
    if (!isSignedIn) close();
  }, [isSignedIn, close]);

  return (
    <View role="main" style={styles.screen}>
      {step === ChangeMobileStates.NEW_MOBILE_NUMBER && proof ? (
        <NewNumberStep proof={proof} />
      ) : (
        <OldNumberStep mobile={ownMobile} onSubmit={setProof} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: Colors.white } });

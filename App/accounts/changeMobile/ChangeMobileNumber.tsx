import { type RouteProp, useRoute } from '@react-navigation/native';
import { useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { ChangeMobileStates } from '../../core/Constants';
import type { AppState } from '../../core/store/AppState';
import type { RootParams } from '../../navigation/routes';
import { Colors } from '../../Themes/Colors';
import { Metrics } from '../../Themes/Metrics';
import LoginActions, { accountMobile } from '../loginSlice';
import OtpActions from '../otpSlice';
import { recordOpened } from '../signIn/signInEvents';
import { WithAccount } from '../WithAccount';
import { NewNumberStep } from './NewNumberStep';
import { type NumberProof, OldNumberStep } from './OldNumberStep';

const Steps = () => {
  const { params } = useRoute<RouteProp<RootParams, 'ChangeMobileNumber'>>();
  const dispatch = useDispatch();
  const ownMobile = useSelector(({ login }: AppState) => accountMobile(login));
  const step = useSelector(({ otp }: AppState) => otp.mobileNumberChangeState);
  const [proof, setProof] = useState<NumberProof>();

  useLayoutEffect(() => {
    dispatch(OtpActions.reset());
    dispatch(LoginActions.resetOtpCounts());
    dispatch(LoginActions.checkExistingUser('', true));
    recordOpened();
  }, [dispatch]);

  return step === ChangeMobileStates.NEW_MOBILE_NUMBER && proof ? (
    <NewNumberStep proof={proof} />
  ) : (
    <OldNumberStep
      // Somebody else may have signed in since the screen was opened.
      mobile={ownMobile || params?.accountMobile?.account?.mobile}
      onSubmit={setProof}
    />
  );
};

/** Moves the account to another number: the old one is proved first, then the new one. */
export const ChangeMobileNumber = () => (
  <View role="main" style={styles.screen}>
    <WithAccount style={styles.needed}>{() => <Steps />}</WithAccount>
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white },
  needed: { padding: Metrics.doubleBasePadding },
});

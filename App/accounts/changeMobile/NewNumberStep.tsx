/*
 * Takes the new number, finds out whether it already has an account, requests a password for it
 * and submits the change along with the proof of the old number. The one-time password hook gets
 * validate, request and submit, and the step it returns decides what the form shows. A taken
 * number needs consent to the erasure before a password is requested. Typing withdraws that
 * consent, so it holds only for the number it was given for.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { SOME_ERROR } from '../../core/api/apiCall';
import { ChangeMobileStates } from '../../core/Constants';
import type { AppState } from '../../core/store/AppState';
import SnackBarActions from '../../core/store/SnackBarSlice';
import { asyncDispatch } from '../../core/store/StoreUtil';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { AgreementBox } from '../../ui/form/AgreementBox';
import { useRefusals } from '../../ui/form/scroll/wrongFields';
import { Text } from '../../ui/text/Text';
import LoginActions from '../loginSlice';
import OtpActions from '../otpSlice';
import { TermsBox, TermsLinks, WhatsAppBox } from '../signIn/Consent';
import { recordInitiated } from '../signIn/signInEvents';
import { validateMobile } from '../signIn/signInInput';
import { useOneTimePassword } from '../signIn/useOneTimePassword';
import { NumberForm } from './NumberForm';
import type { NumberProof } from './OldNumberStep';
import { useOwnerCheck } from './useOwnerCheck';

const ERASURE =
  'By confirming, all Loyalty Coins and other saved information with this plan will be erased.';
const { NEW_MOBILE_NUMBER } = ChangeMobileStates;

export const NewNumberStep = ({ proof }: { readonly proof: NumberProof }) => {
  const dispatch = useDispatch();
  const { countryCode } = useSelector(({ login }: AppState) => login.intermediateSelectedCountry);
  const [mobile, setMobile] = useState('');
  const [whatsAppAlerts, setWhatsAppAlerts] = useState(true);
  const [isErasureConfirmed, setErasureConfirmed] = useState(false);
  const [isErasureNeeded, setErasureNeeded] = useState(false);
  const { refuse } = useRefusals();
  const [isChecking, setIsChecking] = useState(false);
  const owner = useOwnerCheck(mobile);
  // Judges the number in state unless it is given another: while the user types, the new text
  // hasn't reached the state yet.
  const validate = (typed = mobile) => validateMobile(typed, countryCode);

  const request = async (isResend: boolean) => {
    setIsChecking(true);
    // The answer has three values: undefined when the check failed, true for a number with an
    // account, false for a free one. A taken number with the box ticked goes on to the password
    // like a free one.
    const isTaken = await owner.ask(mobile);
    setIsChecking(false);
    if (isTaken === undefined) dispatch(SnackBarActions.showErrorShort(SOME_ERROR));
    else if (isTaken && !isErasureConfirmed) {
      // Brings up the error at the box, which goes again as soon as the box is ticked.
      setErasureNeeded(true);
      refuse();
    } else {
      // A resend belongs to the same attempt, so it isn't recorded as another start.
      if (!isResend) recordInitiated(mobile);
      dispatch(
        OtpActions.otpRequest(proof.oldMobile, countryCode, NEW_MOBILE_NUMBER, true, mobile),
      );
    }
  };

  const step = useOneTimePassword({
    validate,
    request: (isResend) => void request(isResend),
    // The proof is spread last, so its fields would win over those of the same name above. It
    // brings what was proved for the old number into the same request.
    submit: (otp) =>
      asyncDispatch(
        LoginActions.changeMobile({
          mobile,
          otp,
          whatsAppAlerts,
          forceLogoutOtherSessions: false,
          changeMobileState: NEW_MOBILE_NUMBER,
          ...proof,
        }),
      ),
  });

  const typeMobile = (typed: string) => {
    setMobile(typed);
    setErasureConfirmed(false);
    setErasureNeeded(false);
    // Asks as soon as the typed number passes validation, so the box for the consent can appear
    // before the user submits. The answer isn't used here: the box follows owner.isTaken.
    if (!validate(typed)) void owner.ask(typed);
  };

  return (
    <NumberForm
      autoFocus
      isBusy={isChecking}
      label="New Mobile Number"
      mobile={mobile}
      onMobile={typeMobile}
      sentLine="We will send you a text to verify your new mobile number"
      step={step}
      stepLine="Step 2 of 2: enter your new number"
    >
      {step.isSent ? (
        <TermsBox step={step} />
      ) : (
        <>
          {owner.isTaken && (
            <AgreementBox
              error={
                isErasureNeeded && !isErasureConfirmed
                  ? 'Please confirm whether to replace details of an existing account'
                  : undefined
              }
              isChecked={isErasureConfirmed}
              label={ERASURE}
              onChange={setErasureConfirmed}
            >
              <Text style={styles.erasure}>{ERASURE}</Text>
            </AgreementBox>
          )}
          <WhatsAppBox isChecked={whatsAppAlerts} onChange={setWhatsAppAlerts} />
          <TermsLinks />
        </>
      )}
    </NumberForm>
  );
};

const styles = StyleSheet.create({
  erasure: { ...Fonts.make({ size: 13 }), flex: 1, lineHeight: 18, color: Colors.textBlack },
});

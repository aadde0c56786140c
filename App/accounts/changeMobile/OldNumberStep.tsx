/*
 * Takes the first half of a change of number: the user proves the account's current number with a
 * one-time password. The number held here feeds the validation, the password request and the
 * submission, all three through the one-time password hook, while NumberForm draws the result. On
 * submission the proof goes to the parent and the same values go to the server.
 */
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { ChangeMobileStates } from '../../core/Constants';
import type { AppState } from '../../core/store/AppState';
import { asyncDispatch } from '../../core/store/StoreUtil';
import LoginActions from '../loginSlice';
import OtpActions from '../otpSlice';
import { recordInitiated } from '../signIn/signInEvents';
import { validateMobile } from '../signIn/signInInput';
import { useOneTimePassword } from '../signIn/useOneTimePassword';
import { NumberForm } from './NumberForm';

/** The current number and the password that proved it. */
export interface NumberProof {
  readonly oldMobile: string;
  readonly oldOtp: string;
}

interface Props {
  /** The account's number; without it the user types it. */
  readonly mobile?: string;
  readonly onSubmit: (proof: NumberProof) => void;
}

const { OLD_MOBILE_NUMBER } = ChangeMobileStates;

export const OldNumberStep = ({ mobile: start = '', onSubmit }: Props) => {
  const dispatch = useDispatch();
  const { countryCode } = useSelector(({ login }: AppState) => login.intermediateSelectedCountry);
  // Only the first render reads the prop. If it changes later, what the user has typed stays.
  const [mobile, setMobile] = useState(start);
  const step = useOneTimePassword({
    validate: () => validateMobile(mobile, countryCode),
    request: (isResend) => {
      // A resend belongs to the attempt already recorded, so it adds no second event.
      if (!isResend) recordInitiated(mobile);
      dispatch(OtpActions.otpRequest(mobile, countryCode, OLD_MOBILE_NUMBER, true));
    },
    submit: (otp) => {
      // The parent has the proof before the server answers, so holding one doesn't mean that it
      // was accepted.
      onSubmit({ oldMobile: mobile, oldOtp: otp });
      return asyncDispatch(
        LoginActions.changeMobile({
          mobile,
          otp,
          whatsAppAlerts: true,
          forceLogoutOtherSessions: false,
          changeMobileState: OLD_MOBILE_NUMBER,
        }),
      );
    },
  });
  return (
    <NumberForm
      label="Current Mobile Number"
      mobile={mobile}
      onMobile={setMobile}
      sentLine="We will send you a text to verify this request"
      step={step}
      stepLine="Step 1 of 2: confirm your current number"
    />
  );
};

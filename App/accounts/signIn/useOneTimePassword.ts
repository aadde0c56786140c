import { useEffect, useEffectEvent, useState } from 'react';
import { Keyboard } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { AppState } from '../../core/store/AppState';
import { onSmsCode } from '../../platform/services/smsCode';
import { useRefusals } from '../../ui/form/scroll/wrongFields';
import LoginActions from '../loginSlice';
import OtpActions, { hasOTPData } from '../otpSlice';
import { useResendCountdown } from './useResendCountdown';
import { useTypedOtp } from './useTypedOtp';

interface Steps {
  /** What is wrong with the number or address, if anything. */
  readonly validate: () => string | undefined;
  /** Has a password sent. */
  readonly request: (isResend: boolean) => void;
  /** Sends the typed password; a refusal rejects with its reason. */
  readonly submit: (otp: string, isForced: boolean) => Promise<unknown>;
}

/**
 * The two steps of proving a number or an address: asking for a password, and typing it. The store
 * knows which one it is: the second lasts as long as it holds the answer to the first.
 */
export const useOneTimePassword = ({ validate, request, submit }: Steps) => {
  const dispatch = useDispatch();
  const isAsking = useSelector(({ otp }: AppState) => otp.fetching);
  const isSent = useSelector(hasOTPData);
  const isLimitReached = useSelector(({ login }: AppState) => login.forceLogoutPopupVisible);
  const secondsLeft = useResendCountdown(isAsking, isLimitReached);
  const [targetError, setTargetError] = useState<string>();
  const [areTermsAccepted, setTermsAccepted] = useState(true);
  const [areTermsNeeded, setTermsNeeded] = useState(false);
  const { refusals, refuse } = useRefusals();
  const { field: otpField, otp, error: otpError, isSubmitting, type, renew, send } = useTypedOtp();

  const ask = (isResend: boolean) => {
    const problem = validate();
    setTargetError(problem);
    if (problem) {
      refuse();
      return;
    }
    Keyboard.dismiss();
    renew();
    request(isResend);
  };

  const submitOtp = (typed: string, isForced: boolean) => {
    if (!areTermsAccepted) {
      setTermsNeeded(true);
      refuse();
      return;
    }
    if (!send(typed, (valid) => submit(valid, isForced))) refuse();
  };

  // A user who leaves isn't told of a password that was still on its way.
  useEffect(
    () => () => {
      dispatch(OtpActions.stopLoading());
    },
    [dispatch],
  );

  const takeFromSms = useEffectEvent((code: string) => {
    type(code);
    submitOtp(code, false);
  });
  useEffect(() => (isSent ? onSmsCode((code) => takeFromSms(code)) : undefined), [isSent]);

  return {
    isAsking,
    isSubmitting,
    isSent,
    secondsLeft,
    targetError,
    clearTargetError: () => setTargetError(undefined),
    otpField,
    otp,
    otpError,
    type,
    areTermsAccepted,
    setTermsAccepted,
    termsError: areTermsNeeded && !areTermsAccepted ? 'Please accept terms of use.' : undefined,
    /** How often a press of the button came to nothing. */
    refusals,
    ask: () => ask(false),
    resend: () => {
      dispatch(LoginActions.increaseOtpResentCount());
      ask(true);
    },
    submit: (isForced = false) => submitOtp(otp, isForced),
  };
};

export type OneTimePassword = ReturnType<typeof useOneTimePassword>;

/*
 * Joins the two halves of a deletion password: the store knows whether one is being requested or
 * has been sent, and useTypedOtp keeps what the user types. Asking renews the typed half before it
 * dispatches the request, and submitting passes a valid password on to the deletion.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { AppState } from '../../core/store/AppState';
import { asyncDispatch } from '../../core/store/StoreUtil';
import LoginActions from '../loginSlice';
import OtpActions from '../otpSlice';
import { useResendCountdown } from '../signIn/useResendCountdown';
import { useTypedOtp } from '../signIn/useTypedOtp';

/** The one-time password without which no account is deleted. */
export const useDeletionPassword = (mobile: string, countryCode = '', onDeleted: () => void) => {
  const dispatch = useDispatch();
  const isAsking = useSelector(({ otp }: AppState) => otp.isLoadingOtpDeletion);
  const isSent = useSelector(({ otp }: AppState) => otp.accountDeletionOtpSent);
  const secondsLeft = useResendCountdown(isAsking);
  const { field, otp, error, isSubmitting, type, renew, send } = useTypedOtp();

  // Clears both halves, so that no typed digits wait in the field when the next password is sent.
  const forget = () => {
    type('');
    dispatch(OtpActions.reset());
  };
  // One that was sent, or asked for, on another visit doesn't count.
  useEffect(
    () => () => {
      // This is the effect's cleanup, so it runs when the page goes away and not when it opens.
      dispatch(OtpActions.reset());
    },
    [dispatch],
  );

  return {
    isAsking,
    isSubmitting,
    isSent,
    isBusy: isAsking || isSubmitting,
    secondsLeft,
    field,
    otp,
    error,
    type,
    forget,
    ask: () => {
      renew();
      dispatch(OtpActions.accountDeletionOtpRequest(mobile, countryCode));
    },
    submit: () => {
      send(otp, async (valid) => {
        // If the request fails, the await throws and onDeleted is skipped, so the page stays where
        // it is.
        await asyncDispatch(LoginActions.accountDeletionRequest(valid, countryCode, mobile));
        onDeleted();
      });
    },
  };
};

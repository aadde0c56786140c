import { useRef, useState } from 'react';
import { Keyboard, type TextInput } from 'react-native';
import { dismissSnackbar } from '../../platform/views/snackbar';
import { useSubmit } from '../../ui/form/useSubmit';
import { validateOtp } from './signInInput';

/** A one-time password as it is typed, sent and perhaps refused. */
export const useTypedOtp = () => {
  const [otp, setOtp] = useState('');
  const { isBusy, error, setError, submit } = useSubmit();
  const field = useRef<TextInput>(null);
  return {
    field,
    otp,
    error,
    /** It is under way, or has been accepted: the screen is about to close. */
    isSubmitting: isBusy,
    type: (text: string) => {
      setOtp(text);
      setError(undefined);
    },
    /** Makes room for another password: the last one ends when it is asked for. */
    renew: () => {
      setOtp('');
      setError(undefined);
      field.current?.focus();
    },
    /**
     * Hands the password over, unless it can't be one. A refusal, which rejects with its reason,
     * stands beside the field until something else is typed.
     */
    send: (typed: string, sendOtp: (otp: string) => Promise<unknown>): boolean => {
      const problem = validateOtp(typed);
      setError(problem);
      if (problem) return false;
      Keyboard.dismiss();
      // What it says of the last try, or of the password's way here, is past.
      dismissSnackbar();
      void submit(() => sendOtp(typed));
      return true;
    },
  };
};

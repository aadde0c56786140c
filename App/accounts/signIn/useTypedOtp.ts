import { useRef, useState } from 'react';
import { Keyboard, type TextInput } from 'react-native';
import { SUPERSEDED } from '../../core/watchers';
import { dismissSnackbar } from '../../platform/snackbar';
import { validateOtp } from './signInInput';

/** A one-time password as it is typed, sent and perhaps refused. */
export const useTypedOtp = () => {
  const [otp, setOtp] = useState('');
  const [error, setError] = useState<string>();
  const field = useRef<TextInput>(null);
  return {
    field,
    otp,
    error,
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
    send: (typed: string, submit: (otp: string) => Promise<unknown>): boolean => {
      const problem = validateOtp(typed);
      setError(problem);
      if (problem) return false;
      Keyboard.dismiss();
      // What it says of the last try, or of the password's way here, is past.
      dismissSnackbar();
      submit(typed).catch((reason: unknown) => {
        if (typeof reason !== 'string' || reason === SUPERSEDED) return;
        setError(reason);
        field.current?.focus();
      });
      return true;
    },
  };
};

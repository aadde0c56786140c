import { useLayoutEffect, useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { Country } from '../../core/contact/country';
import type { AppState } from '../../core/store/AppState';
import { asyncDispatch } from '../../core/store/StoreUtil';
import { typedMobile } from '../../ui/form/typedMobile';
import { leaveSignIn } from '../loginGate';
import LoginActions from '../loginSlice';
import OtpActions from '../otpSlice';
import { recordEmailChosen, recordInitiated, recordOpened } from './signInEvents';
import { validateEmail, validateMobile } from './signInInput';
import { useOneTimePassword } from './useOneTimePassword';

/** A field takes the focus only once it is there, and can be edited again. */
const FOCUS_AFTER_MS = 1;

/** Signing in with a mobile number or, abroad, with an e-mail address. */
export const useSignIn = () => {
  const dispatch = useDispatch();
  const suggested = useSelector(({ login }: AppState) => login.intermediateSelectedCountry);
  /** Stays with what was typed, since the user's place may be found out later. */
  const [country = suggested, setCountry] = useState<Country>();
  const offered = useSelector(({ login }: AppState) => login.unconfirmedMobile);
  const [mobile, setMobile] = useState(offered ?? '');
  const [email, setEmail] = useState('');
  const [isEmail, setIsEmail] = useState(false);
  const [whatsAppAlerts, setWhatsAppAlerts] = useState(true);
  const field = useRef<TextInput>(null);
  const { countryCode } = country;
  const name = isEmail ? email : mobile;

  const step = useOneTimePassword({
    validate: () => (isEmail ? validateEmail(email) : validateMobile(mobile, countryCode)),
    request: (isResend) => {
      if (!isResend) recordInitiated(mobile);
      dispatch(OtpActions.otpRequest(name, countryCode));
    },
    submit: (otp, isForced) =>
      asyncDispatch(
        LoginActions.loginRequest(name, isEmail, countryCode, otp, whatsAppAlerts, isForced, true),
      ),
  });

  useLayoutEffect(() => {
    dispatch(OtpActions.reset());
    dispatch(LoginActions.resetOtpCounts());
    recordOpened();
    return leaveSignIn;
  }, [dispatch]);

  const typeIn = (set: (text: string) => void) => (text: string) => {
    setCountry(country);
    set(text);
  };

  const goOnInField = () => setTimeout(() => field.current?.focus(), FOCUS_AFTER_MS);

  const choose = (byEmail: boolean) => {
    setIsEmail(byEmail);
    step.clearTargetError();
    goOnInField();
  };

  const changeName = () => {
    step.type('');
    dispatch(OtpActions.reset());
    goOnInField();
  };

  return {
    step,
    field,
    country,
    pickCountry: (picked: Country) => {
      setCountry(picked);
      step.clearTargetError();
      // Its dialling code stands before the field now, and its rules hold.
      setMobile(typedMobile(mobile, picked.countryCode));
      dispatch(LoginActions.setIntermediateSelectedCountry(picked));
    },
    mobile,
    isOffered: offered !== undefined && mobile === offered,
    setMobile: typeIn(setMobile),
    email,
    setEmail: typeIn(setEmail),
    isEmail,
    chooseEmail: () => {
      recordEmailChosen();
      choose(true);
    },
    changeName,
    /** One step back; a password that is on its way is no longer waited for. */
    goBack: step.isSent || step.isAsking ? changeName : () => choose(false),
    whatsAppAlerts,
    setWhatsAppAlerts,
  };
};

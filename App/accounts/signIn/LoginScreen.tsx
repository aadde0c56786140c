/*
 * Puts the sign-in screen together from its fields, its foot and the dialog for too many logins.
 * What the user types and the state of the one-time password come from useSignIn, whose step
 * object is handed to nearly every part, while the store tells where the user is and whether a
 * login is running. The screen moves from a number or an email address to the password field once
 * step.isSent is true. The dialog opens from a flag in the store, and its Ok submits the same
 * password again.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { AppState } from '../../core/store/AppState';
import { rootNavigation } from '../../navigation/rootNavigation';
import { Colors } from '../../Themes/Colors';
import { BarGround } from '../../ui/BarGround';
import { TextLink } from '../../ui/buttons/TextLink';
import { HeaderBar } from '../../ui/HeaderBar';
import { Icon } from '../../ui/Icon';
import LoginActions from '../loginSlice';
import OtpActions from '../otpSlice';
import { TermsBox, TermsLinks, WhatsAppBox } from './Consent';
import { CountryField } from './CountryField';
import { EmailChoice } from './EmailChoice';
import { FormSheet } from './FormSheet';
import { MultipleLoginDialog } from './MultipleLoginDialog';
import { OneTimePasswordFoot } from './OneTimePasswordFoot';
import { OtpStep } from './OtpStep';
import { recordCancelled } from './signInEvents';
import { EmailField, MobileField } from './TargetField';
import { useSignIn } from './useSignIn';

/**
 * The event goes first, because recordCancelled picks its name from the store as it is at that
 * moment, before leaving the screen can change anything.
 */
const leave = (): void => {
  recordCancelled();
  rootNavigation.goBack();
};

export const LoginScreen = () => {
  const dispatch = useDispatch();
  // Decides two things below: where the foot goes, and whether email is offered at all before it
  // has been chosen.
  const isIndianUser = useSelector(({ login }: AppState) => login.isIndianUser);
  const isSigningIn = useSelector(({ login }: AppState) => login.fetching);
  const isLimitReached = useSelector(({ login }: AppState) => login.forceLogoutPopupVisible);
  const signIn = useSignIn();
  const { step, isEmail } = signIn;

  // The flag in the store is all that keeps the dialog open, so both of its buttons must clear it.
  const closeDialog = () => dispatch(LoginActions.showOtherDeviceLogoutPopup(false));

  // Built once and used in one of two places: as the foot of FormSheet for Indian users, or as the
  // last child of the form for others. Exactly one of the two conditions holds, so it never
  // appears twice. EmailChoice shows Back instead of the email button as soon as email is chosen
  // or a password is being asked for or was sent, and disappears while one is submitted.
  const foot = (
    <>
      <OneTimePasswordFoot isBusy={isSigningIn} offersHelp={!isEmail} step={step}>
        {step.isSent ? (
          <TermsBox step={step} />
        ) : (
          <>
            {!isEmail && (
              <WhatsAppBox isChecked={signIn.whatsAppAlerts} onChange={signIn.setWhatsAppAlerts} />
            )}
            <TermsLinks />
          </>
        )}
      </OneTimePasswordFoot>
      {(!isIndianUser || isEmail) && !step.isSubmitting && (
        <EmailChoice
          isBackOffered={isEmail || step.isAsking || step.isSent}
          onBack={signIn.goBack}
          onEmail={signIn.chooseEmail}
        />
      )}
    </>
  );

  return (
    <>
      <BarGround>
        <HeaderBar onBack={leave} title={<Icon height={20} name="CorvaniteLogo" width={138} />} />
        <View role="main" style={styles.sheet}>
          <FormSheet
            foot={isIndianUser && foot}
            lines={[
              signIn.isOffered && !isEmail
                ? 'Your account may have this new number already'
                : 'Get Alerts for Latest Tenders on your Mobile',
            ]}
            title="Let’s Get Started"
          >
            {isEmail ? (
              <>
                {!step.isSent && (
                  <CountryField country={signIn.country} onChange={signIn.pickCountry} />
                )}
                <EmailField
                  onChange={signIn.setEmail}
                  ref={signIn.field}
                  step={step}
                  value={signIn.email}
                />
              </>
            ) : (
              <MobileField
                country={signIn.country}
                onChange={signIn.setMobile}
                onCountry={signIn.pickCountry}
                ref={signIn.field}
                step={step}
                value={signIn.mobile}
              />
            )}
            {step.isSent && !step.isSubmitting && !isEmail && (
              <TextLink onPress={signIn.changeName} text="Change mobile number" />
            )}
            <OtpStep step={step} />
            {!isIndianUser && foot}
          </FormSheet>
        </View>
      </BarGround>
      <MultipleLoginDialog
        isOpen={isLimitReached}
        onCross={() => {
          // Giving up clears the flag and then ends the loading state of the password step, as no
          // new submit follows to do so.
          closeDialog();
          dispatch(OtpActions.stopLoading());
        }}
        onOk={() => {
          // The flag is cleared before the new submit, so that another refusal for the same reason
          // turns it from false to true and opens the dialog again. The argument true sets this
          // submit apart from the ordinary ones, which pass nothing.
          closeDialog();
          step.submit(true);
        }}
        onShown={() => dispatch(LoginActions.setIsSubmitting(false))}
      />
    </>
  );
};

const styles = StyleSheet.create({
  sheet: {
    flex: 1,
    overflow: 'hidden',
    borderTopLeftRadius: 25,
    borderTopRightRadius: 25,
    backgroundColor: Colors.white,
  },
});

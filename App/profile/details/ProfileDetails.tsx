/*
 * Edits the company, name, e-mail and city of an account and shows its mobile number. With onClose
 * it is a sheet that may be closed without saving; otherwise it fills the screen, and its way back
 * tries to save first. The typed values live in useFields, which the text boxes, the city picker
 * and useCity share. A save lays them over the stored account and sends the result as a profile
 * request under the given mode.
 */
import { useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { RoleDetail } from '../../accounts/accountTypes';
import type { AppState } from '../../core/store/AppState';
import { asyncDispatch } from '../../core/store/StoreUtil';
import { rootNavigation } from '../../navigation/rootNavigation';
import { isClosingOverlays } from '../../platform/layers/layers';
import { Colors } from '../../Themes/Colors';
import { columns } from '../../Themes/columns';
import { Fonts } from '../../Themes/Fonts';
import { Metrics } from '../../Themes/Metrics';
import { IconButton } from '../../ui/buttons/IconButton';
import { TextLink } from '../../ui/buttons/TextLink';
import { FootBar } from '../../ui/FootBar';
import { CustomTextBox } from '../../ui/form/CustomTextBox';
import { PickBox } from '../../ui/form/PickBox';
import { useFields } from '../../ui/form/useFields';
import { HeaderBar } from '../../ui/HeaderBar';
import { Icon } from '../../ui/Icon';
import { ScreenView } from '../../ui/ScreenView';
import { Modal } from '../../ui/sheets/Modal';
import { SheetHeader } from '../../ui/sheets/SheetHeader';
import { Text } from '../../ui/text/Text';
import { Location, type LocationHandle } from '../location/Location';
import ProfileActions from '../profileSlice';
import { PROFILE } from '../profileTypes';
import {
  cleaned,
  type DetailsMode,
  detailProblems,
  type PersonalDetails,
  personalDetails,
} from './personalDetails';
import { useCity } from './useCity';

interface Props {
  readonly account: RoleDetail;
  readonly mode: DetailsMode;
  readonly title?: string;
  /**
   * Has to take the component away, because the modal below is visible for as long as it is
   * mounted.
   */
  readonly onLeave: () => void;
  /** For a form that may be closed without saving: takes the place of the way back. */
  readonly onClose?: () => void;
}

/** Stays until the form closes, also once the address is saved. */
const EmailHint = ({ email }: { readonly email: string }) => {
  const [isKnown] = useState(email !== '');
  return isKnown ? null : (
    <View style={styles.hint}>
      <Icon fill={Colors.yellowDark} name="Star" width={16} />
      <Text style={styles.hintText}>
        Add <Text style={styles.bold}>Email Id</Text> to Get Regular Alerts On Your Email ID
      </Text>
    </View>
  );
};

const nothing = (): void => {};

const SUBJECTS = {
  companyName: /company/i,
  name: /name/i,
  email: /e-?mail/i,
  city: /city|location/i,
};

/** The personal part of the profile. */
export const ProfileDetails = ({
  account,
  mode,
  title = 'Profile Details',
  onLeave,
  onClose,
}: Props) => {
  const { appUserInfoDto: info } = account;
  // Goes into the values that the form starts with and into those rebuilt for a save, so that both
  // are derived alike.
  const signInName = useSelector(({ otp }: AppState) => otp.mobile);
  const known = personalDetails(account, signInName);
  // The picker is opened through this handle, which is null until Location has mounted.
  const locations = useRef<LocationHandle>(null);
  const form = useFields<PersonalDetails>(known, {
    problemsOf: detailProblems(mode, known),
    subjects: SUBJECTS,
    locked: info?.loginEmail ? 'email' : undefined,
    name: 'personal details',
    about: PROFILE,
    endsWithForm: true,
  });
  const { field, change, isBusy, isWaiting, isRefused } = form;
  const { isDetecting, detect } = useCity(form);

  // Runs on the account that is stored when the request is made, so a field that wasn't typed in
  // keeps what is stored there.
  const changed = (stored: RoleDetail) => cleaned(form.over(personalDetails(stored, signInName)));
  const send = () => asyncDispatch(ProfileActions.profileRequest(changed, mode, true));
  const save = () => {
    Keyboard.dismiss();
    // Leaves by way of the form once the request is sent, unlike saveAndLeave, which goes without
    // waiting for an answer.
    form.submit(send, onLeave);
  };
  // Set when an attempt to leave met a problem in the fields; the next attempt then goes through.
  const [isWarned, setIsWarned] = useState(false);
  /**
   * Saves what was typed on the way out. A user who has been shown what is wrong with it may drop
   * it.
   */
  const saveAndLeave = (then = nothing) => {
    Keyboard.dismiss();
    // Nothing is left to send when no field was typed in, and a save that is under way isn't
    // started again.
    const isSaved = isBusy || isWaiting || form.typed.length === 0;
    // The order counts. A refused save isn't repeated, and isWarned comes after submit, so that a
    // user who corrected the text after the warning still has it sent. With a bad address, the
    // first attempt gets a false result from submit and only sets isWarned; the second gets false
    // again, finds isWarned true and leaves without saving.
    if (isSaved || isRefused || form.submit(send) || isWarned) {
      onLeave();
      // Comes after onLeave, so that this form is told to go before the next screen is opened.
      then();
    } else setIsWarned(true);
  };
  // In a mode other than 'profile', going back is the same as pressing Save, so a field with a
  // problem keeps the user here. While the overlays are being closed, a 'profile' form leaves at
  // once and sends nothing.
  const goBack = () => {
    // A new account can't do without, but who was told that the save failed may go.
    if (isRefused || isWaiting || (mode === 'profile' && isClosingOverlays())) onLeave();
    else if (mode === 'profile') saveAndLeave();
    else save();
  };
  // What was typed is saved on this way too. If a field has a problem, the first press only warns
  // and the other screen doesn't open.
  const changeNumber = () => saveAndLeave(() => rootNavigation.navigate('ChangeMobileNumber'));
  // The settings after the spread win over those from the form. These three fields are mandatory
  // in both modes, the city only for 'profileIncomplete'.
  const text = (name: 'companyName' | 'name' | 'email') => ({
    ...field(name),
    autoCorrect: false,
    mandatory: true,
    onSubmitEditing: save,
  });

  // onClose decides the shape: with it the back key closes without saving and a sheet header
  // shows, without it the back key runs goBack and the header bar takes the full width.
  return (
    <Modal
      animationInTiming={250}
      animationOutTiming={250}
      applyAppGradient={false}
      backdropColor={Colors.clear}
      height="100%"
      isSafeArea={onClose !== undefined}
      label={title}
      onBackButtonPress={onClose ?? goBack}
      visible
      // It hides the screen whose place it takes.
      width={onClose ? undefined : '100%'}
    >
      {!onClose && <HeaderBar onBack={goBack} title={title} width="form" />}
      <View style={[columns.form, styles.screen]}>
        {onClose && <SheetHeader onClose={onClose} title={title} />}
        <ScreenView
          isWaiting={isWaiting}
          floatingFoooter={
            <FootBar buttons={[{ text: 'Save', isBusy, onPress: save }]} refusal={form.refusal} />
          }
        >
          <EmailHint email={known.email} />
          <View style={styles.fields}>
            <CustomTextBox
              {...text('companyName')}
              autoComplete="organization"
              label="Company Name"
              placeholder="Enter company name"
            />
            <CustomTextBox
              {...text('name')}
              autoComplete="name"
              label="Name"
              placeholder="Enter your name"
            />
            <CustomTextBox
              {...text('email')}
              autoCapitalize="none"
              autoComplete="email"
              autoFocus={known.email === ''}
              inputMode="email"
              label="Email"
              placeholder="Enter your email id"
            />
            <CustomTextBox {...field('mobile')} editable={false} label="Mobile Number" />
            {mode === 'profile' && !info?.loginEmail && (
              <View style={styles.change}>
                <TextLink isLink onPress={changeNumber} text="Change Mobile Number" />
              </View>
            )}
            <View>
              <PickBox
                {...field('city')}
                label="City"
                mandatory={mode === 'profileIncomplete'}
                onPress={() => locations.current?.setVisible(true)}
                placeholder="Enter your city"
              />
              <View style={styles.target}>
                <IconButton
                  fill={isDetecting ? Colors.titleBlueAlpha50 : Colors.titleBlue}
                  label="Detect my city"
                  name="LocationTarget"
                  onPress={detect}
                  size={20}
                />
              </View>
            </View>
          </View>
        </ScreenView>
        <Location isSingleSelect onSelect={(city) => change({ city })} ref={locations} />
      </View>
    </Modal>
  );
};

/**
 * The target is placed from the corner of the View that wraps it and the PickBox, so that View
 * must hold nothing else above them. It is drawn after the box and therefore lies on top, where it
 * gets the tap.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white },
  hint: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 12,
    backgroundColor: Colors.warningYellowLight,
  },
  hintText: { ...Fonts.make({ size: 13 }), flex: 1, lineHeight: 18, color: Colors.textBlack },
  bold: Fonts.make({ weight: 'Bold' }),
  fields: { padding: Metrics.doubleBasePadding },
  change: { alignItems: 'flex-end' },
  target: { position: 'absolute', top: 37, right: 12 },
});

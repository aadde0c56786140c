/*
 * Collects the few details that a new account still lacks and saves them to the profile. The
 * stored account decides which fields are shown, what they start with and which one is locked.
 * Submitting and skipping share one path, which sends the fields that have no problem and then
 * closes the form or leaves the step. Once a save has failed, a plain skip is offered that doesn't
 * try to save again.
 */
import { Keyboard, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { RoleDetail } from '../../accounts/accountTypes';
import { leaveStep, skipStep } from '../../accounts/session/leaveStep';
import type { AppState } from '../../core/store/AppState';
import { asyncDispatch } from '../../core/store/StoreUtil';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Metrics } from '../../Themes/Metrics';
import { FootBar } from '../../ui/FootBar';
import { CustomTextBox } from '../../ui/form/CustomTextBox';
import { useFields } from '../../ui/form/useFields';
import { Icon } from '../../ui/Icon';
import { LogoBand } from '../../ui/LogoBand';
import { ScreenView } from '../../ui/ScreenView';
import { Text } from '../../ui/text/Text';
import ProfileActions from '../profileSlice';
import { storedChoices } from './companyFields';
import {
  type Registration,
  registrationFields,
  registrationOf,
  registrationProblems,
} from './registrationFields';

/**
 * These are spread before the form's own props, so whatever the form sets for a field wins over an
 * entry of the same name here.
 */
const BOXES = {
  email: {
    label: 'Email',
    placeholder: 'Enter your email address',
    rightFinishingText: 'for daily excel',
    autoCapitalize: 'none',
    autoComplete: 'email',
    inputMode: 'email',
  },
  companyName: {
    label: 'Company Name',
    placeholder: 'Enter company name',
    rightFinishingText: 'grow your SME network',
    autoComplete: 'organization',
  },
  name: { label: 'Name', placeholder: 'Enter name', autoComplete: 'name' },
} as const;

/**
 * The patterns overlap: 'Company Name' matches both companyName and name.
 */
const SUBJECTS = { email: /e-?mail/i, companyName: /company/i, name: /name/i };

const Welcome = () => (
  <>
    <LogoBand />
    <View style={styles.welcome}>
      <Text aria-level={1} role="heading" style={styles.title}>
        Your Business profile
      </Text>
      <Text style={styles.line}>🔓 Just a step away to grow your SME network</Text>
      <View style={styles.excel}>
        <Icon name="ExcelIcon" width={20} />
        <Text style={styles.excelText}>Get daily excel based on your keywords</Text>
      </View>
    </View>
  </>
);

/** Takes from a new user what makes the account a complete one. */
export const RegistrationForm = ({ onClose }: { readonly onClose: () => void }) => {
  const { account, isIndianUser, userIpLocation } = useSelector(({ login }: AppState) => login);
  const known = registrationOf(account);
  const shown = registrationFields(account, userIpLocation.countryInfo);
  // The same check serves the form and the save below, so both judge a field alike.
  const problemsOf = registrationProblems(shown, known.name);
  const form = useFields<Registration>(known, {
    problemsOf,
    subjects: SUBJECTS,
    shown,
    locked: account?.appUserInfoDto?.loginEmail ? 'email' : undefined,
    name: 'registration',
  });

  // With true, whatever is valid is saved and the user then leaves the step; with false, the form
  // just closes after the save.
  const send = (isSkipping: boolean) => {
    Keyboard.dismiss();
    const save = async (values: Registration) => {
      // Worked out from the values handed to the save. If only companyName has a problem, the
      // other shown fields still go out.
      const problems = problemsOf(values);
      // A user who skips the rest may have begun it.
      const sent = shown.filter((field) => !problems[field]);
      // A function rather than a finished body: it builds on the stored account it is given, not
      // on the one from the last render. The stored choices go along because a save names them
      // all, though this form shows none of them.
      const changed = (stored: RoleDetail) => {
        const now = form.over(registrationOf(stored));
        return {
          ...storedChoices(stored.appUserInfoDto),
          ...Object.fromEntries(sent.map((field) => [field, now[field].trim()])),
          flowAction: isSkipping ? 'Skipped' : null,
        };
      };
      // Awaited so that a failed request rejects the save, and the form doesn't take it for done.
      await asyncDispatch(ProfileActions.profileRequest(changed, 'profileIncomplete'));
    };
    form.submit(
      save,
      isSkipping ? () => leaveStep(onClose) : onClose,
      isSkipping ? ['email'] : undefined,
    );
  };

  const submit = {
    text: !isIndianUser && account?.email ? 'Submit Profile' : 'Submit',
    isBusy: form.isBusy,
    // Wrapped so that nothing the button passes can be taken for isSkipping; an event object would
    // count as true and turn a submit into a skip.
    onPress: () => send(false),
  };
  // The order matters: the later entries replace the press handler of the plain skip, so this one
  // saves first, and is disabled while the form is busy.
  const skip = { ...skipStep(onClose), isDisabled: form.isBusy, onPress: () => send(true) };
  // Only a user abroad without a stored e-mail address may skip from the start. After a failure
  // the plain skip takes this button's place, for users at home too.
  const isSkippable = !isIndianUser && !account?.email;
  return (
    <ScreenView
      isWaiting={form.isWaiting}
      floatingFoooter={
        <FootBar
          buttons={[...(form.hasFailed ? [skipStep(onClose)] : isSkippable ? [skip] : []), submit]}
          refusal={form.refusal}
        />
      }
    >
      <Welcome />
      <View style={styles.fields}>
        {shown.map((field) => (
          <CustomTextBox
            {...BOXES[field]}
            {...form.field(field)}
            mandatory={field !== 'name' || known.name !== ''}
            key={field}
            onSubmitEditing={() => send(false)}
          />
        ))}
      </View>
    </ScreenView>
  );
};

const styles = StyleSheet.create({
  welcome: { alignItems: 'center', gap: 8, padding: Metrics.doubleBasePadding },
  title: { ...Fonts.make({ weight: 'SemiBold', size: 20 }), color: Colors.darkSlateBlue },
  line: { ...Fonts.make({ size: 14 }), lineHeight: 20, textAlign: 'center', color: Colors.subText },
  excel: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginTop: 4,
    paddingHorizontal: 14,
    paddingVertical: 10,
    borderRadius: 8,
    backgroundColor: 'rgba(34, 197, 94, 0.1)',
  },
  excelText: { ...Fonts.make({ weight: 'Medium', size: 14 }), color: '#166534' },
  fields: { paddingHorizontal: Metrics.doubleBasePadding },
});

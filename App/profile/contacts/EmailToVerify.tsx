/*
 * Puts a Verify link at the end of the text box for an address. Pressing it checks the trimmed
 * text, then either asks for the mail through the store or shows a problem at the box.
 */
import { StyleSheet, View } from 'react-native';
import MiscActions from '../../core/MiscSlice';
import { asyncDispatch } from '../../core/store/StoreUtil';
import { TextLink } from '../../ui/buttons/TextLink';
import { CustomTextBox } from '../../ui/form/CustomTextBox';
import type { LabelSettings, TextFieldProps } from '../../ui/form/fieldProps';
import { refinements } from '../../ui/form/formRefinements';
import { useSubmit } from '../../ui/form/useSubmit';

/** The user is told at the foot of the screen, whatever comes of it. */
const mailLink = (email: string): Promise<unknown> =>
  asyncDispatch(MiscActions.verifyEmail(email)).catch(() => undefined);

/** The user's own address, with a button that has a link mailed there. */
export const EmailToVerify = (field: TextFieldProps & LabelSettings) => {
  const { isBusy, error: problem, setError, submit } = useSubmit({ stays: true });
  // What the form finds wrong goes before what the link found.
  const error = field.error ?? problem;
  const verify = () => {
    const email = field.value.trim();
    // mailLink resolves even when the request fails, so a failure there leaves no error at the
    // box.
    if (refinements.email(email)) void submit(() => mailLink(email));
    else setError('Invalid email id.');
  };
  return (
    <CustomTextBox
      {...field}
      error={error}
      hasError={error !== undefined}
      onChange={(typed) => {
        // The problem was about the text as it stood when the link was pressed, so it goes with
        // the next change.
        setError(undefined);
        field.onChange(typed);
      }}
      tail={
        <View style={styles.tail}>
          <TextLink
            busyWith={isBusy ? 'Sending the link' : undefined}
            onPress={verify}
            text="Verify"
          />
        </View>
      }
    />
  );
};

const styles = StyleSheet.create({ tail: { minWidth: 68, alignItems: 'center' } });

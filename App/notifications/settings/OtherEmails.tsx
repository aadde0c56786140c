/*
 * Edits the further addresses for alerts with a text box, an Add button and removable chips. The
 * list belongs to the parent: this component keeps only the typed text and its error, and reports
 * additions and removals through onChange. Through the ref the parent can also call take, so that
 * an address typed but never added is not lost on saving.
 */
import { type Ref, useImperativeHandle, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { announce } from '../../platform/input/announce';
import { Button } from '../../ui/buttons/Button';
import { DataChips } from '../../ui/buttons/DataChips';
import { type ChoiceChange, isChosen } from '../../ui/choices/tickRules';
import { easeLayout } from '../../ui/easeLayout';
import { CustomTextBox } from '../../ui/form/CustomTextBox';
import { formStylesheet } from '../../ui/form/formStylesheet';
import { useRefusals } from '../../ui/form/scroll/wrongFields';
import { emailProblem, tidyEmail } from './alertSettings';

export interface EmailsHandle {
  /** Adds the address that is still in the field, if there is one, and says whether it is fine. */
  readonly take: () => boolean;
}

interface Props {
  readonly emails: readonly string[];
  readonly isLocked: boolean;
  readonly primaryEmail?: string;
  readonly onChange: (change: ChoiceChange) => void;
  readonly ref: Ref<EmailsHandle>;
}

/** Further addresses that get the alerts. */
export const OtherEmails = ({ emails, isLocked, primaryEmail, onChange, ref }: Props) => {
  const [typed, setTyped] = useState('');
  const [error, setError] = useState('');
  const { refuse } = useRefusals();

  // Serves the button, the keyboard's submit and take alike. The typed text is tidied, then
  // checked, and only a fine address empties the field; a wrong one stays there to be corrected.
  const add = (): boolean => {
    Keyboard.dismiss();
    const email = tidyEmail(typed);
    const problem = emailProblem(email, primaryEmail);
    setError(problem);
    // An empty text means that nothing is wrong.
    if (problem) {
      refuse();
      return false;
    }
    setTyped('');
    // One that stands there in other capitals is the same, and goes with its one chip.
    if (!isChosen(new Set(emails), email)) onChange({ add: [email], remove: [] });
    // This is spoken for a duplicate too, as the address is in the list either way.
    announce(`${email} added`);
    return true;
  };
  // An empty field is fine and adds nothing. Otherwise the answer is that of add, so a wrong
  // address gives false and shows its error. Without a dependency list the handle is renewed after
  // each render, which keeps take from reading an older typed text.
  useImperativeHandle(ref, () => ({ take: () => tidyEmail(typed) === '' || add() }));
  const remove = (email: string) => {
    Keyboard.dismiss();
    // An error about the typed text would be out of place after a removal; the text itself stays.
    setError('');
    easeLayout();
    onChange({ add: [], remove: [email] });
  };

  return (
    <View>
      <View style={styles.line}>
        <View style={styles.field}>
          <CustomTextBox
            autoCapitalize="none"
            autoComplete="email"
            autoCorrect={false}
            clearButtonMode="while-editing"
            editable={!isLocked}
            error={error}
            hasError={error !== ''}
            inputMode="email"
            label="Other Email ID’s"
            onChange={(text) => {
              // The message was about the text before this keystroke.
              setError('');
              setTyped(text);
            }}
            onSubmitEditing={add}
            placeholder="Enter Email ID"
            value={typed}
          />
        </View>
        <Button
          isDisabled={isLocked}
          isOutlined
          onPress={add}
          style={[formStylesheet.besideBox, styles.add]}
          text="+ Add"
        />
      </View>
      <DataChips disabled={isLocked} list={emails} onCross={remove} />
    </View>
  );
};

const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: 10 },
  field: { flex: 1 },
  add: { paddingHorizontal: 14 },
});

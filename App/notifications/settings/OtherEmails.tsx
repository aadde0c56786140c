import { type Ref, useImperativeHandle, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { announce } from '../../platform/input/announce';
import { Button } from '../../ui/buttons/Button';
import { DataChips } from '../../ui/buttons/DataChips';
import { easeLayout } from '../../ui/easeLayout';
import { CustomTextBox } from '../../ui/form/CustomTextBox';
import { formStylesheet } from '../../ui/form/formStylesheet';
import { useRefusals } from '../../ui/form/scroll/wrongFields';
import { emailProblem, tidyEmail, withEmail } from './alertSettings';

export interface EmailsHandle {
  /** All addresses, with the one that is still in the field; nothing if that can't be added. */
  readonly take: () => readonly string[] | undefined;
}

interface Props {
  readonly emails: readonly string[];
  readonly isLocked: boolean;
  readonly primaryEmail?: string;
  readonly onChange: (emails: readonly string[]) => void;
  readonly ref: Ref<EmailsHandle>;
}

/** Further addresses that get the alerts. */
export const OtherEmails = ({ emails, isLocked, primaryEmail, onChange, ref }: Props) => {
  const [typed, setTyped] = useState('');
  const [error, setError] = useState('');
  const { refuse } = useRefusals();

  const add = (): readonly string[] | undefined => {
    Keyboard.dismiss();
    const email = tidyEmail(typed);
    const problem = emailProblem(email, primaryEmail);
    setError(problem);
    if (problem) {
      refuse();
      return undefined;
    }
    setTyped('');
    const more = withEmail(emails, email);
    onChange(more);
    announce(`${email} added`);
    return more;
  };
  useImperativeHandle(ref, () => ({ take: () => (tidyEmail(typed) ? add() : emails) }));
  const remove = (_: string, removed: number) => {
    Keyboard.dismiss();
    setError('');
    easeLayout();
    onChange(emails.filter((_email, index) => index !== removed));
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
            onChange={setTyped}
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

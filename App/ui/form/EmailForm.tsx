import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '../buttons/Button';
import { CustomTextBox } from './CustomTextBox';
import { useSubmit } from './useSubmit';

interface Props {
  /** The address to start with. */
  readonly address?: string;
  /** What is wrong with an address, if anything. */
  readonly check: (email: string) => string;
  readonly submitText: string;
  /** The form is gone after it; what it fails with is said below the address. */
  readonly onSubmit: (email: string) => void | Promise<void>;
}

/** Takes an e-mail address once it reads as one. */
export const EmailForm = ({ address = '', check, submitText, onSubmit }: Props) => {
  const [email, setEmail] = useState(address);
  const { isBusy, error = '', setError, submit } = useSubmit();
  const send = () => {
    const problem = check(email);
    if (problem) setError(problem);
    else void submit(async () => onSubmit(email));
  };
  return (
    <View style={styles.form}>
      <CustomTextBox
        autoCapitalize="none"
        autoComplete="email"
        error={error}
        hasError={error !== ''}
        inputMode="email"
        label="Email id"
        mandatory
        onChange={(typed) => {
          setEmail(typed);
          setError(undefined);
        }}
        onSubmitEditing={send}
        placeholder="Enter your email id"
        value={email}
      />
      <Button isBusy={isBusy} onPress={send} text={submitText} />
    </View>
  );
};

const styles = StyleSheet.create({ form: { alignSelf: 'stretch' } });

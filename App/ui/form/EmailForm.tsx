import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '../Button';
import { CustomTextBox } from './CustomTextBox';

interface Props {
  /** The address to start with. */
  readonly address?: string;
  /** What is wrong with an address, if anything. */
  readonly check: (email: string) => string;
  readonly submitText: string;
  readonly onSubmit: (email: string) => void;
}

/** Takes an e-mail address once it reads as one. */
export const EmailForm = ({ address = '', check, submitText, onSubmit }: Props) => {
  const [email, setEmail] = useState(address);
  const [error, setError] = useState('');
  const submit = () => {
    const problem = check(email);
    setError(problem);
    if (!problem) onSubmit(email);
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
        onChange={setEmail}
        onSubmitEditing={submit}
        placeholder="Enter your email id"
        value={email}
      />
      <Button onPress={submit} text={submitText} />
    </View>
  );
};

const styles = StyleSheet.create({ form: { alignSelf: 'stretch' } });

import { StyleSheet, View } from 'react-native';
import { Button } from '../buttons/Button';
import { Loading } from '../states/Loading';
import { CustomTextBox } from './CustomTextBox';
import type { DraftRules } from './useDraft';
import { useFields } from './useFields';

interface Props extends Pick<DraftRules, 'name' | 'about'> {
  /** The address to start with. */
  readonly address?: string;
  /** What is wrong with an address, if anything. */
  readonly check: (email: string) => string;
  readonly submitText: string;
  /** What it fails with is said below the address. */
  readonly onSubmit: (email: string) => void | Promise<void>;
  /** What follows; nothing does when the user has closed the form meanwhile. */
  readonly onSent?: () => void;
}

/** Whatever the server refuses is about the address. */
const SUBJECTS = { email: /./ };

/** Takes an e-mail address once it reads as one. */
export const EmailForm = (props: Props) => {
  const { address = '', name, about, check, submitText, onSubmit, onSent } = props;
  const form = useFields(
    { email: address },
    {
      problemsOf: ({ email }) => ({ email: check(email) || undefined }),
      subjects: SUBJECTS,
      name,
      about,
    },
  );
  const send = () => void form.submit(async ({ email }) => onSubmit(email), onSent);
  if (form.isWaiting) return <Loading />;
  return (
    <View style={styles.form}>
      <CustomTextBox
        {...form.field('email')}
        autoCapitalize="none"
        autoComplete="email"
        inputMode="email"
        label="Email id"
        mandatory
        onSubmitEditing={send}
        placeholder="Enter your email id"
      />
      <Button isBusy={form.isBusy} onPress={send} text={submitText} />
    </View>
  );
};

const styles = StyleSheet.create({ form: { alignSelf: 'stretch' } });

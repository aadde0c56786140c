/*
 * Shows one of three modals about the user's e-mail address: adding one, verifying one, or telling
 * that a verification link has been sent. The title key selects the texts and the address to start
 * from; the last kind offers a resend, while the others show a form. The address is checked here,
 * but sending is left to the callbacks.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { EMAIL_REGEX } from '../../core/regexPatterns';
import type { AppState } from '../../core/store/AppState';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Metrics } from '../../Themes/Metrics';
import { TextLink } from '../../ui/buttons/TextLink';
import { FormCard } from '../../ui/FormCard';
import { EmailForm } from '../../ui/form/EmailForm';
import { Text } from '../../ui/text/Text';
import { type EmailModalTitle, NOT_VERIFIED } from './emailModalTitles';

interface Props {
  readonly modalTitle: EmailModalTitle;
  readonly userEmail?: string;
  readonly onClose: () => void;
  /** The form waits for it, and stays with the address when it fails. */
  readonly onSubmit: (answer: {
    readonly email: string;
    readonly title: EmailModalTitle;
  }) => Promise<void>;
  /** Runs after it, unless the user has closed the modal by then. */
  readonly onSent?: () => void;
  readonly onResend: (answer: { readonly email: string }) => void;
}

/**
 * All three entries are built on each call and one is picked. Only the text for VERIFIED_EMAIL
 * uses the address.
 */
const textsOf = (title: EmailModalTitle, email: string) =>
  ({
    ADD_EMAIL: {
      title: 'Add email id',
      description: 'Please add your email id to get tender\ndetails on your email',
    },
    VERIFY_EMAIL: {
      title: 'Verify your email',
      description: NOT_VERIFIED,
    },
    VERIFIED_EMAIL: {
      title: 'Verify your email',
      description: `Verification link has been sent to your email id ${email}. Please click on the link to verify`,
    },
  })[title];

const INVALID = 'Invalid email, please enter valid email id';

/**
 * The form's check: an empty string means that the address is accepted, any other string is the
 * message to show. Emptiness is tested first, so that it gets its own message and not the one for
 * a malformed address.
 */
const problemOf = (email: string): string => {
  if (email === '') return 'Email cannot be empty';
  return EMAIL_REGEX.test(email) ? '' : INVALID;
};

/** Asks for an e-mail address, or for its verification, for as long as it is mounted. */
export const EmailModal = ({
  modalTitle,
  userEmail,
  onClose,
  onSubmit,
  onSent,
  onResend,
}: Props) => {
  // May be undefined, as the optional chain below allows; the address then falls back to an empty
  // string.
  const account = useSelector(({ login }: AppState) => login.account);
  const address =
    modalTitle === 'ADD_EMAIL' ? '' : userEmail || (account?.appUserInfoDto?.email ?? '');
  const { title, description } = textsOf(modalTitle, address);
  return (
    <FormCard icon="YellowMail" description={description} onClose={onClose} title={title}>
      {modalTitle === 'VERIFIED_EMAIL' ? (
        <View style={styles.resend}>
          <Text style={styles.question}>Didn't receive the email?</Text>
          <TextLink onPress={() => onResend({ email: address })} text="Resend" />
        </View>
      ) : (
        <EmailForm
          address={address}
          check={problemOf}
          name="email id"
          onSent={onSent}
          onSubmit={(email) => onSubmit({ email, title: modalTitle })}
          submitText="Verify"
        />
      )}
    </FormCard>
  );
};

const styles = StyleSheet.create({
  question: { ...Fonts.make({ size: 14 }), color: Colors.subText },
  resend: { flexDirection: 'row', alignItems: 'center', gap: Metrics.smallMargin },
});

/*
 * Shows a dialog about the user's e-mail address in one of three forms, chosen by modalTitle. Two
 * of them hold a text box whose content is checked on the device before it goes to onSubmit; the
 * third says that a link has been sent and offers to send it again. The dialog keeps only the
 * typed address and the error, and leaves sending, closing and the change from one form to another
 * to its parent.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import type { AppState } from '../core/AppState';
import { EMAIL_REGEX } from '../core/regexPatterns';
import { Colors } from '../Themes/Colors';
import { Fonts } from '../Themes/Fonts';
import { Metrics } from '../Themes/Metrics';
import { Button } from '../ui/Button';
import { CustomTextBox } from '../ui/form/CustomTextBox';
import { Icon } from '../ui/Icon';
import { IconButton } from '../ui/IconButton';
import { Modal } from '../ui/Modal';
import { Text } from '../ui/Text';
import { TextLink } from '../ui/TextLink';
import type { EmailModalTitle } from './emailModalTitles';

interface Props {
  readonly modalTitle: EmailModalTitle;
  readonly userEmail?: string;
  readonly onClose: () => void;
  /**
   * The title goes along, so that one handler can tell an added address from one to be verified.
   */
  readonly onSubmit: (answer: { readonly email: string; readonly title: EmailModalTitle }) => void;
  /**
   * Nothing is closed on a resend; the dialog stays until the parent takes it away.
   */
  readonly onResend: (answer: { readonly email: string }) => void;
}

/**
 * The address appears only in the VERIFIED_EMAIL text, but all three entries are built on each
 * call.
 */
const textsOf = (title: EmailModalTitle, email: string) =>
  ({
    ADD_EMAIL: {
      title: 'Add email id',
      description: 'Please add your email id to get tender\ndetails on your email',
    },
    VERIFY_EMAIL: {
      title: 'Verify your email',
      description: 'Your email needs to be verified before continuing',
    },
    VERIFIED_EMAIL: {
      title: 'Verify your email',
      description: `Verification link has been sent to your email id ${email}. Please click on the link to verify`,
    },
  })[title];

const INVALID = 'Invalid email, please enter valid email id';

/** Asks for an e-mail address, or for its verification, for as long as it is mounted. */
export const EmailModal = ({ modalTitle, userEmail, onClose, onSubmit, onResend }: Props) => {
  // The store is read once for the first value, so a later change of the account doesn't draw the
  // dialog again.
  const { getState } = useStore<AppState>();
  // Runs on mounting only: a new modalTitle or userEmail leaves the address as it is unless the
  // parent remounts the dialog. An empty userEmail counts as none and gives way to the account's
  // address, and without that the box starts empty.
  const [email, setEmail] = useState(() =>
    modalTitle === 'ADD_EMAIL'
      ? ''
      : userEmail || (getState().login.account?.appUserInfoDto?.email ?? ''),
  );
  const [error, setError] = useState('');
  const { title, description } = textsOf(modalTitle, email);

  // Both the button and the keyboard's submit key end here. The button is disabled for an empty
  // box, but the key isn't held back by that.
  const verify = () => {
    if (!EMAIL_REGEX.test(email)) {
      setError(INVALID);
      return;
    }
    // Closing comes first, so that whatever onSubmit brings up isn't closed again by this call.
    onClose();
    onSubmit({ email, title: modalTitle });
  };

  return (
    <Modal
      animationType="fade"
      applyAppGradient={false}
      backdropColor="rgba(0, 57, 107, 0.7)"
      height="auto"
      hideModalContentWhileAnimating
      label={title}
      onBackButtonPress={onClose}
      onBackdropPress={onClose}
      style={styles.middle}
      visible
      width="90%"
    >
      <View style={styles.card}>
        <View style={styles.close}>
          <IconButton label="Close" name="CloseBlackIcon" onPress={onClose} size={14} />
        </View>
        <Icon name="YellowMail" width={56} />
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        <Text style={styles.description}>{description}</Text>
        {modalTitle === 'VERIFIED_EMAIL' ? (
          <View style={styles.resend}>
            <Text style={styles.description}>Didn't receive the email?</Text>
            <TextLink onPress={() => onResend({ email })} text="Resend" />
          </View>
        ) : (
          <View style={styles.form}>
            <CustomTextBox
              autoCapitalize="none"
              autoComplete="email"
              error={error}
              hasError={error !== ''}
              inputMode="email"
              label="Email id"
              onChange={setEmail}
              onSubmitEditing={verify}
              placeholder="Enter your email id"
              value={email}
            />
            <Button isDisabled={email === ''} onPress={verify} text="Verify" />
          </View>
        )}
      </View>
    </Modal>
  );
};

const styles = StyleSheet.create({
  middle: { justifyContent: 'center' },
  card: {
    alignItems: 'center',
    gap: Metrics.baseMargin,
    padding: Metrics.doubleBasePadding,
    borderRadius: 10,
    backgroundColor: Colors.white,
  },
  close: { alignSelf: 'flex-end' },
  title: { ...Fonts.make({ weight: 'SemiBold', size: 18 }), color: Colors.darkSlateBlue },
  description: {
    ...Fonts.make({ size: 14 }),
    lineHeight: 20,
    textAlign: 'center',
    color: Colors.subText,
  },
  resend: { flexDirection: 'row', alignItems: 'center', gap: Metrics.smallMargin },
  form: { alignSelf: 'stretch' },
});

/*
 * Has the signed-in user ask for a one-time password and type it in to finish the deletion. The
 * hook holds the state, and its isSent switches the page between two forms. Before, the buttons go
 * back or ask for a password; after, the field appears, Submit sends what was typed and Back drops
 * the password without leaving the page. The contact is shown for reading only.
 */
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import type { Country } from '../../core/contact/country';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { IconButton } from '../../ui/buttons/IconButton';
import { CustomPhoneBox } from '../../ui/form/CustomPhoneBox';
import { CustomTextBox } from '../../ui/form/CustomTextBox';
import { Text } from '../../ui/text/Text';
import { getIsLoggedIn } from '../session/sessionSelectors';
import { OtpField } from '../signIn/OtpField';
import { WithAccount } from '../WithAccount';
import { DeletionPage } from './DeletionPage';
import { useDeletionPassword } from './useDeletionPassword';

interface Props {
  /**
   * May be empty. The email box takes the place of the phone box only when this is empty and there
   * is an email.
   */
  readonly mobile: string;
  /** Where the password goes when the account has no number. */
  readonly email?: string;
  readonly country: Country;
  readonly onBack: () => void;
  readonly onCancel: () => void;
  /**
   * Called once the deletion request has gone through, not when it is sent.
   */
  readonly onDeleted: () => void;
}

/**
 * Fills the onChange of the two boxes that can't be edited.
 */
const nothing = (): void => {};

/** Has the owner of the account prove the number or the address. */
export const VerificationPage = ({
  mobile,
  email,
  country,
  onBack,
  onCancel,
  onDeleted,
}: Props) => {
  // The hook gets the number and never the address, so an account without a number passes an empty
  // string here.
  const password = useDeletionPassword(mobile, country.countryCode, onDeleted);
  // While seconds are left, the field gets a waiting text: 12 gives "Resend OTP (12)". At 0 it
  // gets undefined instead.
  const { isSent, secondsLeft } = password;
  // The session can end while the page is open. The second button is then disabled, while Back and
  // Close still work.
  const isSignedIn = useSelector(getIsLoggedIn);
  return (
    <DeletionPage
      buttons={[
        {
          text: 'Back',
          isDisabled: password.isSubmitting,
          onPress: isSent ? password.forget : onBack,
        },
        {
          text: isSent ? 'Submit' : 'Get OTP',
          isOutlined: true,
          isBusy: password.isBusy,
          isDisabled: !isSignedIn,
          onPress: isSent ? password.submit : password.ask,
        },
      ]}
      action={
        <IconButton fill={Colors.white} label="Close" name="Cross" onPress={onCancel} size={20} />
      }
      isRounded
    >
      <Text style={styles.text}>Verify your credentials to continue the account deletion</Text>
      <WithAccount>
        {() =>
          !mobile && email ? (
            <CustomTextBox
              editable={false}
              label="Email Id"
              mandatory
              onChange={nothing}
              value={email}
            />
          ) : (
            <CustomPhoneBox
              countryInfo={country}
              editable={false}
              label="Mobile Number"
              mandatory
              onChange={nothing}
              placeholder="Enter mobile number"
              value={mobile}
            />
          )
        }
      </WithAccount>
      {isSent && (
        <OtpField
          error={password.error}
          isResending={password.isAsking}
          isSubmitting={password.isSubmitting}
          onChange={password.type}
          onResend={password.ask}
          onSubmit={password.submit}
          ref={password.field}
          value={password.otp}
          waiting={secondsLeft > 0 ? `Resend OTP (${secondsLeft})` : undefined}
        />
      )}
    </DeletionPage>
  );
};

const styles = StyleSheet.create({
  text: {
    ...Fonts.make({ size: 14 }),
    marginBottom: 24,
    lineHeight: 20,
    color: Colors.darkSlateBlueAlpha70,
  },
});

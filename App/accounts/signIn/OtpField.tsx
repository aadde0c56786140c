import type { ReactNode, Ref } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { TextLink } from '../../ui/buttons/TextLink';
import { CustomTextBox } from '../../ui/form/CustomTextBox';
import { Spinner } from '../../ui/states/Spinner';
import { Text } from '../../ui/text/Text';

interface Props {
  readonly value: string;
  readonly error?: string;
  readonly onChange: (otp: string) => void;
  readonly onSubmit: () => void;
  /** What stands in place of "Resend OTP" until a new password may be asked for. */
  readonly waiting?: string;
  readonly isResending?: boolean;
  /** No other password may take the place of one that is being checked. */
  readonly isSubmitting: boolean;
  readonly onResend: () => void;
  readonly ref?: Ref<TextInput>;
}

/** Takes a one-time password, and offers to send it again. */
export const OtpField = ({
  value,
  error,
  onChange,
  onSubmit,
  waiting,
  isResending = false,
  isSubmitting,
  onResend,
  ref,
}: Props) => {
  const resend = (): ReactNode => {
    if (isResending) return <Spinner accessibilityLabel="Sending" />;
    if (waiting) return <Text style={styles.waiting}>{waiting}</Text>;
    if (isSubmitting) return null;
    return <TextLink onPress={onResend} text="Resend OTP" />;
  };
  return (
    <CustomTextBox
      autoComplete="one-time-code"
      autoFocus
      blurOnSubmit={false}
      error={error}
      hasError={Boolean(error)}
      inputMode="numeric"
      label="OTP"
      mandatory
      maxLength={6}
      onChange={onChange}
      onSubmitEditing={onSubmit}
      placeholder="Enter OTP"
      ref={ref}
      returnKeyType="done"
      selectTextOnFocus
      tail={<View style={styles.resend}>{resend()}</View>}
      value={value}
    />
  );
};

const styles = StyleSheet.create({
  resend: { minWidth: 110, alignItems: 'center', paddingHorizontal: 8 },
  waiting: { ...Fonts.make({ size: 13 }), color: Colors.darkSlateBlueAlpha70 },
});

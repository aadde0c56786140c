/*
 * Offers the two fields that say where the password goes, a mobile number or an email address.
 * Both take their shared behaviour from one function, which ties them to the step: its error is
 * shown, its state locks the text, and the keyboard's done key asks for the password.
 */
import type { Ref } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import type { Country } from '../../core/contact/country';
import { Colors } from '../../Themes/Colors';
import { CustomPhoneBox } from '../../ui/form/CustomPhoneBox';
import { CustomTextBox } from '../../ui/form/CustomTextBox';
import { Icon } from '../../ui/Icon';
import type { OneTimePassword } from './useOneTimePassword';

interface Props {
  readonly step: OneTimePassword;
  readonly value: string;
  readonly onChange: (text: string) => void;
  readonly autoFocus?: boolean;
  /**
   * Locks the field for a reason of the parent's own, on top of the locking while a password is
   * asked for and after it is sent.
   */
  readonly isLocked?: boolean;
  readonly ref?: Ref<TextInput>;
}

/** What the number and the address have in common. They stay as they are once a password is sent. */
const common = ({ step, value, onChange, autoFocus, isLocked, ref }: Props) => ({
  autoFocus,
  blurOnSubmit: false,
  editable: !isLocked && !step.isAsking && !step.isSent,
  error: step.targetError,
  hasError: step.targetError !== undefined,
  mandatory: true,
  // An error speaks of the old text, so it goes with the first change.
  onChange: (text: string) => {
    step.clearTargetError();
    onChange(text);
  },
  onSubmitEditing: step.ask,
  ref,
  returnKeyType: 'done' as const,
  selectTextOnFocus: true,
  value,
});

interface MobileProps extends Props {
  readonly country: Country;
  readonly label?: string;
  /** Takes the country that the user picks; without it the country stays. */
  readonly onCountry?: (country: Country) => void;
}

/**
 * The country can no longer be picked once a password is sent, since that password belongs to the
 * number under the old country.
 */
export const MobileField = ({
  country,
  label = 'Mobile Number',
  onCountry,
  ...field
}: MobileProps) => (
  <CustomPhoneBox
    {...common(field)}
    countryInfo={country}
    label={label}
    onCountry={field.step.isSent ? undefined : onCountry}
    placeholder="Enter mobile number"
  />
);

export const EmailField = ({ onChange, ...field }: Props) => (
  <CustomTextBox
    {...common({ ...field, onChange: (text) => onChange(text.trim()) })}
    autoCapitalize="none"
    autoComplete="email"
    autoCorrect={false}
    inputMode="email"
    label="Email Id"
    lead={
      <View style={styles.lead}>
        <Icon fill={Colors.darkSlateBlue} name="Email" width={18} />
      </View>
    }
    maxLength={200}
    placeholder="Enter Email Id"
  />
);

const styles = StyleSheet.create({ lead: { alignItems: 'center' } });

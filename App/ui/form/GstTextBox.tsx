/*
 * Draws a text box for a GST number and puts the progress of its verification behind the text.
 * Each change first loses what MULTIPLE_SPACE_REGEX matches and is then cut to GST_NUMBER_LENGTH;
 * in the other order, pasted blanks would use up room and push the last characters out. The caller
 * holds both the text and the state.
 */
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import type { GstState } from '../../core/Enums';
import { GST_NUMBER_LENGTH } from '../../core/gstTask';
import { MULTIPLE_SPACE_REGEX } from '../../core/regexPatterns';
import { Fonts } from '../../Themes/Fonts';
import { Spinner } from '../states/Spinner';
import { Text } from '../text/Text';
import { CustomTextBox } from './CustomTextBox';
import type { LabelSettings, TextFieldProps } from './fieldProps';

/**
 * It may use styles from further down, as it runs only when it is drawn, after the module has
 * loaded.
 */
const Verified = () => (
  <View style={styles.badge}>
    <Text style={styles.verified}>Verified</Text>
  </View>
);

/** What stands beside the number, for how far its verification has come. */
const TAILS: { readonly [State in GstState]?: ReactElement } = {
  VERIFYING: <Spinner accessibilityLabel="Verifying" size={20} />,
  VERIFIED: <Verified />,
};

interface Props extends TextFieldProps, Omit<LabelSettings, 'help'> {
  /**
   * A state without an entry in TAILS leaves the box without a tail.
   */
  readonly gstState: GstState;
}

/** Takes a number without the blanks that come along when it is pasted. */
export const GstTextBox = ({ gstState, onChange, ...field }: Props) => (
  <CustomTextBox
    autoCapitalize="characters"
    autoCorrect={false}
    {...field}
    onChange={(text) =>
      onChange(text.replace(MULTIPLE_SPACE_REGEX, '').slice(0, GST_NUMBER_LENGTH))
    }
    tail={TAILS[gstState]}
  />
);

const styles = StyleSheet.create({
  badge: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 5,
    backgroundColor: 'rgba(34, 197, 94, 0.1)',
  },
  verified: { ...Fonts.make({ size: 14 }), color: '#166534' },
});

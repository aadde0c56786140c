import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import type { GstState } from '../../core/Enums';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Metrics } from '../../Themes/Metrics';
import { Spinner } from '../Spinner';
import { Text } from '../Text';
import { BoxedInput } from './BoxedInput';
import { FieldFrame } from './FieldFrame';
import type { LabelSettings, TextFieldProps } from './fieldProps';
import { formStylesheet } from './formStylesheet';

interface Props extends TextFieldProps, Omit<LabelSettings, 'help'> {
  readonly gstState: GstState;
}

/** A GST number, with how far its verification has come beside it. */
export const GstTextBox = ({ gstState, ...field }: Props) => {
  const messageId = useId();
  const isVerified = gstState === 'VERIFIED';
  return (
    <FieldFrame
      error={field.error}
      hasError={field.hasError}
      label={field.label}
      mandatory={field.mandatory}
      messageId={messageId}
    >
      <View style={styles.row}>
        <BoxedInput
          autoCapitalize="characters"
          autoCorrect={false}
          {...field}
          messageId={messageId}
          style={[styles.input, isVerified && formStylesheet.joinedRight]}
        />
        {isVerified && (
          <View style={styles.badge}>
            <Text style={styles.verified}>Verified</Text>
          </View>
        )}
        {gstState === 'VERIFYING' && <Spinner aria-label="Verifying" style={styles.spinner} />}
      </View>
    </FieldFrame>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  input: { flex: 1, minWidth: 0 },
  badge: {
    minWidth: 65,
    minHeight: Metrics.touchTarget,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderWidth: 1,
    borderLeftWidth: 0,
    borderColor: Colors.formBorderColorGrey,
    borderTopRightRadius: 5,
    borderBottomRightRadius: 5,
    backgroundColor: 'rgba(34, 197, 94, 0.1)',
  },
  verified: { ...Fonts.make({ size: 14 }), color: Colors.primaryGreen },
  spinner: { marginHorizontal: 5 },
});

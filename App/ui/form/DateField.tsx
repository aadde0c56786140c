import { StyleSheet, View } from 'react-native';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { DatePicker } from '../sheets/DatePicker';
import { Text } from '../text/Text';
import type { DateConfig, DateValue } from './fieldConfig';
import type { FieldProps } from './fieldProps';
import { formStylesheet } from './formStylesheet';

type Props = FieldProps<DateValue> & DateConfig['attrs'];

/** A date under its label. */
export const DateField = ({
  label = '',
  value,
  onChange,
  hasError = false,
  error,
  ...limits
}: Props) => {
  const message = hasError ? error : undefined;
  return (
    <View style={styles.field}>
      <Text aria-hidden style={styles.label}>
        {label}
      </Text>
      <DatePicker
        {...limits}
        label={message ? `${label} (${message})` : label}
        onDateChange={onChange}
        timeStamp={value}
      />
      <View aria-live="polite">
        {message ? <Text style={formStylesheet.errorBlock}>{message}</Text> : null}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  field: { paddingVertical: 8 },
  label: { ...Fonts.make({ size: 14 }), marginBottom: 5, color: Colors.darkSlateBlueAlpha70 },
});

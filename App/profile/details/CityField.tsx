/*
 * Looks like a text box but works as a button: the frame is that of the other fields, and a press
 * is left to the caller. A screen reader hears label and value together, "City Pune" for instance,
 * or just "City" while none is picked.
 */
import { Pressable, StyleSheet } from 'react-native';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import type { FieldProps } from '../../ui/form/fieldProps';
import { MaterialFrame } from '../../ui/form/MaterialFrame';
import { Text } from '../../ui/text/Text';

interface Props extends FieldProps<string> {
  readonly onPress: () => void;
}

/** The city, which is picked from those that the server knows. */
export const CityField = ({ onPress, ...field }: Props) => (
  <MaterialFrame field={field}>
    {() => (
      <Pressable
        aria-label={`${field.label ?? ''} ${field.value}`.trim()}
        onPress={onPress}
        role="button"
        style={styles.face}
      >
        <Text style={styles.city}>{field.value}</Text>
      </Pressable>
    )}
  </MaterialFrame>
);

const styles = StyleSheet.create({
  face: { flexGrow: 1, justifyContent: 'center' },
  city: { ...Fonts.make({ size: 16 }), paddingRight: 44, color: Colors.darkSlateBlue },
});

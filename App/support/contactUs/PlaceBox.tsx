/*
 * Draws a form field in the form's box style that works as a button: a press calls `onPress`, and
 * the choice comes back from the parent as `value`. It keeps no state of its own.
 */
import { useId } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { FieldFrame } from '../../ui/form/FieldFrame';
import { boxStyle } from '../../ui/form/formStylesheet';
import { Text } from '../../ui/text/Text';

interface Props {
  readonly label: string;
  /**
   * An empty string counts as nothing chosen: the placeholder then takes its place, both in the
   * box and in the label that is read out.
   */
  readonly value: string;
  readonly placeholder: string;
  readonly editable: boolean;
  readonly onPress: () => void;
}

/** A place in a box, picked on a sheet of its own. */
export const PlaceBox = ({ label, value, placeholder, editable, onPress }: Props) => (
  <FieldFrame label={label} messageId={useId()}>
    <Pressable
      aria-label={`${label}: ${value || placeholder}`}
      disabled={!editable}
      onPress={onPress}
      role="button"
      style={[boxStyle({ isEditable: editable }), styles.box]}
    >
      <Text style={[styles.text, !value && styles.placeholder]}>{value || placeholder}</Text>
    </Pressable>
  </FieldFrame>
);

const styles = StyleSheet.create({
  box: { justifyContent: 'center' },
  text: { ...Fonts.make({ size: 14 }), color: Colors.textBlack },
  placeholder: { color: Colors.subText },
});

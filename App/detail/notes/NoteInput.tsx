/*
 * Binds one field of the notes to a text box, taking its label, hint, keyboard and limit from the
 * field's description. The value is controlled from outside, and each change is reported together
 * with the field's key.
 */
import { StyleSheet } from 'react-native';
import { CustomTextBox } from '../../ui/form/CustomTextBox';
import { formStylesheet } from '../../ui/form/formStylesheet';
import { isLongField, keyboardOf, type UserNoteField } from './noteFields';

/**
 * An error of undefined means no fault; any string, even an empty one, marks the box as faulty.
 */
interface Props {
  readonly field: UserNoteField;
  readonly value: string;
  readonly isEditable: boolean;
  readonly error?: string;
  readonly onChange: (key: string, text: string) => void;
}

/** Takes several lines, of which a short field shows one. */
export const NoteInput = ({ field, value, isEditable, error, onChange }: Props) => {
  // A limit of 80 makes a short field and 250 a long one. Without a limit the field counts as
  // long, and its text isn't capped.
  const { key, label, placeHolder, limit } = field;
  return (
    <CustomTextBox
      autoCapitalize="none"
      autoCorrect={false}
      boxStyle={!isLongField(field) && styles.oneLine}
      clearButtonMode="while-editing"
      editable={isEditable}
      error={error}
      hasError={error !== undefined}
      inputMode={keyboardOf(field)}
      label={label}
      maxLength={limit}
      multiline
      onChange={(text) => onChange(key, text)}
      placeholder={placeHolder}
      value={value}
    />
  );
};

/**
 * Fixes the height, since a multiline box could otherwise grow with its text.
 */
const styles = StyleSheet.create({ oneLine: { height: formStylesheet.box.minHeight } });

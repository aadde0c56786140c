import { useId } from 'react';
import { StyleSheet } from 'react-native';
import { Metrics } from '../../Themes/Metrics';
import { BoxedInput } from '../../ui/form/BoxedInput';
import { FieldFrame } from '../../ui/form/FieldFrame';
import { isLongField, keyboardOf, type UserNoteField } from './noteFields';

interface Props {
  readonly field: UserNoteField;
  readonly value: string;
  readonly isEditable: boolean;
  readonly onChange: (key: string, text: string) => void;
}

/** Takes several lines, of which a short field shows one. */
export const NoteInput = ({ field, value, isEditable, onChange }: Props) => {
  const messageId = useId();
  const { key, label, placeHolder, limit } = field;
  return (
    <FieldFrame label={label} messageId={messageId}>
      <BoxedInput
        autoCapitalize="none"
        autoCorrect={false}
        clearButtonMode="while-editing"
        editable={isEditable}
        inputMode={keyboardOf(field)}
        label={label}
        maxLength={limit}
        messageId={messageId}
        multiline
        onChange={(text) => onChange(key, text)}
        placeholder={placeHolder}
        style={!isLongField(field) && styles.oneLine}
        value={value}
      />
    </FieldFrame>
  );
};

const styles = StyleSheet.create({
  oneLine: { height: Metrics.touchTarget, paddingVertical: 12 },
});

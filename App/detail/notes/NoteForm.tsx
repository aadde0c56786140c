import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { Button } from '../../ui/buttons/Button';
import { formStylesheet } from '../../ui/form/formStylesheet';
import { useSubmit } from '../../ui/form/useSubmit';
import { Text } from '../../ui/text/Text';
import { NoteInput } from './NoteInput';
import { isBlankNote, type UserNote, type UserNoteField } from './noteFields';

interface Props {
  readonly fields: readonly UserNoteField[];
  readonly note: UserNote;
  readonly onChange: (key: string, text: string) => void;
  readonly onCancel: () => void;
  /** Saves the note and closes the form. When it fails, the form says why and the text stays. */
  readonly onSave: () => Promise<void>;
}

export const NoteForm = ({ fields, note, onChange, onCancel, onSave }: Props) => {
  const { isBusy, error, refuse, submit } = useSubmit();
  const [isRefused, setIsRefused] = useState(false);
  const save = () => {
    Keyboard.dismiss();
    const isBlank = isBlankNote(note);
    setIsRefused(isBlank);
    if (isBlank) refuse();
    else void submit(onSave);
  };
  return (
    <View>
      {fields.map((field, place) => (
        <NoteInput
          error={
            place === 0 && isRefused && isBlankNote(note)
              ? 'Please enter atlease one value'
              : undefined
          }
          field={field}
          isEditable={!isBusy}
          key={field.key}
          onChange={onChange}
          value={note[field.key] ?? ''}
        />
      ))}
      <View aria-live="polite">
        {error ? <Text style={[formStylesheet.errorBlock, styles.refusal]}>{error}</Text> : null}
      </View>
      <View style={styles.buttons}>
        <Button
          isDisabled={isBusy}
          isOutlined
          onPress={onCancel}
          style={styles.half}
          text="Cancel"
        />
        <Button isBusy={isBusy} onPress={save} style={styles.half} text="Save Notes" />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  refusal: { marginTop: 0, marginBottom: 12 },
  buttons: { flexDirection: 'row', gap: 12 },
  half: { flex: 1 },
});

/*
 * Shows the inputs for a note with Cancel and Save, and stops a blank note before it reaches the
 * caller. The text itself lives with the caller: each change goes out through onChange and comes
 * back in note. The only state here is whether the last attempt to save was refused for blankness.
 * Errors of saving appear in a live region that stays mounted while empty, so that screen readers
 * announce a text arriving in it.
 */
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { Button } from '../../ui/buttons/Button';
import { formStylesheet } from '../../ui/form/formStylesheet';
import type { useDraft } from '../../ui/form/useDraft';
import { Text } from '../../ui/text/Text';
import { NoteInput } from './NoteInput';
import { isBlankNote, type UserNote, type UserNoteField } from './noteFields';

interface Props extends Pick<ReturnType<typeof useDraft>, 'isBusy' | 'error' | 'refuse'> {
  /**
   * The order counts: the message about a blank note hangs on the first field.
   */
  readonly fields: readonly UserNoteField[];
  /**
   * May hold the tender's id as well, which isBlankNote leaves out of account. A field without a
   * value is shown as empty text.
   */
  readonly note: UserNote;
  readonly onChange: (key: string, text: string) => void;
  readonly onCancel: () => void;
  readonly onSave: () => void;
}

export const NoteForm = (props: Props) => {
  const { fields, note, isBusy, error, refuse, onChange, onCancel, onSave } = props;
  // The message also asks whether the note is blank now, so typing hides it without resetting
  // this. Erasing everything again brings it back.
  const [isRefused, setIsRefused] = useState(false);
  const save = () => {
    Keyboard.dismiss();
    // Spaces alone count as blank, so a note of "  " ends in refuse and onSave isn't called.
    const isBlank = isBlankNote(note);
    setIsRefused(isBlank);
    if (isBlank) refuse();
    else onSave();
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

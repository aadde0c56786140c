/*
 * Checks the rules on note fields: which fields an account gets, which keyboard suits a field, and
 * when a note counts as blank.
 */
import { DEFAULT_USER_NOTE_MAPPING, isBlankNote, keyboardOf, noteFieldsOf } from './noteFields';

const own = { key: 'site', label: 'Site', placeHolder: 'Enter the site', type: 'url' };

test.each([
  ['no fields of its own', {}, DEFAULT_USER_NOTE_MAPPING],
  ['an empty list', { userNoteMapping: [] }, DEFAULT_USER_NOTE_MAPPING],
  ['fields of its own, one without a key', { userNoteMapping: [{ label: 'Lost' }, own] }, [own]],
])('an account with %s', (_, account, fields) => {
  expect(noteFieldsOf(account)).toEqual(fields);
});

// The first row shows that a bank amount is known by its key, whatever its type says; an unknown
// type falls back to text.
test.each([
  ['bankGuaranteeAmount', 'string', 'decimal'],
  ['share', 'number', 'decimal'],
  ['site', 'url', 'url'],
  ['remarks', 'anything', 'text'],
])('%s of the type %s gets the keyboard for %s', (key, type, keyboard) => {
  expect(keyboardOf({ key, type, label: '', placeHolder: '' })).toBe(keyboard);
});

// The space is trimmed away, while text under a key that no field here has still counts as
// written.
test.each([
  [{ tenderId: '1', remarks: ' ' }, true],
  [{ tenderId: '1', 'of another app': 'x' }, false],
])('%j is a blank note: %s', (note, isBlank) => {
  expect(isBlankNote(note)).toBe(isBlank);
});

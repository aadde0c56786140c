import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import LoginActions from '../../accounts/loginSlice';
import { EVENT_TYPES } from '../../analytics/analyticsEvents';
import { getTenderInfo } from '../../analytics/itemInfo';
import { recordEvent } from '../../analytics/recordEvent';
import { asyncDispatch } from '../../core/store/StoreUtil';
import { isEmptyRecord, withValue } from '../../core/textMap';
import TendersActions from '../../tenders/slice/tendersSlice';
import { Button } from '../../ui/buttons/Button';
import { useDraft } from '../../ui/form/useDraft';
import type { CardHandle } from '../../ui/sheets/CardModal';
import { Loading } from '../../ui/states/Loading';
import { useLater } from '../../ui/useLater';
import type { BoxProps } from '../frame/boxProps';
import { Facts } from '../frame/Facts';
import { NoteForm } from './NoteForm';
import { NoteSaved } from './NoteSaved';
import { isBlankNote, isLongField, type UserNote, type UserNoteField } from './noteFields';

const NO_NOTE: UserNote = {};
/** By then the confirmation stands. */
const REFRESH_AFTER_MS = 500;

interface Props extends Pick<BoxProps, 'record' | 'tenderIndex' | 'page'> {
  readonly fields: readonly UserNoteField[];
}

/** The notes of the signed-in user. A tender without any offers to write some. */
export const OwnNotes = ({ record, tenderIndex, page, fields }: Props) => {
  const dispatch = useDispatch();
  const { tenderId = '', userNote = NO_NOTE } = record;
  /** Whether the user has opened or closed the form; until then it depends on the notes. */
  const [isOpen, setOpen] = useState<boolean>();
  /**
   * What was typed since. The record may change meanwhile, and the page may go, also with the
   * session: it is there again until it is saved or cancelled.
   */
  const draft = useDraft({ name: `notes on ${tenderId}`, stays: true });
  const isNoted = !isBlankNote(userNote);
  const [isFirst, setFirst] = useState(false);
  const confirmation = useRef<CardHandle>(null);
  const { later } = useLater(REFRESH_AFTER_MS);
  const isEditing = isOpen ?? (!isNoted || !isEmptyRecord(draft.changes));
  const isInitiated = useRef(!isEditing);
  const note: UserNote = { ...userNote, ...draft.changes, tenderId };

  const tell = (step: 'Initiated' | 'Saved') =>
    void recordEvent(EVENT_TYPES.SAVE_NOTES, {
      ...getTenderInfo(record),
      'Flow action': step,
      Position: tenderIndex + 1,
    });
  const change = (key: string, text: string) => {
    setOpen(true);
    draft.type((before) => withValue(before, key, text));
    if (isInitiated.current) return;
    isInitiated.current = true;
    tell('Initiated');
  };
  const close = () => {
    setOpen(false);
    // The closed form is so much shorter that the screen would show what comes after it.
    page.showNotes();
  };
  const cancel = () => {
    draft.forget();
    close();
  };
  const confirm = () => {
    close();
    setFirst(!isNoted);
    confirmation.current?.open();
    later(page.refresh);
  };
  const save = () => {
    tell('Saved');
    // It shows what becomes of them.
    setOpen(true);
    void draft.submit(async () => {
      await asyncDispatch(TendersActions.setUserNote({ ...draft.changes, tenderId }));
      // The server follows a tender with its first notes.
      if (!isNoted) dispatch(LoginActions.markTenderAsFollowed(tenderId, false, true));
    }, confirm);
  };

  if (draft.isWaiting) return <Loading />;
  return (
    <>
      {isEditing ? (
        <NoteForm
          {...draft}
          fields={fields}
          note={note}
          onCancel={cancel}
          onChange={change}
          onSave={save}
        />
      ) : (
        <>
          <Facts
            facts={fields.map((field) => ({
              title: field.label,
              value: userNote[field.key],
              isWide: isLongField(field),
            }))}
          />
          <Button
            onPress={() => {
              setOpen(true);
              tell('Initiated');
            }}
            style={styles.update}
            text="Update"
          />
        </>
      )}
      <NoteSaved isFirst={isFirst} ref={confirmation} />
    </>
  );
};

const styles = StyleSheet.create({ update: { alignSelf: 'flex-end', width: '48%' } });

/*
 * Confirms a delete or a reset of a saved filter, or takes its new name, and then sends the
 * change. The three modes share one path: each builds its own request and message, and the common
 * step submits them, reports to the parent and has the sheet closed. The outer component decides
 * what is shown and for how long, while the inner one holds the typed name and the state of the
 * submission.
 */
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { AppState } from '../../core/store/AppState';
import { ownValue } from '../../core/textMap';
import { PREFERENCES } from '../../preferences/preferenceKinds';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Metrics } from '../../Themes/Metrics';
import { tenderModeSelector } from '../../tenders/slice/tendersSelectors';
import { FootBar } from '../../ui/FootBar';
import { ofPerson, whileSaved } from '../../ui/form/drafts';
import { useSubmit } from '../../ui/form/useSubmit';
import { Modal } from '../../ui/sheets/Modal';
import { SheetHeader } from '../../ui/sheets/SheetHeader';
import { Text } from '../../ui/text/Text';
import { changeSavedFilter } from './changeSavedFilter';
import { FilterNameField } from './FilterNameField';
import { nameProblem, valuesOf } from './savedValues';
import SaveFilterActions from './saveFilterSlice';

/** What is to become of a saved filter. */
export interface FilterAction {
  readonly mode: 'Edit' | 'Delete' | 'Reset';
  readonly editedFilter: string;
}

/**
 * Edit has no entry here, and that absence is what makes the sheet show a name field instead of a
 * question.
 */
const QUESTIONS = {
  Delete: {
    question: 'Are you sure you want to delete',
    consequence: 'It will remove all filter settings in saved filter',
    button: 'Delete',
  },
  Reset: {
    question: 'Are you sure you want to reset all',
    consequence:
      'It will Reset All filter settings in saved filter and you’ll stop getting tender alerts based on your preferences',
    button: 'Reset All',
  },
} as const;

interface Props {
  /** Without one there is no sheet. */
  readonly action?: FilterAction;
  readonly onClose: () => void;
  /**
   * Called with the action once the change has succeeded, within the submitted work; closing is
   * handed to submit separately.
   */
  readonly onDone?: (action: FilterAction) => void;
}

/**
 * Can be undefined, as in the slice's initial state, so both places that use it fall back to an
 * empty object.
 */
const savedFiltersOf = ({ saveFilter }: AppState) => saveFilter.savedFiltersObj.savedFilters;

const Content = ({ action, onClose, onDone }: Props & { readonly action: FilterAction }) => {
  const { mode, editedFilter } = action;
  const tenderMode = useSelector(tenderModeSelector);
  const savedFilters = useSelector(savedFiltersOf);
  // Starts empty, not with the old name, which stands behind the check for a blank name on saving.
  const [name, setName] = useState('');
  const { isBusy, error, setError, submit } = useSubmit();

  // The common path of all three modes. Only a rename passes a new name; a delete or a reset
  // reports the name that the filter already has.
  const change = (request: { readonly type: string }, message: string, newName = editedFilter) =>
    submit(async () => {
      // These are the values the filter holds in the store, not edits that are pending on another
      // sheet. A filter that is not found there counts as having none.
      const values = valuesOf(ownValue(savedFilters, editedFilter) ?? {});
      await whileSaved(ofPerson(PREFERENCES), () =>
        changeSavedFilter({ request, flow: mode, name: newName, values, message }),
      );
      // If the awaited change fails, this line is not reached, so the parent drops nothing on
      // account of a refused request.
      onDone?.(action);
    }, onClose);
  const rename = () => {
    // A blank name gets its own message before the check against other filters. With "Roads" and
    // "Dams" saved, a single space is refused as missing and "dams" as taken, while "Highways" is
    // sent.
    const problem = name.trim()
      ? nameProblem(name, savedFilters ?? {})
      : 'Please provide new filter name';
    if (problem) setError(problem);
    else {
      change(
        SaveFilterActions.editSavedFilter(tenderMode, editedFilter, name),
        `${name} edited successfully`,
        name,
      );
    }
  };
  // Keyed by mode, so the foot button simply looks up its handler. A new mode needs an entry here,
  // and one in QUESTIONS unless it is to show the name field.
  const press = {
    Edit: rename,
    Delete: () =>
      change(
        SaveFilterActions.deleteSavedFilter(tenderMode, editedFilter),
        `${editedFilter} deleted successfully`,
      ),
    Reset: () =>
      change(
        SaveFilterActions.resetSavedFilter(tenderMode, editedFilter),
        `${editedFilter} reset successfully`,
      ),
  };
  const close = () => {
    // The name field may still have the focus when the header's cross is pressed, so the keyboard
    // is put away along with the sheet.
    Keyboard.dismiss();
    onClose();
  };
  // Also settles where an error appears: at the field when renaming, and in the foot bar when
  // there is a question and thus no field.
  const texts = mode === 'Edit' ? undefined : QUESTIONS[mode];
  return (
    <View style={styles.sheet}>
      <SheetHeader onClose={close} title={`${mode} Saved Filter`} />
      <View style={styles.body}>
        {texts ? (
          <>
            <Text style={styles.text}>
              {`${texts.question} `}
              <Text style={styles.name}>{`${editedFilter} filter`}</Text>
            </Text>
            <Text style={styles.text}>{texts.consequence}</Text>
          </>
        ) : (
          <FilterNameField
            autoFocus
            error={error}
            label="New Filter Name"
            name={name}
            onChange={(text) => {
              // The error was about the former text, so it goes with the first change.
              setName(text);
              setError(undefined);
            }}
            onSubmit={rename}
          />
        )}
      </View>
      <FootBar
        buttons={[{ text: texts?.button ?? 'Save', isBusy, onPress: press[mode] }]}
        refusal={texts && error}
      />
    </View>
  );
};

/** Asks before a saved filter is deleted or emptied, or takes its new name. */
export const SaveFilterActionsModal = ({ action, ...steps }: Props) => {
  // Holds the last action that was given. When the parent clears its action, visible turns false
  // but this still has the old one, so the title and text do not vanish during the fade.
  const [shown, setShown] = useState(action);
  // The sheet keeps its text while it leaves the screen.
  if (action && action !== shown) setShown(action);
  // The key joins mode and filter name, so going from "Edit Roads" to "Edit Dams" mounts new
  // content, and neither a typed name nor an error is carried over.
  return (
    <Modal
      applyAppGradient={false}
      animationType="fade"
      height="auto"
      label={shown && `${shown.mode} Saved Filter`}
      onBackButtonPress={steps.onClose}
      onBackdropPress={steps.onClose}
      visible={action !== undefined}
    >
      {shown && <Content action={shown} key={`${shown.mode} ${shown.editedFilter}`} {...steps} />}
    </Modal>
  );
};

/**
 * The body fills what header and foot leave of the minimum height and centres its text there, so a
 * short question does not shrink the sheet.
 */
const styles = StyleSheet.create({
  sheet: { minHeight: 300, backgroundColor: Colors.white },
  body: { flex: 1, justifyContent: 'center', gap: 12, padding: Metrics.doubleBasePadding },
  text: {
    ...Fonts.make({ size: 15 }),
    lineHeight: 22,
    textAlign: 'center',
    color: Colors.textBlack,
  },
  name: { ...Fonts.make({ weight: 'SemiBold', size: 15 }), color: Colors.accentBlue },
});

/*
 * Shows the followed keywords as chips that can be removed, under a box for typing a new one.
 * Typed text stays in local state until add has tidied and checked it; from then on it is a change
 * in the draft that useFollowedNames keeps, and it goes to the server only with submit. Chips and
 * duplicate check both read the stored names with that draft applied, so they agree before
 * anything is saved.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { announce } from '../../platform/input/announce';
import { Colors } from '../../Themes/Colors';
import { Metrics } from '../../Themes/Metrics';
import { Button } from '../../ui/buttons/Button';
import { easeLayout } from '../../ui/easeLayout';
import { FootBar } from '../../ui/FootBar';
import { CustomTextBox } from '../../ui/form/CustomTextBox';
import { Loading } from '../../ui/states/Loading';
import { FollowedChips } from '../FollowedChips';
import { PREFERENCES_MAP } from '../preferenceKinds';
import PreferencesActions from '../preferencesSlice';
import { WithPreference } from '../WithPreference';
import { keywordProblem, newestFirst, tidyKeyword } from './keywordRules';
import { useFollowedNames } from './useFollowedNames';

/**
 * The order applies to the chips and to the names recorded after a save, since both come from the
 * same function in useFollowedNames.
 */
const EDITOR = {
  kind: PREFERENCES_MAP.KEYWORD,
  screen: 'Keywords',
  property: 'Keywords',
  save: PreferencesActions.saveKeywords,
  order: newestFirst,
} as const;

const Editor = () => {
  const editor = useFollowedNames(EDITOR);
  const { names, chosen, edit, submit, isBusy, error: refusal, refuse } = editor;
  const [text, setText] = useState('');
  const [error, setError] = useState('');

  // Tells save whether it may go on: true for an empty box or an accepted keyword, false for a
  // refused one.
  const add = (): boolean => {
    if (!text) return true;
    const keyword = tidyKeyword(text);
    // The chosen names already count unsaved changes, so a keyword added a moment ago is a
    // duplicate and one just removed can be added again.
    const problem = keywordProblem(keyword, chosen);
    setError(problem);
    if (problem) {
      refuse();
      return false;
    }
    easeLayout();
    edit(() => ({ add: [keyword], remove: [] }));
    setText('');
    announce(`${keyword} added`);
    return true;
  };
  // Spaces alone count as nothing typed here, while the ADD button passes them to add, which
  // refuses them as empty. A refused keyword stops the save and stays in the box to be corrected.
  const save = () => {
    // People forget to add what they typed last.
    if (!text.trim() || add()) submit();
  };
  const remove = (keyword: string) => edit(() => ({ add: [], remove: [keyword] }));

  // This return must stay below the hooks, which React needs in the same order on each render.
  if (editor.isWaiting) return <Loading />;
  return (
    <View style={styles.screen}>
      <View style={styles.entry}>
        <View style={styles.field}>
          <CustomTextBox
            autoCapitalize="none"
            autoCorrect={false}
            clearButtonMode="while-editing"
            editable={!isBusy}
            error={error}
            hasError={error !== ''}
            onChange={(typed) => {
              // The complaint was about the former text; the new text is checked only at the next
              // ADD or Save.
              setError('');
              setText(typed);
            }}
            placeholder="Enter your keyword"
            value={text}
          />
        </View>
        <Button isDisabled={isBusy} isOutlined onPress={add} text="ADD" />
      </View>
      <ScrollView contentContainerStyle={styles.chips} keyboardShouldPersistTaps="handled">
        <FollowedChips chips={names.map((name) => ({ name, text: name }))} onRemove={remove} />
      </ScrollView>
      <FootBar buttons={[{ text: 'Save', onPress: save, isBusy }]} refusal={refusal} />
    </View>
  );
};

/** Edits the keywords that the account follows. */
export const Keywords = () => (
  <WithPreference>
    <Editor />
  </WithPreference>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white },
  entry: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: Metrics.baseMargin,
    paddingTop: 16,
    paddingHorizontal: 16,
  },
  field: { flex: 1 },
  chips: { paddingHorizontal: 16, paddingBottom: 16 },
});

/*
 * Collects keywords that the user types, each checked by keywordProblem as the field's error rule.
 * An added keyword goes to the store through changeValues and comes back in the filter as a chip,
 * from which it can be removed again.
 */
import { useCallback, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { ChosenChips } from '../ChosenChips';
import { changeValues, chosenOf, removeValue } from '../changeValues';
import type { EditorProps } from '../editorProps';
import { KeywordField } from '../KeywordField';
import { keywordProblem } from './keywordRule';

const MOST_SUGGESTIONS = 5;

/** Edits a list of free keywords, kept in small letters. */
export const StringKeywordFilter = ({ name, filter }: EditorProps) => {
  // A filter without a plural is titled by its label.
  const { hintText = '', plural = filter.labelName } = filter;
  const keywords = useMemo(() => chosenOf(filter), [filter]);
  const remove = useCallback((keyword: string) => removeValue(name, keyword), [name]);
  // Small letters make "Road" and "road" the same value. The present choice is ignored, since
  // adding a keyword never takes another away.
  const add = (keyword: string) =>
    changeValues(name, () => ({ add: [keyword.toLowerCase()], remove: [] }));
  return (
    <View style={styles.editor}>
      <KeywordField
        errorOf={keywordProblem}
        keepsButton
        most={MOST_SUGGESTIONS}
        name={name}
        onAdd={add}
        placeholder={hintText}
      />
      <ChosenChips onRemove={remove} title={`Selected ${plural}`} values={keywords} />
    </View>
  );
};

const styles = StyleSheet.create({ editor: { gap: 8, padding: 16 } });

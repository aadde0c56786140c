/*
 * Edits wanted and excluded keywords, which share the one KEYWORD filter and are told apart by a
 * leading minus. The upper field adds words as typed, the lower one puts the minus in front, and
 * each has its own chips, sorted out of the same list. Removing works alike for both, as a chip
 * carries the stored text with its minus.
 */
import { useCallback, useMemo, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Text } from '../../ui/text/Text';
import { AdvancedSearch } from './AdvancedSearch';
import { ChosenChips } from './ChosenChips';
import { changeValues, chosenOf, removeValue } from './changeValues';
import type { EditorProps } from './editorProps';
import { KeywordField } from './KeywordField';

const isExcluded = (keyword: string): boolean => keyword.startsWith('-');
const isWanted = (keyword: string): boolean => !isExcluded(keyword);

/**
 * Given to the upper field only. Without it, a typed -road would be stored there as an excluded
 * word.
 */
const refusal = (text: string): string => (isExcluded(text) ? 'Use Advanced search Filter' : '');

/** A keyword that is there already stays where it is. */
const add = (keyword: string): void =>
  changeValues('KEYWORD', () => ({ add: [keyword], remove: [] }));

/**
 * Both road and -road are stored as -road, since one leading minus is taken off before one is put
 * on. A lone minus or mere spaces add nothing.
 */
const exclude = (typed: string): void => {
  const keyword = typed.replace(/^-/, '');
  if (keyword.trim()) add(`-${keyword}`);
};

/** The words that records must hold, and those that they must not. */
export const KeywordFilter = ({ filter }: EditorProps) => {
  // True while the drop-down of the lower field is open. The upper part is hidden for that time,
  // which leaves its room to the suggestions.
  const [isExcluding, setIsExcluding] = useState(false);
  const keywords = useMemo(() => [...chosenOf(filter)], [filter]);
  // It uses nothing from the drawing, so the empty list is right and the function stays the same,
  // as ChosenChips asks.
  const remove = useCallback((keyword: string) => removeValue('KEYWORD', keyword), []);
  const { hintText = '', plural } = filter;
  return (
    <ScrollView contentContainerStyle={styles.editor} keyboardShouldPersistTaps="handled">
      {/* Only out of sight: it keeps what is typed. */}
      <View style={[styles.wanted, isExcluding && styles.away]}>
        <KeywordField errorOf={refusal} onAdd={add} placeholder={hintText} />
        <ChosenChips
          onRemove={remove}
          title={`Selected ${plural}`}
          values={keywords.filter(isWanted)}
        />
      </View>
      <AdvancedSearch>
        <Text style={styles.label}>Exclude Keywords</Text>
        <KeywordField
          onAdd={exclude}
          onOpenChange={setIsExcluding}
          placeholder="Search Exclude Keyword"
        />
        <ChosenChips
          onRemove={remove}
          title={`Selected Excluded ${plural}`}
          values={keywords.filter(isExcluded)}
        />
      </AdvancedSearch>
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  editor: { gap: 8, padding: 16 },
  wanted: { gap: 8 },
  away: { display: 'none' },
  label: { ...Fonts.make({ weight: 'Medium', size: 14 }), color: Colors.subText },
});

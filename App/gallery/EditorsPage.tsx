/*
 * Shows a whole choice editor at work: header, search field, amount drop-down, list and foot bar.
 * All state lives in the page and is gone when it unmounts. What is typed narrows the cities, a
 * press on a row changes the chosen set, and the size of that set reaches both the Reset action
 * and the foot bar.
 */
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../Themes/Colors';
import { ChoiceList, type ChoicesState } from '../ui/choices/ChoiceList';
import type { Choice } from '../ui/choices/ChoiceRow';
import { pressChoice, withChange } from '../ui/choices/tickRules';
import { FootBar } from '../ui/FootBar';
import { SearchField } from '../ui/SearchField';
import { DropDown } from '../ui/sheets/DropDown';
import { SheetHeader } from '../ui/sheets/SheetHeader';

/**
 * The detail goes where index % 10 is 0, so to City 1, City 11, City 21 and so on, 200 rows of the
 * 2000.
 */
const CITIES: readonly Choice[] = Array.from({ length: 2000 }, (_, index) => ({
  name: `City ${index + 1}`,
  detail: index % 10 ? undefined : 'Within Maharashtra',
}));
const STATES = ['complete', 'more', 'failed', 'loading'] as const satisfies ChoicesState[];
/**
 * The drop-down keeps the amounts that start with what is typed: "5" leaves 5 Lakh, 50 Lakh and 5
 * Crore, and an empty field leaves all six.
 */
const AMOUNTS = ['1 Lakh', '5 Lakh', '10 Lakh', '50 Lakh', '1 Crore', '5 Crore'];

export const EditorsPage = () => {
  const [text, setText] = useState('');
  const [amount, setAmount] = useState('');
  const [chosen, setChosen] = useState<ReadonlySet<string>>(new Set(['City 2']));
  // Only grows; the remainder by the number of states picks one, so turn 5 shows 'more' again.
  const [turn, setTurn] = useState(0);
  // Works from the set that React hands in, not from the one of this render, so it needs no
  // dependencies and stays the same function throughout.
  const press = useCallback(
    ({ name }: Choice) => setChosen((before) => withChange(before, pressChoice(before, name))),
    [],
  );
  // The search heeds case: "City 199" finds City 199 and City 1990 to 1999, while "city" finds
  // none.
  return (
    <View style={styles.editor}>
      <SheetHeader
        action={{
          text: 'Reset',
          isDisabled: chosen.size === 0,
          onPress: () => setChosen(new Set()),
        }}
        onBack={() => {}}
        title="City"
      />
      <View style={styles.fields}>
        <SearchField onChangeText={setText} placeholder="Search for Cities" value={text} />
        <DropDown
          items={AMOUNTS.filter((item) => item.startsWith(amount))}
          onPick={setAmount}
          textOf={String}
        >
          <SearchField
            error={amount.startsWith('-') ? 'Use Advanced search Filter' : undefined}
            onChangeText={setAmount}
            placeholder="Select Amount"
            value={amount}
          />
        </DropDown>
      </View>
      <ChoiceList
        choices={text ? CITIES.filter(({ name }) => name.includes(text)) : CITIES}
        chosen={chosen}
        onPress={press}
        state={STATES[turn % STATES.length]}
      />
      <FootBar
        buttons={[
          { text: 'Next state', isOutlined: true, onPress: () => setTurn(turn + 1) },
          { text: `Apply Now (${chosen.size})`, onPress: () => {} },
        ]}
      />
    </View>
  );
};

/**
 * Pages lie in a ScrollView, which sets no limit to their height, so the editor brings its own to
 * bound the list.
 */
const styles = StyleSheet.create({
  editor: { height: 640, borderWidth: 1, borderColor: Colors.colorBorder },
  fields: { gap: 10, padding: 12 },
});

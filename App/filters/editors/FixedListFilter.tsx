/*
 * Shows the fixed values of a filter, as radio buttons when only one may be chosen and as tick
 * rows otherwise. Both forms read the choice from the filter entry and write it through
 * changeValues, and both store the value made from a label, not the label itself.
 */
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { getFixedFilterValue } from '../../tenders/filters/fixedValues';
import { RadioGroup } from '../../ui/buttons/RadioGroup';
import { type Choice, ChoiceRow } from '../../ui/choices/ChoiceRow';
import { ChosenProvider } from '../../ui/choices/chosenContext';
import { pressChoice } from '../../ui/choices/tickRules';
import { isIconName } from '../../ui/Icon';
import { changeValues, chosenOf } from './changeValues';
import type { EditorProps } from './editorProps';

const choiceOf = (label: string, hasIcons: boolean): Choice => {
  // A label such as Works would give WorksProcurementType. A name that isn't among the icons
  // leaves the row without one.
  const icon = `${label}ProcurementType`;
  return {
    name: getFixedFilterValue(label),
    label,
    icon: hasIcons && isIconName(icon) ? icon : undefined,
  };
};

const OneOf = ({ name, filter }: EditorProps) => {
  // The first chosen value, or undefined when nothing is chosen, and then no answer is marked.
  const [selected] = chosenOf(filter);
  // Everything else is removed along with the addition: with A chosen, pressing B adds B and
  // removes A. Pressing A again removes nothing, so an answer can be swapped here but not cleared.
  const select = (value: string) =>
    changeValues(name, (before) => ({
      add: [value],
      remove: [...before].filter((other) => other !== value),
    }));
  return (
    <View style={styles.answers}>
      <RadioGroup
        groups={(filter.fixedValue ?? []).map((label) => ({
          label,
          value: getFixedFilterValue(label),
        }))}
        label={filter.labelName ?? ''}
        onSelect={select}
        selected={selected}
      />
    </View>
  );
};

const SomeOf = ({ name, filter }: EditorProps) => {
  const { fixedValue = [] } = filter;
  // Kept until the filter changes, so that the provider gets the same object at other drawings.
  const chosen = useMemo(() => chosenOf(filter), [filter]);
  const press = ({ name: value }: Choice) =>
    changeValues(name, (before) => pressChoice(before, value));
  return (
    <ChosenProvider chosen={chosen}>
      <View>
        {fixedValue.map((label) => (
          <ChoiceRow
            choice={choiceOf(label, name === 'TYPE_OF_CONTRACT')}
            key={label}
            onPress={press}
          />
        ))}
      </View>
    </ChosenProvider>
  );
};

/** A few choices that never change. */
export const FixedListFilter = (props: EditorProps) =>
  props.filter.isSingleSelect ? <OneOf {...props} /> : <SomeOf {...props} />;

const styles = StyleSheet.create({ answers: { paddingHorizontal: 16, paddingBottom: 8 } });

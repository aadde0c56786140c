import { useMemo } from 'react';
import { View } from 'react-native';
import { getFixedFilterValue } from '../../search/filters/fixedValues';
import { type Choice, ChoiceRow } from '../../ui/choices/ChoiceRow';
import { ChosenProvider } from '../../ui/choices/chosenContext';
import { type ChoiceChange, type Chosen, pressChoice } from '../../ui/choices/tickRules';
import { isIconName } from '../../ui/Icon';
import { changeValues, chosenOf } from './changeValues';
import type { EditorProps } from './editorProps';

const choiceOf = (label: string, hasIcons: boolean): Choice => {
  const icon = `${label}ProcurementType`;
  return {
    name: getFixedFilterValue(label),
    label,
    icon: hasIcons && isIconName(icon) ? icon : undefined,
  };
};

const pressOnly = (chosen: Chosen, name: string): ChoiceChange => ({
  add: [name],
  remove: [...chosen].filter((other) => other !== name),
});

/** A few choices that never change. */
export const FixedListFilter = ({ name, filter }: EditorProps) => {
  const { fixedValue = [], isSingleSelect = false } = filter;
  const chosen = useMemo(() => chosenOf(filter), [filter]);
  const press = ({ name: value }: Choice) =>
    changeValues(name, (before) =>
      isSingleSelect ? pressOnly(before, value) : pressChoice(before, value),
    );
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

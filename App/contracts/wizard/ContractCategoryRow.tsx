import { memo } from 'react';
import { TickRow } from '../../ui/choices/ChoiceRow';
import { useChosen } from '../../ui/choices/chosenContext';
import { MOST_CATEGORIES } from './categoryChoice';

interface Props {
  readonly name: string;
  readonly onToggle: (name: string) => void;
}

/** A category that can be ticked until the choice is full; its chip then takes one out again. */
export const ContractCategoryRow = memo(({ name, onToggle }: Props) => {
  const isChosen = useChosen((chosen) => chosen.has(name));
  const isFull = useChosen((chosen) => chosen.size >= MOST_CATEGORIES);
  return (
    <TickRow
      isDisabled={isFull}
      name={name}
      onPress={() => onToggle(name)}
      tick={isChosen ? 'on' : 'off'}
    />
  );
});

import { useState } from 'react';
import type { Choice } from '../../ui/choices/ChoiceRow';
import type { Chosen } from '../../ui/choices/tickRules';

/** Those that are ticked come before the others. */
export const tickedFirst = <C extends Choice>(
  choices: readonly C[],
  chosen: Chosen,
): readonly C[] => [
  ...choices.filter(({ name }) => chosen.has(name)),
  ...choices.filter(({ name }) => !chosen.has(name)),
];

/**
 * Without a search, all that is ticked comes first, also what the server has not listed yet. A
 * search that finds nothing leaves what is ticked.
 */
export const authorityRows = (
  found: readonly Choice[],
  chosen: Chosen,
  isSearch: boolean,
): readonly Choice[] => {
  if (isSearch && found.length > 0) return tickedFirst(found, chosen);
  return [
    ...[...chosen].map((name) => ({ name })),
    ...found.filter(({ name }) => !chosen.has(name)),
  ];
};

const isSameList = (one: readonly Choice[], other: readonly Choice[]): boolean =>
  one.length === other.length && one.every(({ name }, place) => name === other[place]?.name);

/** The choice as it was when other rows were last listed: neither a tick nor a save moves a row. */
export const useChoiceForOrder = (list: readonly Choice[], chosen: Chosen): Chosen => {
  const [last, setLast] = useState({ list, chosen });
  if (last.list === list) return last.chosen;
  const order = isSameList(last.list, list) ? last.chosen : chosen;
  setLast({ list, chosen: order });
  return order;
};

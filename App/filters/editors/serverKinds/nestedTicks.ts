import { isRecord } from '../../../core/textMap';
import type { FilterEntry } from '../../../tenders/filters/filterTypes';
import type { ChoiceChange, ChoiceGroup, Chosen } from '../../../ui/choices/tickRules';

const NONE: readonly string[] = [];

/** The groups that the server gives a filter, each with what lies in it. */
export const groupsOf = ({ unProcessedValue }: FilterEntry): readonly ChoiceGroup[] =>
  isRecord(unProcessedValue)
    ? Object.entries(unProcessedValue).map(([name, items]) => ({
        name,
        subItems: isRecord(items) ? Object.keys(items) : NONE,
      }))
    : [];

/** A group is kept beside all that lies in it, and goes as soon as anything of that does. */
export const pressItem = (
  chosen: Chosen,
  { name, subItems }: ChoiceGroup,
  item: string,
): ChoiceChange => {
  if (chosen.has(item)) return { add: NONE, remove: [item, name] };
  const isLast = subItems.every((other) => other === item || chosen.has(other));
  return { add: isLast ? [item, name] : [item], remove: NONE };
};

export const pressWhole = (chosen: Chosen, { name, subItems }: ChoiceGroup): ChoiceChange => {
  const all = [name, ...subItems];
  return chosen.has(name) ? { add: NONE, remove: all } : { add: all, remove: NONE };
};

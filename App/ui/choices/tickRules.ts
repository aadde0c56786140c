import { nameFinder } from '../../core/names';

/** The chosen names of a check list, in the order in which they were chosen. */
export type Chosen = ReadonlySet<string>;

/** "some" is a group of which not everything is chosen. */
export type Tick = 'on' | 'some' | 'off';

/** What a tap changes. The names to add come first, so one that stands in both lists goes. */
export interface ChoiceChange {
  readonly add: readonly string[];
  readonly remove: readonly string[];
}

/** A choice that stands for all that lies in it. Chosen as a whole, it is kept under its name. */
export interface ChoiceGroup {
  readonly name: string;
  readonly subItems: readonly string[];
}

const NONE: readonly string[] = [];

/** Built once for each choice, at the first name that isn't found as it stands. */
const finders = new WeakMap<Chosen, ReturnType<typeof nameFinder>>();

/** The name as it was chosen, perhaps in other capitals. */
const chosenAs = (chosen: Chosen, name: string): string | undefined => {
  if (chosen.has(name)) return name;
  const find = finders.get(chosen) ?? nameFinder(chosen);
  finders.set(chosen, find);
  return find(name);
};

export const isChosen = (chosen: Chosen, name: string): boolean =>
  chosenAs(chosen, name) !== undefined;

export const withChange = (chosen: Chosen, { add, remove }: ChoiceChange): Chosen => {
  const next = new Set([...chosen, ...add]);
  for (const name of remove) next.delete(name);
  return next;
};

/** Both changes as one, with the latest name last. */
export const joinChanges = (one: ChoiceChange, next: ChoiceChange): ChoiceChange => {
  const changed = new Set([...next.add, ...next.remove]);
  const kept = (names: readonly string[]) => names.filter((name) => !changed.has(name));
  return {
    add: [...kept(one.add), ...next.add],
    remove: [...kept(one.remove), ...next.remove],
  };
};

export const tickOf = (chosen: Chosen, name: string): Tick =>
  isChosen(chosen, name) ? 'on' : 'off';

export const pressChoice = (chosen: Chosen, name: string): ChoiceChange => {
  const before = chosenAs(chosen, name);
  return before === undefined ? { add: [name], remove: NONE } : { add: NONE, remove: [before] };
};

export const tickOfGroup = (chosen: Chosen, { name, subItems }: ChoiceGroup): Tick => {
  if (isChosen(chosen, name)) return 'on';
  return subItems.some((item) => isChosen(chosen, item)) ? 'some' : 'off';
};

/** A group of which anything is chosen is emptied. */
export const pressGroup = (chosen: Chosen, group: ChoiceGroup): ChoiceChange =>
  tickOfGroup(chosen, group) === 'off'
    ? { add: [group.name], remove: NONE }
    : { add: NONE, remove: [...group.subItems, group.name] };

export const tickOfSubItem = (chosen: Chosen, group: ChoiceGroup, item: string): Tick =>
  isChosen(chosen, group.name) ? 'on' : tickOf(chosen, item);

/** The last item to be chosen turns into its group; one that goes leaves the others behind. */
export const pressSubItem = (chosen: Chosen, group: ChoiceGroup, item: string): ChoiceChange => {
  const { name, subItems } = group;
  if (isChosen(chosen, name)) return { add: subItems, remove: [name, item] };
  if (isChosen(chosen, item)) return { add: NONE, remove: [item] };
  return subItems.every((other) => other === item || isChosen(chosen, other))
    ? { add: [name], remove: subItems }
    : { add: [item], remove: NONE };
};

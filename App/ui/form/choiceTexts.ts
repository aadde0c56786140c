import { type ChoiceChange, joinChanges, withChange } from '../choices/tickRules';

/** Several choices in one field stand joined by commas; no name has one. */
export const splitChoices = (joined = ''): readonly string[] =>
  joined === '' ? [] : joined.split(',');
export const joinChoices = (names: Iterable<string> = []): string => [...names].join(',');

const readChange = (written = ''): ChoiceChange => {
  const [add, remove] = written.split('\n');
  return { add: splitChoices(add), remove: splitChoices(remove) };
};

/** Makes a change of choices, as a draft keeps it, on those that are stored by now. */
export const withWritten = (stored: string, written: string): string =>
  joinChoices(withChange(new Set(splitChoices(stored)), readChange(written)));

/** What a draft keeps once other choices stand in the field than before. */
export const writeChange = (before: string, after: string, written?: string): string => {
  const [old, chosen] = [splitChoices(before), splitChoices(after)];
  const { add, remove } = joinChanges(readChange(written), {
    add: chosen.filter((name) => !old.includes(name)),
    remove: old.filter((name) => !chosen.includes(name)),
  });
  return [joinChoices(add), joinChoices(remove)].join('\n');
};

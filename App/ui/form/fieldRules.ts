import type { Refinement } from './formRefinements';
import type { Problems } from './useFields';

/** What a field takes, what is said of any other text, and of none at all. */
export type FieldRule = readonly [passes: Refinement, wrong: string, missing?: string];

export const isFilled: Refinement = (text) => text.trim() !== '';

/** The same for fields that may hold more than texts. */
export interface ValueRule<Value> {
  readonly isValid: (value: Value) => boolean;
  readonly error: string;
  /** Said of an empty field, where the error speaks of a wrong one. */
  readonly missing?: string;
}

/** What is wrong with a value, if anything. */
export const problemOf = <Value>(
  { isValid, error, missing = error }: ValueRule<Value>,
  value: Value,
): string | undefined => {
  if (isValid(value)) return undefined;
  return isFilled(String(value ?? '')) ? error : missing;
};

/** What is wrong with the fields that a form shows. */
export const problemsIn = <Name extends string>(
  shown: readonly Name[],
  rules: { readonly [Field in Name]?: FieldRule },
  values: { readonly [Field in Name]: string },
): Problems<{ readonly [Field in Name]: string }> => {
  const problems: { [Field in Name]?: string } = {};
  for (const name of shown) {
    const rule = rules[name];
    if (!rule) continue;
    const [isValid, wrong, missing = wrong] = rule;
    const { longest = Number.POSITIVE_INFINITY } = isValid;
    const error = values[name].length > longest ? `Enter at most ${longest} characters` : wrong;
    const problem = problemOf({ isValid, error, missing }, values[name]);
    if (problem !== undefined) problems[name] = problem;
  }
  return problems;
};

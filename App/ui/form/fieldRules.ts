import type { Refinement } from './formRefinements';
import type { Problems } from './useFields';

/** What a field takes, what is said of any other text, and of none at all. */
export type FieldRule = readonly [passes: Refinement, wrong: string, missing?: string];

export const isFilled: Refinement = (text) => text.trim() !== '';

/** What is wrong with the fields that a form shows. */
export const problemsIn = <Name extends string>(
  shown: readonly Name[],
  rules: { readonly [Field in Name]?: FieldRule },
  values: { readonly [Field in Name]: string },
): Problems<{ readonly [Field in Name]: string }> => {
  const problems: { [Field in Name]?: string } = {};
  for (const name of shown) {
    const value = values[name];
    const [passes, wrong, missing = wrong] = rules[name] ?? [];
    if (passes && !passes(value)) problems[name] = isFilled(value) ? wrong : missing;
  }
  return problems;
};

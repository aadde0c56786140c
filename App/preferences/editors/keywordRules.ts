import {
  MULTIPLE_SPACE_REGEX,
  SPACE_ALPHANUM_SPECIAL_CHARACTER_REGEX,
} from '../../core/regexPatterns';
import type { ChoiceChange, Chosen } from '../../ui/choices/tickRules';

const LONGEST = 60;

export const tidyKeyword = (typed: string): string =>
  typed.trim().replace(MULTIPLE_SPACE_REGEX, ' ');

/** What is wrong with a new keyword; nothing for a good one. */
export const keywordProblem = (keyword: string, keywords: Chosen): string => {
  if (!keyword) return 'Please enter a keyword.';
  if (!SPACE_ALPHANUM_SPECIAL_CHARACTER_REGEX.test(keyword))
    return "Allows special characters (like . , / , \\ , & , - , () , ' , [] , {} , comma (,) ) and atleast one alphanumeric character. Maximum length of 60.";
  if (keyword.length > LONGEST) return 'Maximum 60 characters allowed.';
  return keywords.has(keyword) ? 'Duplicate keyword.' : '';
};

/** The newest keyword comes first, also one that was removed before. */
export const newestFirst = (
  stored: readonly string[],
  { add, remove }: ChoiceChange,
): readonly string[] => {
  const changed = new Set([...add, ...remove]);
  return [...[...add].reverse(), ...stored.filter((keyword) => !changed.has(keyword))];
};

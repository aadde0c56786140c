/*
 * Gives the message for a keyword that can't be added, or an empty text where it can.
 */
import { KEYWORD } from '../../../core/regexPatterns';

const MAX_KEYWORD_LENGTH = 60;

/** What is wrong with a typed keyword; nothing with none. */
export const keywordProblem = (text: string): string => {
  if (!text) return '';
  // The pattern is tried before the length: "50%" fails here, while 61 plain letters pass and are
  // stopped by the length below.
  if (!KEYWORD.test(text)) {
    return `Allows special characters (like . , / , \\ , & , - , () , ' , [] , {} , comma (,) ) and atleast one alphanumeric character. Maximum length of ${MAX_KEYWORD_LENGTH}`;
  }
  return text.length > MAX_KEYWORD_LENGTH
    ? `Keyword cannot be greater than ${MAX_KEYWORD_LENGTH} characters`
    : '';
};

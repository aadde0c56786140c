import { toUpperCaseFirstChar } from '../../core/CommonUtils';
import { decodePart } from '../../core/linkQuery';
import {
  MULTIPLE_SPACE_REGEX,
  SPECIAL_CHAR_REGEX,
  SPECIAL_CHAR_REGEX_WITHOUT_PERCENT,
} from '../../core/regexPatterns';

/** How the web front end's paths write the characters that a slug keeps. */
const ESCAPES: ReadonlyMap<string, string> = new Map([
  ['%', '%25'],
  ['&', '%26'],
  [',', '%2c'],
  ["'", '%27'],
]);

const joinWords = (text: string): string => text.replace(MULTIPLE_SPACE_REGEX, '-').toLowerCase();

type Text = string | null | undefined;

/** For states, countries, regions, funding agencies and keywords: "andaman-and-nicobar-islands". */
export const textToStateSlug = (text: Text): string | null =>
  text ? joinWords(text.trim().replace('&', 'and').replace(SPECIAL_CHAR_REGEX, '')) : null;

/** For all other names: "public-works-dept%2c-delhi". */
export const textToSlug = (text: Text): string | null =>
  text
    ? joinWords(
        text
          .trim()
          .replace(/[%&,']/g, (character) => ESCAPES.get(character) ?? '')
          .replace(SPECIAL_CHAR_REGEX_WITHOUT_PERCENT, ''),
      )
    : null;

/**
 * The name that a slug of `textToSlug` stands for, each word with a capital. Browsers and people
 * escape more characters than that does.
 */
export const slugToText = (slug: Text): string | null =>
  slug ? decodePart(slug.trim()).split('-').map(toUpperCaseFirstChar).join(' ') : null;

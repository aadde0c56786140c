import { buildSetting } from '../platform/device/buildSettings';

/**
 * Texts are tested as people type, so every pattern rejects in time linear in the text's length:
 * no repetition can split the same characters in more than one way. Only the patterns that
 * replace are global; a global one would keep its position from test to test.
 */

export const SPECIAL_CHAR_REGEX = /[^\w\s-]/g;
export const SPECIAL_CHAR_REGEX_WITHOUT_PERCENT = /[^%\w\s-]/g;
export const MULTIPLE_SPACE_REGEX = /\s+/g;
/**
 * A markup tag: from a "<" to the next ">". Only the first "<" after the last ">" can open one,
 * which spares a text of many "<" a search to its end from each.
 */
export const HTML_REGEX = /<(?<=(?:^|>)[^<>]*<)[^>]*>/g;

/** Words that begin with a letter, with single blanks between them. Many scripts need marks, too. */
export const USER_NAME_REGEX = /^\p{L}[\p{L}\p{M}.'’-]*(?: \p{L}[\p{L}\p{M}.'’-]*)*$/u;
export const EMAIL_REGEX_LENGTH = /^.{5,325}$/;
export const EMAIL_REGEX =
  /^[\w+&'=~-]+(?:\.[\w+&'=~-]+)*@(?:\w+(?:-+\w+)*\.)+(?:[a-z]{2,}|xn--[a-z\d-]+)$/i;
export const COMPANY_NAME_REGEX = /^[\p{L}\d][\p{L}\p{M}\d\s.,/&;\-()'’]*$/u;
export const ATLEAST_ONE_ALPHABET_REGEX = /\p{L}/u;
export const MOBILE_NUMBER = /^[6-9][0-9]{9}$/;
/** State code, five letters, four digits, a letter, a digit, "Z" and a check character. */
export const GST_REGEX =
  /^(?:0[1-9]|[12][0-9]|3[0-7])[A-Za-z]{5}[0-9]{4}[A-Za-z][1-9][Zz][0-9A-Za-z]$/;
/** As people type it: "http://" may be left out. */
export const URL_REGEX =
  /^(?:https?:\/\/)?(?:www\.)?[a-z0-9]+(?:[-.][a-z0-9]+)*\.[a-z]{2,5}(?::[0-9]{1,5})?(?:\/.*)?$/;
export const ENGLISH_LANGUAGE_REGEX = /^[a-zA-Z\s]+$/;
export const KEYWORD = /^[\s./&\-()'[\]{},\\]*[a-zA-Z0-9][a-zA-Z0-9\s./&\-()'[\]{},\\]*$/;
/** Like a keyword, with curly quotes; a hyphen may not come before the first letter or digit. */
export const SPACE_ALPHANUM_SPECIAL_CHARACTER_REGEX =
  /^[\s.\\/&'()[\]{},‘’]*[a-zA-Z0-9][a-zA-Z0-9\s.\\/&\-()[\]{},‘’']*$/;

const hostPatterns = buildSetting('DYNAMIC_LINK_HOSTS')
  .split(',')
  .map((host) => host.trim().replace(/[^\w-]/g, '\\$&'))
  .filter(Boolean);

/** A short link, which the dynamic-link service must resolve first. Without hosts there are none. */
export const PAGE_LINK_REGEX = new RegExp(
  hostPatterns.length ? `https?://(?:${hostPatterns.join('|')})` : '(?!)',
);

/** The path of a list page of the web front end. */
export const LIST_PAGE_REGEX =
  /^(\/[a-zA-Z]+)?(\/([a-zA-Z0-9-]+|all)-tenders)(\/[a-zA-Z0-9-]+-city)?(\/[a-zA-Z0-9%-]+)?(\/[a-zA-Z0-9-]+-sectors)?(\/(active|archived|viewed|saved))(\/tender-page-\d+)?\/?$/;

import { decodePart } from './linkQuery';

/**
 * Several values in one text, joined by "|"; a "+" stands for a blank. The two characters are
 * escaped inside a value, so that "C++|Java" is still one value after it was joined and split.
 */
const escapeValue = (value: string): string =>
  value.replace(/[|+]|%(?=[\da-f]{2})/gi, (character) => encodeURIComponent(character));

/**
 * Reads the "+" of links and of the server's answers, which don't escape their own. No blank stands
 * at the beginning or end of a value, or beside another: "C++" is meant as it stands.
 */
export const readBlanks = (value: string): string =>
  value.replace(/\+(?!\+|$)/g, (sign, at: number) => (at > 0 ? ' ' : sign));

const readValue = (part: string): string =>
  readBlanks(part).replace(/(?:%[\da-f]{2})+/gi, decodePart);

export const joinValues = (values: readonly string[]): string => values.map(escapeValue).join('|');
export const splitValues = (text: string): readonly string[] => text.split('|').map(readValue);

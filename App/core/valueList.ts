/**
 * Several values in one text, joined by "|"; a "+" stands for a blank. The two characters are
 * escaped inside a value, so that "C++|Java" is still one value after it was joined and split.
 */
const escapeValue = (value: string): string =>
  value.replace(/[|+]|%(?=7C|2B|25)/g, (character) => encodeURIComponent(character));

const readValue = (part: string): string =>
  part.replace(/%(?:7C|2B|25)/g, (escaped) => decodeURIComponent(escaped));

export const joinValues = (values: readonly string[]): string => values.map(escapeValue).join('|');
export const splitValues = (text: string): readonly string[] => text.split('|').map(readValue);

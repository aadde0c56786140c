/*
 * Turns the keywords and options of a request into functions that test a record, test its title
 * and mark hits in a text. The options choose between whole phrases and loose words, and which
 * texts of a record are searched.
 */
import type { Entry } from '../data/entries';

export const escapePattern = (text: string): string => text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');

const wordsOf = (text: string): string[] => text.split(/\s+/).filter(Boolean);

const finder = (keyword: string, exact: boolean): ((text: string) => boolean) => {
  const wanted = keyword.trim().toLowerCase();
  if (exact) {
    // No letter or digit may touch the phrase: "road" is found in "road works" but not in
    // "roadside".
    const phrase = new RegExp(`(?<![\\p{L}\\p{N}])${escapePattern(wanted)}(?![\\p{L}\\p{N}])`, 'u');
    return (text) => text.includes(wanted) && phrase.test(text);
  }
  const words = wordsOf(wanted);
  // Words may stand apart, in any order and inside longer words.
  return (text) => words.every((word) => text.includes(word));
};

export interface KeywordSearch {
  readonly matches: (entry: Entry) => boolean;
  /** Records whose title speaks of a keyword come before those that only mention it. */
  readonly inTitle: (entry: Entry) => boolean;
  /** Puts the found words of a text between <mark> and </mark>. */
  readonly mark: (text: string) => string;
}

/** Any of the keywords must occur, and none of those that begin with "-". */
export const createKeywordSearch = (
  keywords: readonly string[],
  options: readonly string[],
): KeywordSearch => {
  const exact = options.includes('ENABLE_EXACT_SEARCH');
  // A blank keyword or a lone "-" says nothing and is dropped.
  const wanted = keywords.filter((keyword) => !keyword.startsWith('-') && keyword.trim());
  const finders = wanted.map((keyword) => finder(keyword, exact));
  const unwanted = keywords
    .filter((keyword) => keyword.startsWith('-') && keyword.slice(1).trim())
    .map((keyword) => finder(keyword.slice(1), exact));

  const textsOf = ({ text, items }: Entry): readonly string[] => {
    if (options.includes('ONLY_BOQ_SEARCH')) return [items];
    return options.includes('ENABLE_BOQ_SEARCH') ? [text, items] : [text];
  };
  const words = wanted.flatMap(wordsOf).map(escapePattern);
  // Takes in the whole word around a hit, so "road" marks all of "crossroads".
  const found = new RegExp(`[\\p{L}\\p{N}]*(?:${words.join('|')})[\\p{L}\\p{N}]*`, 'giu');

  return {
    matches: (entry) => {
      const texts = textsOf(entry);
      const hit = (find: (text: string) => boolean) => texts.some(find);
      // Without wanted keywords every record passes, except those with an unwanted one.
      return (finders.length === 0 || finders.some(hit)) && !unwanted.some(hit);
    },
    inTitle: ({ title }) => finders.some((find) => find(title)),
    mark: (text) => (words.length > 0 ? text.replace(found, '<mark>$&</mark>') : text),
  };
};

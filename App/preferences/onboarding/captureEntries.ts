import type { LoginState } from '../../accounts/loginSlice';
import type { TenderCountEntry } from '../../core/countEntry';
import { decoded } from '../../core/decoded';
import type { CaptureKind } from '../../core/misc/onboardingCapture';
import { isRecord } from '../../core/textMap';
import { recentSearches } from '../../lists/searchBar/searchRows';
import { numDifferentiation } from '../../tenders/filters/amounts/numDifferentiation';
import { keywordProblem, tidyKeyword } from '../editors/keywordRules';

export type Entries = readonly TenderCountEntry[];

/** The text by which an entry is shown and saved. A state has one for people beside its name. */
export const labelOf = ({ name }: CaptureKind, entry: TenderCountEntry): string =>
  (name === 'LOCATION' && entry.meta) || entry.name || '';

/** The same as people read and type it. */
export const readableLabel = (kind: CaptureKind, entry: TenderCountEntry): string =>
  decoded(labelOf(kind, entry));

/** The number of tenders behind an entry, such as " (1.5 K)"; empty where there are none. */
const countOf = ({ count }: TenderCountEntry): string => {
  const short = numDifferentiation(count, 'GLOBAL_TENDERS', ' ');
  return short ? ` (${short})` : '';
};

export const textWithCount = (kind: CaptureKind, entry: TenderCountEntry): string =>
  `${labelOf(kind, entry)}${countOf(entry)}`;

/** The entries of a list that can still be picked, each text once, in whatever capitals. */
export const pickable = (kind: CaptureKind, list: Entries, picked: Entries): Entries => {
  const taken = new Set(['', ...picked.map((entry) => readableLabel(kind, entry).toLowerCase())]);
  return list.filter((entry) => {
    const label = readableLabel(kind, entry).toLowerCase();
    const isFree = !taken.has(label);
    taken.add(label);
    return isFree;
  });
};

/** Suggestions are kept as they were sent. */
export const entriesOf = (sent: readonly unknown[] = []): Entries =>
  sent.filter((entry): entry is TenderCountEntry => isRecord(entry));

/** Where the search box put what it searched for. */
const SEARCH_TAGS = {
  KEYWORD: 'ALL',
  GEOGRAPHY: 'COUNTRY',
  AUTHORITY: 'AUTHORITY',
  LOCATION: 'STATE',
};

/** Earlier searches for the same kind of thing. */
export const recentEntries = (
  { name: kind }: CaptureKind,
  preference: LoginState['preference'],
): Entries =>
  recentSearches(preference)
    .filter(({ searchTag }) => searchTag === SEARCH_TAGS[kind])
    .map(({ searchString, searchTag }) => ({ name: searchString, tenderCountCriteria: searchTag }));

interface Offer {
  readonly picked: Entries;
  readonly items: Entries;
  /** The items were found for the typed text, not for one before it. */
  readonly isAnswer: boolean;
}

/** Those between two digits part none: "10,000 litre tank" is one keyword. */
const COMMAS = /(?<!\d),|,(?!\d)/;

/**
 * What a typed text stands for: the entry of that name, else keywords as they were typed, with commas
 * between them. A place or an authority has to be a known one, and may be the only one that was found.
 * Nothing comes for a text that is picked.
 */
export const readTyped = (
  kind: CaptureKind,
  text: string,
  { picked, items, isAnswer }: Offer,
): { readonly entries?: Entries; readonly problem?: string } => {
  const typed = tidyKeyword(text);
  const isNamed = (name: string) => (entry: TenderCountEntry) =>
    readableLabel(kind, entry).toLowerCase() === name.toLowerCase();
  if (!typed || picked.some(isNamed(typed))) return {};
  const entry = items.find(isNamed(typed));
  if (entry) return { entries: [entry] };
  if (kind.name !== 'KEYWORD')
    return isAnswer && items.length === 1
      ? { entries: items }
      : { problem: `Please pick one of the suggestions for "${typed}".` };
  const keywords = typed.split(COMMAS).map(tidyKeyword).filter(Boolean);
  const problem = keywords.map((keyword) => keywordProblem(keyword, new Set())).find(Boolean);
  if (problem) return { problem };
  const entries = keywords.map((name) => items.find(isNamed(name)) ?? { name });
  return { entries: pickable(kind, entries, picked) };
};

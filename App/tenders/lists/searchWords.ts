import { eachNameOnce } from '../../core/names';
import { mapOf } from '../../core/textMap';
import type { FilterKey, FilterMap } from '../filters/filterTypes';
import { chosenValues, placeName } from '../filters/filterValues';
import { EMPTY_SEARCH_ITEM, type FilterChoice } from '../slice/tendersState';
import type { SearchItem, SearchWords } from './searchTypes';

const placeWords = (parts: readonly string[]): SearchWords => {
  const [first, second] = parts.map(placeName);
  if (first === undefined) return [];
  return parts.length === 2 && second !== undefined
    ? [
        { name: 'DISTRICT_LOCATION', values: [first] },
        { name: 'LOCATION_STRING', values: [second] },
      ]
    : [{ name: 'LOCATION_STRING', values: [first] }];
};

/**
 * The filter values that a text stands for; its tag says which filter takes them. A name was picked
 * as a whole, and may hold a comma itself.
 */
const wordsOfText = ({ searchString = '', searchTag, isKeyword }: SearchItem): SearchWords => {
  const values = searchString
    .split(',')
    .map((part) => part.trim())
    .filter(Boolean);
  const names = values.length ? [searchString.trim()] : [];
  if (isKeyword) return [{ name: 'KEYWORD', values: names }];
  switch (searchTag) {
    case 'LOCATION':
      return placeWords(values);
    case 'AUTHORITY':
      return [{ name: 'PURCHASER_NAME', values: names }];
    case 'STATE':
      return [{ name: 'LOCATION_STRING', values: names }];
    case 'CITY':
      return [{ name: 'DISTRICT_LOCATION', values: names }];
    case 'PROCUREMENT_SOURCE':
    case 'TYPE_OF_CONTRACT':
      return [{ name: searchTag, values: values.map((value) => value.toUpperCase()) }];
    case 'CATEGORY':
    case 'COUNTRY':
    case 'MFA':
    case 'PURCHASER_GROUP':
      return [{ name: searchTag, values: names }];
    default:
      return [{ name: 'KEYWORD', values }];
  }
};

/** What a search item looks for, filter by filter. */
export const searchWords = (item: SearchItem): SearchWords =>
  (item.words ?? wordsOfText(item)).filter(({ values }) => values.length > 0);

const NONE: readonly string[] = [];

const wordsIn = (item: SearchItem, name: FilterKey): readonly string[] =>
  searchWords(item).find((held) => held.name === name)?.values ?? NONE;

/** The item once it looks for other words in a filter that it fills. Without any, the search ends. */
export const withWords = (
  item: SearchItem,
  changed: FilterKey,
  values: readonly string[],
): SearchItem => {
  if (!wordsIn(item, changed).length) return item;
  const words = searchWords(item)
    .map((held) => (held.name === changed ? { ...held, values } : held))
    .filter((held) => held.values.length > 0);
  const searchString = words.flatMap(({ values }) => values).join(', ');
  return searchString ? { ...item, searchString, words } : EMPTY_SEARCH_ITEM;
};

/** The item without one of its words, however the server spells that. */
export const withoutWord = (item: SearchItem, name: FilterKey, word = ''): SearchItem => {
  const words = wordsIn(item, name);
  const left = words.filter((value) => value.toLowerCase() !== word.toLowerCase());
  return left.length < words.length ? withWords(item, name, left) : item;
};

const laidOver = new WeakMap<FilterMap, { readonly item: SearchItem; readonly all: FilterMap }>();

/**
 * What the list is asked for: the words of the search stand in the place of what the user chose in
 * the same filters, since two lists of words would widen each other. Gives the same object for the
 * same state.
 */
export const searchedFilters = ({ filters, searchItem }: FilterChoice): FilterMap => {
  const words = searchWords(searchItem).filter(({ name }) => filters[name]);
  if (!words.length) return filters;
  const known = laidOver.get(filters);
  if (known?.item === searchItem) return known.all;
  const all = {
    ...filters,
    ...mapOf(
      words.map(({ name, values }) => [name, { ...filters[name], value: eachNameOnce(values) }]),
    ),
  };
  laidOver.set(filters, { item: searchItem, all });
  return all;
};

/** Takes over what the user has changed in the filters as `searchedFilters` shows them. */
export const withSearchedFilters = <State extends FilterChoice>(
  state: State,
  all: FilterMap,
): State => {
  const shown = searchedFilters(state);
  let { searchItem } = state;
  let filters = all;
  for (const { name } of searchWords(searchItem)) {
    const own = state.filters[name];
    const entry = all[name];
    if (!own || !entry) continue;
    filters = { ...filters, [name]: { ...entry, value: own.value } };
    if (entry.value !== shown[name]?.value) {
      searchItem = withWords(searchItem, name, chosenValues(entry));
    }
  }
  return { ...state, filters, searchItem };
};

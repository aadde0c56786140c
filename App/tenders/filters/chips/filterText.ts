import { isEmptyRecord, mapOf, ownValue, type TextMap, withoutKeys } from '../../../core/textMap';
import { joinValues, splitValues } from '../../../core/valueList';
import type { SearchInfo } from '../../lists/searchTypes';
import type { TenderMode } from '../../tenderModes';
import { absoluteAmount, getUnitAndNumberMap, isAmount } from '../amounts/amountUnits';
import { datePresetRange } from '../amounts/rangePresets';
import { AMOUNT_KEYS, DATE_KEYS, LIST_KEYS } from '../filterTables';
import type {
  Bound,
  FilterDataType,
  FilterEntry,
  FilterInfo,
  FilterKey,
  FilterMap,
  RangeValue,
} from '../filterTypes';
import { validateRange } from '../filterValidation';
import { chosenValues, rangeOf, withChosen } from '../filterValues';

/** A filter in a search: a text, or the chosen values of a list filter. */
type SearchValue = string | readonly string[];
type EntryWriter = (entry: FilterEntry, now?: number) => SearchValue;

const join = ({ first, second }: RangeValue): string => `${first}|${second}`;

/** The days of a ready-made range; nothing for any other text. */
const presetDays = (mode: string, now?: number): string | undefined => {
  const range = datePresetRange(mode, now);
  return range && join(range);
};

const writeDates: EntryWriter = (entry, now) => {
  const mode = entry.misc?.selectedMode;
  return mode ? (presetDays(mode, now) ?? join(rangeOf(entry))) : '';
};

const writeAmounts: EntryWriter = (entry) => {
  const { selectedMode, firstUnit, secondUnit } = entry.misc ?? {};
  if (!selectedMode) return '';
  const { first, second } = rangeOf(entry);
  return join({
    first: absoluteAmount(first, firstUnit)?.toFixed() ?? '',
    second: absoluteAmount(second, secondUnit)?.toFixed() ?? '',
  });
};

const writeChoice: EntryWriter = (entry) =>
  typeof entry.value === 'string' ? entry.value : chosenValues(entry);

/**
 * Writes a live filter for a search, by its data type. Amounts are written whole, presets of dates
 * as the days that they mean now, and a range that isn't in use as the empty text.
 */
export const serializeFilterMap: { readonly [T in Exclude<FilterDataType, ''>]: EntryWriter } = {
  DATE: writeDates,
  DOUBLE: writeAmounts,
  STRING: writeChoice,
  STRING_KEYWORDS: writeChoice,
};

/** A filter of a search as the list of texts that requests carry; open ends keep their place. */
export const prepareFilterData = (value: SearchValue | null | undefined): readonly string[] => {
  if (!value) return [];
  return typeof value === 'string' ? splitValues(value) : value;
};

/**
 * Writes a live filter for the search of a list, which lasts longer than a request: "Last 7 days"
 * stands there by its name, since it means other days tomorrow.
 */
export const searchValue = (entry: FilterEntry, type: Exclude<FilterDataType, ''>): SearchValue => {
  const mode = entry.misc?.selectedMode ?? '';
  return type === 'DATE' && datePresetRange(mode) ? mode : serializeFilterMap[type](entry);
};

/** The filters of a search as requests carry them. Its sort, which stands among them, goes apart. */
export const filterLists = (
  filters: TextMap<SearchValue> | undefined,
  now?: number,
): TextMap<readonly string[]> =>
  mapOf(
    Object.entries(filters ?? {})
      .filter(([key]) => key !== 'sort')
      .map(([key, value]) => {
        const isPreset = typeof value === 'string' && DATE_KEYS.some((date) => date === key);
        const days = isPreset ? presetDays(value, now) : undefined;
        return [key, prepareFilterData(days ?? value)] as const;
      }),
  );

/** Ready-made ranges that a search asked for by name stay such where the answer has their days. */
export const withPresets = (
  answered: FilterMap,
  { filter: asked, askedAt }: Pick<SearchInfo, 'filter' | 'askedAt'>,
): FilterMap => {
  const kept = Object.entries(answered).flatMap(([key, entry]) => {
    const mode = ownValue(asked, key);
    return entry?.filterDataType === 'DATE' &&
      typeof mode === 'string' &&
      presetDays(mode, askedAt) === join(rangeOf(entry))
      ? [[key, { ...entry, misc: { ...entry.misc, selectedMode: mode } }] as const]
      : [];
  });
  return kept.length ? { ...answered, ...mapOf(kept) } : answered;
};

type TextLists = TextMap<readonly string[] | null | undefined>;

export const removeEmptyFilters = (
  map?: TextLists | null,
): TextMap<readonly string[]> | undefined =>
  isEmptyRecord(map)
    ? undefined
    : mapOf(
        Object.entries(map ?? {}).flatMap(([key, list]) =>
          list?.length ? [[key, list] as const] : [],
        ),
      );

/** The server's filters in the text form. */
export const convertFilterObject = (map?: TextLists | null): FilterInfo | undefined =>
  isEmptyRecord(map)
    ? undefined
    : mapOf(Object.entries(map ?? {}).map(([key, list]) => [key, joinValues(list ?? [])] as const));

/** Of each group, only the first filter that is given counts. */
const EXCLUSIVE_KEYS: readonly (readonly FilterKey[])[] = [
  ['BID_DEADLINE', 'CONTRACT_DATE', 'END_DATE'],
  ['VALUE', 'CONTRACT_VALUE'],
];

type EntryReader = (
  entry: FilterEntry,
  key: FilterKey,
  text: string,
  mode: TenderMode,
) => FilterEntry | 'invalid';

const readChoice: EntryReader = (entry, _key, text) => {
  const values = splitValues(text).filter((value) => value.trim() !== '');
  return values.length ? withChosen(entry, values) : entry;
};

const readDate = (part: string): Bound | undefined => {
  if (part === '') return '';
  const time = part.trim() === '' ? Number.NaN : Number(part);
  return Number.isNaN(new Date(time).getTime()) ? undefined : time;
};

const readDates: EntryReader = (entry, key, text) => {
  const [from = '', to] = text.split('|');
  if (to === undefined) return entry;
  const first = readDate(from);
  const second = readDate(to);
  if (first === undefined || second === undefined) return 'invalid';
  const value = { first, second };
  if (validateRange(key, value).isError) return 'invalid';
  return {
    ...entry,
    value,
    misc: { ...entry.misc, selectedMode: 'RANGE' },
    errors: { ...entry.errors, first: '' },
  };
};

const readAmounts: EntryReader = (entry, key, text, tenderMode) => {
  const [min = '', max] = text.split('|');
  if (max === undefined) return entry;
  if ([min, max].some((part) => part !== '' && !isAmount(part))) return 'invalid';
  const first = getUnitAndNumberMap({ amount: min, tenderMode, isScaleDown: false });
  const second = getUnitAndNumberMap({ amount: max, tenderMode, isScaleDown: false });
  const value = { first: first.number, second: second.number };
  const units = { firstUnit: first.unit.title, secondUnit: second.unit.title };
  if (validateRange(key, value, units).isError) return 'invalid';
  return {
    ...entry,
    value,
    misc: { ...entry.misc, selectedMode: 'RANGE', ...units },
    errors: { first: '', second: '' },
  };
};

const READERS: readonly (readonly [FilterKey, EntryReader])[] = [
  ...DATE_KEYS.map((key) => [key, readDates] as const),
  ...AMOUNT_KEYS.map((key) => [key, readAmounts] as const),
  ...LIST_KEYS.map((key) => [key, readChoice] as const),
];

type FilterReading =
  /** No filter was given: whatever is being edited stays. */
  | { readonly outcome: 'nothing' }
  /** One range is wrong, so none of the filters counts. */
  | { readonly outcome: 'invalid' }
  | {
      readonly outcome: 'read';
      readonly filters: FilterMap;
      /** What no filter took; it is sent on with the next requests. */
      readonly leftOver: FilterInfo;
    };

/**
 * Reads the text form of filters, from a link or from the server's echo of a search, over the
 * default filters. The given map stays as it is.
 */
export const readFilterInfo = (
  defaultFilters: FilterMap,
  filterInfo: FilterInfo | null | undefined,
  tenderMode: TenderMode,
): FilterReading => {
  const given = (key: FilterKey) => ownValue(filterInfo, key) || undefined;
  const isOutdone = (key: FilterKey) =>
    EXCLUSIVE_KEYS.some((keys) => keys.slice(0, Math.max(0, keys.indexOf(key))).some(given));

  const taken: FilterKey[] = [];
  const filters: { [Key in FilterKey]?: FilterEntry } = { ...defaultFilters };
  let isAnySet = false;
  for (const [key, read] of READERS) {
    const text = given(key);
    if (!text || isOutdone(key)) continue;
    taken.push(key);
    const before = filters[key] ?? {};
    const entry = read(before, key, text, tenderMode);
    if (entry === 'invalid') return { outcome: 'invalid' };
    if (entry === before) continue;
    filters[key] = entry;
    isAnySet = true;
  }
  const leftOver = withoutKeys(filterInfo ?? {}, taken);
  return isAnySet || !isEmptyRecord(leftOver)
    ? { outcome: 'read', filters, leftOver }
    : { outcome: 'nothing' };
};

import { DATE_NUMBER, formateDate } from '../../../core/CommonUtils';
import { eachNameOnce } from '../../../core/names';
import { appStore } from '../../../core/store/processSlots';
import { ownValue, type TextMap } from '../../../core/textMap';
import { DEFAULT_SORT } from '../../lists/defaultSearch';
import type { TendersState } from '../../slice/tendersState';
import { isGlobalMode, type TenderMode } from '../../tenderModes';
import { format, getUnitAndNumberMap, type ScaledAmount } from '../amounts/amountUnits';
import { filterKind } from '../filterEntries';
import type { FilterEntry, FilterKey } from '../filterTypes';
import { getFixedDisplayName } from '../fixedValues';
import { SORT_DATA_KEY_MAPPING } from '../sortOptions';

/** A filter's values as a saved filter holds them; the open end of a range is the empty text. */
type Values = readonly string[];

export interface FilterChips {
  /** One text for each chip; undefined for a value that the filter no longer offers. */
  readonly texts: readonly (string | undefined)[];
  readonly filter: FilterEntry;
  readonly originalValue: Values;
}

const isDefaultSort = (values: Values): boolean => values[0] === DEFAULT_SORT;

const sortTexts = (values: Values): Values => {
  const title = ownValue(SORT_DATA_KEY_MAPPING, values[0] ?? '')?.title;
  return title && !isDefaultSort(values) ? [title] : [];
};

/** Either end may be missing; without both there is no range. */
const rangeTexts = (from: string, to: string, sign = ''): Values => {
  if (from && to) return [`${sign}${from} - ${to}`];
  if (from) return [`${sign}${from} onwards`];
  return to ? [`Upto ${sign}${to}`] : [];
};

const dateTexts = ([from = '', to = '']: Values): Values =>
  rangeTexts(formateDate(DATE_NUMBER(from)), formateDate(DATE_NUMBER(to)));

const withUnit = ({ number, unit }: ScaledAmount): string =>
  unit.title ? `${format(number)} ${unit.title}` : format(number);

/** "1 - 5 Lac": a unit that both ends share is named once. */
const amountTexts = (first: ScaledAmount, second: ScaledAmount, mode: TenderMode): Values => {
  const isPlain = first.number === 0 || first.unit === second.unit;
  const from = first.number === '' ? '' : isPlain ? format(first.number) : withUnit(first);
  const to = second.number === '' ? '' : withUnit(second);
  return rangeTexts(from, to, isGlobalMode(mode) ? 'USD ' : '');
};

const amountChips = (filter: FilterEntry, [min, max]: Values, tenderMode: TenderMode) => {
  const first = getUnitAndNumberMap({ amount: min, tenderMode });
  const second = getUnitAndNumberMap({ amount: max, tenderMode });
  return {
    texts: amountTexts(first, second, tenderMode),
    filter: {
      ...filter,
      value: { first: first.number, second: second.number },
      misc: { firstUnit: first.unit.title, secondUnit: second.unit.title },
    },
  };
};

const chipsOf = (
  filter: FilterEntry,
  values: Values,
  mode: TenderMode,
): Omit<FilterChips, 'originalValue'> => {
  switch (filterKind(filter)) {
    case 'STRING_SELECT':
      return { texts: sortTexts(values), filter: { ...filter, value: values[0] } };
    case 'STRING_AUTOCOMPLETE':
    case 'STRING_KEYWORDS_AUTOCOMPLETE':
    case 'STRING_NESTED':
    case 'STRING_FLAT':
      return {
        texts: filter.isFixedValue ? values.map(getFixedDisplayName) : values,
        filter: { ...filter, value: eachNameOnce(values) },
      };
    case 'DATE_RANGE': {
      const [first = '', second = ''] = values.map(DATE_NUMBER);
      return { texts: dateTexts(values), filter: { ...filter, value: { first, second } } };
    }
    case 'DOUBLE_RANGE':
      return amountChips(filter, values, mode);
    default:
      return { texts: [], filter };
  }
};

/** The chips of one filter, given by its values, as the current mode names them. */
export const chipMaker = (
  tenderFilterName: FilterKey,
  values: Values,
  { filters, tenderMode }: Pick<TendersState, 'filters' | 'tenderMode'> = appStore().getState()
    .tenders,
): FilterChips => ({
  ...chipsOf(filters[tenderFilterName] ?? {}, values, tenderMode),
  originalValue: values,
});

/** Whether a saved filter holds nothing but, at most, the sort that every list starts with. */
export const checkEmptyFilterLabel = (
  filters?: TextMap<Values | null | undefined> | null,
): boolean =>
  Object.entries(filters ?? {}).every(
    ([key, values]) => !values?.length || (key === 'sort' && isDefaultSort(values)),
  );

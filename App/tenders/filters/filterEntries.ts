/*
 * Turns filter descriptors into the live filters of a screen and tells whether such filters are in
 * use. preFetchedFilters gathers the descriptors for a mode, and mapFilters keeps those that the
 * mode offers and gives each a starting value, messages and misc. What the starting helpers take
 * over from an earlier entry depends on the filter's kind. The change checks work on live entries,
 * and mapFilters applies them to the earlier ones, not to those it builds.
 */
import { eachNameOnce } from '../../core/names';
import { isEmptyRecord, mapOf, type TextMap } from '../../core/textMap';
import { splitValues } from '../../core/valueList';
import { DEFAULT_SORT } from '../lists/defaultSearch';
import type { TenderMode } from '../tenderModes';
import { getUnitAndNumberMap, UNITS } from './amounts/amountUnits';
import * as descriptors from './filterDescriptors';
import type {
  FilterDescriptor,
  FilterEntry,
  FilterKind,
  FilterMap,
  FilterMisc,
  FilterValue,
  RangeErrors,
} from './filterTypes';
import { chosenValues, NONE_CHOSEN, rangeOf } from './filterValues';

/**
 * Copies before sorting, as sort works in place. Equal orders keep their incoming sequence, which
 * makes the list in preFetchedFilters decide ties.
 */
const byOrder = (list: readonly FilterDescriptor[]): readonly FilterDescriptor[] =>
  [...list].sort((one, other) => one.order - other.order);

/** All filters as the mode shapes them, in the order in which screens list them. */
export const preFetchedFilters = (
  mode: TenderMode,
  now = Date.now(),
): readonly FilterDescriptor[] =>
  byOrder([
    descriptors.getSortAsFilter(mode),
    descriptors.getKeywordFilter(mode),
    descriptors.getPurchaserFilter(),
    descriptors.getMfaFilter(),
    descriptors.getGeoRegionFilter(),
    descriptors.getCompetitionFilter(),
    descriptors.getPoliticalRegionFilter(),
    descriptors.getCountryFilter(),
    descriptors.getBidDeadlineFIlter(),
    descriptors.getContractDateFilter(now),
    descriptors.getValueFilter(),
    descriptors.getEmdFilter(),
    descriptors.getContractValueFilter(),
    descriptors.getStateFilter(),
    descriptors.getCreatedDateFilter(now),
    descriptors.getOpeningDateFilter(),
    descriptors.getDatePublishedLatestFilter(),
    descriptors.getDatePublishedInitialFilter(now),
    descriptors.getCategoryFilter(mode),
    descriptors.getCityFilter(),
    descriptors.getStartDateFilter(now),
    descriptors.getEndDateFilter(now),
    descriptors.getClassificationFilter(),
    descriptors.getWorkFlowStatusFilter(),
    descriptors.getResultStagesFilter(),
    descriptors.getAuthorityGroupFilter(),
    descriptors.getProcurementSourceFilter(mode),
    descriptors.getAdvancedSearchFilter(mode),
    descriptors.getAuthorityOwnershipFilter(),
    descriptors.getTypeOfContractFilter(mode),
    descriptors.getDateChangedFilter(now),
    descriptors.getMoreFilter(),
  ]);

/**
 * A missing type counts as empty: DOUBLE and RANGE give DOUBLE_RANGE, while MORE_FILTERS gives a
 * lone underscore that matches no case.
 */
export const filterKind = (
  filter: Pick<FilterEntry, 'filterDataType' | 'filterInputType'>,
): FilterKind => `${filter.filterDataType ?? ''}_${filter.filterInputType ?? ''}`;

/** Whether a filter differs from an untouched one. A range does as soon as it is in use. */
export const isFilterChanged = (entry?: FilterEntry | null): boolean => {
  if (!entry) return false;
  // Must come before the list check, because the sort is of type STRING as well and always has an
  // order to compare with the default.
  if (entry.tenderFilterName === 'sort')
    return Boolean(entry.value) && entry.value !== DEFAULT_SORT;
  // The prefix covers STRING and STRING_KEYWORDS.
  if (entry.filterDataType?.startsWith('STRING')) return chosenValues(entry).length > 0;
  // The ends themselves aren't looked at. Suggested dates have a value but no selected mode, so
  // they stay unchanged until a mode is set.
  return entry.filterInputType === 'RANGE' && Boolean(entry.value && entry.misc?.selectedMode);
};

export const isAnyFilterChanged = (entries?: FilterMap | null): boolean =>
  Object.values(entries ?? {}).some(isFilterChanged);

/**
 * Value and units are both taken from this one calculation, so that a number always matches the
 * unit it was scaled to.
 */
const scaledEnds = (descriptor: FilterDescriptor, tenderMode: TenderMode) => {
  const { first, second } = rangeOf(descriptor);
  const scale = (amount: typeof first) =>
    getUnitAndNumberMap({ amount, tenderMode, isScaleDown: false });
  return { first: scale(first), second: scale(second) };
};

/** A range starts from its descriptor again; only a list filter may keep an earlier text. */
const startingValue = (
  descriptor: FilterDescriptor,
  earlier: FilterEntry | undefined,
  mode: TenderMode,
): FilterValue => {
  switch (filterKind(descriptor)) {
    case 'DOUBLE_RANGE': {
      const { first, second } = scaledEnds(descriptor, mode);
      return { first: first.number, second: second.number };
    }
    case 'STRING_AUTOCOMPLETE':
      // Only a text is taken over, as in road|bridge, which becomes two values with repeats
      // dropped. An earlier array is not kept, and an empty text falls through to the descriptor's
      // value.
      if (typeof earlier?.value === 'string' && earlier.value) {
        return eachNameOnce(splitValues(earlier.value));
      }
  }
  return descriptor.value ?? NONE_CHOSEN;
};

/**
 * Both messages are set for a range with a starting value, empty if there was none before; other
 * filters get an empty object.
 */
const startingErrors = (descriptor: FilterDescriptor, earlier?: FilterEntry): RangeErrors =>
  descriptor.filterInputType === 'RANGE' && descriptor.value
    ? { first: earlier?.errors?.first || '', second: earlier?.errors?.second || '' }
    : {};

const startingMisc = (
  descriptor: FilterDescriptor,
  earlier: FilterEntry | undefined,
  mode: TenderMode,
): FilterMisc => {
  // An earlier misc is kept whole, preset and units together. An empty one counts as none, so that
  // amounts still get their units.
  if (earlier?.misc && !isEmptyRecord(earlier.misc)) return earlier.misc;
  if (filterKind(descriptor) !== 'DOUBLE_RANGE') return {};
  const { first, second } = scaledEnds(descriptor, mode);
  return {
    firstUnit: first.unit.title || UNITS.THOUSAND.title,
    secondUnit: second.unit.title || UNITS.THOUSAND.title,
  };
};

/**
 * One object shared by all new entries, so it must be replaced and never filled.
 */
const NO_DATA: TextMap<unknown> = {};

/**
 * Builds the live filters that a mode offers. Of the earlier ones only the presets, units and
 * messages are kept; `isChanged` says whether one of them was in use.
 */
export const mapFilters = (
  list: readonly FilterDescriptor[] | null | undefined,
  earlier: FilterMap,
  mode: TenderMode,
): { readonly filters: FilterMap; readonly isChanged: boolean } => {
  // Without descriptors the earlier filters stay as the same object and are reported as unchanged,
  // even if one is in use.
  if (!list?.length) return { filters: earlier, isChanged: false };
  // Sorts again because the list may come from elsewhere in any order; the map's keys follow this
  // sequence.
  const offered = byOrder(list.filter(({ source }) => source.includes(mode)));
  return {
    filters: mapOf(
      offered.map((descriptor): readonly [string, FilterEntry] => {
        const before = earlier[descriptor.tenderFilterName];
        // The spread has to come first so that the computed value replaces the descriptor's, which
        // remains unscaled in unProcessedValue.
        return [
          descriptor.tenderFilterName,
          {
            ...descriptor,
            value: startingValue(descriptor, before, mode),
            errors: startingErrors(descriptor, before),
            misc: startingMisc(descriptor, before, mode),
            unProcessedValue: descriptor.value,
            data: NO_DATA,
          },
        ];
      }),
    ),
    isChanged: offered.some(({ tenderFilterName }) => isFilterChanged(earlier[tenderFilterName])),
  };
};

import { mapOf } from '../../App/core/textMap';
import type { TenderEntityKey } from '../../App/tenders/tenderModes';
import type { Account } from './account';
import type { Preference } from './preference';
import { standingFilter } from './savedFilters';

const valuesOf = (range: Preference['value']): readonly string[] => {
  const { first = 0, second = 0 } = range ?? {};
  return first || second ? [String(first), String(second)] : [];
};

/**
 * The filters that stand for what an account follows. Places, authorities and amounts are those of
 * tenders in India; results have no such amounts.
 */
const followedFilters = (
  { keywords = [], locations = [], authorities = [], value, emd }: Preference,
  entity: TenderEntityKey,
): ReadonlyMap<string, readonly string[]> => {
  const isResult = entity === 'TENDER_RESULT';
  const isIndian = isResult || entity === 'TENDER_LISTING';
  const filters: [string, readonly string[]][] = [
    ['KEYWORD', keywords],
    ['LOCATION_STRING', isIndian ? locations : []],
    ['PURCHASER_NAME', isIndian ? authorities : []],
    ['VALUE', isIndian && !isResult ? valuesOf(value) : []],
    ['EMD', isIndian && !isResult ? valuesOf(emd) : []],
  ];
  return new Map(filters.filter(([, values]) => values.length > 0));
};

/** The standing filter of an account, and what it follows besides. */
export const preferredFilter = ({ savedFilters, preference }: Account, entity: TenderEntityKey) => {
  const standing = standingFilter(savedFilters, entity);
  const filter = new Map(Object.entries(standing.filter));
  for (const [key, values] of followedFilters(preference, entity)) {
    const isRange = key === 'VALUE' || key === 'EMD';
    const others = isRange ? [] : (filter.get(key) ?? []);
    filter.set(key, [...new Set([...others, ...values])]);
  }
  return { ...standing, filter: mapOf(filter) };
};

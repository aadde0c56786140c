/*
 * Gives a list its starting filter: the account's standing filter and, for TENDER_LISTING, the
 * amount ranges from the preferences laid over it under VALUE and EMD.
 */
import { mapOf } from '../../App/core/textMap';
import type { TenderEntityKey } from '../../App/tenders/tenderModes';
import type { Account } from './account';
import type { Preference } from './preference';
import { standingFilter } from './savedFilters';

const valuesOf = (range: Preference['value']): readonly string[] => {
  const { first = 0, second = 0 } = range ?? {};
  return first || second ? [String(first), String(second)] : [];
};

/** The standing filter of an account, with the amounts that it follows; only tenders in India have those. */
export const preferredFilter = (account: Account, entity: TenderEntityKey) => {
  const standing = standingFilter(account, entity);
  if (entity !== 'TENDER_LISTING') return standing;
  const { value, emd } = account.preference;
  const ranges = [
    ['VALUE', valuesOf(value)],
    ['EMD', valuesOf(emd)],
  ] as const;
  // Only a range that holds an amount is laid over, so an empty one can't wipe an open range, such
  // as EMD from 5 up, that the standing filter keeps itself.
  const followed = mapOf(ranges.filter(([, values]) => values.length > 0));
  return { ...standing, filter: { ...standing.filter, ...followed } };
};

import { FiltersMap } from '../filters/captureFilters';
import type { ListRecord } from '../records/listRecords';
import { asSent, getPurchaserName, getSectors, isBidAward } from '../records/recordHelpers';

/** What a record is about, as ready-made choices for a user who looks for more of its kind. */
export const filterChoicesOf = (shown: ListRecord) => {
  const record = asSent(shown);
  return {
    [FiltersMap.LOCATION.name]: record.location?.state ?? '',
    [FiltersMap.GEOGRAPHY.name]: record.location?.country?.name ?? '',
    [FiltersMap.AUTHORITY.name]: isBidAward(record)
      ? (record.purchaser?.cleanedName ?? '')
      : getPurchaserName(record),
    [FiltersMap.KEYWORD.name]: getSectors(record),
  };
};

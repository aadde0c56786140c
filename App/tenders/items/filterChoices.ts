import { FiltersMap } from '../filters/captureFilters';
import type { ListRecord } from '../records/listRecords';
import { getPurchaserName, getSectors, isBidAward } from '../records/recordHelpers';

/** What a record is about, as ready-made choices for a user who looks for more of its kind. */
export const filterChoicesOf = (record: ListRecord) => ({
  [FiltersMap.LOCATION.name]: record.location?.state ?? '',
  [FiltersMap.GEOGRAPHY.name]: record.location?.country?.name ?? '',
  [FiltersMap.AUTHORITY.name]: isBidAward(record)
    ? (record.purchaser?.cleanedName ?? '')
    : getPurchaserName(record),
  [FiltersMap.KEYWORD.name]: getSectors(record),
});

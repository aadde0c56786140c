import { useState } from 'react';
import { shallowEqual } from 'react-redux';
import type { Surroundings } from '../tenders/records/detailRecords';
import type { ListRecord } from '../tenders/records/listRecords';

const NONE = {
  relatedTenders: undefined,
  detailBanners: undefined,
} satisfies { readonly [Field in keyof Required<Surroundings>]: undefined };

const isSameButFor = (before: ListRecord, now: ListRecord): boolean =>
  before === now || shallowEqual({ ...before, ...NONE }, { ...now, ...NONE });

/**
 * The record as it was until something of its own changes. What stands around it arrives after it,
 * and most of its page isn't drawn anew for that.
 */
export const useOwnFields = (record: ListRecord): ListRecord => {
  const [kept, keep] = useState(record);
  if (isSameButFor(kept, record)) return kept;
  keep(record);
  return record;
};

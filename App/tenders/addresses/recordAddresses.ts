import type { ListRecord } from '../records/listRecords';
import { asSent, getLocationInfo, getPurchaserName } from '../records/recordHelpers';
import type { TenderMode } from '../tenderModes';
import { getTenderDetailUrl } from './webDetailAddresses';
import { getTenderListUrl } from './webListAddresses';

/** What a tap on a record can lead to. Lists and states have no address of their own. */
export const URL_INFO_TYPE = {
  LIST: 'LIST',
  TENDER_DETAIL: 'TENDER_DETAIL',
  BID_AWARD_DETAIL: 'BID_AWARD_DETAIL',
  AUTHORITY: 'AUTHORITY',
  LOCATION: 'LOCATION',
  STATE: 'STATE',
} as const;

export type UrlInfoType = keyof typeof URL_INFO_TYPE;

/** An address to open as screens of the app. */
interface UrlInfo {
  readonly url: string;
}

const addressOf = (
  record: ListRecord,
  type: UrlInfoType,
  tenderMode: TenderMode,
): string | undefined => {
  switch (type) {
    case 'AUTHORITY': {
      const authority = getPurchaserName(asSent(record));
      return authority && getTenderListUrl({ tenderMode, authority });
    }
    case 'LOCATION':
      return getTenderListUrl({ tenderMode, ...getLocationInfo(asSent(record)) });
    case 'TENDER_DETAIL': {
      const id = record.internalTenderId || record.tenderId;
      return id && getTenderDetailUrl(id, tenderMode);
    }
    case 'BID_AWARD_DETAIL': {
      const id = record.awardId || record.bidAwardId;
      return id && getTenderDetailUrl(id, tenderMode);
    }
  }
};

/** Where a tap on a record's authority, place or detail leads; null when the record lacks it. */
export const getUrlInfo = (
  record: ListRecord,
  type: UrlInfoType,
  { tenderMode }: { readonly tenderMode: TenderMode },
): UrlInfo | null => {
  const url = addressOf(record, type, tenderMode);
  return url ? { url } : null;
};

import { navigateToUrlIfExist } from '../../links/navigateToUrl';
import { getUrlInfo, type UrlInfoType } from '../../tenders/addresses/recordAddresses';
import type { ListRecord } from '../../tenders/records/listRecords';
import { isGlobalMode, type TenderMode } from '../../tenders/tenderModes';

/** A record that lacks what the link is about leads nowhere. */
const open =
  (type: UrlInfoType) =>
  (record: ListRecord, tenderMode: TenderMode): void => {
    const link = getUrlInfo(record, type, { tenderMode });
    if (link) navigateToUrlIfExist(link);
  };

/** Opens the list of what is at the record's place. */
export const openPlace = open('LOCATION');

/** Opens the list of what the record's authority published, in any mode. */
export const openAuthority = open('AUTHORITY');

/** Opens the result that a tender ended in. */
export const openAward = open('BID_AWARD_DETAIL');

const openTenderIn = open('TENDER_DETAIL');

/** Opens a tender that a record names: one at home, or abroad like the record. */
export const openTender = (record: ListRecord, modeOfRecord: TenderMode): void =>
  openTenderIn(record, isGlobalMode(modeOfRecord) ? 'GLOBAL_TENDERS' : 'ALL_TENDERS');

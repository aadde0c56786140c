import { navigateToUrlIfExist } from '../../links/navigateToUrl';
import { openListFromRecord } from '../../lists/wayBack';
import { getUrlInfo, type UrlInfoType } from '../../tenders/addresses/recordAddresses';
import type { ListRecord } from '../../tenders/records/listRecords';
import { isGlobalMode, type TenderMode } from '../../tenders/tenderModes';

/** A record that lacks what the link is about leads nowhere. */
const open =
  (type: UrlInfoType, follow = navigateToUrlIfExist) =>
  (record: ListRecord, tenderMode: TenderMode): void => {
    const link = getUrlInfo(record, type, { tenderMode });
    if (link) follow(link);
  };

/** Opens the list of what is at the record's place. */
export const openPlace = open('LOCATION', openListFromRecord);

/** Opens the list of what the record's authority published, in any mode. */
export const openAuthority = open('AUTHORITY', openListFromRecord);

/** Opens the result that a tender ended in. */
export const openAward = open('BID_AWARD_DETAIL');

const openTenderIn = open('TENDER_DETAIL');

/** Opens a tender that a record names: one at home, or abroad like the record. */
export const openTender = (record: ListRecord, modeOfRecord: TenderMode): void =>
  openTenderIn(record, isGlobalMode(modeOfRecord) ? 'GLOBAL_TENDERS' : 'ALL_TENDERS');

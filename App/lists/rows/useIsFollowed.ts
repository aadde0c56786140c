import { useSelector } from 'react-redux';
import type { AppState } from '../../core/AppState';
import { ownValue } from '../../core/textMap';
import type { ListRecord } from '../../search/records/listRecords';
import { getFollowId } from '../../search/records/recordHelpers';
import { isResultsMode, type TenderMode } from '../../search/tenderModes';

/** The account's own mark outweighs what the record says; it is newer. */
export const useIsFollowed = (item: ListRecord, tenderMode: TenderMode): boolean => {
  const id = getFollowId(item, tenderMode) ?? '';
  const marks = isResultsMode(tenderMode) ? 'followedBidAwards' : 'savedTenders';
  return useSelector(({ login }: AppState) => ownValue(login[marks], id) ?? Boolean(item.saved));
};

import { useSelector } from 'react-redux';
import type { AppState } from '../../core/processSlots';
import { ownValue } from '../../core/records';
import { getFollowId } from '../../search/recordHelpers';
import type { ListRecord } from '../../search/records';
import { isResultsMode, type TenderMode } from '../../search/tenderModes';

/** The account's own mark outweighs what the record says; it is newer. */
export const useIsFollowed = (item: ListRecord, tenderMode: TenderMode): boolean => {
  const id = getFollowId(item, tenderMode) ?? '';
  const marks = isResultsMode(tenderMode) ? 'followedBidAwards' : 'savedTenders';
  return useSelector(({ login }: AppState) => ownValue(login[marks], id) ?? Boolean(item.saved));
};

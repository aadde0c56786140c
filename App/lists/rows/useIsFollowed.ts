import { useSelector } from 'react-redux';
import type { AppState } from '../../core/processSlots';
import { ownValue } from '../../core/records';
import { getFollowId } from '../../search/recordHelpers';
import type { ListRecord } from '../../search/records';
import { isResultsMode, type TenderMode } from '../../search/tenderModes';
import { isSaved } from './itemActions';

export const useIsFollowed = (item: ListRecord, tenderMode: TenderMode): boolean => {
  const id = getFollowId(item, tenderMode) ?? '';
  const marks = isResultsMode(tenderMode) ? 'followedBidAwards' : 'savedTenders';
  return useSelector(({ login }: AppState) => isSaved(ownValue(login[marks], id), item.saved));
};

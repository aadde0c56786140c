import { useSelector } from 'react-redux';
import type { AppState } from '../../core/store/AppState';
import { ownValue } from '../../core/textMap';
import { followMarks } from '../../search/items/followMarks';
import type { ListRecord } from '../../search/records/listRecords';
import { getFollowId } from '../../search/records/recordHelpers';
import { isResultsMode, type TenderMode } from '../../search/tenderModes';

/** The account's own mark outweighs what the record says; a newer reply has corrected it. */
export const useIsFollowed = (item: ListRecord, tenderMode: TenderMode): boolean => {
  const id = getFollowId(item, tenderMode) ?? '';
  return useSelector(
    (state: AppState) =>
      ownValue(followMarks(state, isResultsMode(tenderMode)), id) ?? Boolean(item.saved),
  );
};

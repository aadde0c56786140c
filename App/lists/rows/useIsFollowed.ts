import { useSelector } from 'react-redux';
import type { AppState } from '../../core/store/AppState';
import { ownValue } from '../../core/textMap';
import { followMarks } from '../../tenders/items/accountMarks';
import type { ListRecord } from '../../tenders/records/listRecords';
import { getFollowId } from '../../tenders/records/recordHelpers';
import { isResultsMode, type TenderMode } from '../../tenders/tenderModes';

/** The account's own mark outweighs what the record says; a newer reply has corrected it. */
export const useIsFollowed = (item: ListRecord, tenderMode: TenderMode): boolean => {
  const id = getFollowId(item, tenderMode) ?? '';
  return useSelector(
    (state: AppState) =>
      ownValue(followMarks(state, isResultsMode(tenderMode)), id) ?? Boolean(item.saved),
  );
};

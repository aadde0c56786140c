import { getIsLoggedIn } from '../../accounts/session/sessionSelectors';
import type { AppState } from '../../core/store/AppState';
import { appStore } from '../../core/store/processSlots';
import { ownValue } from '../../core/textMap';
import type { ListRecord } from '../records/listRecords';
import TendersActions from '../slice/tendersSlice';

/** Fetches the full record behind a row or a link. */
export const askForRecord = (tender: ListRecord): void => {
  appStore().dispatch(TendersActions.fetchDetail(tender));
};

export const isRecordComing = ({ tenders }: AppState, id: string): boolean =>
  ownValue(tenders.fetchingDetail, id) ?? false;

/**
 * Whether a page that is shown has to ask for its record: it is neither there nor on its way. What a
 * visitor was given lacks what an account may read.
 */
export const isRecordDue = (state: AppState, id: string): boolean => {
  const record = ownValue(state.tenders.detail, id);
  const isThere = record && (record.isForAccount || !getIsLoggedIn(state));
  return !isThere && !isRecordComing(state, id);
};

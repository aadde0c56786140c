import { getIsLoggedIn } from '../../accounts/session/sessionSelectors';
import { appStore } from '../../core/store/processSlots';
import type { ListRecord } from '../records/listRecords';
import TendersActions from '../slice/tendersSlice';

/** Whether somebody was signed in when a full record was last asked for. */
const askedFor = new WeakMap<ListRecord, boolean>();

/** Fetches the full record behind a row or a link. */
export const askForRecord = (tender: ListRecord): void => {
  const { getState, dispatch } = appStore();
  askedFor.set(tender, getIsLoggedIn(getState()));
  dispatch(TendersActions.fetchDetail(tender));
};

/** Visitors and accounts see other fields of a record. */
export const isAskedFor = (tender: ListRecord, isLoggedIn: boolean): boolean =>
  askedFor.get(tender) === isLoggedIn;

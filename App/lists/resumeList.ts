import { put, select } from 'typed-redux-saga';
import { apiCall } from '../core/api/apiCall';
import type { AppState } from '../core/store/AppState';
import type { ListApi } from '../tenders/lists/listWorkers';
import {
  currentList,
  getSafeData,
  nextPageSearchSelector,
} from '../tenders/slice/tendersSelectors';
import TendersActions from '../tenders/slice/tendersSlice';
import { isAnswered } from './listFetching';
import { listStatus, tenderListView } from './tenderListView';

const viewOf = (state: AppState) => tenderListView(listStatus(state, currentList(state.tenders)));

/** Whether the list on screen shows what it asked for, perhaps without a further page. */
export const isListStanding = (state: AppState): boolean => {
  const view = viewOf(state);
  return view.show === 'rows' && !view.isReloading && !view.notice;
};

/** Whether who signs in again can read on where the session ended. */
export const canResumeList = (state: AppState): boolean =>
  isListStanding(state) && isAnswered(state);

/** Rows further up show their marks again once the list is fetched anew. */
const MARKED_PAGES = 10;

/**
 * Asks for the page that the end of the session cut off, and gives the rows the account's marks
 * back, those that were read last first.
 */
export function* resumeList(api: ListApi) {
  const state = yield* select((current: AppState) => current);
  const list = currentList(state.tenders);
  const { tenderMode, tenderType } = list;
  const view = viewOf(state);
  if (view.show === 'rows' && view.footer === 'failed') {
    yield* put(TendersActions.tendersRequestNext(tenderType));
  }
  const { number: last = 0 } = getSafeData(state.tenders, list);
  const shown = nextPageSearchSelector(state, list);
  const first = Math.max(0, last - MARKED_PAGES + 1);
  for (let number = last; number >= first; number--) {
    const { ok, data } = yield* apiCall(api.getTenders, { ...shown, number });
    const rows = ok && data?.data?.tenderData?.content;
    if (rows) yield* put(TendersActions.refreshRows(tenderType, tenderMode, rows));
  }
}

import { call, put, select } from 'typed-redux-saga';
import { apiCall } from '../core/api/apiCall';
import type { AppState } from '../core/store/AppState';
import { checkEmptyFilterLabel } from '../tenders/filters/chips/filterChips';
import { isOwnChoice, sourceOf, withSourceSort } from '../tenders/lists/listSource';
import { type ListApi, searchToSend } from '../tenders/lists/listWorkers';
import {
  currentList,
  getSafeData,
  nextPageSearchSelector,
} from '../tenders/slice/tendersSelectors';
import TendersActions from '../tenders/slice/tendersSlice';
import type { TendersState } from '../tenders/slice/tendersState';
import { isAnswered, renewOnReturn } from './listFetching';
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

type List = ReturnType<typeof currentList>;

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

const shownIn = ({ shown }: TendersState, { tenderMode, tenderType }: List) =>
  shown[tenderMode]?.[tenderType];

/**
 * Whether the rows on screen may be the account's own as they are: a list of the preferences shows a
 * visitor everything, and so it does an account that has none.
 */
export const canTakeOverList = (state: AppState): boolean => {
  const { tenders, login } = state;
  const shown = shownIn(tenders, currentList(tenders));
  return (
    tenders.isPreference &&
    shown !== undefined &&
    isOwnChoice(shown) &&
    isListStanding(state) &&
    checkEmptyFilterLabel(login.defaultFilterData.filter)
  );
};

/** Whoever has read on as a visitor keeps their place, if the server tells of no preferences. */
export function* takeOverList(api: ListApi) {
  const state = yield* select((current: AppState) => current);
  const { tenders } = state;
  const list = currentList(tenders);
  const shown = shownIn(tenders, list);
  // A search would be answered without them.
  const wanted = { ...searchToSend(state, list, false, false), filter: {} };
  const { ok, data } = yield* apiCall(api.getTenders, wanted);
  const { filter, sort } = data?.data ?? {};
  const hasNone = ok && filter && checkEmptyFilterLabel(filter) && sort === wanted.sort;
  const now = yield* select((current: AppState) => current.tenders);
  if (!shown || !hasNone || now.shown !== tenders.shown) {
    renewOnReturn();
    return;
  }
  const own = { ...withSourceSort({ ...shown, ...sourceOf(now, list) }), plainFilters: {} };
  const ofMode = { ...now.shown[list.tenderMode], [list.tenderType]: own };
  yield* put(
    TendersActions.setStateExplicitly({ shown: { ...now.shown, [list.tenderMode]: ofMode } }, true),
  );
  yield* call(resumeList, api);
}

/*
 * Gathers what a list screen needs from the store and offers three ways to ask for more: `reload`,
 * `fetchNext` and `search`. The selected kind picks the rows and the total, and goes with both
 * requests for rows. Results come back through the selectors, not from the calls.
 */
import { useCallback, useEffect, useMemo } from 'react';
import { shallowEqual, useDispatch, useSelector, useStore } from 'react-redux';
import type { AppState } from '../core/processSlots';
import { chosenValues } from '../search/filterValues';
import {
  currentSelectedTenderTypeSelector,
  tenderModeSelector,
  tendersPageDataSelector,
  tendersSelector,
} from '../search/tendersSelectors';
import TendersActions from '../search/tendersSlice';
import { listStatus, withoutRepeats } from './tenderListView';

const selectedKind = ({ tenders }: AppState) => currentSelectedTenderTypeSelector(tenders);
const appliedKeywords = ({ tenders }: AppState) => tenders.appliedFilters.KEYWORD;

/** The list on screen and what can be asked of it. */
export const useTenderList = () => {
  const dispatch = useDispatch();
  const { getState } = useStore<AppState>();
  const tenderMode = useSelector(tenderModeSelector);
  const kind = useSelector(selectedKind);
  const stored = useSelector((state: AppState) => tendersSelector(state, kind));
  const total = useSelector(
    (state: AppState) => tendersPageDataSelector(state, kind).totalElements,
  );
  // Compared field by field, so a new object with equal fields draws nothing anew.
  const status = useSelector(listStatus, shallowEqual);
  const keywordFilter = useSelector(appliedKeywords);

  // The search is read when called, not when drawn, so a reload uses the latest text and the
  // callback changes only with the kind.
  const reload = useCallback(() => {
    const { searchItem } = getState().tenders;
    dispatch(TendersActions.tendersRequest(kind, { searchItem }));
  }, [dispatch, getState, kind]);

  const fetchNext = useCallback(
    () => dispatch(TendersActions.tendersRequestNext(kind)),
    [dispatch, kind],
  );

  // Blanks at the ends are cut, so a text of blanks alone searches for the empty string.
  const search = useCallback(
    (text: string) =>
      dispatch(TendersActions.setSearchItem({ searchString: text.trim() }, true, true)),
    [dispatch],
  );

  // Once: later lists are fetched by whatever changes the search.
  // biome-ignore lint/correctness/useExhaustiveDependencies: a changed tab fetches its own list
  useEffect(reload, []);

  // Rows and keywords are derived anew only when their source changes, which keeps the arrays
  // identical between other draws.
  return {
    tenderMode,
    rows: useMemo(() => withoutRepeats(stored), [stored]),
    total,
    status,
    keywords: useMemo(() => Object.keys(chosenValues(keywordFilter)), [keywordFilter]),
    reload,
    fetchNext,
    search,
  };
};

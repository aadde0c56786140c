import { useCallback, useEffect } from 'react';
import { useSelector, useStore } from 'react-redux';
import type { AppState } from '../../core/store/AppState';
import { isCountListDue } from '../../tenders/lists/countLists';
import { tenderCountListSelector } from '../../tenders/slice/tendersSelectors';
import TendersActions from '../../tenders/slice/tendersSlice';
import type { TenderMode } from '../../tenders/tenderModes';
import { type IndexName, TENDER_CRITERIA_AND_SUB_MODE_MAP } from './tenderIndexes';

/**
 * The values of an index with their counts. They come at the start; the index asks if they didn't, or
 * have been counted anew since.
 */
export const useCountList = (index: IndexName, mode: TenderMode) => {
  const criterion = TENDER_CRITERIA_AND_SUB_MODE_MAP[index];
  const { dispatch, getState } = useStore<AppState>();
  const sections = useSelector(tenderCountListSelector(criterion, mode));
  const isFetching = useSelector(
    ({ tenders }: AppState) => tenders.isFetchingTenderCountList[mode]?.[criterion] ?? false,
  );
  const error = useSelector(
    ({ tenders }: AppState) => tenders.tenderCountListError[mode]?.[criterion],
  );
  const fetch = useCallback(() => {
    dispatch(TendersActions.getTenderCountList(criterion, mode));
  }, [dispatch, criterion, mode]);
  // Only the first look counts: afterwards it is the user who asks again.
  useEffect(() => {
    const state = getState();
    const isAwaited = state.tenders.isFetchingTenderCountList[mode]?.[criterion];
    if (!isAwaited && isCountListDue(criterion, mode)(state)) fetch();
  }, [criterion, mode, getState, fetch]);
  return { sections, isFetching, error, fetch };
};

import { useCallback, useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { AppState } from '../core/AppState';
import { ownValue } from '../core/textMap';
import type { ListRecord } from '../search/records/listRecords';
import { getEffectiveId } from '../search/records/recordHelpers';
import TendersActions from '../search/slice/tendersSlice';

/** The full record behind a row or a link, which is fetched when its page opens. */
export const useDetail = (tender: ListRecord) => {
  const dispatch = useDispatch();
  const id = getEffectiveId(tender) ?? '';
  const detail = useSelector(({ tenders }: AppState) => ownValue(tenders.detail, id));
  const error = useSelector(({ tenders }: AppState) => ownValue(tenders.fetchingDetailError, id));
  const isFetching = useSelector(
    ({ tenders }: AppState) => ownValue(tenders.fetchingDetail, id) ?? false,
  );
  const fetch = useCallback(() => {
    dispatch(TendersActions.fetchDetail(tender));
  }, [dispatch, tender]);
  useEffect(fetch, [fetch]);
  return { detail, error, isFetching, fetch };
};

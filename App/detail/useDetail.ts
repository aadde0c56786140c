import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import { useSelector, useStore } from 'react-redux';
import { getIsLoggedIn } from '../accounts/session/sessionSelectors';
import type { AppState } from '../core/store/AppState';
import { ownValue } from '../core/textMap';
import { askForRecord, isAskedFor } from '../tenders/items/askForRecord';
import type { ListRecord } from '../tenders/records/listRecords';
import { getEffectiveId } from '../tenders/records/recordHelpers';

const isFetchingDetail = ({ tenders }: AppState, id: string): boolean =>
  ownValue(tenders.fetchingDetail, id) ?? false;

/**
 * The full record behind a row or a link. What opened the page has asked for it already; it is
 * fetched again when somebody signs in or out, who may see other fields of it.
 */
export const useDetail = (tender: ListRecord) => {
  const { getState } = useStore<AppState>();
  const id = getEffectiveId(tender) ?? '';
  const detail = useSelector(({ tenders }: AppState) => ownValue(tenders.detail, id));
  const error = useSelector(({ tenders }: AppState) => ownValue(tenders.fetchingDetailError, id));
  const isFetching = useSelector((state: AppState) => isFetchingDetail(state, id));
  const isLoggedIn = useSelector(getIsLoggedIn);
  const isFocused = useIsFocused();

  const fetch = useCallback(() => askForRecord(tender), [tender]);

  useEffect(() => {
    if (!isAskedFor(tender, isLoggedIn)) fetch();
  }, [fetch, isLoggedIn, tender]);

  // Only so many records are kept: that of a page deep below others may have gone.
  const wasCovered = useRef(false);
  useEffect(() => {
    if (!isFocused) wasCovered.current = true;
    if (!wasCovered.current) return;
    const state = getState();
    const isThere = ownValue(state.tenders.detail, id) || isFetchingDetail(state, id);
    if (isFocused && !isThere) fetch();
  }, [fetch, getState, id, isFocused]);

  return { detail, error, isFetching, fetch };
};

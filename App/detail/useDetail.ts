import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { useSelector, useStore } from 'react-redux';
import { getIsLoggedIn } from '../accounts/session/sessionSelectors';
import type { AppState } from '../core/store/AppState';
import { ownValue } from '../core/textMap';
import { askForRecord, isRecordComing, isRecordDue } from '../tenders/items/askForRecord';
import type { ListRecord } from '../tenders/records/listRecords';
import { getEffectiveId } from '../tenders/records/recordHelpers';

/**
 * The full record behind a row or a link. What opened the page has asked for it already; a page that
 * is shown without its record asks for it again.
 */
export const useDetail = (tender: ListRecord) => {
  const { getState } = useStore<AppState>();
  const id = getEffectiveId(tender) ?? '';
  const detail = useSelector(({ tenders }: AppState) => ownValue(tenders.detail, id));
  const error = useSelector(({ tenders }: AppState) => ownValue(tenders.fetchingDetailError, id));
  const isFetching = useSelector((state: AppState) => isRecordComing(state, id));
  const isLoggedIn = useSelector(getIsLoggedIn);
  const isFocused = useIsFocused();

  const fetch = useCallback(() => askForRecord(tender), [tender]);

  // A failure doesn't ask again by itself: the page offers to.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the record may be due after either changes
  useEffect(() => {
    if (isFocused && isRecordDue(getState(), id)) fetch();
  }, [detail, fetch, getState, id, isFocused, isLoggedIn]);

  return { detail, error, isFetching, fetch };
};

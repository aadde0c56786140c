/*
 * Draws one record's page from two sources: the row that came with the route and the full record
 * from useDetail. The full record wins as soon as it is there, and until then the row stands in
 * for it. From the two follows the mode, which in turn decides the title, the screen name and the
 * layout. The visit and a linked download are handled by hooks that get the same record. All hooks
 * run before the early return for a stub, since React needs them in the same order at each render.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useCallback, useLayoutEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { getAccountId } from '../accounts/session/sessionSelectors';
import type { AppState } from '../core/store/AppState';
import { FailedView } from '../lists/FailedView';
import type { RootParams } from '../navigation/routes';
import { modeToOpen } from '../tenders/items/detailWorkers';
import type { ListRecord } from '../tenders/records/listRecords';
import { getPurchaserName } from '../tenders/records/recordHelpers';
import { withoutMarks } from '../tenders/records/withoutMarks';
import { tenderModeSelector } from '../tenders/slice/tendersSelectors';
import { TENDER_ENTITY, type TenderMode } from '../tenders/tenderModes';
import { FailureLine } from '../ui/states/FailureLine';
import { Spinner } from '../ui/states/Spinner';
import { DetailBody } from './DetailBody';
import { useAccess } from './useAccess';
import { useDetail } from './useDetail';
import { useLinkedDownload } from './useLinkedDownload';
import { detailScreen, useVisit } from './useVisit';

/** A link only says which record it is: there is nothing to show or to do yet. */
const isStub = (record: ListRecord): boolean =>
  !getPurchaserName(record) &&
  !record.contractorName &&
  !record.tenderDescription &&
  !record.aocDescription &&
  !record.workDescription;

const useTitle = (tenderMode: TenderMode): void => {
  const { setOptions } = useNavigation();
  const isIndianUser = useSelector(({ login }: AppState) => login.isIndianUser);
  // A layout effect sets the title before the screen is painted, so the header doesn't show
  // another one first.
  useLayoutEffect(() => {
    setOptions({ title: `${TENDER_ENTITY(isIndianUser)[tenderMode].singular} Details` });
  }, [isIndianUser, setOptions, tenderMode]);
};

/** The row that the page was opened from. Its marks are for the account that had the list. */
const useRow = (row: ListRecord): ListRecord => {
  const accountId = useSelector(getAccountId);
  // Keeps the account of the first render. After a change of account the two ids differ and the
  // row goes through withoutMarks; back in the first account, the row is shown as it came.
  const [openedBy] = useState(accountId);
  const isOwn = accountId === openedBy;
  return useMemo(() => (isOwn ? row : withoutMarks(row)), [isOwn, row]);
};

/**
 * The page of one record. It has the mode of its record, whatever the list behind it shows; the row
 * of that list shows until the full record arrives.
 */
export const Detail = () => {
  const { params } = useRoute<RouteProp<RootParams, 'Detail'>>();
  const { tender, index = 0 } = params;
  const listMode = useSelector(tenderModeSelector);
  // Fixed at the first render: the account's mode comes first, then the route's, then the list's.
  // A later change of the list's mode therefore doesn't turn an open page into another kind.
  const [openedIn] = useState(params.accountTenderMode ?? params.tenderMode ?? listMode);
  const [isRefreshing, setRefreshing] = useState(false);
  const { detail, error, isFetching, fetch } = useDetail(tender);
  const row = useRow(tender);
  const record = detail ?? row;
  // The full record may leave out what its row told.
  const tenderMode = modeToOpen(record, modeToOpen(row, openedIn));
  useTitle(tenderMode);
  const access = useAccess();
  useVisit(
    { tender: record, tenderMode, index },
    { isThere: Boolean(detail), hasFailed: Boolean(error), isLink: isStub(tender) },
  );
  useLinkedDownload(
    { record, tenderMode, tenderIndex: index, screenName: detailScreen(tenderMode) },
    access !== 'walled' && Boolean(detail),
  );

  // The flag stays set after the first pull. What ends the indicator is isFetching, which is
  // combined with it below.
  const refresh = useCallback(() => {
    setRefreshing(true);
    fetch();
  }, [fetch]);
  // With neither a full record nor a telling row, the page is a spinner, or the failure with a
  // retry. During the retry isFetching hides the old error, so the spinner is back.
  if (!detail && isStub(tender)) {
    return error && !isFetching ? (
      <FailedView message={error} onRetry={fetch} />
    ) : (
      <View style={styles.opening}>
        <Spinner accessibilityLabel="Loading the details" />
      </View>
    );
  }
  return (
    <DetailBody
      isAtNotes={params.action === 'SCROLL_TO_EVALUTION_SECTION'}
      isComplete={Boolean(detail)}
      isLoading={isFetching && !detail}
      isRefreshing={isRefreshing && isFetching}
      notice={error && !isFetching ? <FailureLine message={error} onRetry={fetch} /> : null}
      onRefresh={refresh}
      record={record}
      tenderIndex={index}
      tenderMode={tenderMode}
    />
  );
};

const styles = StyleSheet.create({ opening: { flex: 1, justifyContent: 'center' } });

import { type RouteProp, useRoute } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { AppState } from '../core/AppState';
import { WORKFLOW_STATUS } from '../core/Constants';
import { ownValue } from '../core/textMap';
import { Documents } from '../documents/Documents';
import type { RootParams } from '../navigation/routes';
import { modeToOpen } from '../search/items/detailWorkers';
import type { ListRecord } from '../search/records/listRecords';
import {
  getEffectiveId,
  getPurchaserName,
  getSafeTextFromHtml,
  isTender,
} from '../search/records/recordHelpers';
import { tenderModeSelector } from '../search/slice/tendersSelectors';
import TendersActions from '../search/slice/tendersSlice';
import { Colors } from '../Themes/Colors';
import { Fonts } from '../Themes/Fonts';
import { FailureLine } from '../ui/FailureLine';
import { Spinner } from '../ui/Spinner';
import { Text } from '../ui/Text';
import { DetailActions } from './DetailActions';
import { DetailSection, Facts } from './DetailSection';
import { detailFacts } from './detailFacts';
import { TenderResult } from './TenderResult';

const descriptionOf = (record: ListRecord): string =>
  getSafeTextFromHtml(
    record.tenderDetails ??
      record.aocDescription ??
      record.tenderDescription ??
      record.workDescription ??
      '',
  );

/** One record. Its list row shows until the full record arrives. */
export const Detail = () => {
  const {
    params: { tender, index = 0 },
  } = useRoute<RouteProp<RootParams, 'Detail'>>();
  const dispatch = useDispatch();
  const id = getEffectiveId(tender) ?? '';
  const detail = useSelector(({ tenders }: AppState) => ownValue(tenders.detail, id));
  const error = useSelector(({ tenders }: AppState) => ownValue(tenders.fetchingDetailError, id));
  const isFetching = useSelector(
    ({ tenders }: AppState) => ownValue(tenders.fetchingDetail, id) ?? false,
  );
  const tenderMode = modeToOpen(tender, useSelector(tenderModeSelector));
  const fetch = useCallback(() => {
    dispatch(TendersActions.fetchDetail(tender));
  }, [dispatch, tender]);
  useEffect(fetch, [fetch]);

  const record: ListRecord = detail ?? tender;
  return (
    <View role="main" style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content}>
        {error && !isFetching ? <FailureLine message={error} onRetry={fetch} /> : null}
        <DetailSection title={getPurchaserName(record) || record.contractorName || ''}>
          <Text style={styles.description}>{descriptionOf(record)}</Text>
          <Facts facts={detailFacts(record, tenderMode)} />
        </DetailSection>
        {isTender(detail) && detail.workflowStatus === WORKFLOW_STATUS.ARCHIVED && (
          <TenderResult tender={detail} tenderMode={tenderMode} />
        )}
        {detail && (
          <Documents
            docs={detail.documents}
            tenderIndex={index}
            tenderMode={tenderMode}
            tenderSummary={detail}
          />
        )}
        {isFetching && !detail && <Spinner accessibilityLabel="Loading the details" />}
      </ScrollView>
      <DetailActions index={index} item={record} tenderMode={tenderMode} />
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { gap: 12, padding: 12 },
  description: { ...Fonts.make({ size: 14 }), lineHeight: 21, color: Colors.textBlack },
});

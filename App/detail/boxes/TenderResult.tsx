/*
 * Shows the result facts of an archived tender or, if there are none, a notice with ways to look
 * further. The state of a lookup lives in the store under the id of the tender, so this box only
 * reads it and dispatches the request. When a result arrives in the record, the facts take the
 * place of the notice.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { AppState } from '../../core/store/AppState';
import { isEmptyRecord, ownValue } from '../../core/textMap';
import { WORKFLOW_STATUS } from '../../core/workflowStatus';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Metrics } from '../../Themes/Metrics';
import type { ListRecord } from '../../tenders/records/listRecords';
import TendersActions from '../../tenders/slice/tendersSlice';
import { TextLink } from '../../ui/buttons/TextLink';
import { Spinner } from '../../ui/states/Spinner';
import { Text } from '../../ui/text/Text';
import type { BoxProps } from '../frame/boxProps';
import { DetailBox } from '../frame/DetailBox';
import { Facts } from '../frame/Facts';
import { openAuthority, openAward } from '../frame/recordLinks';
import { resultFacts } from './resultFacts';

const NoResult = ({ tender }: { readonly tender: ListRecord }) => {
  const dispatch = useDispatch();
  const { tenderId = '', awardId } = tender;
  // Read by tender id, so a lookup for another tender doesn't show a spinner here. No entry counts
  // as not looking.
  const isLookedUp = useSelector(
    ({ tenders }: AppState) => ownValue(tenders.gettingResultDetails, tenderId) ?? false,
  );
  const error = useSelector(({ tenders }: AppState) =>
    ownValue(tenders.gettingResultDetailsError, tenderId),
  );
  // While a lookup runs, the links are gone too, so it can't be started twice from here.
  if (isLookedUp) {
    return (
      <View aria-live="polite" style={styles.line}>
        <Spinner size={20} />
        <Text style={styles.text}>Looking for the result. This may take a moment.</Text>
      </View>
    );
  }
  // An empty error text also falls back to the standard sentence, which ?? would not do.
  return (
    <View aria-live="polite">
      <Text style={styles.text}>{error || 'No Result Available'}</Text>
      <TextLink
        onPress={() => dispatch(TendersActions.getResultDetails(tenderId, awardId))}
        text="Look again"
      />
      <TextLink
        isLink
        onPress={() => openAuthority(tender, 'TENDERS_RESULTS')}
        text="View all tender results of this authority"
      />
    </View>
  );
};

/** What became of an archived tender, or why that isn't known. */
export const TenderResult = ({ record }: BoxProps) => {
  // A tender in another state of its workflow gets no box at all, not even the notice.
  if (record.workflowStatus !== WORKFLOW_STATUS.ARCHIVED) return null;
  const { result = {}, awardId } = record;
  // The link to the award needs both an award id and a filled result. With a result but no id the
  // facts stand without a link; with an id but an empty result only the notice shows.
  return (
    <DetailBox
      aside={
        awardId && !isEmptyRecord(result) ? (
          <TextLink
            isLink
            onPress={() => openAward(record, 'TENDERS_RESULTS')}
            text="View Details"
          />
        ) : null
      }
      title="Results"
    >
      {isEmptyRecord(result) ? <NoResult tender={record} /> : <Facts facts={resultFacts(result)} />}
    </DetailBox>
  );
};

/**
 * The minimum height keeps the waiting line at least as tall as a touch target, and the text may
 * shrink so that it wraps beside the spinner.
 */
const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Metrics.baseMargin,
    minHeight: Metrics.touchTarget,
  },
  text: { ...Fonts.make({ size: 14 }), flexShrink: 1, lineHeight: 20, color: Colors.textBlack },
});

import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { AppState } from '../../core/AppState';
import { WORKFLOW_STATUS } from '../../core/Constants';
import { ownValue } from '../../core/textMap';
import { getCurrency } from '../../search/filters/amountTexts';
import TendersActions from '../../search/slice/tendersSlice';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Metrics } from '../../Themes/Metrics';
import { Button } from '../../ui/Button';
import { Spinner } from '../../ui/Spinner';
import { Text } from '../../ui/Text';
import type { BoxProps } from '../frame/boxProps';
import { DetailBox } from '../frame/DetailBox';
import { Facts } from '../frame/Facts';
import { resultFacts } from './detailFacts';

/** What became of an archived tender, or why that isn't known. */
export const TenderResult = ({ record: tender, tenderMode }: BoxProps) => {
  const dispatch = useDispatch();
  const { tenderId = '', awardId, result } = tender;
  const isLookedUp = useSelector(
    ({ tenders }: AppState) => ownValue(tenders.gettingResultDetails, tenderId) ?? false,
  );
  const error = useSelector(({ tenders }: AppState) => tenders.gettingResultDetailsError);
  if (tender.workflowStatus !== WORKFLOW_STATUS.ARCHIVED) return null;
  const facts = resultFacts(result ?? {}, tenderMode, getCurrency(tender));
  // The stages stand in a box of their own.
  if (facts.length === 0 && result?.resultStages?.length) return null;
  return (
    <DetailBox title="Tender Result">
      {facts.length > 0 ? (
        <Facts facts={facts} />
      ) : (
        <View aria-live="polite" style={styles.state}>
          <Text style={styles.text}>
            {isLookedUp
              ? 'Looking for the result. This may take a moment.'
              : (!result && error) || 'No result is known yet.'}
          </Text>
          {isLookedUp ? (
            <Spinner size={20} />
          ) : (
            <Button
              isOutlined
              onPress={() => dispatch(TendersActions.getResultDetails(tenderId, awardId))}
              text="Look again"
            />
          )}
        </View>
      )}
    </DetailBox>
  );
};

const styles = StyleSheet.create({
  state: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Metrics.baseMargin,
    minHeight: Metrics.touchTarget,
  },
  text: { ...Fonts.make({ size: 14 }), flex: 1, lineHeight: 20, color: Colors.textBlack },
});

import { StyleSheet, View } from 'react-native';
import { ownValue, type TextMap } from '../../core/textMap';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import type { ResultStage } from '../../tenders/records/recordParts';
import { Text } from '../../ui/text/Text';
import type { BoxProps } from '../frame/boxProps';
import { DetailBox } from '../frame/DetailBox';
import { HideDetailField } from '../frame/HideDetailField';
import { UpdateDot } from '../frame/UpdateDot';

const TITLE = 'Result Stages';

/** Under which name an update of a tender tells that a stage has changed. */
const STAGE_FIELDS: TextMap<string> = {
  'Technical Evaluation Date': 'bidAward_technical_evaluation_date',
  'Financial Evaluation Date': 'bidAward_financial_evaluation_date',
};

interface Props {
  readonly stages?: readonly ResultStage[];
  readonly updatedFields?: readonly string[];
}

const Stages = ({ stages = [], updatedFields = [] }: Props) =>
  stages.length > 0 && (
    <DetailBox title={TITLE}>
      {stages.map(({ key = '', value }, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two stages may have one name
        <View key={place} style={styles.stage}>
          {updatedFields.includes(ownValue(STAGE_FIELDS, key) ?? '') && (
            <View style={styles.dot}>
              <UpdateDot />
            </View>
          )}
          <Text style={styles.title}>{key}</Text>
          <Text style={styles.value}>{value}</Text>
        </View>
      ))}
    </DetailBox>
  );

/** How far the evaluation of the bids has come, on the page of a result. */
export const ResultStages = ({ record, access }: BoxProps) =>
  access === 'walled' ? <HideDetailField title={TITLE} /> : <Stages stages={record.resultStages} />;

/** The same on the page of an archived tender, where it is open to everybody. */
export const TenderResultStages = ({ record }: BoxProps) => (
  <Stages stages={record.result?.resultStages} updatedFields={record.updatedFields} />
);

const styles = StyleSheet.create({
  stage: { flexDirection: 'row', gap: 12 },
  dot: { position: 'absolute', top: 7, left: -10 },
  title: { ...Fonts.make({ size: 14 }), flex: 1, lineHeight: 20, color: Colors.textBlack },
  value: { ...Fonts.make({ size: 13 }), flex: 1, lineHeight: 20, color: Colors.subText },
});

import { Pressable, StyleSheet, View } from 'react-native';
import { SCREEN_NAMES } from '../core/Constants';
import type { ListRecord } from '../search/records/listRecords';
import type { TenderDocument } from '../search/records/recordParts';
import { TENDER_ENTITY, type TenderMode } from '../search/tenderModes';
import { Colors } from '../Themes/Colors';
import { Fonts } from '../Themes/Fonts';
import { Metrics } from '../Themes/Metrics';
import { Icon } from '../ui/Icon';
import { Spinner } from '../ui/Spinner';
import { Text } from '../ui/Text';
import { TextLink } from '../ui/TextLink';
import { useGrowingList } from '../ui/useGrowingList';
import { DocumentRow } from './DocumentRow';
import { DownloadAllButton } from './DownloadAllButton';
import { fileIdOf } from './downloadsSlice';

interface Props {
  readonly docs?: readonly TenderDocument[];
  /** The record that holds them. */
  readonly tenderSummary: ListRecord;
  readonly title?: string;
  readonly tenderMode: TenderMode;
  /** The record's place in its list, from 0. */
  readonly tenderIndex?: number;
  /** Takes the report of a document that isn't there; a page that can't leaves it out. */
  readonly onReportMissing?: () => void;
}

const NONE: readonly TenderDocument[] = [];

const MoreDocuments = ({
  count,
  onPress,
}: {
  readonly count: number;
  readonly onPress: () => void;
}) => (
  <Pressable onPress={onPress} role="button" style={styles.more}>
    <View style={styles.moreTile}>
      <Icon fill={Colors.white} name="MoreIcon" width={14} />
    </View>
    <Text style={styles.moreText}>{count} More</Text>
  </Pressable>
);

const ReportMissing = ({ onPress }: { readonly onPress: () => void }) => (
  <View style={styles.report}>
    <Icon name="WarningIcon" width={16} />
    <Text style={styles.reportText}>Report Missing Document</Text>
    <TextLink onPress={onPress} style={styles.reportLink} text="Report Now" />
  </View>
);

/** The documents of a record, a few at first, and the archive of all. */
export const Documents = ({
  docs = NONE,
  tenderSummary,
  title = 'Documents',
  tenderMode,
  tenderIndex = -1,
  onReportMissing,
}: Props) => {
  const { shown, hidden, isDrawing, showMore } = useGrowingList(docs);
  if (docs.length === 0) return null;
  const place = {
    tenderMode,
    tenderIndex,
    screenName: TENDER_ENTITY()[tenderMode].screenPrefix + SCREEN_NAMES.TENDER_DETAIL,
  };
  return (
    <View style={styles.box}>
      <View style={styles.header}>
        <Text aria-level={2} role="heading" style={styles.title}>
          {title}
        </Text>
        <DownloadAllButton {...place} item={tenderSummary} />
      </View>
      <View role="list">
        {shown.map((document) => (
          <DocumentRow
            {...place}
            document={document}
            key={fileIdOf(tenderSummary, document).documentId}
            tenderSummary={tenderSummary}
          />
        ))}
      </View>
      {isDrawing && <Spinner size={20} style={styles.drawing} />}
      {!isDrawing && hidden > 0 && <MoreDocuments count={hidden} onPress={showMore} />}
      {onReportMissing && <ReportMissing onPress={onReportMissing} />}
    </View>
  );
};

const styles = StyleSheet.create({
  box: { padding: 14, borderRadius: 10, backgroundColor: Colors.white },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { ...Fonts.make({ weight: 'SemiBold', size: 16 }), color: Colors.darkSlateBlue },
  drawing: { alignSelf: 'flex-start', marginVertical: 12 },
  more: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 12,
    minHeight: Metrics.touchTarget,
    paddingRight: Metrics.basePadding,
  },
  moreTile: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 32,
    height: 32,
    borderRadius: 5,
    backgroundColor: Colors.colorBorderDark,
  },
  moreText: { ...Fonts.make({ weight: 'SemiBold', size: 14 }), color: Colors.darkSlateBlue },
  report: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  reportText: { ...Fonts.make({ size: 13 }), color: Colors.textBlack },
  reportLink: { textDecorationLine: 'underline' },
});

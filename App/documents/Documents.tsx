/*
 * Lays out the documents of a record in a titled card. useGrowingList decides how many rows are
 * drawn and what the button for more still offers, while the page decides through its props
 * whether the archive button and the report line appear. Mode, index and screen name are put
 * together once and handed alike to the rows and to the archive button, so both send their
 * requests from the same place.
 */
import { StyleSheet, View } from 'react-native';
import { SCREEN_NAMES } from '../core/Constants';
import { Colors } from '../Themes/Colors';
import { Fonts } from '../Themes/Fonts';
import type { ListRecord } from '../tenders/records/listRecords';
import type { TenderDocument } from '../tenders/records/recordParts';
import { TENDER_ENTITY, type TenderMode } from '../tenders/tenderModes';
import { MoreButton } from '../ui/buttons/MoreButton';
import { TextLink } from '../ui/buttons/TextLink';
import { Icon } from '../ui/Icon';
import { TitledCard } from '../ui/TitledCard';
import { useGrowingList } from '../ui/tabs/useGrowingList';
import { NoneText } from '../ui/text/NoneText';
import { Text } from '../ui/text/Text';
import { DocumentRow } from './DocumentRow';
import { DownloadAllButton } from './DownloadAllButton';
import { fileIdOf } from './downloads/downloadsSlice';

interface Props {
  readonly docs?: readonly TenderDocument[];
  /** The record that holds them. */
  readonly tenderSummary: ListRecord;
  readonly title?: string;
  readonly tenderMode: TenderMode;
  /** The record's place in its list, from 0. */
  readonly tenderIndex?: number;
  /** A page that offers the archive elsewhere leaves it out here. */
  readonly hasDownloadAll: boolean;
  /** Takes the report of a document that isn't there; a page that can't leaves it out. */
  readonly onReportMissing?: () => void;
}

/**
 * A default written as [] in the parameters would be a new array at each render. This one keeps
 * its identity, so the list hook gets the same value every time.
 */
const NONE: readonly TenderDocument[] = [];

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
  hasDownloadAll,
  onReportMissing,
}: Props) => {
  // The rows come from the shown part, while the note about no documents looks at the full list,
  // so it can't appear merely because rows are still to be drawn.
  const { shown, hidden, isDrawing, showMore } = useGrowingList(docs);
  // The screen name is composed just as detailScreen does it for the visit of the page, so
  // downloads and visits of one mode carry the same name. An index of -1 stands for a record whose
  // place isn't given.
  const place = {
    tenderMode,
    tenderIndex,
    screenName: TENDER_ENTITY()[tenderMode].screenPrefix + SCREEN_NAMES.TENDER_DETAIL,
  };
  // The archive button may still draw nothing when hasDownloadAll is set, since it hides itself in
  // the phase "none". Rows are keyed by the document id within the file id, not by position, so a
  // row keeps its document when the list grows or changes order.
  return (
    <TitledCard
      aside={hasDownloadAll && <DownloadAllButton {...place} item={tenderSummary} />}
      title={title}
    >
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
      {docs.length === 0 && <NoneText>No Documents Available</NoneText>}
      <MoreButton count={hidden} isBusy={isDrawing} onPress={showMore} />
      {onReportMissing && <ReportMissing onPress={onReportMissing} />}
    </TitledCard>
  );
};

const styles = StyleSheet.create({
  report: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  reportText: { ...Fonts.make({ size: 13 }), color: Colors.textBlack },
  reportLink: { textDecorationLine: 'underline' },
});

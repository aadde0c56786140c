/*
 * Draws one document of a record and turns taps into download requests. The file id made from the
 * record and the document ties the parts together: the row reads the download's state by it, hands
 * it to the strip below and stops the download by it. Requests leave with one shared bundle of
 * record, document and place, to which a tap on the title or on Share adds its own flag.
 */
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { decoded } from '../core/decoded';
import type { AppState } from '../core/store/AppState';
import { appStore } from '../core/store/processSlots';
import { isIos } from '../platform/device/deviceInfo';
import { Colors } from '../Themes/Colors';
import { Fonts } from '../Themes/Fonts';
import { Metrics } from '../Themes/Metrics';
import type { ListRecord } from '../tenders/records/listRecords';
import type { TenderDocument } from '../tenders/records/recordParts';
import type { TenderMode } from '../tenders/tenderModes';
import { IconButton } from '../ui/buttons/IconButton';
import { Text } from '../ui/text/Text';
import { DOWNLOAD_EVENTS, useAppEvent } from './appEventEmitter';
import { DocumentTile } from './DocumentTile';
import { DownloadStrip } from './DownloadStrip';
import { getFileName } from './documentFiles';
import DownloadActions, {
  downloadSelector,
  fileIdOf,
  isOtherRunning,
} from './downloads/downloadsSlice';
import { requestDownload, requestDownloadWithEmail } from './downloads/requestDownload';

interface Props {
  readonly document: TenderDocument;
  /** The record that holds the document. */
  readonly tenderSummary: ListRecord;
  readonly tenderMode: TenderMode;
  /** The record's place in its list, from 0. */
  readonly tenderIndex?: number;
  readonly screenName: string;
}

/** One document: a tap on its title opens it, the button beside it downloads it or stops that. */
export const DocumentRow = memo(
  ({ document, tenderSummary, tenderMode, tenderIndex = -1, screenName }: Props) => {
    const file = fileIdOf(tenderSummary, document);
    // Selects the state alone, so a growing fraction doesn't redraw the row; the strip reads that
    // for itself.
    const state = useSelector((app: AppState) => downloadSelector(app, file).state);
    // Off iOS this ends at once with false, so there a download of another file never greys the
    // button.
    const isBlocked = useSelector((app: AppState) => isIos() && isOtherRunning(app, file));
    const name = getFileName(document);
    // The decoded name is for reading only. The tile still gets the raw one, and the description
    // is compared with the decoded one so that the same text isn't shown twice.
    const readName = decoded(name);
    // An empty title falls back as well as a missing one, so the labels of the buttons have
    // something to name.
    const title = document.title || 'Others';
    const { description, sizeString } = document;

    // Built anew at each render. The event handler below still sees the latest bundle, because
    // useAppEvent wraps it in an effect event and subscribes again only when the event name
    // changes.
    const wanted = { record: tenderSummary, document, tenderMode, tenderIndex, screenName };
    // The id is part of the event name, so document "d1" hears "DOWNLOAD_DOCUMENT_d1" and not the
    // events of its neighbours. It leads to requestDownload, not to the e-mail variant behind the
    // button.
    useAppEvent(`${DOWNLOAD_EVENTS.DOWNLOAD_DOCUMENT}_${document.ombrelDocumentId}`, () =>
      requestDownload(wanted),
    );

    // In these two states the button becomes a cross and a tap stops the download; in any other
    // state, INITIATED_PRE included, a tap requests it.
    const canStop = state === 'INITIATED' || state === 'STARTED';
    // Decides only the colour of the button. While another file runs on iOS, a document without a
    // download turns grey, but a FINISHED one stays blue.
    const isWaiting = state === 'INITIATED_PRE' || (isBlocked && state !== 'FINISHED');
    return (
      <View role="listitem" style={styles.row}>
        <View style={styles.line}>
          <DocumentTile fileName={name} isUpdated={document.updated ?? false} />
          <Pressable
            onPress={() => requestDownload({ ...wanted, flowAction: 'Previewed' })}
            role="button"
            style={styles.texts}
          >
            <Text style={styles.title}>{title}</Text>
            <Text style={styles.info}>{[sizeString, readName].filter(Boolean).join(', ')}</Text>
          </Pressable>
          {isIos() && (
            <IconButton
              fill={Colors.accentBlue}
              label={`Share ${title}`}
              name="Share"
              onPress={() => requestDownloadWithEmail({ ...wanted, isShared: true })}
              size={18}
            />
          )}
          <IconButton
            fill={isWaiting ? Colors.colorBorder : Colors.accentBlue}
            label={`${canStop ? 'Stop' : 'Download'} ${title}`}
            name={canStop ? 'Cross' : 'DownloadIcon'}
            onPress={() =>
              canStop
                ? appStore().dispatch(DownloadActions.stopDownload(file))
                : requestDownloadWithEmail(wanted)
            }
            size={canStop ? 14 : 18}
          />
        </View>
        <DownloadStrip file={file} title={title} />
        {description && description !== readName && <Text style={styles.info}>{description}</Text>}
      </View>
    );
  },
);

const styles = StyleSheet.create({
  row: { paddingTop: Metrics.baseMargin },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, minHeight: Metrics.touchTarget, justifyContent: 'center' },
  title: {
    ...Fonts.make({ weight: 'Medium', size: 14 }),
    lineHeight: 20,
    color: Colors.darkSlateBlue,
  },
  info: { ...Fonts.make({ size: 12 }), lineHeight: 17, color: Colors.subText },
});

/*
 * Draws the control for the archive of a record and hands its taps to useAllDocuments. That hook
 * decides what a tap does and reports the phase; the button keeps no state of its own and derives
 * its colours, wording and progress sign from that phase.
 */
import { Pressable, type PressableStateCallbackType, StyleSheet, View } from 'react-native';
import { Colors } from '../Themes/Colors';
import { Fonts } from '../Themes/Fonts';
import { Metrics } from '../Themes/Metrics';
import type { ListRecord } from '../tenders/records/listRecords';
import type { TenderMode } from '../tenders/tenderModes';
import { Spinner } from '../ui/states/Spinner';
import { Text } from '../ui/text/Text';
import { DownloadRing } from './DownloadRing';
import { useAllDocuments } from './useAllDocuments';

interface Props {
  readonly item: ListRecord;
  readonly tenderMode: TenderMode;
  readonly screenName: string;
  /** The record's place in its list, from 0. */
  readonly tenderIndex?: number;
}

/** Downloads all documents of a record as one archive, and stops that. */
export const DownloadAllButton = ({ item, tenderIndex = -1, ...place }: Props) => {
  // Mode and screen name pass through untouched in the rest props; only the record is renamed and
  // the index given a default.
  const { phase, file, press } = useAllDocuments({ record: item, tenderIndex, ...place });
  // Must stay below the hook, which has to run at every render.
  if (phase === 'none') return null;
  // Only "ready" has the filled look. "starting" shows a spinner beside "Download All", "running"
  // shows the ring beside "Stop", and both count as busy.
  const isReady = phase === 'ready';
  // The outer area takes the tap and has its own minimum height, so it doesn't depend on the 33
  // points of the visible button, which alone dims when pressed.
  return (
    <Pressable aria-busy={!isReady} onPress={press} role="button" style={styles.target}>
      {({ pressed }: PressableStateCallbackType) => (
        <View style={[styles.button, isReady && styles.ready, pressed && styles.pressed]}>
          {phase === 'running' && <DownloadRing file={file} />}
          {phase === 'starting' && <Spinner size={20} />}
          <Text style={[styles.title, isReady && styles.readyTitle]}>
            {phase === 'running' ? 'Stop' : 'Download All'}
          </Text>
        </View>
      )}
    </Pressable>
  );
};

const styles = StyleSheet.create({
  target: { minHeight: Metrics.touchTarget, justifyContent: 'center' },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    height: 33,
    paddingHorizontal: 12,
    borderRadius: 5,
  },
  ready: { backgroundColor: Colors.accentBlue },
  pressed: { opacity: 0.6 },
  title: { ...Fonts.make({ weight: 'SemiBold', size: 12 }), color: Colors.accentBlue },
  readyTitle: { color: Colors.white },
});

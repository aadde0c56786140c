import { Pressable, type PressableStateCallbackType, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { AppState } from '../core/AppState';
import { appStore } from '../core/processSlots';
import type { ListRecord } from '../search/records/listRecords';
import { checkIfDocumentsAvailable } from '../search/records/recordHelpers';
import type { TenderMode } from '../search/tenderModes';
import { Colors } from '../Themes/Colors';
import { Fonts } from '../Themes/Fonts';
import { Metrics } from '../Themes/Metrics';
import { Spinner } from '../ui/Spinner';
import { Text } from '../ui/Text';
import { DownloadRing } from './DownloadRing';
import { isRunning } from './downloadMachine';
import DownloadActions, { downloadSelector, fileIdOf } from './downloadsSlice';
import { type AskForEmail, requestDownload, withEmail } from './requestDownload';

interface Props {
  readonly item: ListRecord;
  readonly tenderMode: TenderMode;
  readonly screenName: string;
  readonly tenderIndex?: number;
  readonly onNoEmailDownload: AskForEmail;
}

/** Downloads all documents of a record as one archive, and stops that. */
export const DownloadAllButton = ({
  item,
  tenderMode,
  screenName,
  tenderIndex = -1,
  onNoEmailDownload,
}: Props) => {
  const file = fileIdOf(item);
  const state = useSelector((app: AppState) => downloadSelector(app, file).state);
  if (!checkIfDocumentsAvailable(item)) return null;

  const isReady = !isRunning({ state });
  const canStop = !isReady && state !== 'INITIATED_PRE';
  const press = () => {
    if (canStop) appStore().dispatch(DownloadActions.stopDownload(file));
    if (!isReady) return;
    withEmail(onNoEmailDownload, () =>
      requestDownload({ record: item, tenderMode, tenderIndex }, screenName),
    );
  };
  return (
    <Pressable aria-busy={!isReady} onPress={press} role="button" style={styles.target}>
      {({ pressed }: PressableStateCallbackType) => (
        <View style={[styles.button, isReady && styles.ready, pressed && styles.pressed]}>
          {canStop && <DownloadRing file={file} />}
          {state === 'INITIATED_PRE' && <Spinner size={20} />}
          <Text style={[styles.title, isReady && styles.readyTitle]}>
            {canStop ? 'Stop' : 'Download All'}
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

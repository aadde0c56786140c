import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { AppState } from '../core/AppState';
import { Colors } from '../Themes/Colors';
import { CircularProgress } from '../ui/CircularProgress';
import { Spinner } from '../ui/Spinner';
import { downloadSelector, type FileId } from './downloadsSlice';

const SIZE = 24;
const LABEL = 'Downloading all documents';

const StopMark = () => <View style={styles.mark} />;

/** Around the sign to stop: how much of an archive has come. It alone redraws while that comes. */
export const DownloadRing = ({ file }: { readonly file: FileId }) => {
  const fraction = useSelector((app: AppState) => downloadSelector(app, file).fraction);
  return fraction === undefined ? (
    <View style={styles.ring}>
      <Spinner accessibilityLabel={LABEL} size={SIZE} />
      <View style={styles.middle}>
        <StopMark />
      </View>
    </View>
  ) : (
    <CircularProgress
      bgRingWidth={2}
      label={LABEL}
      percent={Math.round(100 * fraction)}
      progressRingWidth={2}
      radius={SIZE / 2}
      ringBgColor={Colors.accentBlueAlpha30}
      ringColor={Colors.accentBlue}
    >
      <StopMark />
    </CircularProgress>
  );
};

const styles = StyleSheet.create({
  ring: { width: SIZE, height: SIZE },
  middle: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
  mark: { width: 8, height: 8, backgroundColor: Colors.accentBlue },
});

/*
 * Draws the progress of a download around a small square: a spinner while the store has no
 * fraction for the file, and a ring filled to the right percentage once it has.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { AppState } from '../core/store/AppState';
import { Colors } from '../Themes/Colors';
import { CircularProgress } from '../ui/states/CircularProgress';
import { Spinner } from '../ui/states/Spinner';
import { downloadSelector, type FileId } from './downloads/downloadsSlice';

/**
 * Spinner and ring are both 24 across, the ring by its radius of 12, so the sign keeps its size
 * when one replaces the other.
 */
const SIZE = 24;
const LABEL = 'Downloading all documents';

interface Props {
  readonly file: FileId;
  readonly color?: string;
}

/** Around the sign to stop: how much of an archive has come. It alone redraws while that comes. */
export const DownloadRing = ({ file, color = Colors.accentBlue }: Props) => {
  // Only undefined means unknown. A fraction of 0 already draws the ring, still empty, and 0.256
  // becomes 26 percent.
  const fraction = useSelector((app: AppState) => downloadSelector(app, file).fraction);
  // Shared by both forms. The ring takes it as a child, while over the spinner it needs a layer of
  // its own to be centred.
  const stopMark = <View style={[styles.mark, { backgroundColor: color }]} />;
  return fraction === undefined ? (
    <View style={styles.ring}>
      <Spinner accessibilityLabel={LABEL} color={color} size={SIZE} />
      <View style={styles.middle}>{stopMark}</View>
    </View>
  ) : (
    <CircularProgress
      bgRingWidth={2}
      label={LABEL}
      percent={Math.round(100 * fraction)}
      progressRingWidth={2}
      radius={SIZE / 2}
      ringBgColor={Colors.colorBorder}
      ringColor={color}
    >
      {stopMark}
    </CircularProgress>
  );
};

const styles = StyleSheet.create({
  ring: { width: SIZE, height: SIZE },
  middle: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
  mark: { width: 8, height: 8 },
});

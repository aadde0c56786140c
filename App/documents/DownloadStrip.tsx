/*
 * Shows a progress bar below a document while its download runs, and the notice that the store
 * keeps for that file, if any.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { AppState } from '../core/store/AppState';
import { Colors } from '../Themes/Colors';
import { Fonts } from '../Themes/Fonts';
import { ProgressBar } from '../ui/states/ProgressBar';
import { Text } from '../ui/text/Text';
import { downloadSelector, type FileId } from './downloads/downloadsSlice';
import { LINK_FOLLOWS } from './downloads/downloadTexts';

interface Props {
  readonly file: FileId;
  readonly title: string;
}

/** Under a document: how much of it has come, or why it didn't. It alone redraws while a file comes. */
export const DownloadStrip = ({ file, title }: Props) => {
  const { state, fraction, notice } = useSelector((app: AppState) => downloadSelector(app, file));
  // The same two states in which the row's button offers to stop, so bar and cross appear
  // together; INITIATED_PRE has neither.
  const isShown = state === 'INITIATED' || state === 'STARTED';
  // LINK_FOLLOWS is the one notice in the quiet colour; any other text is shown as a problem.
  return (
    <View style={styles.strip}>
      {isShown && <ProgressBar fraction={fraction} label={`Downloading ${title}`} />}
      {notice && (
        <Text style={[styles.notice, notice !== LINK_FOLLOWS && styles.problem]}>{notice}</Text>
      )}
    </View>
  );
};

/**
 * The minimum height holds even when the strip is empty, so a bar of up to 9 points comes and goes
 * without moving the rows below.
 */
const styles = StyleSheet.create({
  strip: { minHeight: 9, justifyContent: 'center' },
  notice: { ...Fonts.make({ size: 12 }), lineHeight: 17, color: Colors.subText },
  problem: { color: Colors.secondaryRed },
});

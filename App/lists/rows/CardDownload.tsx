import { Pressable, type PressableStateCallbackType, StyleSheet } from 'react-native';
import { DownloadRing } from '../../documents/DownloadRing';
import { useAllDocuments } from '../../documents/useAllDocuments';
import { Colors } from '../../Themes/Colors';
import { Icon } from '../../ui/Icon';
import { Spinner } from '../../ui/Spinner';
import { Text } from '../../ui/Text';
import type { ItemPlace } from './itemActions';
import { RowStyles } from './RowStyles';

/** Downloads all documents of a card's record. */
export const CardDownload = ({ item, index, ...place }: ItemPlace) => {
  const { phase, file, press } = useAllDocuments({ record: item, tenderIndex: index, ...place });
  return (
    <Pressable
      aria-busy={phase === 'starting' || phase === 'running'}
      disabled={phase === 'none'}
      onPress={press}
      role="button"
      style={phase === 'none' ? emptyStyle : filledStyle}
    >
      {phase === 'running' && <DownloadRing color={Colors.white} file={file} />}
      {phase === 'starting' && <Spinner color={Colors.white} size={18} />}
      {(phase === 'ready' || phase === 'none') && (
        <Icon fill={Colors.white} name="DownloadIconNew" width={18} />
      )}
      <Text style={labelStyle}>{phase === 'running' ? 'Stop' : 'Download'}</Text>
    </Pressable>
  );
};

const styles = StyleSheet.create({
  filled: { borderBottomRightRadius: 10, backgroundColor: Colors.secondaryBlue },
  empty: { backgroundColor: Colors.darkSlateBlueAlpha40 },
  label: { color: Colors.white },
});

const filledStyle = ({ pressed }: PressableStateCallbackType) => [
  RowStyles.footButton,
  styles.filled,
  pressed && RowStyles.footPressed,
];
const emptyStyle = [RowStyles.footButton, styles.filled, styles.empty];
const labelStyle = [RowStyles.footLabel, styles.label];

import { StyleSheet, View } from 'react-native';
import { Colors } from '../Themes/Colors';
import { HeaderBar } from '../ui/HeaderBar';
import { Modal } from '../ui/sheets/Modal';
import { WebView } from './WebView';

interface Props {
  /** What a screen reader calls the sheet. */
  readonly label: string;
  /** An address, or a path of the web front end; without one the sheet is closed. */
  readonly url?: string;
  readonly onClose: () => void;
}

/** A web page over the whole screen, under a bar that leads back. */
export const PageSheet = ({ label, url, onClose }: Props) => {
  return (
    <Modal
      applyAppGradient={false}
      height="100%"
      label={label}
      onBackButtonPress={onClose}
      visible={url !== undefined}
    >
      <View style={styles.sheet}>
        <HeaderBar onBack={onClose} title={label} />
        <View style={styles.page}>{url && <WebView url={url} />}</View>
      </View>
    </Modal>
  );
};

const styles = StyleSheet.create({
  sheet: { flex: 1, alignSelf: 'stretch', backgroundColor: Colors.white },
  page: { flex: 1 },
});

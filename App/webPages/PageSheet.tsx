import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Colors } from '../Themes/Colors';
import { BarGround } from '../ui/BarGround';
import { IconButton } from '../ui/IconButton';
import { Modal } from '../ui/Modal';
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
  const { top } = useSafeAreaInsets();
  return (
    <Modal
      applyAppGradient={false}
      avoidKeyboard={false}
      height="100%"
      label={label}
      onBackButtonPress={onClose}
      visible={url !== undefined}
    >
      <View style={styles.sheet}>
        <BarGround style={null}>
          <View style={[styles.statusBar, { height: top }]} />
          <View style={styles.bar}>
            <IconButton
              fill={Colors.white}
              label="Go back"
              name="BackArrow"
              onPress={onClose}
              size={15}
            />
          </View>
        </BarGround>
        <View style={styles.page}>{url && <WebView url={url} />}</View>
      </View>
    </Modal>
  );
};

const styles = StyleSheet.create({
  sheet: { flex: 1, alignSelf: 'stretch', backgroundColor: Colors.white },
  statusBar: { backgroundColor: Colors.blackAlpha20 },
  bar: { height: 50, justifyContent: 'center', paddingLeft: 20, alignItems: 'flex-start' },
  page: { flex: 1 },
});

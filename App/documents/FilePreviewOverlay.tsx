/*
 * Shows a file in a modal, driven by two fields of the store: one says whether it is open, the
 * other holds the address. The address is judged by canPreview at each render, and only one that
 * passes is given to RemoteFile; otherwise a short refusal takes its place.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import MiscActions from '../core/MiscSlice';
import type { AppState } from '../core/store/AppState';
import { RemoteFile } from '../platform/pages/webView';
import { Colors } from '../Themes/Colors';
import { Fonts } from '../Themes/Fonts';
import { Metrics } from '../Themes/Metrics';
import { Modal } from '../ui/sheets/Modal';
import { SheetHeader } from '../ui/sheets/SheetHeader';
import { Text } from '../ui/text/Text';
import { canPreview } from './canPreview';

/** Shows a file from its link, above every screen. */
export const FilePreviewOverlay = () => {
  const dispatch = useDispatch();
  const isOpen = useSelector(({ misc }: AppState) => misc.showFilePreviewOverlay);
  const address = useSelector(({ misc }: AppState) => misc.filePreviewUrl) ?? '';
  // Both the header's close control and the back button come through here. It changes the flag
  // only and dispatches nothing for the address.
  const close = () => dispatch(MiscActions.setShowFilePreviewOverlay(false));
  return (
    <Modal
      animationType="none"
      applyAppGradient={false}
      backdropColor="#5c708d"
      height="90%"
      hideModalContentWhileAnimating
      label="File Preview"
      onBackButtonPress={close}
      visible={isOpen}
    >
      <View style={styles.panel}>
        <SheetHeader onClose={close} title="File Preview" />
        {canPreview(address) ? (
          <View style={styles.file}>
            <RemoteFile address={address} />
          </View>
        ) : (
          <Text style={styles.refusal}>This file can’t be shown here.</Text>
        )}
      </View>
    </Modal>
  );
};

const styles = StyleSheet.create({
  panel: {
    flex: 1,
    alignSelf: 'stretch',
    backgroundColor: Colors.white,
  },
  file: { flex: 1 },
  refusal: {
    ...Fonts.make({ size: 14 }),
    margin: Metrics.doubleBaseMargin,
    color: Colors.textBlack,
  },
});

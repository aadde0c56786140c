import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { leaveStep } from '../../accounts/session/leaveStep';
import { Colors } from '../../Themes/Colors';
import { LogoBand } from '../../ui/LogoBand';
import { Modal } from '../../ui/sheets/Modal';

interface Props {
  readonly label: string;
  readonly isOpen: boolean;
  readonly onShow?: () => void;
  readonly onClose: () => void;
  readonly children: ReactNode;
}

/** A step that asks a new user what to look for. The back key leaves it, and the steps after it. */
export const CaptureSheet = ({ label, isOpen, onShow, onClose, children }: Props) => {
  const { top } = useSafeAreaInsets();
  return (
    <Modal
      applyAppGradient={false}
      height="100%"
      label={label}
      onBackButtonPress={() => leaveStep(onClose)}
      onModalShow={onShow}
      visible={isOpen}
    >
      <View style={styles.sheet}>
        <LogoBand top={top} />
        {children}
      </View>
    </Modal>
  );
};

const styles = StyleSheet.create({ sheet: { flex: 1, backgroundColor: Colors.white } });

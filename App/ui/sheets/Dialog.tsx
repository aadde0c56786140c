/*
 * Shows its children in a modal that is opened and closed through a handle, with a callback for
 * the end of each movement. The callbacks wait in refs until the modal reports that it stands or
 * has gone. `isVisible` is what the modal is asked to be, while `isOpen` stays true until it has
 * really gone.
 */
import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from '../../Themes/Colors';
import { Modal } from './Modal';

export interface DialogHandle {
  /** The callback runs when the dialog stands. */
  show(callback?: () => void): void;
  /** The callback runs when the dialog has gone; without a dialog it doesn't run. */
  dismiss(callback?: () => void): void;
}

interface Props {
  readonly width: number;
  /** Grows with the system's font size. */
  readonly height: number;
  readonly label?: string;
  readonly dialogStyle?: StyleProp<ViewStyle>;
  /**
   * Unless this or the next one is set, only the handle closes the dialog.
   */
  readonly dismissOnTouchOutside?: boolean;
  readonly dismissOnHardwareBackPress?: boolean;
  readonly children: ReactNode;
  readonly ref?: Ref<DialogHandle>;
}

const nothing = (): void => {};

/** A pop-up that slides in from the bottom. Its owner opens and closes it. */
export const Dialog = ({
  width,
  height,
  label,
  dialogStyle,
  dismissOnTouchOutside = false,
  dismissOnHardwareBackPress = false,
  children,
  ref,
}: Props) => {
  const [isVisible, setIsVisible] = useState(false);
  // A ref changes at once, so a `dismiss` in the same event as `show` already finds the dialog
  // open.
  const isOpen = useRef(false);
  const afterShow = useRef(nothing);
  const afterDismiss = useRef(nothing);

  const dismiss = (callback = nothing) => {
    if (!isOpen.current) return;
    // A second call while the dialog is leaving replaces the first one's callback, even with none.
    afterDismiss.current = callback;
    setIsVisible(false);
  };
  // Made anew on each drawing, but it works through refs and a state setter, so an older handle
  // does the same.
  useImperativeHandle(ref, () => ({
    show: (callback = nothing) => {
      isOpen.current = true;
      afterShow.current = callback;
      setIsVisible(true);
    },
    dismiss,
  }));

  return (
    <Modal
      applyAppGradient={false}
      height="auto"
      label={label}
      onBackButtonPress={dismissOnHardwareBackPress ? () => dismiss() : undefined}
      onBackdropPress={dismissOnTouchOutside ? () => dismiss() : undefined}
      onModalHide={() => {
        // Cleared before the callback runs: one that calls `show` again sets it to true, and that
        // must last.
        isOpen.current = false;
        afterDismiss.current();
      }}
      onModalShow={() => afterShow.current()}
      style={styles.centred}
      visible={isVisible}
      width={width}
    >
      <View style={[styles.box, dialogStyle]}>
        <View style={{ minHeight: height }}>{children}</View>
      </View>
    </Modal>
  );
};

const styles = StyleSheet.create({
  centred: { justifyContent: 'center' },
  box: { backgroundColor: Colors.white },
});

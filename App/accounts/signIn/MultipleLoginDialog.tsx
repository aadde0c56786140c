/*
 * Turns an isOpen flag into calls on a dialog that is shown and dismissed through a handle.
 * Opening waits for a short timer, and closing or unmounting cancels it. The two buttons dismiss
 * the dialog first and pass their callback along, so the parent clears isOpen only afterwards.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Metrics } from '../../Themes/Metrics';
import { Button } from '../../ui/buttons/Button';
import { IconButton } from '../../ui/buttons/IconButton';
import { Icon } from '../../ui/Icon';
import { Dialog, type DialogHandle } from '../../ui/sheets/Dialog';
import { Text } from '../../ui/text/Text';

/** The keyboard leaves first. */
const OPENS_AFTER_MS = 200;

/**
 * The parent owns isOpen and must set it to false in both onOk and onCross. Otherwise the flag
 * stays true, the effect does not run again, and the dialog cannot be opened a second time.
 */
interface Props {
  readonly isOpen: boolean;
  readonly onShown: () => void;
  /** Both run once the dialog has gone. */
  readonly onOk: () => void;
  readonly onCross: () => void;
}

/** Asks whether to sign out elsewhere. */
export const MultipleLoginDialog = ({ isOpen, onShown, onOk, onCross }: Props) => {
  const dialog = useRef<DialogHandle>(null);
  // Calls the newest onShown without making it a dependency. LoginScreen passes a new function in
  // every render, which would otherwise restart the timer or dismiss an open dialog.
  const shown = useEffectEvent(onShown);
  useEffect(() => {
    if (!isOpen) return;
    const timer = setTimeout(() => dialog.current?.show(() => shown()), OPENS_AFTER_MS);
    // If isOpen turns false after 150 ms, the timer is cleared and the dialog does not appear. If
    // it is already up, it is dismissed here without a callback.
    return () => {
      clearTimeout(timer);
      dialog.current?.dismiss();
    };
  }, [isOpen]);
  return (
    <Dialog
      dialogStyle={styles.box}
      height={250}
      label="Login Limit Reached"
      ref={dialog}
      width={0.8 * Metrics.screenWidth}
    >
      <View style={styles.cross}>
        <IconButton
          fill={Colors.subText}
          label="Close"
          name="Cross"
          onPress={() => dialog.current?.dismiss(onCross)}
          size={14}
        />
      </View>
      <View style={styles.column}>
        <Icon fill={Colors.lightGreen} name="MultiDeviceIcon" width={56} />
        <Text role="heading" style={styles.title}>
          Login Limit Reached
        </Text>
        <Text style={styles.text}>
          You have reached your Login limits. Click OK to Login here and Logout elsewhere
        </Text>
      </View>
      <Button onPress={() => dialog.current?.dismiss(onOk)} text="Ok" />
    </Dialog>
  );
};

const styles = StyleSheet.create({
  box: { padding: 16, borderRadius: 12 },
  cross: { alignItems: 'flex-end' },
  column: { flexGrow: 1, alignItems: 'center', gap: 10, paddingBottom: 20 },
  title: { ...Fonts.make({ weight: 'SemiBold', size: 16 }), color: Colors.accentBlue },
  text: {
    ...Fonts.make({ weight: 'SemiBold', size: 14 }),
    lineHeight: 20,
    textAlign: 'center',
    color: Colors.textBlack,
  },
});

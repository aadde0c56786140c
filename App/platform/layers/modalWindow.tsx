import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { Modal } from 'react-native';
import { isIos } from '../device/deviceInfo';

export interface ModalWindowProps {
  readonly label?: string;
  readonly isOpen: boolean;
  readonly onBackKey: () => void;
  /** Runs when a window that was closed has left the screen. */
  readonly onGone: () => void;
  readonly children: ReactNode;
}

/** iOS tells when the window has gone, but not if it never let it come up. */
const LONGEST_WAIT_MS = 500;
/** While a dialog of the system's own is up, iOS refuses a window, and doesn't say so. */
const ASKED_AGAIN_MS = 3000;

/** Counts how often iOS has to be asked for a window until it comes up. */
const useAttempts = () => {
  const [isSeen, setIsSeen] = useState(!isIos());
  const [attempt, setAttempt] = useState(0);
  useEffect(() => {
    if (isSeen) return;
    const timer = setTimeout(() => setAttempt(attempt + 1), ASKED_AGAIN_MS);
    return () => clearTimeout(timer);
  }, [isSeen, attempt]);
  return { attempt, onShow: () => setIsSeen(true) };
};

/** Lies over everything else, and takes the focus and the back key. */
export const ModalWindow = ({ label, isOpen, onBackKey, onGone, children }: ModalWindowProps) => {
  const { attempt, onShow } = useAttempts();
  const gone = useEffectEvent(onGone);
  useEffect(() => {
    if (isOpen) return;
    if (!isIos()) return gone();
    const timer = setTimeout(() => gone(), LONGEST_WAIT_MS);
    return () => clearTimeout(timer);
  }, [isOpen]);
  return (
    <Modal
      accessibilityLabel={label}
      animationType="none"
      hardwareAccelerated
      key={attempt}
      navigationBarTranslucent
      onDismiss={onGone}
      onRequestClose={onBackKey}
      onShow={onShow}
      statusBarTranslucent
      transparent
      visible={isOpen}
    >
      {children}
    </Modal>
  );
};

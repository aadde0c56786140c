import type { ReactNode } from 'react';
import { Modal } from 'react-native';
import { useScreenCover } from './screenCover';

export interface ModalLayerProps {
  /** What a screen reader says when the layer opens. */
  readonly label?: string;
  readonly onBackKey: () => void;
  readonly children: ReactNode;
}

/** Lies over everything else for as long as it is mounted, and takes the focus and the back key. */
export const ModalLayer = ({ label, onBackKey, children }: ModalLayerProps) => {
  useScreenCover();
  return (
    <Modal
      accessibilityLabel={label}
      animationType="none"
      hardwareAccelerated
      navigationBarTranslucent
      onRequestClose={onBackKey}
      statusBarTranslucent
      transparent
    >
      {children}
    </Modal>
  );
};

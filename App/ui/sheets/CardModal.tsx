import { type ReactNode, type Ref, useImperativeHandle, useState } from 'react';
import { Modal } from './Modal';

export interface CardHandle {
  open(): void;
  close(): void;
}

export interface CardModalProps {
  readonly label?: string;
  /** Where on the screen the card stands. */
  readonly position?: 'center' | 'flex-start' | 'flex-end';
  /** How far below the top of the screen a card begins that stands there. */
  readonly top?: number;
  readonly onOpen?: () => void;
  /** Runs when the card has gone. */
  readonly onClose?: () => void;
  readonly ref?: Ref<CardHandle>;
}

interface Props extends CardModalProps {
  readonly children: (close: () => void) => ReactNode;
}

/** A card that its owner opens, and that the back key and a tap beside it close. */
export const CardModal = ({
  label,
  position = 'center',
  top = 0,
  onOpen,
  onClose,
  ref,
  children,
}: Props) => {
  const [isVisible, setIsVisible] = useState(false);
  const close = () => setIsVisible(false);
  useImperativeHandle(ref, () => ({ open: () => setIsVisible(true), close }));
  return (
    <Modal
      animationOutTiming={300}
      applyAppGradient={false}
      height="auto"
      label={label}
      onBackButtonPress={close}
      onBackdropPress={close}
      onModalHide={onClose}
      onModalShow={onOpen}
      style={{ justifyContent: position, paddingTop: top }}
      width="auto"
      visible={isVisible}
    >
      {children(close)}
    </Modal>
  );
};

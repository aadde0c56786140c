import { type CSSProperties, useEffect, useEffectEvent, useRef, useState } from 'react';
import { goBack, onBackKey as listenToBackKey } from '../input/backKey.web';
import type { ModalLayerProps } from './modalLayer';
import { useScreenCover } from './screenCover';

const LAYER: CSSProperties = {
  display: 'flex',
  flexDirection: 'column',
  width: '100%',
  height: '100%',
  maxWidth: 'none',
  maxHeight: 'none',
  margin: 0,
  padding: 0,
  border: 0,
  outline: 'none',
  overflow: 'hidden',
  background: 'none',
};

// The layer's children draw one of their own.
const NO_BACKDROP = 'dialog::backdrop{background:none}';

const focused = (): Element | null => globalThis.document?.activeElement ?? null;

/** The browser's own dialog makes everything behind it inert. */
export const ModalLayer = ({ label, onBackKey, children }: ModalLayerProps) => {
  const dialog = useRef<HTMLDialogElement>(null);
  const [opener] = useState(focused);
  const onPress = useEffectEvent(onBackKey);
  useScreenCover();

  useEffect(() => {
    const layer = dialog.current;
    if (!layer) return;
    const field = layer.contains(focused()) ? focused() : null;
    layer.showModal();
    // The browser would go to the first button; a field that asked for the focus keeps it.
    const first = field instanceof HTMLElement ? field : layer;
    first.focus({ preventScroll: true });
    return () => {
      layer.close();
      if (opener instanceof HTMLElement) opener.focus({ preventScroll: true });
    };
  }, [opener]);

  useEffect(
    () =>
      listenToBackKey(() => {
        onPress();
        return true;
      }),
    [],
  );

  return (
    <dialog
      aria-label={label}
      // Escape in a text field comes only here.
      onCancel={(event) => {
        event.preventDefault();
        goBack();
      }}
      ref={dialog}
      style={LAYER}
      tabIndex={-1}
    >
      <style>{NO_BACKDROP}</style>
      {children}
    </dialog>
  );
};

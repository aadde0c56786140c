import { type CSSProperties, useEffect, useEffectEvent, useRef, useState } from 'react';
import { goBack, onBackKey as listenToBackKey } from '../input/backKey.web';
import { goOnFrom, placeOf } from '../input/keepFocus.web';
import { focusPart } from '../input/leadFocus.web';
import type { ModalWindowProps } from './modalWindow';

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
  background: 'none',
};

/**
 * The layer's children draw a backdrop of their own. Clipped, and not just hidden: the browser would
 * scroll the layer to a field that takes the focus while its sheet still slides in.
 */
const RULES = 'dialog{overflow:hidden;overflow:clip}dialog::backdrop{background:none}';

const focused = (): HTMLElement => {
  const { activeElement, body } = document;
  return activeElement instanceof HTMLElement ? activeElement : body;
};

/** What opened a dialog may have gone with it, such as a row that was deleted, or be disabled now. */
const goBackTo = (opener: HTMLElement, place: Range): void => {
  opener.focus({ preventScroll: true });
  goOnFrom(place);
  const { startContainer: area } = place;
  // The browser remembers only the place of the dialog, for whoever takes to the keyboard later.
  if (focused() === document.body && area instanceof HTMLElement) focusPart(area);
};

/** The browser's own dialog makes everything behind it inert. */
export const ModalWindow = ({ label, isOpen, onBackKey, onGone, children }: ModalWindowProps) => {
  const dialog = useRef<HTMLDialogElement>(null);
  const [opener] = useState(focused);
  const [place] = useState(() => placeOf(opener));
  const onPress = useEffectEvent(onBackKey);
  const gone = useEffectEvent(onGone);
  // Its owner takes it out of the page then.
  useEffect(() => {
    if (!isOpen) gone();
  }, [isOpen]);

  useEffect(() => {
    const layer = dialog.current;
    if (!layer) return;
    const field = layer.contains(focused()) ? focused() : layer;
    layer.showModal();
    // The browser would go to the first button; a field that asked for the focus keeps it.
    field.focus({ preventScroll: true });
    return () => {
      layer.close();
      goBackTo(opener, place);
    };
  }, [opener, place]);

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
      <style>{RULES}</style>
      {children}
    </dialog>
  );
};

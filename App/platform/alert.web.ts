/*
 * Builds a modal dialog from DOM elements, with one button for each entry, and takes it off the
 * page when a button is clicked.
 */
import type { AlertButton } from './alert';

const element = (name: string, text: string): HTMLElement => {
  const made = document.createElement(name);
  // Set as text, so markup in a title or message is shown and not interpreted.
  made.textContent = text;
  return made;
};

/** Like a phone's alert: it waits for one of its buttons. */
export const showAlert = (
  title: string,
  message: string,
  buttons: readonly AlertButton[] = [{ text: 'OK' }],
): void => {
  const dialog = document.createElement('dialog');
  dialog.setAttribute('role', 'alertdialog');
  dialog.setAttribute('aria-label', title);
  dialog.style.cssText =
    'border:0;border-radius:8px;padding:20px;max-width:320px;font-family:Inter,sans-serif;white-space:pre-line;overflow-wrap:anywhere';
  dialog.append(element('strong', title), element('p', message));
  for (const { text, onPress } of buttons) {
    const button = element('button', text);
    button.style.cssText =
      'border:0;background:none;padding:12px;font:inherit;font-weight:600;color:#006EFA';
    // The dialog goes first, so onPress may open another alert without this one beneath it.
    button.addEventListener('click', () => {
      dialog.remove();
      onPress?.();
    });
    dialog.append(button);
  }
  // Escape would otherwise close the dialog without running any onPress.
  dialog.addEventListener('cancel', (event) => event.preventDefault());
  document.body.append(dialog);
  // showModal throws for a dialog that isn't in the document, so it has to follow the append.
  dialog.showModal();
};

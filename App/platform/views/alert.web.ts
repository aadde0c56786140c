import { onBackKey } from '../input/backKey';
import type { AlertButton } from './alert';

const BOX = `
  box-sizing: border-box; width: min(320px, 100% - 40px); padding: 20px 20px 8px; border: 0;
  border-radius: 8px; font: 15px/22px Inter; color: #334155;
  box-shadow: 0 0 0 100vmax rgba(22, 50, 92, 0.7)`;
const TITLE = 'font: 18px/24px Inter-SemiBold; color: #16325C';
const MESSAGE = 'margin: 8px 0 12px; white-space: pre-line; overflow-wrap: anywhere';
const BUTTONS = 'display: flex; flex-wrap: wrap; justify-content: flex-end; margin-right: -12px';
const BUTTON = `
  min-width: 44px; min-height: 44px; padding: 0 12px; border: 0; background: none;
  font: 15px Inter-SemiBold; color: #006EFA; cursor: pointer`;

const element = (name: string, style: string, text = ''): HTMLElement => {
  const made = document.createElement(name);
  made.style.cssText = style;
  made.textContent = text;
  return made;
};

/**
 * Like a phone's alert: it waits for one of its buttons, whatever else is pressed. Only one that stands
 * for a sheet is left by the back key, which presses the first of them.
 */
export const showAlert = (
  title: string,
  message: string,
  buttons: readonly AlertButton[] = [{ text: 'OK' }],
  isSheet = false,
): void => {
  const dialog = document.createElement('dialog');
  dialog.setAttribute('role', 'alertdialog');
  dialog.setAttribute('aria-label', title);
  dialog.style.cssText = BOX;
  const row = element('div', BUTTONS);
  const stopListening = onBackKey(() => {
    if (isSheet) row.querySelector('button')?.click();
    return true;
  });
  for (const { text, style, onPress } of buttons) {
    const button = element('button', BUTTON, text);
    if (style === 'destructive') button.style.color = '#E11D48';
    button.addEventListener('click', () => {
      stopListening();
      // Closing gives the focus back to what had it.
      dialog.close();
      dialog.remove();
      onPress?.();
    });
    row.append(button);
  }
  dialog.append(element('div', TITLE, title), element('p', MESSAGE, message), row);
  dialog.addEventListener('cancel', (event) => event.preventDefault());
  document.body.append(dialog);
  dialog.showModal();
};

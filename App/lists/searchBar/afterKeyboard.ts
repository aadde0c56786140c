import { isIos } from '../../platform/device/deviceInfo';

/** Android takes this long to hide its keyboard; what moves meanwhile would jump. */
const KEYBOARD_MS = isIos() ? 0 : 100;

/** Takes one step when the keyboard has gone, and the next one after the screen shows it. */
export const afterKeyboard = (step: () => void, next: () => void): void => {
  setTimeout(() => {
    step();
    setTimeout(next, 0);
  }, KEYBOARD_MS);
};

import { Keyboard } from 'react-native';
import type { KeyboardOnDrag } from './keyboardOnDrag';

/**
 * In a browser 'on-drag' would put the keyboard away at every scroll, also when the list moves by
 * itself because its rows have changed.
 */
export const keyboardOnDrag: KeyboardOnDrag = { onTouchMove: Keyboard.dismiss };

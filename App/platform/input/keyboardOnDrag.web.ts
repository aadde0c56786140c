import { Keyboard } from 'react-native';

/**
 * In a browser 'on-drag' would put the keyboard away at every scroll, also when the list moves by
 * itself because its rows have changed.
 */
export const keyboardOnDrag = { onTouchMove: Keyboard.dismiss };

import type { ScrollViewProps } from 'react-native';

export type KeyboardOnDrag = Pick<ScrollViewProps, 'keyboardDismissMode' | 'onTouchMove'>;

/** For lists: dragging one puts the keyboard away. */
export const keyboardOnDrag: KeyboardOnDrag = { keyboardDismissMode: 'on-drag' };

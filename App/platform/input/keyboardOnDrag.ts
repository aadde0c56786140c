/** For lists: dragging one puts the keyboard away. */
export const keyboardOnDrag = { keyboardDismissMode: 'on-drag' } as const;

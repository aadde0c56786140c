/**
 * Calls `press` for a space bar press, and ignores other keys.
 */
export const pressedBySpace = (press: () => void): object => ({
  onKeyDown: (event: Pick<KeyboardEvent, 'key' | 'preventDefault'>) => {
    if (event.key !== ' ') return;
    // The page would scroll.
    event.preventDefault();
    press();
  },
});

export const LETTER_HEIGHT = 16;
/** Any closer, and letters run into one another. */
const LEAST_HEIGHT = 11;

/** Every how many headings one has room for its letter. */
export const lettersBetween = (room: number, count: number): number =>
  room > 0 ? Math.max(1, Math.ceil((count * LEAST_HEIGHT) / room)) : 1;

/** The mark in a 20 by 20 box: an open ring, and the tick that closes it. */
export const RING = 'M14.6 3.4A8.2 8.2 0 1 0 18 8.6';
export const TICK = 'M6.4 9.6L9.8 13L18 4.2';

/** Props with which the space bar presses what isn't a button. Phones see to it themselves. */
export const pressedBySpace = (_press: () => void): object => ({});

/** Phones draw further rows beside everything else. */
export const drawRowsWhileBusy = (): void => {};

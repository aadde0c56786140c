import { InteractionManager } from 'react-native';

/** How long further rows are drawn at a stretch. */
const AT_A_STRETCH_MS = 16;

/**
 * A browser's lists draw further rows when nothing else happens. On a slow phone something always
 * does while the user scrolls, and the list would end with the rows that it began with.
 */
export const drawRowsWhileBusy = (): void => {
  InteractionManager.setDeadline(AT_A_STRETCH_MS);
};

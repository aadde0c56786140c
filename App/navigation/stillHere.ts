import { isCovered } from '../platform/layers/layers';
import { navigationContainer } from './rootNavigation';

const screenOnTop = (): string | undefined =>
  navigationContainer.isReady() ? navigationContainer.getCurrentRoute()?.key : undefined;

/**
 * Tells a late answer whether the user is still where they asked, with nothing over it. What it has
 * to say is for that place: who has gone on isn't to find it over something else.
 */
export const stillHere = (): (() => boolean) => {
  const screen = screenOnTop();
  return () => screenOnTop() === screen && !isCovered();
};

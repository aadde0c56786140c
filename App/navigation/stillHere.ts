import { appStore } from '../core/store/processSlots';
import { isCovered } from '../platform/layers/layers';
import { currentList, isListOnScreen } from '../tenders/slice/tendersSelectors';
import { navigationContainer } from './rootNavigation';

const screenOnTop = (): string | undefined =>
  navigationContainer.isReady() ? navigationContainer.getCurrentRoute()?.key : undefined;

/**
 * Tells a late answer whether the user is still at the screen and the list where they asked, with
 * nothing over it. What it has to say is for that place: who has gone on isn't to find it over
 * something else.
 */
export const stillHere = (): (() => boolean) => {
  const { getState } = appStore();
  const screen = screenOnTop();
  const list = currentList(getState().tenders);
  return () => screenOnTop() === screen && isListOnScreen(getState(), list) && !isCovered();
};

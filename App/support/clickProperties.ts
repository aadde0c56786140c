import type { EventProperties } from '../analytics/eventValues';
import { getScreenName, getSubScreenName } from '../analytics/screenNames';
import { appStore } from '../core/store/processSlots';
import { archivedYearSelector } from '../tenders/slice/tendersSelectors';

/** Tells the analytics on which list something was clicked. */
export const clickProperties = (state = appStore().getState()): EventProperties => ({
  Screen: getScreenName(undefined, state),
  'Sub screen': getSubScreenName(archivedYearSelector(state), state),
  'Flow action': 'Clicked',
});

import { rootNavigation } from '../../navigation/rootNavigation';
import type { FilterInfo } from '../../search/filters/filterTypes';
import type { TenderMode } from '../../search/tenderModes';
import { openList } from '../openList';

/** Leaves the index for the list. The list changes first, so that nobody sees the one before. */
export const leaveForList = (mode: TenderMode, filterInfo: FilterInfo): void => {
  openList({ tenderMode: mode, filters: filterInfo });
  rootNavigation.popToTop();
};

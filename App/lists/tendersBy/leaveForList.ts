import { rootNavigation } from '../../navigation/rootNavigation';
import type { FilterInfo } from '../../search/filters/filterTypes';
import type { TenderMode } from '../../search/tenderModes';
import { openFilteredList } from '../openFilteredList';

/** Leaves the index for the list. The list changes first, so that nobody sees the one before. */
export const leaveForList = (mode: TenderMode, filterInfo: FilterInfo): void => {
  openFilteredList(mode, filterInfo);
  rootNavigation.popToTop();
};

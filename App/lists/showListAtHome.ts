import { rootNavigation } from '../navigation/rootNavigation';
import type { FilterInfo } from '../tenders/filters/filterTypes';
import type { TenderMode } from '../tenders/tenderModes';
import { openList } from './openList';

/**
 * Leaves whatever lies over the home screen for a list there. The list changes first, so that nobody
 * sees the one before.
 */
export const showListAtHome = (mode: TenderMode, filterInfo: FilterInfo): void => {
  openList({ tenderMode: mode, filters: filterInfo });
  rootNavigation.popToTop();
};

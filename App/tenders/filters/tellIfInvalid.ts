import { appStore } from '../../core/store/processSlots';
import SnackBarActions from '../../core/store/SnackBarSlice';
import { isFilterInfoInvalid } from './filterTransformers';
import type { FilterInfo } from './filterTypes';

/** The screen that the filters lead to comes first. */
const TOLD_AFTER_MS = 300;

/** Says that the filters of a link or of an answer are left out, where one of them is wrong. */
export const tellIfInvalid = (filterInfo?: FilterInfo): void => {
  if (!isFilterInfoInvalid(appStore().getState().tenders, filterInfo)) return;
  setTimeout(() => {
    appStore().dispatch(SnackBarActions.showErrorShort('Not a valid filter url'));
  }, TOLD_AFTER_MS);
};

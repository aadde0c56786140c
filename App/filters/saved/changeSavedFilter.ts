import type { EventProperties } from '../../analytics/eventValues';
import { recordEvent } from '../../analytics/recordEvent';
import { getSavedFilter } from '../../analytics/savedFilterInfo';
import { listingScreen } from '../../analytics/screenNames';
import MiscActions from '../../core/MiscSlice';
import { appStore } from '../../core/store/processSlots';
import SnackBarActions from '../../core/store/SnackBarSlice';
import { asyncDispatch } from '../../core/store/StoreUtil';
import type { Values } from './savedValues';

interface Change {
  /** The action that asks the server. */
  readonly request: { readonly type: string };
  /** What analytics call it. */
  readonly flow: 'Edit' | 'Delete' | 'Reset' | 'Initiated' | 'Saved-Auto';
  readonly name: string;
  /** What the filter holds, or held before it went. */
  readonly values: Values;
  /** What the user reads once it is done. */
  readonly message: string;
}

const describe = ({ flow, name, values }: Change): EventProperties => {
  const { saveFilter, tenders } = appStore().getState();
  const { savedFilters = {}, defaultFilter = '' } = saveFilter.savedFiltersObj;
  return {
    ...getSavedFilter(values.filter),
    'Flow action': flow,
    Screen: listingScreen(tenders.tenderMode),
    'Filter name': name,
    'Default filter': defaultFilter,
    'Total saved filter count': Object.keys(savedFilters).length,
  };
};

/** Has the server change a saved filter, and tells the user; fails with the reason of a refusal. */
export const changeSavedFilter = async (change: Change): Promise<void> => {
  const { dispatch } = appStore();
  const event = describe(change);
  await asyncDispatch(change.request);
  dispatch(MiscActions.setRegistrationCtValue('Save_filter'));
  dispatch(SnackBarActions.show(change.message));
  void recordEvent('FILTER_SAVED', event);
};

import type { Action } from 'redux';
import { race, take } from 'typed-redux-saga';
import { untilSignOut } from '../../accounts/session/untilSignOut';
import { handleRequest } from '../../core/api/handleRequest';
import { createOnce, ifHeld } from '../../core/api/madeOnce';
import type { ApiResponse } from '../../core/api/reply';
import { appStore } from '../../core/store/processSlots';
import type { Awaited } from '../../core/store/slices';
import { on, type Watcher } from '../../core/store/watchers';
import { ownValue } from '../../core/textMap';
import type { SavedFilters } from '../../tenders/filters/savedFilter';
import type { SearchEndpoints } from '../../tenders/searchEndpoints';
import { tenderModeSelector } from '../../tenders/slice/tendersSelectors';
import type { TenderMode } from '../../tenders/tenderModes';
import SaveFilterActions, { SaveFilterTypes } from './saveFilterSlice';

type ActionOf<Name extends keyof typeof SaveFilterActions> = ReturnType<
  (typeof SaveFilterActions)[Name]
>;

const asSent = (filters?: SavedFilters): SavedFilters | undefined => filters;

const bringsFilters = (action: Action): boolean =>
  action.type === SaveFilterTypes.SAVE_FILTER_SUCCESS &&
  'filters' in action &&
  Boolean(action.filters);

/** A change that is answered meanwhile brings newer filters than these. */
function* fetchSavedFilters(api: SearchEndpoints, action: ActionOf<'fetchSavedFilters'>) {
  const { tenderMode } = action;
  const { changed } = yield* race({
    answered: handleRequest(action, {
      ask: () => api.getSavedFilters(tenderMode),
      read: asSent,
      succeeded: (filters) => SaveFilterActions.fetchSavedFiltersSuccess(filters, tenderMode),
      failed: SaveFilterActions.fetchSavedFiltersFailure,
      fallback: 'Some error in fetching saved filters',
    }),
    changed: take(bringsFilters),
  });
  if (changed) action.resolve?.();
}

/**
 * Changes a saved filter. The server answers with all that there are then, which nobody wants to
 * see among those of another mode.
 */
function* change<Change extends Awaited & { readonly tenderMode: TenderMode }>(
  ask: (action: Change) => Promise<ApiResponse<SavedFilters>>,
  fallback: string,
  action: Change,
) {
  const { tenderMode } = action;
  const isOnScreen = () => tenderModeSelector(appStore().getState()) === tenderMode;
  yield* handleRequest(action, {
    ask: () => ask(action),
    read: asSent,
    succeeded: (savedFiltersObj) =>
      SaveFilterActions.saveFilterSuccess(
        isOnScreen() ? { savedFiltersObj, tenderMode } : undefined,
      ),
    failed: SaveFilterActions.saveFilterFailure,
    fallback,
    tellsFailure: !action.reject,
  });
}

const once = createOnce<SavedFilters>();

/** A filter can't be deleted or renamed again under a name that it no longer has. */
const leaveName = (
  api: SearchEndpoints,
  tenderMode: TenderMode,
  [name, newName]: readonly [string, string?],
  ask: () => Promise<ApiResponse<SavedFilters>>,
) =>
  once(JSON.stringify([tenderMode, name, newName]), {
    ask,
    find: () =>
      ifHeld(api.getSavedFilters(tenderMode, true), (all) => {
        const isThere = (wanted: string) => ownValue(all?.savedFilters, wanted) !== undefined;
        return !isThere(name) && (newName === undefined || isThere(newName));
      }),
  })();

/** What fetches and changes the saved filters of whoever is signed in. */
export const saveFilterWatchers = (api: SearchEndpoints): readonly Watcher[] => {
  const save = (action: ActionOf<'saveFilter'>) => {
    const { tenderMode, filterName, filterData, isResultChecked, newFilter } = action;
    const ask = () =>
      api.saveFilter(tenderMode, filterName, filterData, isResultChecked, newFilter);
    return newFilter && newFilter !== filterName
      ? leaveName(api, tenderMode, [filterName, newFilter], ask)
      : ask();
  };
  const rename = ({ tenderMode, editedFilter, newFilter }: ActionOf<'editSavedFilter'>) =>
    leaveName(api, tenderMode, [editedFilter, newFilter], () =>
      api.editSavedFilter(tenderMode, editedFilter, newFilter),
    );
  const remove = ({ tenderMode, editedFilter }: ActionOf<'deleteSavedFilter'>) =>
    leaveName(api, tenderMode, [editedFilter], () =>
      api.deleteSavedFilter(tenderMode, editedFilter),
    );
  const reset = ({ tenderMode, editedFilter }: ActionOf<'resetSavedFilter'>) =>
    api.resetSavedFilter(tenderMode, editedFilter);
  const { SAVE_FILTER, EDIT_SAVED_FILTER, DELETE_SAVED_FILTER, RESET_SAVED_FILTER } =
    SaveFilterTypes;
  return [
    untilSignOut([
      on(SaveFilterTypes.FETCH_SAVED_FILTERS, 'latest', (action) => fetchSavedFilters(api, action)),
      on(SAVE_FILTER, 'latest', (action) => change(save, 'Some error in saving filter', action)),
      on(EDIT_SAVED_FILTER, 'latest', (action) =>
        change(rename, 'Some error in editing filter', action),
      ),
      on(DELETE_SAVED_FILTER, 'latest', (action) =>
        change(remove, 'Some error in deleting filter', action),
      ),
      on(RESET_SAVED_FILTER, 'latest', (action) =>
        change(reset, 'Some error in resetting filter', action),
      ),
    ]),
  ];
};

import type { Action } from 'redux';
import { call, race, take } from 'typed-redux-saga';
import { untilSignOut } from '../../accounts/session/untilSignOut';
import { handleRequest } from '../../core/api/handleRequest';
import { asHeld, preventDuplicates } from '../../core/api/preventDuplicates';
import { type ApiResponse, withPayload } from '../../core/api/reply';
import { appStore } from '../../core/store/processSlots';
import type { Awaited } from '../../core/store/slices';
import { inTurn, on, turn, type Watcher } from '../../core/store/watchers';
import { ownValue } from '../../core/textMap';
import { renewOnReturn } from '../../lists/listFetching';
import { MY_PREFERNCE_FILTER } from '../../tenders/filters/filterTables';
import type {
  SavedFilter,
  SavedFilterPayload,
  SavedFilters,
} from '../../tenders/filters/savedFilter';
import { deepCompareEntities } from '../../tenders/records/deepCompareEntities';
import type { SearchEndpoints } from '../../tenders/searchEndpoints';
import { TendersTypes } from '../../tenders/slice/tendersActions';
import { tenderModeSelector } from '../../tenders/slice/tendersSelectors';
import TendersActions from '../../tenders/slice/tendersSlice';
import type { TenderMode } from '../../tenders/tenderModes';
import { valuesOf } from './savedValues';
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

const { preferenceChanged, removeFilterId, savedFilterChanged } = TendersActions;

const heldFilters = () => appStore().getState().saveFilter.savedFiltersObj.savedFilters;
const heldFilter = (name: string): SavedFilter | undefined => ownValue(heldFilters() ?? {}, name);

/** What the lists that are made of a filter are to be told of its new values; nothing of a mere name. */
const afterChange = (name: string, values?: SavedFilterPayload): readonly Action[] => {
  const filter = heldFilter(name);
  if (filter && deepCompareEntities(valuesOf(filter), values)) return [];
  return [
    ...(filter?.id ? [savedFilterChanged(filter.id)] : []),
    ...(name === MY_PREFERNCE_FILTER ? [preferenceChanged()] : []),
  ];
};

/** Nothing answers to the id of a deleted filter any more; what it brought stays. */
const afterDeletion = (name: string): readonly Action[] => {
  const id = heldFilter(name)?.id;
  return id ? [removeFilterId(id)] : [];
};

/**
 * Changes a saved filter, and so the lists that are made of it. The server answers with all that there
 * are then, which nobody wants to see among those of another mode.
 */
function* change<Change extends Awaited & { readonly tenderMode: TenderMode }>(
  ask: (action: Change) => Promise<ApiResponse<SavedFilters>>,
  fallback: string,
  action: Change,
  followed: readonly Action[] = [],
) {
  const { tenderMode } = action;
  const isOnScreen = () => tenderModeSelector(appStore().getState()) === tenderMode;
  yield* handleRequest(action, {
    ask: () => ask(action),
    read: asSent,
    succeeded: (savedFiltersObj) => [
      SaveFilterActions.saveFilterSuccess(
        isOnScreen() ? { savedFiltersObj, tenderMode } : undefined,
      ),
      ...followed,
    ],
    unanswered: followed,
    failed: SaveFilterActions.saveFilterFailure,
    fallback,
    tellsFailure: !action.reject,
  });
}

interface NamedChange {
  readonly tenderMode: TenderMode;
  /** The name by which the user knows the filter; none for a new one. */
  readonly name?: string;
  /** The name that it is to have then; none for one that is to go. */
  readonly newName?: string;
}

interface Held {
  /** None where the filter that was to be changed is gone. */
  readonly name?: string;
  readonly all: SavedFilters;
}

/** Until the filters are there, any of them may be the user's. */
const isKnown = (name: string): boolean =>
  heldFilters() === undefined || heldFilter(name) !== undefined;

const once = preventDuplicates<NamedChange, Held>({
  isSame: (one, other) => one.tenderMode === other.tenderMode && one.name === other.name,
  isSeen: ({ name }) => name !== undefined && isKnown(name),
});

/**
 * A filter can't be changed again under a name that it no longer has, and a new one that was saved
 * without an answer may be wanted under another name by now.
 */
const changeNamed = (
  api: SearchEndpoints,
  wanted: NamedChange,
  ask: (held?: Held) => Promise<ApiResponse<SavedFilters>>,
) =>
  once(wanted, {
    find: async (lost) => {
      const reply = await api.getSavedFilters(wanted.tenderMode);
      const all = reply.data?.data;
      const isThere = (name?: string): boolean =>
        name !== undefined && ownValue(all?.savedFilters, name) !== undefined;
      if (!all || isThere(wanted.name)) return withPayload(reply, []);
      const made = lost.flatMap(({ newName }) => (isThere(newName) ? { name: newName, all } : []));
      return withPayload(reply, wanted.name === undefined ? made : [...made, { all }]);
    },
    ask,
  })();

/** What fetches and changes the saved filters of whoever is signed in. */
export const saveFilterWatchers = (api: SearchEndpoints): readonly Watcher[] => {
  const save = (action: ActionOf<'saveFilter'>) => {
    const { tenderMode, filterName, filterData, isResultChecked, newFilter } = action;
    const newName = newFilter || filterName;
    const saveAs = (name: string) => {
      const rename = newName === name ? undefined : newName;
      return api.saveFilter(tenderMode, name, filterData, isResultChecked, rename);
    };
    const name = isKnown(filterName) ? filterName : undefined;
    return changeNamed(api, { tenderMode, name, newName }, (held) =>
      saveAs(held ? (held.name ?? newName) : filterName),
    );
  };
  const rename = ({ tenderMode, editedFilter, newFilter }: ActionOf<'editSavedFilter'>) =>
    changeNamed(api, { tenderMode, name: editedFilter, newName: newFilter }, (held) =>
      held?.name === newFilter
        ? asHeld(held.all)
        : api.editSavedFilter(tenderMode, held?.name ?? editedFilter, newFilter),
    );
  const remove = ({ tenderMode, editedFilter }: ActionOf<'deleteSavedFilter'>) =>
    changeNamed(api, { tenderMode, name: editedFilter }, (held) =>
      held && held.name === undefined
        ? asHeld(held.all)
        : api.deleteSavedFilter(tenderMode, held?.name ?? editedFilter),
    );
  const reset = ({ tenderMode, editedFilter }: ActionOf<'resetSavedFilter'>) =>
    api.resetSavedFilter(tenderMode, editedFilter);
  const { SAVE_FILTER, EDIT_SAVED_FILTER, DELETE_SAVED_FILTER, RESET_SAVED_FILTER } =
    SaveFilterTypes;
  return [
    untilSignOut([
      on(SaveFilterTypes.FETCH_SAVED_FILTERS, 'latest', (action) => fetchSavedFilters(api, action)),
      on(TendersTypes.SAVED_FILTER_CHANGED, 'latest', () => call(renewOnReturn)),
      // Each answer holds all filters, so one that came late would undo what followed it.
      inTurn([
        turn(SAVE_FILTER, (action) =>
          change(
            save,
            'Some error in saving filter',
            action,
            afterChange(action.filterName, action.filterData),
          ),
        ),
        turn(EDIT_SAVED_FILTER, (action) => change(rename, 'Some error in editing filter', action)),
        turn(DELETE_SAVED_FILTER, (action) =>
          change(
            remove,
            'Some error in deleting filter',
            action,
            afterDeletion(action.editedFilter),
          ),
        ),
        turn(RESET_SAVED_FILTER, (action) =>
          change(reset, 'Some error in resetting filter', action, afterChange(action.editedFilter)),
        ),
      ]),
    ]),
  ];
};

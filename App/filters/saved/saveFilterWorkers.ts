import type { Action } from 'redux';
import { call, put, race, select, take } from 'typed-redux-saga';
import LoginActions from '../../accounts/loginSlice';
import { untilSignOut } from '../../accounts/session/untilSignOut';
import { handleRequest } from '../../core/api/handleRequest';
import { asHeld, asRefused, preventDuplicates } from '../../core/api/preventDuplicates';
import { type ApiResponse, withPayload } from '../../core/api/reply';
import { appStore } from '../../core/store/processSlots';
import type { Awaited } from '../../core/store/slices';
import { inTurnOf, on, type Queue, turn, type Watcher } from '../../core/store/watchers';
import { ownValue } from '../../core/textMap';
import { renewOnReturn } from '../../lists/listFetching';
import { MY_PREFERNCE_FILTER } from '../../tenders/filters/filterTables';
import type { SavedFilter, SavedFilters } from '../../tenders/filters/savedFilter';
import { deepCompareEntities } from '../../tenders/records/deepCompareEntities';
import type { SearchEndpoints } from '../../tenders/searchEndpoints';
import { TendersTypes } from '../../tenders/slice/tendersActions';
import {
  preferenceVersionSelector,
  tenderModeSelector,
} from '../../tenders/slice/tendersSelectors';
import TendersActions from '../../tenders/slice/tendersSlice';
import type { TenderMode } from '../../tenders/tenderModes';
import { nameProblem, valuesOf, withEdit } from './savedValues';
import SaveFilterActions, { SaveFilterTypes } from './saveFilterSlice';

type ActionOf<Name extends keyof typeof SaveFilterActions> = ReturnType<
  (typeof SaveFilterActions)[Name]
>;

const bringsFilters = (action: Action): boolean =>
  action.type === SaveFilterTypes.SAVE_FILTER_SUCCESS &&
  'filters' in action &&
  Boolean(action.filters);

/**
 * A change that is answered meanwhile brings newer filters than these. After one of the preferences they
 * are fetched again.
 */
function* fetchSavedFilters(api: SearchEndpoints, action: ActionOf<'fetchSavedFilters'>) {
  const { tenderMode } = action;
  const version = yield* select(preferenceVersionSelector);
  const { changed } = yield* race({
    answered: handleRequest(action, {
      ask: () => api.getSavedFilters(tenderMode),
      read: (filters) => filters,
      succeeded: (filters) => {
        const isAnswerOutdated = preferenceVersionSelector(appStore().getState()) !== version;
        return SaveFilterActions.fetchSavedFiltersSuccess(
          filters,
          isAnswerOutdated ? undefined : tenderMode,
        );
      },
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

/** What follows a change of a filter, told from the server's answer; a mere name changes nothing else. */
const afterChange = (name: string, newName = name) => {
  const before = heldFilter(name);
  return (answer?: SavedFilters): readonly Action[] => {
    const after = ownValue(answer?.savedFilters, newName);
    if (before && after && deepCompareEntities(valuesOf(before), valuesOf(after))) return [];
    return [
      ...(before?.id ? [savedFilterChanged(before.id)] : []),
      // The account's record holds the same.
      ...(name === MY_PREFERNCE_FILTER ? [preferenceChanged(), LoginActions.fetchPrefs()] : []),
    ];
  };
};

/** Nothing answers to the id of a deleted filter any more; what it brought stays. */
const afterDeletion = (name: string) => {
  const id = heldFilter(name)?.id;
  return (): readonly Action[] => (id ? [removeFilterId(id)] : []);
};

/**
 * Changes a saved filter, and so the lists that are made of it. The server answers with all that there
 * are then, which nobody wants to see among those of another mode.
 */
function* change<Change extends Awaited & { readonly tenderMode: TenderMode }>(
  api: SearchEndpoints,
  request: {
    readonly fetch?: () => Promise<ApiResponse<SavedFilters>>;
    readonly ask: (held?: SavedFilters) => Promise<ApiResponse<SavedFilters>>;
    readonly fallback: string;
  },
  action: Change,
  follow: (answer?: SavedFilters) => readonly Action[] = () => [],
) {
  const { tenderMode } = action;
  const isOnScreen = () => tenderModeSelector(appStore().getState()) === tenderMode;
  let isSent = false;
  const { value, isRefused } = yield* handleRequest(action, {
    ...request,
    known: { savedFilters: heldFilters() },
    ask: (held) => {
      isSent = true;
      return request.ask(held);
    },
    refetch: () => api.getSavedFilters(tenderMode),
    read: (filters = {}) => filters,
    succeeded: (savedFiltersObj) => [
      // First: other preferences ask for the filters anew, which have just come.
      ...follow(savedFiltersObj),
      SaveFilterActions.saveFilterSuccess(
        savedFiltersObj.savedFilters && isOnScreen() ? { savedFiltersObj, tenderMode } : undefined,
      ),
    ],
    unanswered: follow(),
    failed: SaveFilterActions.saveFilterFailure,
    tellsFailure: !action.reject,
  });
  // Others may have changed them, which the next press has to know. What a lost answer has made is found
  // by that press itself, as long as the user hasn't seen it.
  const isLost = isSent && isRefused === false;
  if (!value?.savedFilters && !isLost && isOnScreen())
    yield* put(SaveFilterActions.fetchSavedFilters(tenderMode));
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
  fetched?: SavedFilters,
) =>
  once(wanted, {
    find: async (lost) => {
      const reply = await (fetched ? asHeld(fetched) : api.getSavedFilters(wanted.tenderMode));
      const all = reply.data?.data;
      const isThere = (name?: string): boolean =>
        name !== undefined && ownValue(all?.savedFilters, name) !== undefined;
      if (!all || isThere(wanted.name)) return withPayload(reply, []);
      const made = lost.flatMap(({ newName }) => (isThere(newName) ? { name: newName, all } : []));
      return withPayload(reply, wanted.name === undefined ? made : [...made, { all }]);
    },
    ask,
  })();

/**
 * What fetches and changes the saved filters of whoever is signed in. One of them is made of the
 * preferences, so these take turns with it.
 */
export const saveFilterWatchers = (
  api: SearchEndpoints,
  preferenceChanges: Queue,
): readonly Watcher[] => {
  const save = (action: ActionOf<'saveFilter'>, all: SavedFilters = {}) => {
    const { tenderMode, filterName, filterData, isResultChecked, newFilter, seen } = action;
    const filters = all.savedFilters ?? {};
    const newName = newFilter || filterName;
    /** Others may have deleted it; then it is made anew. */
    const saveAs = (own = '') => {
      const stored = ownValue(filters, own);
      const rename = stored && own === newName ? undefined : newName;
      const problem = rename && nameProblem(rename, filters, stored && own);
      if (problem) return asRefused<SavedFilters>(problem);
      if (!stored) return api.saveFilter(tenderMode, newName, filterData, isResultChecked);
      const values = seen ? withEdit(valuesOf(stored), { seen, made: filterData }) : filterData;
      return api.saveFilter(tenderMode, own, values, isResultChecked, rename);
    };
    const name = seen && filterName;
    return changeNamed(
      api,
      { tenderMode, name, newName },
      (held) => saveAs(held ? held.name : name),
      all,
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
      inTurnOf(preferenceChanges, [
        turn(SAVE_FILTER, (action) =>
          change(
            api,
            {
              fetch: () => api.getSavedFilters(action.tenderMode),
              ask: (held) => save(action, held),
              fallback: 'Some error in saving filter',
            },
            action,
            afterChange(action.filterName, action.newFilter || undefined),
          ),
        ),
        turn(EDIT_SAVED_FILTER, (action) =>
          change(
            api,
            { ask: () => rename(action), fallback: 'Some error in editing filter' },
            action,
          ),
        ),
        turn(DELETE_SAVED_FILTER, (action) =>
          change(
            api,
            { ask: () => remove(action), fallback: 'Some error in deleting filter' },
            action,
            afterDeletion(action.editedFilter),
          ),
        ),
        turn(RESET_SAVED_FILTER, (action) =>
          change(
            api,
            { ask: () => reset(action), fallback: 'Some error in resetting filter' },
            action,
            afterChange(action.editedFilter),
          ),
        ),
      ]),
    ]),
  ];
};

import { LIST_KINDS } from '../../core/listKinds';
import { mapOf, ownValue } from '../../core/textMap';
import type { SearchInfo } from '../lists/searchTypes';
import type { ListRecord } from '../records/listRecords';
import type { TenderMode } from '../tenderModes';
import { type FieldOf, withFieldsOf } from './fieldOwners';
import { type ByList, INITIAL_STATE, type TendersState } from './tendersState';

/** Whether a list shows what an account did or owns. */
const isAccountList = (mode: string, kind: string): boolean =>
  mode === ('MANAGE_CONTRACTS' satisfies TenderMode) ||
  ownValue(LIST_KINDS, kind)?.isPersonal === true;

const mapLists = <T>(
  lists: ByList<T>,
  change: (value: T, mode: string, kind: string) => T | undefined,
): ByList<T> =>
  mapOf(
    Object.entries(lists).map(([mode, kinds]) => [
      mode,
      mapOf(
        Object.entries(kinds).flatMap(([kind, value]) => {
          const changed = change(value, mode, kind);
          return changed === undefined ? [] : [[kind, changed] as const];
        }),
      ),
    ]),
  );

const withoutAccountLists = <T>(lists: ByList<T>): ByList<T> =>
  mapLists(lists, (value, mode, kind) => (isAccountList(mode, kind) ? undefined : value));

/** A row as a signed-out user gets it. */
const withoutMarks = ({
  viewed,
  saved,
  userNote,
  userNotePresent,
  userActivityDate,
  interested,
  userAllowedToViewDocuments,
  ...row
}: ListRecord): ListRecord => row;

const isAwaitingNext = ({ fetchingNext }: TendersState, mode: string, kind: string): boolean =>
  ownValue(ownValue(fetchingNext, mode) ?? {}, kind) === true;

const SESSION_ENDED = 'Your session has ended.';

/** What a saved filter holds stands in the search itself. */
const withoutSavedFilter = <Search extends SearchInfo>(lists: ByList<Search>): ByList<Search> =>
  mapLists(withoutAccountLists(lists), (search) => ({ ...search, filterId: null }));

/** Public lists stay, without the account's marks. */
const publicRows = (state: TendersState): Pick<TendersState, FieldOf<'rows'>> => ({
  shown: withoutSavedFilter(state.shown),
  data: withoutAccountLists(state.data),
  error: mapLists(withoutAccountLists(state.error), (error, mode, kind) =>
    isAwaitingNext(state, mode, kind) ? SESSION_ENDED : error,
  ),
  firstFetch: withoutAccountLists(state.firstFetch),
  tenders: mapLists(state.tenders, (rows, mode, kind) =>
    isAccountList(mode, kind) ? undefined : rows.map(withoutMarks),
  ),
  asked: mapLists(state.asked, ({ next }) => (next ? { next: {} } : {})),
  fetching: mapLists(state.fetching, () => false),
  fetchingNext: mapLists(state.fetchingNext, () => false),
});

/**
 * Leaves nothing of the account for the next user of the phone, and takes no answer to one of its
 * requests any more. A further page that was on its way can be asked for again.
 */
export const forgetAccount = (state: TendersState): TendersState => ({
  ...withFieldsOf('account', INITIAL_STATE, state),
  ...publicRows(state),
  filterId: null,
  search: withoutSavedFilter(state.search),
});

import { mapOf, ownValue } from '../../core/textMap';
import { isAccountList, type ListKey } from '../lists/accountList';
import { withoutMarks } from '../records/withoutMarks';
import { type FieldOf, withFieldsOf } from './fieldOwners';
import { type ByList, INITIAL_STATE, type TendersState } from './tendersState';

const mapLists = <T>(
  lists: ByList<T>,
  change: (value: T, list: ListKey) => T | undefined,
): ByList<T> =>
  mapOf(
    Object.entries(lists).map(([tenderMode, kinds]) => [
      tenderMode,
      mapOf(
        Object.entries(kinds).flatMap(([tenderType, value]) => {
          const changed = change(value, { tenderMode, tenderType });
          return changed === undefined ? [] : [[tenderType, changed] as const];
        }),
      ),
    ]),
  );

const withoutAccountLists = <T>(lists: ByList<T>): ByList<T> =>
  mapLists(lists, (value, list) => (isAccountList(list) ? undefined : value));

const isAwaitingNext = (
  { fetchingNext }: TendersState,
  { tenderMode, tenderType }: ListKey,
): boolean => ownValue(ownValue(fetchingNext, tenderMode) ?? {}, tenderType) === true;

const SIGNED_OUT_ERROR = 'Your session has ended.';

/** Public lists stay, without the account's marks. */
const publicRows = (state: TendersState): Pick<TendersState, FieldOf<'rows'>> => ({
  shown: withoutAccountLists(state.shown),
  data: withoutAccountLists(state.data),
  error: mapLists(withoutAccountLists(state.error), (error, list) =>
    isAwaitingNext(state, list) ? SIGNED_OUT_ERROR : error,
  ),
  firstFetch: withoutAccountLists(state.firstFetch),
  tenders: mapLists(state.tenders, (rows, list) =>
    isAccountList(list) ? undefined : rows.map(withoutMarks),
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
  coveredLists: state.coveredLists.map((left) => ({
    ...left,
    before: forgetAccount(left.before),
    isSignedIn: false,
  })),
});

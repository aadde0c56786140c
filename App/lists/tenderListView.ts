import type { ListKind } from '../core/Constants';
import type { AppState } from '../core/store/AppState';
import { isAccountList } from '../tenders/lists/accountList';
import { isLastPage } from '../tenders/lists/isLastPage';
import type { ListRecord } from '../tenders/records/listRecords';
import { getEffectiveId } from '../tenders/records/recordHelpers';
import {
  getSafeData,
  getSafeIsFetching,
  getSafeIsFetchingNext,
  getSafeTenders,
} from '../tenders/slice/tendersSelectors';
import type { TenderMode } from '../tenders/tenderModes';

/** What one list is doing, read from the store. */
export interface ListStatus {
  readonly hasRows: boolean;
  readonly isFetching: boolean;
  readonly isFetchingNext: boolean;
  readonly hasArrived: boolean;
  readonly isLast: boolean;
  readonly error: string;
  /** The error is that of a further page. */
  readonly isNextFailed: boolean;
}

export interface RowsView {
  readonly show: 'rows';
  readonly isReloading: boolean;
  /** Why the rows are not those that were asked for last. Their end doesn't say it again. */
  readonly notice: string;
  readonly footer: 'none' | 'loading' | 'failed';
  readonly canFetchNext: boolean;
}

export type TenderListView =
  | { readonly show: 'signIn' | 'loading' | 'empty' }
  | { readonly show: 'failed'; readonly message: string }
  | RowsView;

const NOT_LOADED = 'The list could not be loaded.';

/** `isLocked` is a list that only a signed-in user has, for everybody else. */
export const tenderListView = (status: ListStatus, isLocked = false): TenderListView => {
  const { hasRows, isFetching, isFetchingNext, hasArrived, isLast, error, isNextFailed } = status;
  if (isLocked) return { show: 'signIn' };
  if (!hasRows) {
    if (isFetching) return { show: 'loading' };
    return hasArrived && !error
      ? { show: 'empty' }
      : { show: 'failed', message: error || NOT_LOADED };
  }
  const hasFailed = Boolean(error) && !isFetching;
  return {
    show: 'rows',
    isReloading: isFetching,
    notice: hasFailed && !isNextFailed ? error : '',
    footer: isFetchingNext ? 'loading' : hasFailed && isNextFailed ? 'failed' : 'none',
    canFetchNext: !isLast && !isFetching && !isFetchingNext && !hasFailed,
  };
};

/** Whether the count of a list is known, and whether it is that of rows on their way out. */
export const countView = (status: ListStatus): 'none' | 'leaving' | 'shown' => {
  const { hasRows, isFetching, hasArrived, error, isNextFailed } = status;
  if (!hasArrived) return 'none';
  if (isFetching) return hasRows ? 'leaving' : 'none';
  return error && !isNextFailed ? 'none' : 'shown';
};

export const listStatus = (
  { tenders }: Pick<AppState, 'tenders'>,
  list: { readonly tenderMode: TenderMode; readonly tenderType: ListKind },
): ListStatus => {
  const { tenderMode, tenderType } = list;
  const rowCount = getSafeTenders(tenders, list).length;
  // Past its first page, an account's list may hold rows that have left it, or that came twice.
  const counted = isAccountList(list) && getSafeData(tenders, list).number ? 0 : rowCount;
  return {
    hasRows: rowCount > 0,
    isFetching: getSafeIsFetching(tenders, list),
    isFetchingNext: getSafeIsFetchingNext(tenders, list),
    hasArrived: tenders.firstFetch[tenderMode]?.[tenderType] ?? false,
    isLast: isLastPage(getSafeData(tenders, list), counted),
    error: tenders.error[tenderMode]?.[tenderType] ?? '',
    isNextFailed: tenders.asked[tenderMode]?.[tenderType]?.next !== undefined,
  };
};

/** A record that moved to a further page while the user scrolled arrives twice; it shows once. */
export const eachRowOnce = (rows: readonly ListRecord[]): readonly ListRecord[] => [
  ...new Map(rows.map((row) => [getEffectiveId(row) ?? row, row] as const)).values(),
];

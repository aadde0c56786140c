/*
 * Gives the users of one kind who answered a contract, and has them fetched when needed. READ
 * brings the store's separate fields for each kind into one shape, and an effect compares them
 * with the contract, the kind and the count on the focused screen.
 */
import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import { shallowEqual, useSelector, useStore } from 'react-redux';
import type { MANAGE_CONTRACTS_DETAIL_TABS } from '../../core/Constants';
import type { AppState } from '../../core/store/AppState';
import type { ListRecord } from '../../tenders/records/listRecords';
import type { ContractResponder } from '../../tenders/records/recordParts';
import TendersActions from '../../tenders/slice/tendersSlice';

/** In which way users answered a contract. */
export type ResponderKind = keyof typeof MANAGE_CONTRACTS_DETAIL_TABS;

interface Responders {
  /**
   * The contract whose users are held. Null equals no contractId, so it counts as not loaded.
   */
  readonly of: string | null;
  readonly users: readonly ContractResponder[];
  readonly isFetching: boolean;
  readonly error: string | null;
}

/**
 * Each reader builds a new object per call, so useSelector needs shallowEqual to avoid needless
 * renders.
 */
const READ: { readonly [Kind in ResponderKind]: (state: AppState) => Responders } = {
  CALLED: ({ tenders }) => ({
    of: tenders.calledUsersOf,
    users: tenders.calledUsers,
    isFetching: tenders.isFetchingCalledUsers,
    error: tenders.calledUsersError,
  }),
  INTERESTED: ({ tenders }) => ({
    of: tenders.interestedUsersOf,
    users: tenders.interestedUsers,
    isFetching: tenders.isFetchingInterestedUsers,
    error: tenders.interestedUsersError,
  }),
};

/** Who answered a contract. The store keeps them of one contract, that of the page on top. */
export const useResponders = (
  { contractId = '', contactCount, interestCount }: ListRecord,
  kind: ResponderKind,
) => {
  const { dispatch, getState } = useStore<AppState>();
  const isFocused = useIsFocused();
  const { of, ...responders } = useSelector(READ[kind], shallowEqual);
  const count = kind === 'CALLED' ? contactCount : interestCount;

  const fetch = useCallback(() => {
    dispatch(
      kind === 'CALLED'
        ? TendersActions.fetchCalledUsers(contractId)
        : TendersActions.fetchInterestedUsers(contractId),
    );
  }, [contractId, dispatch, kind]);
  // Empty at first, so the first focused run fetches even if the store already holds this
  // contract.
  const counted = useRef<{ readonly count?: number; readonly kind: ResponderKind }>(undefined);
  useEffect(() => {
    if (!isFocused) return;
    // Another count says that somebody answered. A page above this one may have brought the users of
    // another contract.
    const isKnown = counted.current?.kind === kind && counted.current.count === count;
    counted.current = { kind, count };
    // Reads the store directly, so that a change of its contents does not rerun the effect. With
    // the same count of 3 nothing is fetched, unless the store now holds another contract.
    if (!isKnown || READ[kind](getState()).of !== contractId) fetch();
  }, [contractId, count, fetch, getState, isFocused, kind]);

  // Users of another contract count as still loading, also before the effect has sent its fetch.
  return {
    ...responders,
    isFetching: responders.isFetching || of !== contractId,
    fetch,
  };
};
